/*
 * Registers the Chinese compare messages when imported; it exports nothing.
 */
import { registerMessages } from '@/i18n/catalogue';
import compare from '@/i18n/messages/zh/late/compare';

registerMessages(compare);
