import { getValueTitle } from './getValueTitle';

/** The spans over which the changes of holders are summed up. */
export const getChangePeriods = () => [
  { suffix: 'last', caption: getValueTitle('latest') },
  ...[1, 3, 6].map((months) => ({ suffix: `m${months}`, caption: getValueTitle(months, 'months') })),
  { suffix: 'y1', caption: getValueTitle(1, 'years') },
];
