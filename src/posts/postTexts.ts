import { registerMessages } from '@/i18n/catalogue';
import posts from '@/i18n/messages/zh/late/posts';

registerMessages(posts);
