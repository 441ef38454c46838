import type { AnySecurity } from './securities';

const SEPARATOR = '\uFEFF';

/** A security as the editor of the app mentions it. */
export function mentionStock({ shortName, exchange, stockCode, tickerId, areaCode, stockType }: AnySecurity): string {
  const path = `/analytics/${stockType}/detail/${exchange}/${stockCode}/${tickerId}`;
  return (
    `<span class="zov-stock-reference">${SEPARATOR}<a href="${path}" target="_blank" wuz-yb-stock-tooltip="" ` +
    `stock-name="${shortName}" stock-exchange="${exchange}" stock-code="${stockCode}" stock-type="${stockType}" ` +
    `ticker-id="${tickerId}" area-code="${areaCode}"> $${shortName}(${stockCode}.${exchange})$ </a>${SEPARATOR}</span>`
  );
}

export const mentionUser = ({ _id, name }: { _id: string; name: string }): string =>
  `<span class="zov-user-reference">${SEPARATOR}<a href="/profile/user/${_id}/discussions" target="_blank" ` +
  `user-id="${_id}"> @${name} </a>${SEPARATOR}</span>`;

export const mentionTag = (name: string): string =>
  `<span class="zov-post-tag">${SEPARATOR}<span class="text-primary"> #${name}# </span>${SEPARATOR}</span>`;

/** What users write about a company. */
export const STATE_TEXTS = [
  '三季报看完了，扣非净利润同比增长18%，经营现金流却少了一半，应收账款要盯紧。',
  '股息率已经到6%以上，市净率不到0.7倍。便宜是便宜，催化剂在哪里？',
  '今天电话会的要点：新产线明年二季度投产，毛利率指引上调1个百分点。',
  '融资余额连续5个交易日下降，股价没跌，筹码在慢慢换手。',
  '把过去10年的ROE拆开看，杠杆没变，周转率下来了，靠的全是净利率。',
  '回购方案出来了，上限2亿元，对这个体量来说诚意一般。',
  '估值分位点回到15%以下，和2018年底差不多。当时也没人敢买。',
  '同行都在扩产，明年价格战大概率避免不了，先减一半。',
  '大股东质押比例降到12%，压了两年的担心总算可以放下。',
  '中报里其他收益占利润的三成，扣掉之后其实没有增长。',
];

const INDEX_TEXTS = [
  '市盈率回到近十年的中位数附近，不贵，也说不上便宜。',
  '这次调样换进来的多是制造业，波动可能会比以前大一些。',
  '股息率比十年期国债高出不少，当作底仓慢慢拿。',
  '前十大权重占了将近一半，买它其实就是买这几家公司。',
  '成交额连着几天放大，点位却没怎么动，多空分歧很大。',
];

const FUND_TEXTS = [
  '定投第三年，收益率总算转正了，继续扣款。',
  '季报出来了，前十大重仓股换了四只，换手率有点高。',
  '今年的规模涨得太快，担心影响后面的操作。',
  '和业绩基准比了一下，三年多赚5个百分点，管理费没有白交。',
  '回撤控制得不错，比同类平均少跌了一半。',
];

const TEXTS: Partial<Record<string, readonly string[]>> = { index: INDEX_TEXTS, fund: FUND_TEXTS };

export const getStateTexts = ({ stockType }: AnySecurity): readonly string[] => TEXTS[stockType] ?? STATE_TEXTS;

export const TAG_NAMES = ['三季报', '高股息', '现金流', '估值', '回购'];

export const COMMENT_TEXTS = [
  '同意，现金流才是关键。',
  '毛利率那一段能再展开说说吗？',
  '数据来源是哪里？我算出来的是5.2%。',
  '已经拿了三年，继续等。',
  '提醒一下，四季度有一笔商誉要测试。',
];

const LONG_PARAGRAPHS = [
  '先说结论：现在的价格大致反映了最悲观的假设，但还谈不上便宜。',
  '收入端，过去五年的复合增速是9%，其中量的贡献占六成，价的贡献占四成。今年上半年价格已经停止上涨，全年能守住5%就算不错。',
  '成本端，原材料占营业成本的62%。公司用三个月的库存平滑波动，所以现货价格下跌要到四季度才会体现在毛利率里。',
  '资本开支高峰已过，明年折旧增加1.2亿元，同时自由现金流转正，分红率有望从35%提到50%。',
  '风险主要有两个：一是最大客户占收入的27%，二是汇率。前者短期无解，后者公司做了部分套保。',
];

export const LONG_STATE = [...LONG_PARAGRAPHS, ...LONG_PARAGRAPHS].map((text) => `<p>${text}</p>`).join('');

const ATTACHMENT =
  '<div class="zov-attachment d-flex border rounded" file-name="2024年年度报告摘要.pdf" upload-type="pdf" ' +
  'mime-type="application/pdf" file-id="f-1" url="https://img.zoviana.example/sample/report.pdf">' +
  '<svg class="icon text-danger"></svg><span class="ms-2 text-muted text-truncate">2024年年度报告摘要.pdf</span></div>';

export const ARTICLE =
  `<h1>一、为什么现在看</h1><p>${LONG_PARAGRAPHS[0]}</p><blockquote><p>“我们不预测价格，只计算价值。”</p></blockquote>` +
  `<h2>收入</h2><p>${LONG_PARAGRAPHS[1]}</p><div class="zov-embed-user-data" zov-user-data-id="d-quarters"></div>` +
  `<h2>成本</h2><p>${LONG_PARAGRAPHS[2]}</p>` +
  '<div class="zov-metrics-compare-chart" zov-template-info="t-1|2022-01-01|2024-12-31|q"></div>' +
  `<h1>二、现金流与分红</h1><p>${LONG_PARAGRAPHS[3]}</p><ol><li><p>分红率</p></li><li><p>回购</p></li></ol>` +
  `<h3>风险</h3><p>${LONG_PARAGRAPHS[4]}</p>${ATTACHMENT}`;

const chart = (info: string) => `<div class="zov-metrics-compare-chart" zov-template-info="${info}"></div>`;

/** One saved chart in two periods, once in a quotation and without its granularity; the last place names no start. */
export const ONE_CHART_TWICE =
  `<p>同一张图，先看近五年：</p>${chart('t-own|2021-12-31|2026-12-23|q')}` +
  `<blockquote><p>再看上一轮周期：</p>${chart('t-own|2016-12-31|2021-12-31')}</blockquote>${chart('t-own||2021-12-31|q')}`;

/** What somebody may send without the app's editor. */
export const HOSTILE =
  '<p>以下内容不应影响页面：</p><script>alert("script")</script>' +
  '<img class="zov-image-block" src="x" onerror="alert(\'image\')">' +
  '<p><a href="javascript:alert(1)">脚本链接</a> <a href="//evil.example">外站链接</a></p>' +
  '<div class="zov-attachment" file-name="附件.pdf" upload-type="pdf" url="javascript:alert(2)"><span>附件.pdf</span></div>' +
  '<div style="position:fixed;width:100vw;height:100vh;background-color:red">固定定位</div>' +
  '<div class="fixed-top vh-100 vw-100 bg-white">铺满屏幕</div><div class="modal d-block">假弹窗</div>' +
  '<p>&lt;b&gt;文字里的标记&lt;/b&gt; &lt;span class="modal d-block"&gt;x&lt;/span&gt;</p>';
