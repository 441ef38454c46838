export default {
  HKEX: '港交所',
  'HKEX news': '披露易',
  HSFC: '香港证监会',
  'The page you requested has no data. You can try to change a different date range.':
    '所选时间段暂无数据，请更换时间范围再试。',
  'The number of days to calculate volatility': '波动率计算周期',
};
