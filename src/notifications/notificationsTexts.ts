/*
 * Importing this registers the notification messages, after sharedTexts has run.
 */
import '@/analytics/shared/sharedTexts';
import { registerMessages } from '@/i18n/catalogue';
import notifications from '@/i18n/messages/zh/late/notifications';

registerMessages(notifications);
