import { registerMessages } from '@/i18n/catalogue';
import company from '@/i18n/messages/zh/late/company';
import companyOwners from '@/i18n/messages/zh/late/company-owners';
import companyDashboards from '@/i18n/messages/zh/late/company-dashboards';

registerMessages(company);
registerMessages(companyOwners);
registerMessages(companyDashboards);
