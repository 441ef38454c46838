/*
 * Registers a yearly page of industrial production as money, whose growth is worked out from
 * consecutive years.
 */
import { GRANULARITY, MACRO_METRICS_NAME } from '@/constants';
import { AreaTimeUtil } from '@/utils/AreaTimeUtil';

import { defineMacroPage } from '../defineMacroPage';
import type { MacroRecord } from '../MacroPage';
import { industryPage } from './industryPage';

/**
 * Reads the year in Chinese time, so a date near New Year does not depend on the viewer's zone.
 */
const getYear = ({ date }: MacroRecord): number => AreaTimeUtil.toAreaTime(date, 'cn').year();

export default defineMacroPage(
  'IndustrialEnterprisesProduction',
  industryPage({
    code: MACRO_METRICS_NAME.INDUSTRIAL_ENTERPRISES_PRODUCTION,
    canvasId: 'macro-industrial-enterprises-production',
    title: 'Industrial enterprises production',
    granularity: GRANULARITY.YEAR,
    isMoney: true,
    // 2021 after 2020 counts, while 2021 after 2019 keeps its record unchanged.
    followsOn: (record, previous) => getYear(record) === getYear(previous) + 1,
  }),
);
