export default {
  HKEX: '港交所',
  'HKEX news': '披露易',
  HSFC: '香港证监会',
};
