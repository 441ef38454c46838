import type { MetricsCompareTemplateRecord } from '@/charts/compare/MetricsCompareTemplate';

import { companies } from './companies';

/** A saved chart. */
export interface SampleTemplate extends Omit<MetricsCompareTemplateRecord, 'date'> {
  date: string;
  userId: string;
}

const getId = (name: string): number => companies.find(({ shortName }) => shortName === name)?._id ?? 0;
const MACHINES = getId('华岭重工');
const ENERGY = getId('江右能源');
const TECHNOLOGY = getId('南屿科技');

const PE = 'pm.pe_ttm';
const REVENUE = 'ps.toi';

const show = (stockId: number, field: string, options: object = {}) => ({
  stockId,
  selectedMetricsIds: [`cn.non_financial.${field}`],
  ...options,
});

const calculate = (id: string, formulaName: string, metricsFormula: string, options: object = {}) => ({
  id,
  formulaName,
  metricsFormula,
  displayType: 'number',
  unit: 'one',
  ...options,
});

const REVENUE_AND_PE = [
  show(MACHINES, REVENUE, { calculateType: 't', lineType: 'bar', showDataLabel: true }),
  show(MACHINES, PE),
];

const templates = [
  {
    _id: 't-1',
    name: '两家公司的市盈率',
    remark: '亏损时市盈率置顶显示',
    stockCompareList: [show(MACHINES, PE, { showDataLabel: true }), show(ENERGY, PE)],
  },
  {
    _id: 't-own',
    name: '营业收入与市盈率',
    userId: 'u-1',
    granularity: 'q',
    fsReportTypeFilter: 'q1',
    stockCompareList: REVENUE_AND_PE,
  },
  { _id: 't-foreign', name: '营业收入与市盈率（他人）', granularity: 'y', stockCompareList: REVENUE_AND_PE },
  {
    _id: 't-macro',
    name: '消费、货币与利率',
    macroCompareList: [
      { metricsId: 'cn.pi.y.hci.t_y2y', lineType: 'bar' },
      { metricsId: 'cn.ms.m.m2.t_y2y' },
      { metricsId: 'cn.nd.tcm_y10' },
    ],
  },
  {
    _id: 't-formula',
    name: '市盈率之比与其均线',
    stockCompareList: [show(MACHINES, PE, { hide: true }), show(TECHNOLOGY, PE, { hide: true })],
    customCompareList: [
      calculate('ratio', '市盈率之比', `[${MACHINES}.${PE}]/[${TECHNOLOGY}.${PE}]`),
      calculate('distance', '与20日均值的偏离', `[${MACHINES}.${PE}]/[average]-1`, {
        displayType: 'percentage',
        unit: 'percentage',
      }),
      calculate('average', '20日均值', `mavg([${MACHINES}.${PE}], '20td')`, { hide: true }),
    ],
  },
  { _id: 't-custom-only', name: '只有公式', customCompareList: [calculate('lonely', '无引用', '1+2')] },
  {
    _id: 't-shifted',
    name: '平移一年与相对涨幅',
    stockCompareList: [
      show(MACHINES, 'pm.sp', {
        coefficientType: 'fisrt',
        timeShiftConfig: { type: 'forward', timeNum: 1, granularity: 'y' },
      }),
      show(TECHNOLOGY, 'pm.sp', { coefficientType: 'fisrt' }),
    ],
  },
  {
    _id: 't-markup',
    name: '<img src=x onerror=alert(1)>标题',
    remark: '<b>备注</b>',
    stockCompareList: [show(MACHINES, PE)],
    customCompareList: [calculate('half', '<i>一半</i>', `[${MACHINES}.${PE}]/2`)],
  },
  {
    _id: 't-growth',
    name: '营业收入同比与单季净利润',
    stockCompareList: [
      show(TECHNOLOGY, REVENUE, { calculateType: 't_y2y' }),
      show(ENERGY, 'ps.npatoshopc', { calculateType: 'c', lineType: 'bar' }),
    ],
  },
].map((template) => ({ date: '2026-03-18T08:30:00.000Z', userId: 'u-2', ...template })) as unknown as SampleTemplate[];

export const findTemplate = (id: string | undefined): SampleTemplate | undefined =>
  templates.find(({ _id }) => _id === id);
