/*
 * Registers the zh community messages as a side effect of being imported.
 */
import { registerMessages } from '@/i18n/catalogue';
import community from '@/i18n/messages/zh/late/community';

registerMessages(community);
