export default {
  category: '类别',
  'trading venue': '场所',
  'investing style': '方式',
  'hybird fund': '混合型基金',
  'fund rankings': '基金排行',
};
