export default {
  'bond indices': '转债指数',
  'ETF list': 'ETF列表',
  'After August 16, 2024, the disclosure was changed to quarterly.': '2024年8月16日后，交易所改为按季度披露。',
};
