import { companies } from './companies';
import { createRandom, round } from './random';
import { toStockSummary } from './stock-records';
import { findAuthor } from './user-groups';

const random = createRandom('user files');

const quarters = Array.from({ length: 120 }, (_, index) => `${1996 + Math.floor(index / 4)}Q${(index % 4) + 1}`);

const quarterly = {
  name: '季度',
  columns: [
    { dataType: 'date', title: '报告期', isMainDateColumn: true, granularity: 'q' },
    { dataType: 'number', title: '营业收入', granularity: 'q', calculateType: 'sp', displayType: 'number_large' },
    { dataType: 'number', title: '毛利率', granularity: 'q', calculateType: 'cp', displayType: 'number_percentage' },
    { dataType: 'string', title: '备注' },
  ],
  data: quarters.map((quarter, index) => [
    quarter,
    Math.round(2e8 * 1.02 ** index * (0.9 + random() * 0.2)),
    round(0.25 + random() * 0.1),
    index % 7 ? '' : '审计',
  ]),
};

const daily = {
  name: '每日',
  columns: [
    { dataType: 'date', title: '日期' },
    { dataType: 'number', title: '库存', granularity: 'd', displayType: 'number_small' },
  ],
  data: Array.from({ length: 20 }, (_, index) => [
    `2024-03-${String(index + 1).padStart(2, '0')}`,
    round(900 - index * 3.7, 2),
  ]),
};

const empty = { name: '待补充', columns: [], data: [] };

const holdings = {
  name: '持仓',
  columns: [
    { dataType: 'string', title: '名称' },
    { dataType: 'number', title: '成本价', granularity: 'd', displayType: 'number_small' },
    { dataType: 'number', title: '仓位', granularity: 'd', displayType: 'number_percentage' },
  ],
  data: companies.slice(0, 5).map(({ shortName }) => [shortName, round(5 + random() * 40, 2), round(0.2 * random())]),
};

/** Tables and documents that users have uploaded. */
export const userFiles = [
  {
    _id: 'd-quarters',
    title: '三十年的收入与毛利率',
    description: '手工整理，单位：元',
    userId: 'u-1',
    user: findAuthor('u-1'),
    visibility: 'public',
    resourceType: 'data',
    canDownload: true,
    createDate: '2024-04-02T10:00:00+08:00',
    associatedStocks: companies.slice(0, 2).map(toStockSummary),
    datas: [quarterly, daily, empty],
    file: { _id: 'f-quarters' },
  },
  {
    _id: 'd-holdings',
    title: '我的持仓成本',
    userId: 'u-1',
    user: findAuthor('u-1'),
    visibility: 'private',
    resourceType: 'data',
    createDate: '2024-04-01T21:15:00+08:00',
    datas: [holdings],
    file: { _id: 'f-holdings' },
  },
  {
    _id: 'd-visit',
    title: '调研纪要',
    description: '三家公司的现场交流',
    userId: 'u-8',
    user: findAuthor('u-8'),
    visibility: 'public',
    resourceType: 'pdf',
    cdnKey: 'sample/visit.pdf',
    fileSize: 2_411_725,
    createDate: '2024-03-29T18:40:00+08:00',
    associatedStocks: companies.slice(2, 5).map(toStockSummary),
    file: { _id: 'f-visit' },
  },
  {
    _id: 'd-model',
    title: '估值模型',
    userId: 'u-1',
    user: findAuthor('u-1'),
    visibility: 'private',
    resourceType: 'excel',
    cdnKey: 'sample/model.xls',
    fileSize: 1_572_864,
    createDate: '2024-03-20T09:05:00+08:00',
    file: { _id: 'f-model' },
  },
];
