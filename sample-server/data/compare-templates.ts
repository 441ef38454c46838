import type { MetricsCompareTemplateRecord } from '@/charts/compare/MetricsCompareTemplate';

import { companies } from './companies';

/** A saved chart; one without an owner belongs to somebody else. */
export interface SampleTemplate extends Omit<MetricsCompareTemplateRecord, 'date'> {
  date: string;
  ownerPhoneNumber?: string;
}

const KNOWN_USER = '13800000000';

const getId = (name: string): number => companies.find(({ shortName }) => shortName === name)?._id ?? 0;
const MACHINES = getId('华岭重工');
const ENERGY = getId('江右能源');
const TECHNOLOGY = getId('南屿科技');

const PE = 'cn.non_financial.pm.pe_ttm';
const REVENUE = 'cn.non_financial.ps.toi';
const date = '2026-03-18T08:30:00.000Z';

const REVENUE_AND_PE = [
  { stockId: MACHINES, selectedMetricsIds: [REVENUE], calculateType: 't', lineType: 'bar', showDataLabel: true },
  { stockId: MACHINES, selectedMetricsIds: [PE] },
] as const;

const templates = [
  {
    _id: 't-1',
    name: '两家公司的市盈率',
    remark: '亏损时市盈率置顶显示',
    stockCompareList: [
      { stockId: MACHINES, selectedMetricsIds: [PE], showDataLabel: true },
      { stockId: ENERGY, selectedMetricsIds: [PE] },
    ],
  },
  {
    _id: 't-own',
    name: '营业收入与市盈率',
    ownerPhoneNumber: KNOWN_USER,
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
    stockCompareList: [
      { stockId: MACHINES, selectedMetricsIds: [PE], hide: true },
      { stockId: TECHNOLOGY, selectedMetricsIds: [PE], hide: true },
    ],
    customCompareList: [
      {
        id: 'ratio',
        formulaName: '市盈率之比',
        metricsFormula: `[${MACHINES}.pm.pe_ttm]/[${TECHNOLOGY}.pm.pe_ttm]`,
        displayType: 'number',
        unit: 'one',
      },
      {
        id: 'distance',
        formulaName: '与20日均值的偏离',
        metricsFormula: `[${MACHINES}.pm.pe_ttm]/[average]-1`,
        displayType: 'percentage',
        unit: 'percentage',
      },
      {
        id: 'average',
        formulaName: '20日均值',
        metricsFormula: `mavg([${MACHINES}.pm.pe_ttm], '20td')`,
        displayType: 'number',
        unit: 'one',
        hide: true,
      },
    ],
  },
  {
    _id: 't-custom-only',
    name: '只有公式',
    customCompareList: [{ id: 'lonely', formulaName: '无引用', metricsFormula: '1+2', displayType: 'number' }],
  },
  {
    _id: 't-shifted',
    name: '平移一年与相对涨幅',
    stockCompareList: [
      {
        stockId: MACHINES,
        selectedMetricsIds: ['cn.non_financial.pm.sp'],
        coefficientType: 'fisrt',
        timeShiftConfig: { type: 'forward', timeNum: 1, granularity: 'y' },
      },
      { stockId: TECHNOLOGY, selectedMetricsIds: ['cn.non_financial.pm.sp'], coefficientType: 'fisrt' },
    ],
  },
  {
    _id: 't-markup',
    name: '<img src=x onerror=alert(1)>标题',
    remark: '<b>备注</b>',
    stockCompareList: [{ stockId: MACHINES, selectedMetricsIds: [PE] }],
    customCompareList: [
      {
        id: 'half',
        formulaName: '<i>一半</i>',
        metricsFormula: `[${MACHINES}.pm.pe_ttm]/2`,
        displayType: 'number',
        unit: 'one',
      },
    ],
  },
  {
    _id: 't-growth',
    name: '营业收入同比与单季净利润',
    stockCompareList: [
      { stockId: TECHNOLOGY, selectedMetricsIds: [REVENUE], calculateType: 't_y2y' },
      { stockId: ENERGY, selectedMetricsIds: ['cn.non_financial.ps.npatoshopc'], calculateType: 'c', lineType: 'bar' },
    ],
  },
].map((template) => ({ date, ...template })) as unknown as SampleTemplate[];

const templatesById = new Map(templates.map((template) => [template._id, template]));

export const findTemplate = (id: string | undefined): SampleTemplate | undefined => templatesById.get(id ?? '');
