export default {
  ',': '，',
  '.': '。',
  'accumulated value': '累计值',
  'Compound Growth Rate': '复合增长率',
  'quantile point': '分位点',
  'point value': '分位点值',
  'latest position': '当前分位点',
  'interval ratio': '区间占比',
  'Exchange rate': '汇率',
  'Display on top': '置顶显示',
  'Non-deduction': '不扣非',
  deduction: '扣非',
  'with goodwill': '含商誉',
  'without goodwill': '不含商誉',
  'industry median value': '行业中位数',
  expand: '展开',
  Added: '调入',
  Removed: '调出',
  'split ratio': '拆分比例',
  'The dividend data has been reflected in the previous financial report data in advance, so there is no need to not participate in the PB calculation.':
    '该分红数据已提前反映在上一期财报数据中，不再参与PB计算。',
  'The SPO data has been reflected in the previous financial report data in advance, so there is no need to not participate in the PB calculation.':
    '该增发数据已提前反映在上一期财报数据中，不再参与PB计算。',
  'The alloment data has been reflected in the previous financial report data in advance, so there is no need to not participate in the PB calculation.':
    '该配股数据已提前反映在上一期财报数据中，不再参与PB计算。',
};
