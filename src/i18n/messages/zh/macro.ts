export default {
  // Sources
  'Statistics of China': '国家统计局',
  'U.S. Bureau of Economic Analysis': '美国经济分析局',

  // Charts
  'Vicissitude Threshold': '荣枯线',
  'growth rate': '增长率',

  // Price indices
  CPI: 'CPI',
  'Composite PMI': '综合PMI',
  'Consumer price index': '居民消费价格指数',
  'Household consumption level': '居民消费水平',
  'Industrial producer purchase price index': '工业生产者购进价格指数',
  'Industrial product price index': '工业生产者出厂价格指数',
  'Manufacturing industry PMI': '制造业PMI',
  'Non-Manufacturing industry PMI': '非制造业PMI',
  PMI: 'PMI',
  PPI: 'PPI',
  'Price Index': '价格指数',

  'Consumer price index: A relative number that shows how the prices of the consumer goods and services bought by urban and rural residents change over time. It summarises the urban and the rural consumer price index.':
    '居民消费价格指数：反映一定时期内城乡居民所购买的生活消费品和服务项目价格变动趋势和程度的相对数，由城市居民消费价格指数和农村居民消费价格指数综合汇总计算而得。',
  'Core consumer price index: Excluding food and energy consumer price index, statistics will start in 2021.':
    '核心居民消费价格指数：剔除食品和能源后的居民消费价格指数，自2021年开始统计。',
  "Household consumption level: Calculated on the basis of gross domestic product, it is the residents' total consumption of the period divided by the average population of the period.":
    '居民消费水平：按国内生产总值口径计算，即报告期居民消费总额除以报告期年平均人口。',
  'PPI: The factory prices of all industrial products. They consist of production cost, profit and tax, and are the basis of wholesale and retail prices.':
    'PPI：反映全部工业产品出厂价格的变动。出厂价格由生产成本、利润和税金构成，是制定批发价格和零售价格的基础。',
  'PPPI: The prices at which industrial enterprises purchase raw materials, fuel and power as intermediate inputs.':
    '工业生产者购进价格指数：反映工业企业作为中间投入所购进的原材料、燃料和动力价格的变动。',
  'PMI: An index compiled from the monthly survey of purchasing managers. It is one of the leading indicators of macro-economic trends and gives a strong early warning.':
    'PMI：通过对企业采购经理的月度调查结果汇总编制而成的指数，是国际上通用的监测宏观经济走势的先行性指标之一，具有较强的预测、预警作用。',
  'CPIAUCSL: A price index of a basket of goods and services paid by urban consumers. Its percent change measures the inflation rate between two periods; the most common measure is the change from one year before. It covers roughly 88 percent of the total population.':
    'CPIAUCSL：城市消费者所购买的一篮子商品和服务的价格指数。其变动百分比衡量两个时期之间的通货膨胀率，最常用的是与上年同期相比的变动。该指数覆盖约88%的总人口。',
  'PPI: The average change over time of the selling prices that domestic producers receive for their output. The prices are those of the first commercial transaction.':
    'PPI：衡量国内生产者出售其产品所得价格随时间的平均变动，价格取自首次商业交易。',
};
