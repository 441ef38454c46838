import '@/analytics/shared/sharedTexts';
import { registerMessages } from '@/i18n/catalogue';
import followed from '@/i18n/messages/zh/late/followed';

registerMessages(followed);
