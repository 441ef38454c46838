import dayjs from 'dayjs';

import { BLOCK_SOURCE, WWW_HOST } from '@/constants';
import { I18nMarker, tHtml } from '@/i18n/translate';

export interface BlockedNotice {
  title: string;
  /** Markup. */
  message: string;
}

const LINK = '<a target="_system" href="https://{host}/open">Open Api Platform</a>';
const RELEASE = '<strong class="text-danger">Then blockage will be released at {expireDate}.</strong>';

const MESSAGES: Record<string, string> = {
  [BLOCK_SOURCE.MANUAL]: `Due to the detection of web crawling, your account has been blocked manually. ${RELEASE} If continue crawling, this account will be blocked for good. Please appeal to custom service when have questions. If you want data from this site, please use ${LINK}.`,
  [BLOCK_SOURCE.AUTO_ACCESS_FREQUENCY_AGGREGATION]: `Due to the detection of web crawling, your account has been blocked automatically. ${RELEASE} If continue crawling, this account will be blocked for good. If you want data from this site, please use ${LINK}.`,
};

/** The notice of a blocked account; without a readable end time it has a title only. */
export function createBlockedNotice(headers: Record<string, string>): BlockedNotice {
  const [source = '', expire] = (headers['x-acl-expire'] ?? '').split('|');
  const message = MESSAGES[source];
  const end = dayjs(expire || NaN);
  return {
    title: I18nMarker('You have been blocked'),
    message:
      message && end.isValid() ? tHtml(message, { host: WWW_HOST, expireDate: end.format('YYYY-MM-DD HH:mm:ss') }) : '',
  };
}
