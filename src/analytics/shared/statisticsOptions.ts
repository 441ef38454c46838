import type { Granularity } from '@/constants';
import { GRANULARITY } from '@/constants';
import { GRANULARITY_LABELS } from '@/i18n/labels/metrics';
import { FormUtil } from '@/utils/FormUtil';

const { FROM_START, YEARS20, YEARS10, YEARS5, YEARS3, YEAR1 } = GRANULARITY;

/** How far back the statistics of a valuation look. */
export const getWindowOptions = () =>
  FormUtil.getFormOptions<Granularity>([FROM_START, YEARS20, YEARS10, YEARS5, YEARS3, YEAR1], GRANULARITY_LABELS, {
    translate: true,
  });
