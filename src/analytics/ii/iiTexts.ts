import { registerMessages } from '@/i18n/catalogue';
import ii from '@/i18n/messages/zh/late/ii';
import iiDashboards from '@/i18n/messages/zh/late/ii-dashboards';

registerMessages(ii);
registerMessages(iiDashboards);
