/*
 * Registers the Chinese texts of metrics when it is imported.
 */
import { registerMessages } from '@/i18n/catalogue';
import hotMetrics from '@/i18n/messages/zh/late/hot-metrics';
import metrics from '@/i18n/messages/zh/late/metrics';

registerMessages(hotMetrics);
registerMessages(metrics);
