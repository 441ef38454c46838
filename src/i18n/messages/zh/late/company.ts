export default {
  'Companies listed on AH at the same time show the use of A-share financial reports.':
    'A股和H股同时上市的公司，采用其A股财报。',
  'Net cash flow summary': '现金流量净额汇总',
  'Total net cash flow': '现金流量净额合计',
};
