export default {
  'select futures': '选择期货',
  // Sources
  "People's Bank of China": '中国人民银行',
  'China Bond': '中国债券信息网',
  NIFD: '国家金融与发展实验室',
  'State Administration of Foreign Exchange': '国家外汇管理局',
  'federal reserve': '美联储',
  'Federal Reserve Bank of St. Louis': '圣路易斯联邦储备银行',
  'U.S. Energy Information Adminstration': '美国能源信息署',
  'World Gold Council': '世界黄金协会',
  LBMA: '伦敦金银市场协会',

  // Choices
  'month(Total)': '月(累计)',
  'quarter(Total)': '季度(累计)',
  gross: '总额',
  'Growth Rate': '增长率',
  absolute: '绝对值',
  relative: '相对涨幅',
  'compare mode': '对比',
  'stack mode': '堆叠',
  'city and countryside': '城乡',
  sex: '性别',
  'select usdx': '美元指数',
  'select rmb index': '人民币指数',

  // Units
  'Dollars per Barrel': '美元/桶',
  'barrels per day': '桶/日',
  barrel: '桶',
  'trillion Btu': '万亿英热单位',
  'Dollars per Million Btu': '美元/百万英热单位',
  'dollars per onuce': '美元/盎司',
  'yuan per gram': '元/克',
  'USD per ton': '美元/吨',
  ton: '吨',
  'kw/h': '千瓦时',
  '㎡': '平方米',

  // Currencies
  RMB: '人民币',
  SGD: '新加坡元',
  RUB: '俄罗斯卢布',
  CAD: '加拿大元',
  AUD: '澳大利亚元',
  MOP: '澳门元',
  TWD: '新台币',
  INR: '印度卢比',
  MYR: '马来西亚林吉特',
  'exchange rate': '汇率',
  usdx: '美元指数',
  'rmb index': '人民币指数',
  growth: '涨幅',

  // Securities market
  'by weekly': '按周',
  'by monthly': '按月',
  'Monthly Counted Divider': '此后按月统计',
  'A stock Stamp Duty': 'A股印花税',
  'net increase in individual credit securities account': '个人信用证券账户净增',
  'net increase in organisation credit securities account': '机构信用证券账户净增',
  'Data are collected monthly.': '数据按月统计。',
  'Data before 2019-02-22 is calculated weekly, and data after that is calculated monthly.':
    '2019-02-22之前按周统计，此后按月统计。',
  'The statistical data before 2015-06-05 is account number, not natural investors.':
    '2015-06-05之前统计的是账户数，不是自然人投资者数。',
  'Zhongdeng Company will no longer disclose this data after August 2023, and the new data comes from the Shanghai SSE.':
    '中国结算自2023年8月起不再披露该数据，新数据来自上交所。',
  'Zhongdeng Company will no longer disclose this data after August 2023.': '中国结算自2023年8月起不再披露该数据。',

  // Money supply and debt
  'M0 Growth Rate': 'M0增长率',
  'M1 Growth Rate': 'M1增长率',
  'M2 Growth Rate': 'M2增长率',
  'Ministry of Finance Statistical Algorithms Divider': '统计口径调整',
  "In January 2018 the People's Bank of China changed how money supply is compiled: money market funds, formerly counted as their deposits (certificates of deposit included), now count as the units held by non-deposit-taking financial institutions, households and non-financial companies.":
    '2018年1月，中国人民银行完善货币供应量中货币市场基金部分的统计方法，用非存款机构部门持有的货币市场基金取代货币市场基金存款（含存单）。',
  'M0 (cash in circulation): cache circulating outside the financial system.':
    'M0（流通中现金）：银行体系以外流通的现金。',
  'M1 (narrow money): Before 2025: M0 + demand deposits of enterprises and institutions. <b>Since 2025: also personal demand deposits and the customer reserve funds of non-bank payment institutions.</b>':
    'M1（狭义货币）：2025年之前为M0+单位活期存款。<b>2025年起还包括个人活期存款和非银行支付机构客户备付金。</b>',
  'M2 (broad money): M1 + quasi-money (personal savings deposits, corporate time deposits, securities customer margins, other deposits, etc.).':
    'M2（广义货币）：M1+准货币（个人储蓄存款、单位定期存款、证券公司客户保证金、其他存款等）。',
  "M1: Currency outside the Treasury, the Federal Reserve and depository institutions; demand deposits at commercial banks (excluding those held by depository institutions, the U.S. government, foreign banks and official institutions); travellers' checks of non-bank issuers and other demand deposits of like nature.":
    'M1：财政部、联邦储备银行和存款机构以外的通货；商业银行的活期存款（不含存款机构、美国政府、外国银行和官方机构持有的部分）；非银行机构发行的旅行支票，以及其他同类活期存款。',
  'M2: M1 plus savings deposits, overnight repurchase agreements, small time deposits, money market deposit accounts, retail money market mutual funds, overnight Eurodollars and a combined adjustment.':
    'M2：M1加上储蓄存款、隔夜回购协议、小额定期存款、货币市场存款账户、零售货币市场共同基金、隔夜欧洲美元及合并调整项。',
  'Rate of return': '国债收益率',
  'Difference Value': '收益率差值',

  // Interest rates
  Shibor: '同业拆借利率',
  'Nonfinancial commercial paper': '非金融商业票据',
  operation: '操作量',
  'Shibor: The arithmetic mean of the RMB interbank lending rates that a panel of 18 banks of high credit standing quotes. It is a simple-interest, unsecured, wholesale rate.':
    'Shibor：由信用等级较高的18家银行组成报价团自主报出的人民币同业拆出利率计算的算术平均利率，是单利、无担保、批发性利率。',
  'Interbank fixing repo rate: A benchmark made from the repo trades of the interbank market between 9:00 and 11:30 of each trading day, published from 11:30.':
    '银行间回购定盘利率：以银行间市场每个交易日9:00至11:30的回购交易利率为基础编制的利率基准参考指标，每日11:30起发布。',
  'Loan prime rate (LPR): The quoting banks add points to the rate of open market operations (mainly that of the medium-term lending facility); the national interbank lending centre computes the rate from their quotes, for one year and for five years or more.':
    '贷款市场报价利率（LPR）：由报价行按公开市场操作利率（主要指中期借贷便利利率）加点形成的方式报价，由全国银行间同业拆借中心计算得出，包括1年期和5年期以上两个品种。',
  'Medium-term lending facility (MLF): A tool with which the central bank supplies medium-term base money to commercial and policy banks by bidding, against pledged high-grade bonds. Its rate acts as the medium-term policy rate.':
    '中期借贷便利（MLF）：中央银行提供中期基础货币的货币政策工具，对象为符合宏观审慎管理要求的商业银行和政策性银行，通过招标方式开展，以优质债券质押发放，其利率发挥中期政策利率的作用。',
  'Reform of deposit rates in 2015: The ceiling was raised from 1.2 to 1.3 times the benchmark in March and to 1.5 times in May; in August that of time deposits of more than one year was lifted, and since October commercial banks and rural cooperative institutions have none.':
    '2015年存款利率市场化改革：存款利率浮动区间的上限3月由基准利率的1.2倍调整为1.3倍，5月调整为1.5倍；8月放开1年期以上定期存款的利率上限；10月起对商业银行和农村合作金融机构等不再设置存款利率浮动上限。',
  'On 22 November 2014 the benchmark of loans was reduced to three terms: up to one year, one to five years, over five years.':
    '自2014年11月22日起，贷款基准利率期限档次简并为1年以内（含1年）、1至5年（含5年）和5年以上三个档次。',
  'Since 22 November 2014 the central bank no longer publishes a benchmark for time deposits of five years.':
    '自2014年11月22日起，中国人民银行不再公布5年期定期存款基准利率。',
  'Federal funds rate: The rate at which depository institutions lend one another their balances at the Federal Reserve Banks overnight. A bank with surplus reserves lends to one that needs liquidity.':
    '联邦基金利率：存款机构之间隔夜拆借其在联邦储备银行的存款余额的利率。准备金盈余的银行向需要流动性的银行拆出资金。',
  'Commercial paper: Unsecured short-term debt with which companies fund receivables, inventory and short-term liabilities. Its term is rarely longer than 364 days, and it is usually issued at a discount.':
    '商业票据：公司为应收账款、存货和短期负债融资而发行的无担保短期债务工具，期限很少超过364天，通常贴现发行。',

  // Central bank
  'required reserve ratio': '存款准备金率',
  'large financial institutions': '大型金融机构',
  'medium and small financial institutions': '中小型金融机构',
  'The reserve requirement ratio refers to the ratio of the statutory reserve required by the central bank for financial institutions to their total deposits.':
    '存款准备金率：中央银行要求金融机构缴存的法定准备金占其存款总额的比例。',
  'total assets': '总资产',
  asset: '资产',
  liability: '负债',
  'Official Reserve Assets': '官方储备资产总额',
  chart: '图表',

  // Credit
  'total rmb loans': '人民币贷款总额',
  'total rmb deposits': '人民币存款总额',
  'Rmb Loans Incresement': '人民币贷款增量',
  'Rmb deposits incresement': '人民币存款增量',
  'Domestic and overseas loans': '境内外贷款',
  'Domestic and overseas deposits': '境内外存款',
  'domestic debt securities issue': '发行量',
  'domestic debt securities outstanding': '存量',
  'Issue and outstanding amount': '发行量与存量',
  'Social Financing Scale': '社会融资规模',
  'M2 Cumulative Growth Rate': 'M2同比增长率',
  'Social Financing Cumulative Growth Rate': '社会融资规模同比增长率',
  'social financing detail': '社会融资规模构成',
  'In 2019 the Ministry of Finance revised the data of 2017 and 2018 after a change of its method. The revised data are used; those before 2016 were not revised. The first total of 2017 therefore jumps, while growth rates are unaffected.':
    '2019年财政部调整统计口径，修订了2017年和2018年的数据。本页采用修订后的数据，2016年之前的数据未修订。因此总额在2017年初有跳变，增长率不受影响。',
  '{total} = {parts}': '{total} = {parts}',

  // Finance
  'finance revenue': '财政收入',
  'finance expenditure': '财政支出',
  'finance expenditure to revenue ratio': '财政支出收入比',
  'National finance expenditure to revenue ratio': '全国财政支出收入比',
  'Central finance expenditure to revenue ratio': '中央财政支出收入比',
  'Local finance expenditure to revenue ratio': '地方财政支出收入比',

  // GDP
  'Market Capitalization': '总市值',
  'GDP rolling four quarter value': 'GDP(滚动四季度)',
  'Ratio of Market Capitalization to GDP': '总市值/GDP',
  'Ratio of Market Capitalization to GDP rolling four quarter value': '总市值/GDP(滚动四季度)',
  'GDP contribution ratio': '各产业对GDP贡献率',
  'Real GDP': '实际GDP',
  'GDP Price Deflator': 'GDP平减指数',
  'The quarterly value comes from the US Bureau of Economic Analysis, which is 4 times that of the current quarter.':
    '季度数据来自美国经济分析局，为折年数，即当季数值的4倍。',

  // Population, trade and production
  'Population raising ratio': '人口抚养比',
  'social retai consumer': '社会消费品零售总额',
  'Urban and rural retail sales': '城乡零售额',
  'Exports and imports': '进出口',
  'net export': '净出口',
  'net export growth rate': '净出口增长率',
  'Total exports(rmb) growth rate': '出口总值(人民币)增长率',
  'Total imports(rmb) growth rate': '进口总值(人民币)增长率',
  'Total exports(usd) growth rate': '出口总值(美元)增长率',
  'Total imports(usd) growth rate': '进口总值(美元)增长率',
  '1. Current Account BOP': '1. 经常账户',
  '1. Current Account Detail BOP': '1. 经常账户明细',
  '1.a.b Services Detail BOP': '1.A.b 服务明细',
  '2. Capital And Financial Account BOP': '2. 资本和金融账户',
  '2.2 Financial Account BOP': '2.2 金融账户',
  '2.2.1 No Reserve Financial Account BOP': '2.2.1 非储备性质的金融账户',
  '2.2.1.2 Security Investment BOP': '2.2.1.2 证券投资',
  '2.2.1.2 Security Investment Detail BOP': '2.2.1.2 证券投资明细',
  '3. Error And Omission BOP': '3. 净误差与遗漏',
  'China outward securities investment': '中国对外证券投资',
  'Overseas investment in Chinese securities': '境外对中国证券投资',
  'China outward equity investment': '中国对外股权投资',
  'China outward bonds investment': '中国对外债券投资',
  'Overseas investment in Chinese equity': '境外对中国股权投资',
  'Overseas investment in Chinese bonds': '境外对中国债券投资',
  'railway freight volume total': '铁路货运量累计',
  'railway freight volume chain': '铁路货运量当月',
  'railway freight volume total growth rate': '铁路货运量累计增长率',
  'railway freight volume chain growth rate': '铁路货运量当月增长率',
  'Investment in fixed assets': '固定资产投资',
  Energy: '能源',

  // Real estate and commodities
  construction: '施工与新开工',
  completion: '竣工',
  'commercial housing': '商品房销售',
  'commercial residential housing': '商品住宅销售',
  'real estate investment amount growth rate': '房地产开发投资额增长率',
  'real estate construction area growth rate': '房地产施工面积增长率',
  'newly started construction area in real estate growth rate': '房地产新开工面积增长率',
  'completed area of real estate growth rate': '房地产竣工面积增长率',
  'land purchase area growth rate': '土地购置面积增长率',
  'land transaction price growth rate': '土地成交价款增长率',
  'sales area of commercial housing growth rate': '商品房销售面积增长率',
  'sales total of commercial housing growth rate': '商品房销售额增长率',
  'sales area of commercial residential buildings growth rate': '商品住宅销售面积增长率',
  'sales total of commercial residential buildings growth rate': '商品住宅销售额增长率',
  'Crude oil prices and production': '原油价格与产量',
  'Petroleum stocks and consumption': '石油库存与消费',
  'Petroleum and other liquid stocks use OECD statistics': '石油及其他液体燃料库存采用经合组织统计口径',

  // Price indices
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
