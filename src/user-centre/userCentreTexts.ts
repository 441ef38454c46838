import { registerMessages } from '@/i18n/catalogue';
import userCentre from '@/i18n/messages/zh/late/user-centre';

registerMessages(userCentre);
