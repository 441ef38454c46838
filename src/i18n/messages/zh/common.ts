export default {
  ok: '确定',
  cancel: '取消',
  CNY: '元',
  HKD: '港币',
  USD: '美元',
  EUR: '欧元',
  GBP: '英镑',
  JPY: '日元',
  '{years} {gtOneYear, select, false{year} other{years}} {months} {gtOneMonth, select, false{month} other{months}}':
    '{years}{gtOneYear, select, false{年} other{年}}{months}{gtOneMonth, select, false{个月} other{个月}}',
  'recent {count, plural, one {one day} other {# days}}': '近{count, plural, one {1日} other {#日}}',
  '{count} institutions in total': '共{count}家机构',
  'aborted on: {date}': '终止日期：{date}',
  'this is a member of {name} concert party group': '{name}的一致行动人',
  '{index} annual yield rate': '{index}年度收益率',
  '{index} annual total return': '{index}年度全收益率',
  'latest {days} trading days': '近{days}个交易日',
  'reported on {date}': '{date}披露',
  'Suspended since {date}': '自{date}起停牌',
  'Not in {mutualMarketText} list': '非{mutualMarketText}标的',
  '{count} in total': '共{count}项',
  '{id} is illegal.': '{id}不合法',
  'left {number}': '左{number}',
  'right {number}': '右{number}',
  'Post {postType} successfully': '{postType}发布成功',
  'Update {postType} successfully': '{postType}更新成功',
  'Delete {postType}': '删除{postType}',
  'Are you sure to delete this {postType}': '确定要删除该{postType}吗？',
  '{postType} Detail': '{postType}详情',
  'Dividend {price} {currency} per share, total dividend: {total} {currency}':
    '每股分红{price}{currency}，分红总额：{total}{currency}',
  '{price}{currency} for each share': '每股{price}{currency}',
  '{price} for each stock, total dividend: {total}': '每股{price}，分红总额：{total}',
  '{amount} stock shares with price {price}{currency}, total SPO: {total}{stockPriceCurrency}':
    '以{price}{currency}的价格增发{amount}股，募资总额：{total}{stockPriceCurrency}',
  '{amount} for each stock with price {price}{currency}, total allotment: {total}{stockPriceCurrency}':
    '以{price}{currency}的价格每股配{amount}股，募资总额：{total}{stockPriceCurrency}',
  '{amount} stock shares with price {price}{currency}, total IPO: {total}{stockPriceCurrency}':
    '以{price}{currency}的价格发行{amount}股，募资总额：{total}{stockPriceCurrency}',
  'per one share, dividend {dividend} CNY, bonus {bonusSharesFromProfit} shares, increasing {bonusSharesFromCapitalReserve} shares':
    '每股派{dividend}元，送{bonusSharesFromProfit}股，转增{bonusSharesFromCapitalReserve}股',
  '{name} shareholder interaction': '{name}投资者互动',
  'last {n} trading days': '近{n}个交易日',
  'last {n} days': '近{n}日',
  'last {n} weeks': '近{n}周',
  'last {n} months': '近{n}个月',
  'last {n} years': '近{n}年',
  '{total} comments in total': '共{total}条评论',
  'see all {commentsNum} replies': '查看全部{commentsNum}条回复',
  '@ reply {user}': '回复@{user}',
  'Updated every week on Monday {time}.': '更新时间：每周一{time}。',
  'Updated every day on {time}.': '更新时间：每日{time}。',
  'Data updated on {time1} and {time2} everyday.': '更新时间：每日{time1}和{time2}。',
  "Rate of return is calculated by: <span class='text-primary'>{metrics}</span>.":
    "收益率按<span class='text-primary'>{metrics}</span>计算。",
  "The total repurchase amount so far this year is <span class='text-danger'>{totalPaid}</span>.":
    "今年以来回购总额为<span class='text-danger'>{totalPaid}</span>。",
  'Proportion of {type}': '占{type}比例',
  'Before {date}': '{date}之前',
  'accumulated increased value: {value}': '累计增持：{value}',
  'accumulated decreased value: {value}': '累计减持：{value}',
  'compare to {date}': '较{date}',
  'The following company financial indicators are all as of {date}': '以下公司财务指标均截至{date}',
  '[{fromCurrency}] exchange rate': '{fromCurrency}汇率',
  '[{fromCurrency}] to [{toCurrency}] exchange rate': '{fromCurrency}兑{toCurrency}汇率',
  '{label} was <span class="text-danger">{value}</span>{unit}':
    '{label}为<span class="text-danger">{value}</span>{unit}',
  'Abnormal Tip: The fund has abnormal fluctuations in the funds net value and stage growth at {time} which may be caused by huge redemptions and other reasons':
    '异常提示：该基金在{time}的净值及阶段涨幅出现异常波动，可能由巨额赎回等原因导致',
  "On {date}, the latest financial balance was <span class='text-danger'>{financingBalance}</span> and the new financing balance was <span class='text-danger'>{newFinancingBalance}</span>; the latest securities lending data was <span class='text-danger'>{securitiesBalance}</span> and the new securities lending data was <span class='text-danger'>{newSecuritiesBalance}</span>.":
    "{date}，最新融资余额为<span class='text-danger'>{financingBalance}</span>，新增融资余额为<span class='text-danger'>{newFinancingBalance}</span>；最新融券余额为<span class='text-danger'>{securitiesBalance}</span>，新增融券余额为<span class='text-danger'>{newSecuritiesBalance}</span>。",
  "The net increase in holdings by director this month is <span class='text-danger'>{netIncreasedSharesAmountCurrentMonth}</span>, and the net increase in holdings by director so far this year is <span class='text-danger'>{netIecreasedSharesAmountCurrentYear}</span>.":
    "本月董事净增持金额为<span class='text-danger'>{netIncreasedSharesAmountCurrentMonth}</span>，今年以来董事净增持金额为<span class='text-danger'>{netIecreasedSharesAmountCurrentYear}</span>。",
  "The net increase in holdings by executives this month was <span class='text-danger'>{netIncreasedSharesAmountCurrentMonth}</span>, and the net increase in holdings by executives this year was <span class='text-danger'>{netIecreasedSharesAmountCurrentYear}</span>.":
    "本月高管净增持金额为<span class='text-danger'>{netIncreasedSharesAmountCurrentMonth}</span>，今年以来高管净增持金额为<span class='text-danger'>{netIecreasedSharesAmountCurrentYear}</span>。",
  "The net increase in holdings by major shareholders this month is <span class='text-danger'>{netIncreasedSharesAmountCurrentMonth}</span>, and the net increase in holdings by major shareholders so far this year is <span class='text-danger'>{netIecreasedSharesAmountCurrentYear}</span>.":
    "本月大股东净增持金额为<span class='text-danger'>{netIncreasedSharesAmountCurrentMonth}</span>，今年以来大股东净增持金额为<span class='text-danger'>{netIecreasedSharesAmountCurrentYear}</span>。",
  "The total amount of bulk transactions during the selected time period is: <span class='text-danger'>{totalTradingAmount}</span>, Average discount rate: <span class='text-danger'>{averageDiscountRate}</span>.":
    "所选时间段内大宗交易总额：<span class='text-danger'>{totalTradingAmount}</span>，平均折价率：<span class='text-danger'>{averageDiscountRate}</span>。",
  "On {date}, northbound held <span class='text-danger'>{shareholdings}</span>, with a holding amount of <span class='text-danger'>{shareholdingMoney}</span>, accounting for <span class='text-danger'>{holdingsToCapRatio}</span> of the outstanding shares A.":
    "{date}，陆股通持股<span class='text-danger'>{shareholdings}</span>，持股金额为<span class='text-danger'>{shareholdingMoney}</span>，占流通A股的<span class='text-danger'>{holdingsToCapRatio}</span>。",
  "On {date}, southbound held <span class='text-danger'>{shareholdings}</span>, with a holding amount of <span class='text-danger'>{shareholdingMoney}</span>, accounting for <span class='text-danger'>{holdingsToCapRatio}</span> of the capitalization H.":
    "{date}，港股通持股<span class='text-danger'>{shareholdings}</span>，持股金额为<span class='text-danger'>{shareholdingMoney}</span>，占H股股本的<span class='text-danger'>{holdingsToCapRatio}</span>。",
  "During the selected period, it was purchased at a cost price of <span class='text-danger'>{cost}</span> per share on {startDate}, and as of {endDate}, a total of <span class='text-danger'>{dividendAmount}</span> dividends were received, with a cost recovery ratio of <span class='text-danger'>{ratio}</span>. (Dividend yield in kind is not considered for the time being)":
    "所选时间段内，于{startDate}以每股<span class='text-danger'>{cost}</span>的成本价买入，截至{endDate}累计收到分红<span class='text-danger'>{dividendAmount}</span>，成本回收比例为<span class='text-danger'>{ratio}</span>。（暂不考虑实物分红）",
  "During the selected period, it was purchased at a cost price of <span class='text-danger'>{cost}</span> per share on {startDate}, and as of {endDate}, a total of <span class='text-danger'>{dividendAmount}</span> dividends were received, with a cost recovery ratio of <span class='text-danger'>{ratio}</span>.":
    "所选时间段内，于{startDate}以每股<span class='text-danger'>{cost}</span>的成本价买入，截至{endDate}累计收到分红<span class='text-danger'>{dividendAmount}</span>，成本回收比例为<span class='text-danger'>{ratio}</span>。",
  "During the selected time period: accumulated executive shares change amount is <span class='text-danger'>{accumulatedValue}</span>, of which increased amount is <span class='text-danger'>{accumulatedIncreasedValue}</span>, while decreased amount is <span class='text-danger'>{accumulatedDecreasedValue}</span>.":
    "所选时间段内，高管累计增减持金额为<span class='text-danger'>{accumulatedValue}</span>，其中增持<span class='text-danger'>{accumulatedIncreasedValue}</span>，减持<span class='text-danger'>{accumulatedDecreasedValue}</span>。",
  "During the selected time period: accumulated major shareholder shares change amount is <span class='text-danger'>{accumulatedValue}</span>, of which increased amount is <span class='text-danger'>{accumulatedIncreasedValue}</span>, while decreased amount is <span class='text-danger'>{accumulatedDecreasedValue}</span>.":
    "所选时间段内，大股东累计增减持金额为<span class='text-danger'>{accumulatedValue}</span>，其中增持<span class='text-danger'>{accumulatedIncreasedValue}</span>，减持<span class='text-danger'>{accumulatedDecreasedValue}</span>。",
  "The maximum value for {granularity} drawdown period within {year} years is <span class='text-danger'>{maxValue}</span>. The drawdown starts from {drawdownStartDate} and ends on {drawdownEndDate}":
    "近{year}年最大回撤（周期：{granularity}）为<span class='text-danger'>{maxValue}</span>，回撤区间为{drawdownStartDate}至{drawdownEndDate}",
  "The maximum value for {granularity} drawdown period within {year} years is <span class='text-danger'>{maxValue}</span>. The drawdown starts from {drawdownStartDate} and ends on {drawdownEndDate}, and the maximum drawdown days are <span class='text-danger'>{maximumDrawdownDays}</span>.":
    "近{year}年最大回撤（周期：{granularity}）为<span class='text-danger'>{maxValue}</span>，回撤区间为{drawdownStartDate}至{drawdownEndDate}，历时<span class='text-danger'>{maximumDrawdownDays}</span>天。",
  "The maximum value for {granularity} drawdown period within {startDate} to {endDate} is <span class='text-danger'>{maxValue}</span>. The drawdown starts from {drawdownStartDate} and ends on {drawdownEndDate}":
    "{startDate}至{endDate}最大回撤（周期：{granularity}）为<span class='text-danger'>{maxValue}</span>，回撤区间为{drawdownStartDate}至{drawdownEndDate}",
  "The maximum value for {granularity} drawdown period within {startDate} to {endDate} is <span class='text-danger'>{maxValue}</span>. The drawdown starts from {drawdownStartDate} and ends on {drawdownEndDate}, and the maximum drawdown days are <span class='text-danger'>{maximumDrawdownDays}</span>.":
    "{startDate}至{endDate}最大回撤（周期：{granularity}）为<span class='text-danger'>{maxValue}</span>，回撤区间为{drawdownStartDate}至{drawdownEndDate}，历时<span class='text-danger'>{maximumDrawdownDays}</span>天。",
  'Version of Zov App is {currentVersionName}, the new version is {versionName}, and this update is mandatory for further usage.':
    '当前版本为{currentVersionName}，最新版本为{versionName}，更新后才能继续使用。',
  'There will be {days} days you cannot modify group once modified. Are you sure to continue?':
    '修改后{days}天内不能再次修改圈子信息，确定要继续吗？',
  'verification code should have at least {length} chars': '验证码至少为{length}位',
  '{usage} can only have {max} images': '{usage}最多{max}张图片',
  'Maximum {max} images allowed': '最多上传{max}张图片',
  '{max} pics max': '最多{max}张',
  'Are you confirming to delete the data {name}? After deletion, the data cannot be recovered.':
    '确定要删除数据“{name}”吗？删除后无法恢复。',
  'Up to {maxAdmin} administrators can be set up.': '最多可设置{maxAdmin}名管理员。',
  'This user will be updated to {role}. Are you sure to continue?': '该用户将被设为{role}，确定要继续吗？',
  'Update member to {role} successfully!': '该用户已设为{role}',
  'The group is full, with a maximum of {maxMemberCount} members.': '圈子已满，最多{maxMemberCount}名成员',
  '{count} users': '{count}人',
  'Joined {date}': '{date}加入',
  '{count} messages': '{count}条消息',
  'Are you sure to delete this setting {name}?': '确定要删除设置“{name}”吗？',
  'Are you sure to delete this group {groupName}?': '确定要删除分组“{groupName}”吗？',
  'This {loginMethod} has been registered or binded.': '该{loginMethod}已被注册或绑定',
  'It is found that the {loginMethod} has been binded by other accounts. Please try another {loginMethod}. Or you can sign out and try to login with this {loginMethod}.':
    '该{loginMethod}已被其他账号绑定，请更换{loginMethod}；或退出当前账号，使用该{loginMethod}登录。',
  'You havant not followed any {followedStocksString} yet, or you don not have any news from {followedStocksString} you follow.<br> After following companies and indices, relevant announcements, interactive messages, and subscription notifications will be displayed here. Please click on the link below to set it up.':
    '您尚未关注任何{followedStocksString}，或所关注的{followedStocksString}暂无动态。<br>关注公司和指数后，相关公告、投资者互动及订阅通知将在此展示，请点击下方链接进行设置。',
  home: '首页',
  trends: '行情',
  'my user groups': '我的圈子',
  'loading...': '加载中…',
  'Password modified successfully.': '密码修改成功',
  'log out': '退出登录',
  'Are you sure to sign out?': '确定要退出登录吗？',
  'Logout success': '已退出登录',
  'Something went wrong, please try again later.': '出错了，请稍后重试',
  'The time period format is incorrect': '时间区间格式不正确',
  search: '搜索',
  'One more hit to close app': '再按一次退出App',
  'Update Zov App': '更新App',
  'download & install': '下载并安装',
  Update: '更新',
  'For rapidly iterating updates, address issues promptly and deliver new features to our mobile users, Zoviana App has successfully loaded the latest update package for you in the background. This update requires no additional actions from you; simply click confirm to restart the app. We apologize for any inconvenience this may cause.':
    '为了更快地修复问题、带来新功能，佐维安App已在后台下载好最新的更新包。您无需其他操作，点击确认重启App即可。由此带来的不便，敬请谅解。',
  'HK stock brokerage': '香港券商',
};
