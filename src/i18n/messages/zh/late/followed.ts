export default {
  'reset to default sort': '恢复默认排序',
  'hidden column': '隐藏列',
  'You have no followed stocks yet in this group.': '该分组暂无关注的公司。',
  'You follow nothing yet. Search for it and follow it there.': '您还没有关注，可通过右上角的搜索查找并关注。',
  'Sign in to see here what is yours.': '登录后，这里会显示您的内容。',
  'Sign in to see here what you follow.': '登录后，这里会显示您关注的内容。',
};
