import { FUND_SECOND_LEVEL } from '@/constants';
import { FUND_SECOND_LEVEL_LABELS } from '@/i18n/labels/securities';
import { FormUtil } from '@/utils/FormUtil';

/** Kinds of funds that are traded on exchanges and follow something. */
export const getListedFundOptions = () => {
  const levels = Object.values(FUND_SECOND_LEVEL).filter((level) => level !== FUND_SECOND_LEVEL.REIT);
  return FormUtil.getFormOptions<string>(['all', ...levels], FUND_SECOND_LEVEL_LABELS, { translate: true });
};
