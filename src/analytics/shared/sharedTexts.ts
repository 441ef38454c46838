import { registerMessages } from '@/i18n/catalogue';
import shared from '@/i18n/messages/zh/late/shared';

registerMessages(shared);
