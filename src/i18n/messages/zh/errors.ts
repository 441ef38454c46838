export default {
  'You have been blocked': '您的账号已被限制访问',
  'Due to the detection of web crawling, your account has been blocked manually. <strong class="text-danger">Then blockage will be released at {expireDate}.</strong> If continue crawling, this account will be blocked for good. Please appeal to custom service when have questions. If you want data from this site, please use <a target="_system" href="https://{host}/open">Open Api Platform</a>.':
    '系统检测到网络爬虫行为，您的账号已被人工限制访问，<strong class="text-danger">将于{expireDate}解除限制。</strong>如继续抓取数据，账号将被永久封禁。如有疑问，请联系客服申诉。如需使用本站数据，请访问<a target="_system" href="https://{host}/open">开放平台</a>。',
  'Due to the detection of web crawling, your account has been blocked automatically. <strong class="text-danger">Then blockage will be released at {expireDate}.</strong> If continue crawling, this account will be blocked for good. If you want data from this site, please use <a target="_system" href="https://{host}/open">Open Api Platform</a>.':
    '系统检测到网络爬虫行为，您的账号已被自动限制访问，<strong class="text-danger">将于{expireDate}解除限制。</strong>如继续抓取数据，账号将被永久封禁。如需使用本站数据，请访问<a target="_system" href="https://{host}/open">开放平台</a>。',
  'Invalid deeplink': '链接无效',
  'Invalid verification code.': '验证码错误',
  'Invalid account name or password.': '账号或密码错误',
  'Phone number already exists.': '该手机号码已被注册',
  'Phone number is not registered.': '该手机号码尚未注册',
  'Please sign in first.': '请先登录',
  'You are offline. The page will load once you are online again.': '当前没有网络，联网后将自动加载',
  'Group not found.': '未找到该分组',
  'Stock not found.': '未找到该证券',
  'Internal Server Error': '服务器内部错误，请稍后重试',
};
