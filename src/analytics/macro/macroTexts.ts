import '@/analytics/shared/sharedTexts';
import { registerMessages } from '@/i18n/catalogue';
import macro from '@/i18n/messages/zh/late/macro';

registerMessages(macro);
