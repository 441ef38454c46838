import dayjs from 'dayjs';

import { $t } from '@/i18n/translate';

/** A date told relative to now: recent ones in hours and minutes, older ones as a date. */
export function getRelativeDateText(date: string | Date, now: Date, isSimple: boolean): string {
  const moment = dayjs(date);
  const today = dayjs(now).startOf('day');
  const time = moment.format('HH:mm');
  if (moment.isBefore(today.startOf('year'))) return moment.format(isSimple ? 'YY-MM-DD' : 'YYYY-MM-DD HH:mm');
  if (moment.isBefore(today.subtract(1, 'day'))) return moment.format(isSimple ? 'MM-DD' : 'MM-DD HH:mm');
  if (moment.isBefore(today)) return isSimple ? $t('yesterday') : `${$t('yesterday')} ${time}`;
  if (isSimple) return time;
  const minutes = dayjs(now).diff(moment, 'minute');
  const hours = Math.trunc(minutes / 60);
  if (hours > 1) return $t('{hours} hours ago', { hours });
  if (hours === 1) return $t('one hour ago');
  if (minutes > 1) return $t('{minutes} minutes ago', { minutes });
  return $t(minutes === 1 ? 'one minute ago' : 'just now');
}
