import { addMonths, getToday, splitDay, toDay, toWireDate } from './calendar';
import type { Company } from './companies';
import { countShares } from './capital-history';
import { findOfficers, getHkDirectors } from './executives';

/** The registration card of a company; a young one has none yet. */
export function getCompanyProfile(company: Company): Record<string, unknown> | undefined {
  const { stockCode, shortName, areaCode, startDay, quirk } = company;
  if (quirk === 'no-data') return undefined;
  const address = areaCode === 'hk' ? '香港中环德辅道中188号海澜江中心32楼' : '浙江省杭州市滨江区华岭路699号';
  const common = {
    website: `www.${company.pinyin}.example, ir.${company.pinyin}.example`,
    registeredAddress: areaCode === 'hk' ? 'Clifton House, 75 Fort Street, Grand Cayman' : address,
    officeAddress: address,
  };
  if (areaCode === 'hk') {
    const total = countShares(company);
    return {
      ...common,
      chairman: getHkDirectors(company)[0],
      listingDay: startDay,
      summary: `${shortName}及其附属公司主要从事港口、物流及相关基础设施的投资、建设与营运，业务遍及大湾区和东南亚。`,
      listingCategory: '主要上市',
      registrar: '香港中央证券登记有限公司',
      fiscalYearEnd: toWireDate(toDay(splitDay(getToday()).year, 12, 31), areaCode),
      ...(company.isEventful && {
        capitalStructureClassA: total * 0.75,
        capitalStructureClassB: total * 0.25,
        classAdescription: 'A类普通股',
        classBdescription: 'B类普通股',
      }),
    };
  }
  const find = (jobTitle: string) => findOfficers(company, jobTitle, getToday())[0];
  return {
    ...common,
    chairman: find('董事长'),
    companyName: `${shortName}股份有限公司`,
    historyStockNames: company.isEventful ? ['华岭机械', shortName, 'G华岭'] : [shortName],
    province: '浙江省',
    city: '杭州市',
    mainBusiness: '工程机械、矿山设备及核心零部件的研发、制造与服务。',
    businessScope:
      '工程机械、矿山机械、起重机械及零部件的研发、制造、销售、租赁和维修；货物及技术进出口；工业互联网数据服务。',
    profile: `${shortName}成立于二十世纪九十年代，产品覆盖挖掘、起重、混凝土和桩工机械，销往六十多个国家和地区。公司在杭州、长沙和慕尼黑设有研发中心。`,
    legalRepresentative: find('董事长'),
    generalManager: stockCode === '009001' ? '' : find('董事、总经理'),
    boardSecretory: find('董事会秘书'),
    independentDirectors: findOfficers(company, '独立董事', getToday()),
    accountingFirm: '江右会计师事务所（特殊普通合伙）',
    lawOffice: '东川律师事务所',
    establishDay: addMonths(startDay, -90),
    // A share stands for one yuan.
    registeredCapital: countShares(company),
    contactNumber: '0571-86990001',
    postalCode: '310051',
    fax: '0571-86990002',
    email: `ir@${company.pinyin}.example`,
  };
}
