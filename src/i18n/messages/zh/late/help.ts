export default {
  'Detail of ROE': 'ROE详解',
  'Liabilities with Interest': '有息负债',
  'Earnings before interest and tax': '息税前利润',
  'Dividend and reinvest ratio of return on investment': '分红再投入收益率',
  'Please refer to wiki for more:': '更多请参考百科：',
  '||': '或',
  'Compared to ROE, Weighted ROE is more accurate for it considered all the changes of net assets during operation.':
    '与ROE相比，加权ROE考虑了报告期内净资产的全部变动，因此更为准确。',
  'Most companies publish this value <strong>only in annual statements</strong>, and it is complete for the annual statements <strong>from 2019 on</strong>.':
    '多数公司<strong>仅在年报中</strong>披露该数据，<strong>2019年及以后</strong>的年报数据较为完整。',
  'The share of total assets that is paid for with debts that bear interest. The higher it is, the greater the pressure of repayment and interest.<br><br><small>Formula explanation:</small><br>Liabilities with interest = total liabilities - operating liabilities without interest, such as accounts payable, advances from customers, wages and taxes payable.':
    '有息负债占总资产的比例。该比例越高，公司的还本付息压力越大。<br><br><small>公式说明：</small><br>有息负债 = 负债合计 - 应付账款、预收款项、应付职工薪酬、应交税费等无息经营性负债。',
  'From 2019 on, the statements list this item <strong>after the total operating costs</strong> and write a loss as a negative number. To keep all years comparable, losses are still shown here as <strong>positive</strong> numbers.':
    '自2019年起，该科目由营业总成本项下调整至<strong>营业总成本之后</strong>单独列示，且损失以“-”号填列。为保证各年度数据可比，本站仍以<strong>正数</strong>表示损失。',
  'Capital adequacy ratio = net capital of the bank / its risk-weighted assets. It shows how far the bank can bear losses with its own capital.':
    '资本充足率 = 资本净额 / 风险加权资产，反映银行以自有资本承担损失的能力。',
  'Net interest margin = net interest income / average interest-earning assets. It shows what the bank earns on each unit of its interest-earning assets.':
    '净息差 = 利息净收入 / 生息资产平均余额，反映银行生息资产的获利能力。',
  'Net interest spread = average yield of interest-earning assets - average cost of interest-bearing liabilities.':
    '净利差 = 生息资产平均收益率 - 计息负债平均成本率。',
  'Different companies may have different definitions of domestic and foreign.':
    '不同公司对境内、境外的划分口径可能不同。',
  'Only <strong>annual reports</strong> have this value. The dividend rate of a year is the sum of all dividends for that year divided by its net profit attributable to ordinary shareholders.<br><br>Example: a company pays an interim dividend of 100 million and a final dividend of 200 million for 2020 and earns 1 billion in 2020: the dividend rate of 2020 is 30%.':
    '仅<strong>年报</strong>有该数据。某一年度的分红率 = 归属于该年度的全部分红之和 / 该年度归属于母公司普通股股东的净利润。<br><br>举例：某公司2020年中期分红1亿元、年度分红2亿元，2020年净利润为10亿元，则2020年的分红率为30%。',
  'Only <strong>annual reports</strong> have this value. The dividend amount of a year is the sum of all dividends for that year, whenever they are paid.<br><br>Example: the interim dividend of 2020, paid in September 2020, and the final dividend of 2020, paid in June 2021, both count for 2020.':
    '仅<strong>年报</strong>有该数据。某一年度的分红金额 = 归属于该年度的全部分红之和，与实际派发日期无关。<br><br>举例：2020年9月派发的2020年中期分红与2021年6月派发的2020年度分红，均计入2020年。',
  'The repurchase amount of a year is the sum of what the company paid for its own shares from the first to the last day of that year.<br><br>Example: for 2020, all repurchases between 2020-01-01 and 2020-12-31 are added up.':
    '某一年度的回购金额 = 公司在该年度首日至末日期间回购自身股份所支付的金额之和。<br><br>举例：2020年的回购金额为2020-01-01至2020-12-31期间全部回购金额的合计。',
  'From 2018Q3, this item was changed to be the sum of the item itself and <strong>disposal of fixed assets</strong>. Earlier values were restated in the same way.':
    '自2018年三季报起，“固定资产”合并列示<strong>固定资产清理</strong>。为保证数据可比，历史数据已按同一口径追溯调整。',
  'From 2018Q3, this item was changed to be the sum of the item itself and <strong>engineering substance</strong>. Earlier values were restated in the same way.':
    '自2018年三季报起，“在建工程”合并列示<strong>工程物资</strong>。为保证数据可比，历史数据已按同一口径追溯调整。',
  'From 2018Q3, this item was changed to be the sum of the item itself and <strong>special accounts payable</strong>. Earlier values were restated in the same way.':
    '自2018年三季报起，“长期应付款”合并列示<strong>专项应付款</strong>。为保证数据可比，历史数据已按同一口径追溯调整。',
  'From 2018Q3, this item was changed to be the sum of the item itself and <strong>interest receivable and dividends receivable</strong>. Earlier values were restated in the same way.':
    '自2018年三季报起，“其他应收款”合并列示<strong>应收利息和应收股利</strong>。为保证数据可比，历史数据已按同一口径追溯调整。',
  'From 2018Q3, this item was changed to be the sum of the item itself and <strong>interest payable and dividends payable</strong>. Earlier values were restated in the same way.':
    '自2018年三季报起，“其他应付款”合并列示<strong>应付利息和应付股利</strong>。为保证数据可比，历史数据已按同一口径追溯调整。',
  'Debts on which the company has to pay interest: borrowings, bonds and leases.<br><br><small>Formula explanation:</small><br>Total liabilities less the operating liabilities without interest: notes and accounts payable, advances from customers, contract liabilities, wages and taxes payable, other payables, and the non-current liabilities that are neither loans nor bonds nor leases.':
    '公司需要支付利息的债务，包括借款、应付债券和租赁负债等。<br><br><small>公式说明：</small><br>负债合计减去无息负债：应付票据及应付账款、预收款项、合同负债、应付职工薪酬、应交税费、其他应付款、其他流动负债，以及长期借款、应付债券和租赁负债以外的非流动负债。',
  'The money that the company itself has to put into its daily business: what customers and suppliers owe it and its inventories, less what it owes to them. The idea comes from the <a href="https://en.wikipedia.org/wiki/Magic_formula_investing" target="_blank">magic formula</a>.<br><br>A <strong>negative</strong> value means that the company runs its business with the money of its customers and suppliers.':
    '公司为维持日常经营而自行垫付的资金，即应收、预付款项和存货，减去应付、预收等无息经营性负债。该指标的思路来自<a href="https://en.wikipedia.org/wiki/Magic_formula_investing" target="_blank">神奇公式</a>。<br><br><strong>负值</strong>表示公司占用上下游的资金来开展经营。',
  'Under Document No. 15 of 2018 of the Ministry of Finance, this item was <span class="text-danger">removed</span> from the statements; debt instruments moved to other debt investments, equity instruments to other equity instrument investments.':
    '根据财政部财会〔2018〕15号文，该科目已从报表中<span class="text-danger">取消</span>，其中债务工具转入其他债权投资，权益工具转入其他权益工具投资等科目。',
  'Under Document No. 15 of 2018 of the Ministry of Finance, this item was <span class="text-danger">removed</span> from the statements; its content moved to debt investments.':
    '根据财政部财会〔2018〕15号文，该科目已从报表中<span class="text-danger">取消</span>，相关内容转入债权投资。',
  'Under Document No. 15 of 2018 of the Ministry of Finance, this item was <span class="text-danger">removed</span> from the statements; its content moved to financial investments at amortised cost.':
    '根据财政部财会〔2018〕15号文，该科目已从报表中<span class="text-danger">取消</span>，相关内容转入以摊余成本计量的金融投资。',
  'Under Document No. 15 of 2018 of the Ministry of Finance, this item is no longer shown on its own; it was <span class="text-danger">merged into fixed assets</span>.':
    '根据财政部财会〔2018〕15号文，该科目不再单独列示，已<span class="text-danger">并入“固定资产”</span>。',
  'Under Document No. 15 of 2018 of the Ministry of Finance, this item is no longer shown on its own; it was <span class="text-danger">merged into construction in progress</span>.':
    '根据财政部财会〔2018〕15号文，该科目不再单独列示，已<span class="text-danger">并入“在建工程”</span>。',
  'Under Document No. 15 of 2018 of the Ministry of Finance, this item is no longer shown on its own; it was <span class="text-danger">merged into long-term accounts payable</span>.':
    '根据财政部财会〔2018〕15号文，该科目不再单独列示，已<span class="text-danger">并入“长期应付款”</span>。',
  'This item was <span class="text-info">added</span> under Document No. 15 of 2018 of the Ministry of Finance. It replaces financial assets at fair value through profit or loss.':
    '该科目根据财政部财会〔2018〕15号文<span class="text-info">新增</span>，取代“以公允价值计量且其变动计入当期损益的金融资产”。',
  'This item was <span class="text-info">added</span> under Document No. 15 of 2018 of the Ministry of Finance. It replaces held-to-maturity investments and receivables investments.':
    '该科目根据财政部财会〔2018〕15号文<span class="text-info">新增</span>，取代“持有至到期投资”和“应收款项类投资”。',
  'This item was <span class="text-info">added</span> under Document No. 15 of 2018 of the Ministry of Finance. It replaces the debt instruments among the available-for-sale financial assets.':
    '该科目根据财政部财会〔2018〕15号文<span class="text-info">新增</span>，取代“可供出售金融资产”中的债务工具部分。',
  'This item was <span class="text-info">added</span> under Document No. 15 of 2018 of the Ministry of Finance. It replaces the equity instruments among the available-for-sale financial assets that are not held for trading.':
    '该科目根据财政部财会〔2018〕15号文<span class="text-info">新增</span>，取代“可供出售金融资产”中非交易性的权益工具部分。',
  'This item was <span class="text-info">added</span> under Document No. 15 of 2018 of the Ministry of Finance. It replaces trading financial liabilities and those designated at fair value.':
    '该科目根据财政部财会〔2018〕15号文<span class="text-info">新增</span>，取代原“以公允价值计量且其变动计入当期损益的金融负债”，包括交易性金融负债和指定类金融负债。',
  'Public fund only provides top 10 holding stocks in Q1 and Q3, The holding ratio is lower than holding ratio of Q2 and Q4.':
    '公募基金在一季报和三季报中仅披露前十大重仓股，因此持股比例低于中报和年报。',
  'Only Q2 and Q4 has data.': '仅中报和年报有数据。',
  'Only Q2 and Q4 had all sharehoings data, Q1 and Q3 only has Only top ten Shareholdings.':
    '仅中报和年报披露全部持仓，一季报和三季报仅披露前十大持仓。',
  'Only Q2 and Q4 had all sharehoings data, Q1 and Q3 only has Only top ten Shareholdings. This industry is one level sw industry.':
    '仅中报和年报披露全部持仓，一季报和三季报仅披露前十大持仓。行业为申万一级行业。',
  'The cash that is left from operations after the company has paid for its fixed assets, intangible assets and other long-term assets. It can be used for dividends, repurchases and repayments.':
    '经营活动产生的现金，在支付购建固定资产、无形资产和其他长期资产的支出后剩余的部分，可用于分红、回购或偿还债务。',
  'Computed by this platform from the formula above with the share capital at the end of the period. The earnings per share that the company <strong>reports</strong> use the weighted share capital and may differ.':
    '由本站按上述公式以期末总股本计算。公司<strong>披露</strong>的每股收益采用加权平均股本计算，两者可能存在差异。',
  'Computed by this platform from the formula above. The value in the <strong>balance sheet</strong> is the one that the company reports and may differ.':
    '由本站按上述公式计算。<strong>资产负债表</strong>中的每股净资产为公司披露值，两者可能存在差异。',
  'What the company earns on its tangible assets, whatever its taxes and its way of financing.<br><br><small>Formula explanation:</small><br>EBIT = net profit + income tax + interest expenses - interest income.<br>Tangible assets = total assets - intangible assets - goodwill.':
    '剔除税收和资本结构的影响后，公司有形资产的回报率。<br><br><small>公式说明：</small><br>息税前利润 = 净利润 + 所得税费用 + 利息费用 - 利息收入。<br>有形资产 = 总资产 - 无形资产 - 商誉。',
  'What the company earns on all capital that investors put in, equity and debt alike. A company creates value when this return is above the cost of its capital.<br><br><small>Formula explanation:</small><br>EBIT = net profit + income tax + interest expenses - interest income.<br>Invested capital = equity + liabilities with interest.':
    '公司全部投入资本（股权和有息债务）的回报率。该回报率高于资本成本时，公司才真正创造价值。<br><br><small>公式说明：</small><br>息税前利润 = 净利润 + 所得税费用 + 利息费用 - 利息收入。<br>投入资本 = 所有者权益 + 有息负债。',
  'What the company earns on the capital that its business really needs. The idea comes from the <a href="https://en.wikipedia.org/wiki/Magic_formula_investing" target="_blank">magic formula</a>.<br><br><small>Formula explanation:</small><br>EBIT = net profit + income tax + interest expenses - interest income.<br>The capital in use is the net working capital and the fixed assets; surplus cash and goodwill are left out.':
    '公司经营实际占用资本的回报率。该指标的思路来自<a href="https://en.wikipedia.org/wiki/Magic_formula_investing" target="_blank">神奇公式</a>。<br><br><small>公式说明：</small><br>息税前利润 = 净利润 + 所得税费用 + 利息费用 - 利息收入。<br>占用资本为净营运资本与固定资产之和，不含富余现金和商誉。',
  'From the purchase of goods to the money of the customer: the sum of the days sales of receivables, prepayments and inventories.':
    '从采购到收回货款所需的天数，即应收类、预付类款项与存货周转天数之和。',
  'How long the own money of the company is tied up: the days sales of business less those of payables and of advances from customers. A negative value means that customers and suppliers pay for the business.':
    '公司自有资金被占用的天数，即营业周期减去应付类和预收类款项的周转天数。负值表示公司占用上下游的资金经营。',
  'The market value of the shares that are really traded: restricted shares and the shares of holders with 5% or more are left out.':
    '自由流通市值，即实际可供交易的股份的市值，已剔除限售股以及持股5%及以上股东持有的股份。',
  'The free-float market value divided by the number of shareholders. A rising value means that the shares are gathering in fewer hands.':
    '自由流通市值 / 股东人数。该数值上升表示筹码趋于集中。',
  'How many years of the current profit the market pays for the company. It suits companies with <strong>stable profits</strong>; for losses and strongly cyclical profits it says little. More in <a href="/wiki/pe-ttm" target="_blank">PE-TTM</a>.':
    '从盈利角度衡量估值：以当前盈利水平计算，收回投资所需的年数。适用于<strong>盈利稳定</strong>的公司，不适用于亏损或盈利周期性较强的公司。详见<a href="/wiki/pe-ttm" target="_blank">PE-TTM</a>。',
  'As PE-TTM, with the profit <strong>after deducting non-recurring items</strong>, such as subsidies and the sale of assets, so that it shows the valuation of the main business. More in <a href="/wiki/pe-ttm" target="_blank">PE-TTM</a>.':
    '与PE-TTM相同，但采用<strong>扣除非经常性损益</strong>后的净利润，剔除了政府补助、资产处置等一次性因素，更能反映主营业务的估值。详见<a href="/wiki/pe-ttm" target="_blank">PE-TTM</a>。',
  'What the market pays for each unit of net assets. It suits companies with <strong>many tangible assets</strong>, such as banks and cyclical industries, and less those that live on brands or research. More in <a href="/wiki/pb" target="_blank">PB</a>.':
    '从资产角度衡量估值：市场为每单位净资产支付的价格。适用于银行、周期性行业等<strong>重资产</strong>公司，不太适用于依靠品牌或研发的轻资产公司。详见<a href="/wiki/pb" target="_blank">PB</a>。',
  'As PB, with net assets <strong>without goodwill</strong>, which may lose its value in an impairment. More in <a href="/wiki/pb" target="_blank">PB</a>.':
    '与PB相同，但净资产中<strong>剔除了商誉</strong>，避免商誉减值风险的影响。详见<a href="/wiki/pb" target="_blank">PB</a>。',
  'What the market pays for each unit of revenue. It suits companies that <strong>grow fast and do not earn a profit yet</strong>; it does not show whether the revenue leaves a profit.':
    '从收入角度衡量估值：市场为每单位营业收入支付的价格。适用于<strong>高速成长但尚未盈利</strong>的公司，但无法反映收入的盈利质量。',
  'The dividends of the last twelve months relative to the price. A high value predicts a good cash return only if the company can <strong>keep up</strong> its dividends. More in <a href="/wiki/dividend-yield-ratio" target="_blank">dividend yield ratio</a>.':
    '近12个月现金分红与当前市值之比。只有公司能够<strong>持续</strong>分红时，高股息率才预示着较好的现金回报。详见<a href="/wiki/dividend-yield-ratio" target="_blank">股息率</a>。',
  'What the market pays for each unit of operating cash flow, which is harder to embellish than the profit. It suits companies with <strong>stable cash flows</strong>.':
    '从经营现金流角度衡量估值：市场为每单位经营活动现金流量净额支付的价格。现金流比利润更难粉饰，适用于<strong>现金流稳定</strong>的公司。',
  'What the business earns on the price of the whole company, debts included. It can be compared with interest rates and between companies with different debts and taxes.<br><br><small>Formula explanation:</small><br>EBIT = net profit + income tax + interest expenses - interest income.<br>Enterprise value = market capitalisation + liabilities with interest + minority interests - cash.':
    '以收购整家公司（含债务）的价格计算的盈利回报率，可与市场利率比较，也可在债务和税负不同的公司之间比较。<br><br><small>公式说明：</small><br>息税前利润 = 净利润 + 所得税费用 + 利息费用 - 利息收入。<br>企业价值 = 市值 + 有息负债 + 少数股东权益 - 货币资金。',
  'How many years of earnings before interest and tax the whole company costs, debts included. Unlike PE it does not depend on how the company is financed.<br><br><small>Formula explanation:</small><br>EBIT = net profit + income tax + interest expenses - interest income.<br>Enterprise value = market capitalisation + liabilities with interest + minority interests - cash.':
    '以息税前利润计算，收购整家公司（含债务）需要多少年回本。与市盈率不同，该指标不受资本结构影响。<br><br><small>公式说明：</small><br>息税前利润 = 净利润 + 所得税费用 + 利息费用 - 利息收入。<br>企业价值 = 市值 + 有息负债 + 少数股东权益 - 货币资金。',
  'As EV/EBIT, with depreciation and amortisation added to the earnings. It suits companies with <strong>high depreciation</strong>.<br><br><small>Formula explanation:</small><br>EBIT = net profit + income tax + interest expenses - interest income.<br>EBITDA = EBIT + depreciation + amortisation.<br>Enterprise value = market capitalisation + liabilities with interest + minority interests - cash.':
    '与EV/EBIT相同，但盈利中加回了折旧与摊销，适用于<strong>折旧摊销较高</strong>的公司。<br><br><small>公式说明：</small><br>息税前利润 = 净利润 + 所得税费用 + 利息费用 - 利息收入。<br>息税折旧摊销前利润 = 息税前利润 + 折旧 + 摊销。<br>企业价值 = 市值 + 有息负债 + 少数股东权益 - 货币资金。',
  'Currently, only CNI indices has total return close point.': '目前仅国证指数有全收益收盘点位。',
  'Currently, only CNI indices has total return close point change.': '目前仅国证指数有全收益涨跌幅。',
  'The exchanges publish these data at about 8:00 of the next trading day, so the latest day may be missing.':
    '交易所于下一交易日8:00左右公布该数据，因此最近一个交易日的数据可能缺失。',
  'Returns are computed with all dividends <strong>reinvested</strong> on the ex-dividend day.':
    '投资收益率按分红在除权除息日<strong>再投入</strong>计算。',
  'Dividends and financing count only the <strong>market where the stock is listed</strong>: for an A share, the dividends paid on A shares and the money raised with A shares.':
    '分红金额和融资金额仅统计<strong>该股票上市的市场</strong>。例如A股仅统计A股分红与A股融资。',
  'Same fund type means: equity、hybrid、bond-type、QDII、REIT、FOF、commodity fund':
    '同类基金是指：股票型、混合型、债券型、QDII、REIT、FOF、商品型基金',
  'Same fund manager type means: equity、hybrid、bond-type、QDII、REIT、FOF、commodity fund':
    '同类基金经理是指：股票型、混合型、债券型、QDII、REIT、FOF、商品型基金的基金经理',
};
