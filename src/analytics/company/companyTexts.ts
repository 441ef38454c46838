import '@/analytics/shared/sharedTexts';
import { registerMessages } from '@/i18n/catalogue';
import company from '@/i18n/messages/zh/late/company';
import companyOwners from '@/i18n/messages/zh/late/company-owners';
import companyDashboards from '@/i18n/messages/zh/late/company-dashboards';
import '@/metrics/metricsTexts';

registerMessages(company);
registerMessages(companyOwners);
registerMessages(companyDashboards);
