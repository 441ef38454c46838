export default {
  'Data from {source}.': '数据来自{source}。',
  'Data from {source} & {otherSource}.': '数据来自{source}和{otherSource}。',
  CSDS: '中国结算',
  SSE: '上交所',
  SZSE: '深交所',
  'change ratio': '变动比例',
  persons: '人',
  'price change': '涨跌幅',
  'zoviana forward adjusted stock price': '佐维安前复权股价',
  volatility: '波动率',
  'trading section': '上市板块',
  'Dividend to financing ratio': '分红融资比',
  'Data updated based on periodic financial statements, only display those who has periodic financial statements within 8 months.':
    '数据根据定期报告更新，仅显示8个月内披露过定期报告的公司。',
  'Data updated based on periodic financial statements and shareholders interaction(some companies reply shareholders number every two weeks).':
    '数据根据定期报告和投资者互动更新（部分公司每两周回复一次股东人数）。',
  'quarterly ranking of changes in the number of shareholders': '季度股东人数变化排行',
  'recent changes in the number of shareholders and ranking': '近期股东人数变化排行',
};
