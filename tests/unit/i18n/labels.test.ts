import { describe, expect, it } from 'vitest';

import { MACRO_METRICS_NAME } from '@/constants';
import { USER_GROUP_VISIBILITY_LABELS } from '@/i18n/labels/community';
import { ANNOUNCEMENT_TYPE_LABELS, EQUITY_CHANGE_CODE_LABELS, MIN_DIVIDEND_KEY } from '@/i18n/labels/events';
import { MACRO_METRICS_NAME_LABELS } from '@/i18n/labels/macro';
import { CHART_VALUE_MODE_LABELS, EXPRESSION_CALCULATE_TYPE_LABELS } from '@/i18n/labels/metrics';
import { INDEX_CATEGORY_LABELS, STOCK_TYPE_LABELS } from '@/i18n/labels/securities';
import { $t } from '@/i18n/translate';

describe('label maps', () => {
  it.each([
    [STOCK_TYPE_LABELS, 'fund_collection', 'fund company'],
    [STOCK_TYPE_LABELS, 'bond', undefined],
    [INDEX_CATEGORY_LABELS, 'Convertible Bond', 'convertible bond'],
    [CHART_VALUE_MODE_LABELS, 'fisrt', 'divide first value'],
    [EQUITY_CHANGE_CODE_LABELS, 1101, 'repurchase shares'],
    [USER_GROUP_VISIBILITY_LABELS, 'PUBLIC', 'public user group'],
    [MACRO_METRICS_NAME_LABELS, 'tcm_m3', 'Three Months Interest Rate'],
    [MACRO_METRICS_NAME_LABELS, 'nni', undefined],
  ])('are keyed by the values that the server sends', (labels, value, key) => {
    expect((labels as Record<string, string>)[value]).toBe(key);
  });

  it.each([
    [EXPRESSION_CALCULATE_TYPE_LABELS.t, { FS_TABLE_NAME: 'bs' }, '当期'],
    [EXPRESSION_CALCULATE_TYPE_LABELS.t, { FS_TABLE_NAME: 'ps' }, '累积'],
    [ANNOUNCEMENT_TYPE_LABELS.spo, { areaCode: 'hk' }, '配售'],
    [ANNOUNCEMENT_TYPE_LABELS.spo, { areaCode: 'cn' }, '增发'],
    [MIN_DIVIDEND_KEY, undefined, '最低总分红额'],
  ])('choose the text by the argument: %s %o', (key, args, text) => {
    expect($t(key, args)).toBe(text);
  });

  it('name the macro series that have no other label', () => {
    const codes = Object.values(MACRO_METRICS_NAME);
    expect(codes.filter((code) => MACRO_METRICS_NAME_LABELS[code])).toHaveLength(428);
  });
});
