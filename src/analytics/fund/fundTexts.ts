import { registerMessages } from '@/i18n/catalogue';
import fund from '@/i18n/messages/zh/late/fund';
import fundDashboards from '@/i18n/messages/zh/late/fund-dashboards';

registerMessages(fund);
registerMessages(fundDashboards);
