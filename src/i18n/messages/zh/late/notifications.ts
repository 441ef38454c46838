export default {
  'date scope': '时间范围',
  'statistics data type': '统计类型',
  'price metrics type': '加权方式',
  'duration days': '连续天数',
  save: '保存',
  'modify settings group': '修改设置分组',
  'create settings group': '新建设置分组',
  'delete settings group': '删除设置分组',
  'Confirm delete': '确认删除',
  'no price metrics settings': '还没有设置提醒',
  'dividend data': '分红',
  'Different dividend phases produce different notifications.': '分红方案的每个阶段都会发送通知。',
  'performacnce forecast data': '业绩预告',
  'shareholders number data': '股东人数',
  'executive shares change data': '高管增减持',
  'major shareholders equity change data': '大股东增减持',
  'major shareholders equity change': '大股东增减持',
  'block deal data': '大宗交易',
  'trading abnormal data': '龙虎榜',
  'northbound data': '陆股通',
  'include top ten northbound data.': '包括陆股通十大成交股。',
  'daily top ten': '每日十大成交股',
  'margin trading and securities lending data': '融资融券',
  'price metrics': '价格指标',
  'director equity change data': '董事权益变动',
  'aggregate short selling data': '未平仓卖空',
  'Aggregated short selling data from HSFC(Updated every week on 6:00PM of latest trading day).':
    '未平仓卖空数据来自香港证监会（每周最后一个交易日18:00更新）。',
  'aggregate short selling': '未平仓卖空',
  'trading short selling data': '每日卖空',
  'trading short selling': '每日卖空',
  'repurchase data': '回购',
  'southbound data': '港股通',
  'include top ten southbound data.': '包括港股通十大成交股。',
  'index constituent change': '指数样本调整',
  'announcement settings': '公告',
  'event data settings': '事件',
  'basic metrics settings': '基本指标',
  'Ⓣ': 'Ⓣ',
  'click here for more details': '查看详情',
  'proportion of outstanding shares A': '占流通A股比例',
  'proportion of capitalization H': '占H股股本比例',
  'Announcements data is from SZSE & SSH (Data is synced every two hours).':
    '公告来自上交所、深交所（每两小时同步一次）。',
  'Announcements data is from HKEX (Data is synced every one hour).': '公告来自港交所（每小时同步一次）。',
  'Dividend data is from announcements(Data is synced everyday).': '分红数据来自公告（每日同步）。',
  'Performance forcast data is from announcements(Data is synced everyday).': '业绩预告来自公告（每日同步）。',
  'Shareholders number data was updated based on periodic financial statements and shareholders interaction (Data is synced every two hours).':
    '股东人数来自定期报告和投资者互动（每两小时同步一次）。',
  'Data is from CSI and CNI (data is synced everyday).': '数据来自中证指数和国证指数（每日同步）。',
  'publish dividend plan:': '公布分红方案：',
  'No dividends, no transfer.': '不分红，不转增。',
  'current period profit boundary': '预计本期净利润',
  'shareholders numer': '股东人数',
  'shareholders numer change': '股东人数变动',
  'ZOV Forward Adjusted Stock Price': '佐维安前复权股价',
  'indices constituent changed.': '指数样本已调整。',
  'Shares/Outstanding Shares A': '占流通A股比例',
  'Amount change': '变动金额',
  'Director Equity changed/Cap change': '权益变动占股本比例',
  'Director equity amount change': '权益变动金额',
  'net repurchase shares': '净回购股数',
  'net repurchase amount': '净回购金额',
  'Company executive shares change data is form SZSE & SSE (Data is synced everyday).':
    '增减持数据来自上交所、深交所（每日同步）。',
  'Basic data is from HKEX news(Data is synced everyday)': '基础数据来自披露易（每日同步）。',
  'Repurchase data is from HKEX (Updated everyday on 9:30AM, data is released by T - 1).':
    '回购数据来自港交所（每日9:30更新前一交易日的数据）。',
  'modified data': '数据已更正',
  details: '详情',
  'Aggregated short selling data is from HSFC (Last week data was updated every friday on 6:00PM).':
    '未平仓卖空数据来自香港证监会（每周五18:00更新上周的数据）。',
  'Trading short selling data is from HKEX (Updated every 5:30PM on trading day).':
    '卖空数据来自港交所（每个交易日17:30更新）。',
  // The mainland's companies are bought through the northbound connect, Hong Kong's through the southbound one.
  'Southbound data is from HKEX (Updated everyday on 5:00AM).': '陆股通数据来自港交所（每日5:00更新）。',
  'Northbound data is from HKEX (Updated everyday on 5:00AM, data is released by T-2).':
    '港股通数据来自港交所（每日5:00更新，数据晚两个交易日公布）。',
  'Top ten mututal market data is from HKEX updated every day on 5:45PM.':
    '十大成交股数据来自港交所（每日17:45更新）。',
  'Securities margin trading and lending data is from szse, sse and bjse(Updated everyday on 9:00AM, data is released by T - 1).':
    '融资融券数据来自上交所、深交所和北交所（每日9:00更新前一交易日的数据）。',
  'last aggregated short selling': '最新未平仓卖空',
  '(Aggregated Short Selling Shares/Capitalization H) change': '未平仓卖空占H股股本比例变动',
  'last trading short selling': '最新卖空',
  'up to now holdings in total': '目前共持有',
  'new financing balance': '融资余额变动',
  'new securities margin': '融券余量变动',
  'up to now securities trading and lending in total': '目前融资融券余额',
  'percentage of Market Cap': '占市值比例',
  '(Margin Trading and Securities Lending Balance/Outstanding shares A market cap) change':
    '融资余额占A股流通市值比例变动',
  'Block deal data is from SZE and SSE(Updated everyday between 6:00PM and 9:00PM).':
    '大宗交易数据来自上交所、深交所（每日18:00至21:00更新）。',
  'Block deal data is from SZE and SSE(Updated every night between 6:00PM and 9:00PM on trading day).':
    '龙虎榜数据来自上交所、深交所（每个交易日18:00至21:00更新）。',
  'trading volume': '成交量',
  'Ⓑ': '买',
  'Ⓢ': '卖',
  'total net purchase': '净买入额合计',
  '(among them)institution net purchase': '其中机构净买入额',
  'Data is from zov calcuation center (Most of them updated in an hour after the market closes every day).':
    '数据由佐维安计算（大部分在每日收盘后一小时内更新）。',
  'Data is from zov calcuation center (Most of them updated in half an hour after the market closes every day).':
    '数据由佐维安计算（大部分在每日收盘后半小时内更新）。',
  'Data is fixed, the data before fixed is:': '数据已更正，更正前为：',
  "{name}({duty}) bought <span class='text-danger'>{changedShares}</span> shares by {changeReason}.":
    "{name}（{duty}）通过{changeReason}增持<span class='text-danger'>{changedShares}</span>股。",
  "{name}({duty}) sold <span class='text-success'>{changedShares}</span> shares by {changeReason}.":
    "{name}（{duty}）通过{changeReason}减持<span class='text-success'>{changedShares}</span>股。",
  "{name} bought <span class='text-danger'>{sharesChangeRatio}({changeQuantity}shares)<span> of the stock at a price of {price}, total position of <span class='text-primary'>{sharesHeldAfterChange}({quantityHeldAfterChange}shares)</span>.":
    "{name}以{price}的价格增持<span class='text-danger'>{sharesChangeRatio}（{changeQuantity}股）</span>，增持后持有<span class='text-primary'>{sharesHeldAfterChange}（{quantityHeldAfterChange}股）</span>。",
  "{name} sold <span class='text-success'>{sharesChangeRatio}({changeQuantity}shares)<span> of the stock at a price of {price}, total position of <span class='text-primary'>{sharesHeldAfterChange}({quantityHeldAfterChange}shares)</span>.":
    "{name}以{price}的价格减持<span class='text-success'>{sharesChangeRatio}（{changeQuantity}股）</span>，减持后持有<span class='text-primary'>{sharesHeldAfterChange}（{quantityHeldAfterChange}股）</span>。",
  "{name} bought <span class='text-danger'>{changedShares}</span> at <strong>{price}</strong>.":
    "{name}以<strong>{price}</strong>的价格买入<span class='text-danger'>{changedShares}</span>。",
  "{name} sold <span class='text-success'>{changedShares}</span> at <strong>{price}</strong>.":
    "{name}以<strong>{price}</strong>的价格卖出<span class='text-success'>{changedShares}</span>。",
  "Reasons for disclossure: <span class='text-danger'>{reason}</span>":
    "上榜原因：<span class='text-danger'>{reason}</span>",
  '<strong>{metricsName}</strong> is updated in T + N mode, the data date is [{date}].':
    '<strong>{metricsName}</strong>为T+N更新，数据日期为[{date}]。',
  '<strong>{metricsName}</strong> is updated in T + N mode, the data date is {date}.':
    '<strong>{metricsName}</strong>为T+N更新，数据日期为{date}。',
  "<strong>{metricsName}</strong> exceeds the threshold value for <span class='text-danger'>{days}</span> consecutive days and reaches: <span class='text-primary'>{reaches}</span>.":
    "<strong>{metricsName}</strong>连续<span class='text-danger'>{days}</span>日超过阈值，达到：<span class='text-primary'>{reaches}</span>。",
  "<strong>{metricsName}</strong> exceeds the threshold value and reaches: <span class='text-primary'>{reaches}</span>.":
    "<strong>{metricsName}</strong>超过阈值，达到：<span class='text-primary'>{reaches}</span>。",
  "<strong>{metricsName}</strong> exceeds the threshold value for <span class='text-danger'>{days}</span> consecutive days and reaches: <del class='text-primary'>{reaches}</del>.":
    "<strong>{metricsName}</strong>连续<span class='text-danger'>{days}</span>日超过阈值，达到：<del class='text-primary'>{reaches}</del>。",
  "<strong>{metricsName}</strong> exceeds the threshold value and reaches: <del class='text-primary'>{reaches}</del>.":
    "<strong>{metricsName}</strong>超过阈值，达到：<del class='text-primary'>{reaches}</del>。",
  "The threshold value settings conditions comes from the <span class='text-success'>{settingsName}</span> setting of the <span class='text-success'>{groupName}</span> group:":
    "阈值条件来自分组<span class='text-success'>{groupName}</span>中的设置<span class='text-success'>{settingsName}</span>：",
  "<strong>{metricsName}</strong> min value is <span class='text-primary'>{minValue}</span> and max value is <span class='text-primary'>{maxValue}</span>, consecutive days is <span class='text-danger'>{days}</span>.":
    "<strong>{metricsName}</strong>最小值为<span class='text-primary'>{minValue}</span>，最大值为<span class='text-primary'>{maxValue}</span>，连续<span class='text-danger'>{days}</span>日。",
};
