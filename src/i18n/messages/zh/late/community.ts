export default {
  // Followed feed
  'announcement data': '公告',
  'event data': '事件',
  'basic metrics data': '基本指标',
  'follow companies': '关注公司',
  'follow indices': '关注指数',
  'follow funds': '关注基金',
  'companies, funds or indices': '公司、基金或指数',
  'Please click here to make the settings.': '点击此处进行设置。',

  'Sign in to see here what is new about the securities you follow.': '登录后，这里会显示您所关注标的的最新消息。',

  // Circles
  'Sign in to see here which circles you can join.': '登录后，这里会显示可以加入的圈子。',
  'Sign in to see your circles here.': '登录后，这里会显示您的圈子。',
  'create user group': '创建圈子',
  'update user group': '修改圈子',
  'join group': '加入圈子',
  'group information': '圈子信息',
  'user group name': '圈子名称',
  'group description': '圈子简介',
  'max member count': '成员上限',
  'input name': '请输入圈子名称',
  'input description': '请输入圈子简介',
  'user group name should not be empty': '圈子名称不能为空',
  'length user group name should below 32': '圈子名称不能超过32个字',
  'length of user group description should below 512': '圈子简介不能超过512个字',
  'successfully modify user group': '圈子修改成功',
  'successfully create user group': '圈子创建成功',
  'You have no right to do that.': '您没有权限进行此操作',
  'The creator of a user group can only dissolve it.': '群主不能退出圈子，只能解散圈子',
  'User group not found.': '未找到该圈子',
  'The user group is full.': '圈子人数已满',
  'The application link is invalid.': '申请链接无效',
  'The invitation is invalid.': '邀请链接无效',
  'Post not found.': '未找到该帖子',
  'User data not found.': '未找到该用户资料',
  'The post does not exist.': '未找到该内容',
  applying: '申请中',
  'not joined': '未加入',
  '[Public Circle] currently has the same function as [Private Circle] due to limited resources, but if you want to write an article and let people who follow you see it in the future, please record it here.':
    '由于资源有限，“公开圈”目前与“私密圈”功能相同。如果您希望将来关注您的人能看到您写的文章，请发布在这里。',

  // Joining and leaving
  'invitation or application': '邀请或申请',
  'invitation url': '邀请链接',
  'input url': '请输入链接',
  'Invalid URL': '链接无效',
  'Url should not be empty': '链接不能为空',
  'Successfully applied': '申请已提交',
  'successfully join the group': '成功加入圈子',
  'apply to join the group': '申请加入圈子',
  'Apply Successfully': '申请已提交',
  'already applied to join the group, please wait for the approval.': '您已申请加入该圈子，请等待审核',
  'Remove group': '解散圈子',
  remove: '解散',
  'After remove the group, all related discussions will never be restored. Are you sure to continue?':
    '圈子解散后，所有相关讨论将无法恢复。确定继续吗？',
  'Quit group': '退出圈子',
  quit: '退出',
  'quit group': '退出圈子',
  'After quiting the group, you will not receive any updates in this group. Are you sure to continue?':
    '退出后，您将不再收到该圈子的任何动态。确定继续吗？',
  'Successfully quit the group': '已退出圈子',
  'Successfully delete the group': '圈子已解散',

  // Invitations
  'invite members': '邀请成员',
  'The following link address is for inviting users. When the invitee will join the group immediately after visit the link.':
    '以下为邀请链接，受邀者打开后将直接加入圈子。',
  'The following link address is for inviting users to apply. When the invitee visit the link, the invitor could receive the application.':
    '以下为申请链接，受邀者打开后，管理员将收到其加入申请。',
  'Please copy the following link address to the browser. After the page is loaded, if you are prompted to log in, just log in.':
    '请将以下链接复制到浏览器中打开，如提示登录，登录即可。',
  'If you have not registered a zoviana account, just make the registration. Group module in zoviana is free.':
    '如果您还没有佐维安账号，请先注册。佐维安的圈子功能免费。',
  duplicate: '复制',
  'Copied Successfully!': '复制成功',
  'Copied Failed!': '复制失败',

  // Members
  'group membership': '圈子成员',
  'view more group members': '查看更多成员',
  'remove members': '移除成员',
  'add members': '添加成员',
  'select group members': '选择成员',
  complete: '完成',
  "Are you sure to revoke this members' user group membership?": '确定将所选成员移出圈子吗？',
  'Revoke member successfully': '成员已移除',
  'group management': '圈子管理',
  'dissolve the group': '解散圈子',
  'group administrator': '圈子管理员',
  'remove administrator': '取消管理员',
  'The selected group members will be set as administrators. Please confirm if you want to continue?':
    '所选成员将被设为管理员。确定继续吗？',
  'Group administrator successfully set up!': '管理员设置成功',
  'Administrators can assist group creators in managing group chats and have the ability to remove group members.':
    '管理员可协助群主管理圈子，并可移除成员。',
  'Only the creator of the group has the ability to set up administrators and dissolve the group.':
    '只有群主可以设置管理员和解散圈子。',
  'users applied to join user group': '加入申请',
  'group application management': '加入申请管理',
  'Member application accepted': '已通过申请',
  'Member application rejected': '已拒绝申请',
  reject: '拒绝',
  'There are no more applicants left': '没有更多申请了',
  'There are currently no applicants': '暂无加入申请',

  // A post's page
  'make discussions...': '发表评论…',
  'No thumbs up yet, be the first to promote it.': '暂无点赞，来点第一个赞吧',
  'No content yet, be the first to discuss it.': '暂无内容，快来参与讨论吧',
  'all disucssions': '全部评论',
  'show conversation': '查看对话',
  'discussion conversation': '对话',
  'view post across user groups': '查看其他圈子的帖子',

  // Sharing
  'share to wechat': '分享给微信好友',
  'share to wechat timeline': '分享到微信朋友圈',
  'copy link': '复制链接',
  'Copy user post share link Successfully!': '分享链接复制成功',
  'Copy user post share link Failed!': '分享链接复制失败',
  'Cannot detect wx global variable in wx browser': '无法调用微信接口',
};
