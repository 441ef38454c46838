export default {
  ok: '确定',
  cancel: '取消',
};
