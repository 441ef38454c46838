import { registerMessages } from '@/i18n/catalogue';
import hotMetrics from '@/i18n/messages/zh/large/hot-metrics';
import metrics from '@/i18n/messages/zh/large/metrics';

registerMessages(hotMetrics);
registerMessages(metrics);
