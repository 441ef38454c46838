export default {
  'Has no data.': '暂无数据',
  'trading amount': '成交额',
  'none.': '暂无',
  'trusted deed': '托管人',
  'belonged three level industry': '所属三级行业',
  more: '更多',
  'same shares': '同股不同市场',
  premium: '溢价',
  back: '返回',
  website: '官网',
  SMT: '融',
  SS: '空',
};
