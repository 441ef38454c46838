import { registerMessages } from '@/i18n/catalogue';
import hotMetrics from '@/i18n/messages/zh/large/hot-metrics';

registerMessages(hotMetrics);
