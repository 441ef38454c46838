import type { Day } from './calendar';
import { addMonths, getToday, splitDay, toDay, toWireDate } from './calendar';
import type { Company } from './companies';
import { getMainShare } from './companies';
import { countShares } from './capital-history';
import { findOfficers, getHkDirectors } from './executives';
import { getLastRate } from './market-series';
import { PLACES } from './names';
import { toInitials } from './pinyin';
import { createRandom } from './random';

interface Trade {
  /** What it makes or does. */
  business: string;
  /** Where, or for whom. */
  reach: string;
}

/** By the first two digits of the industry. */
const TRADES: Partial<Record<number, Trade>> = {
  22: {
    business: '工程塑料、电子化学品和特种纤维的研发、生产与销售',
    reach: '为汽车、电子和新能源行业的八百多家客户供货',
  },
  23: { business: '港口机械、矿山设备及相关基础设施的投资与营运', reach: '业务遍及大湾区和东南亚' },
  27: { business: '显示面板及模组的研发、制造与销售', reach: '为手机、汽车和工业设备厂商供货' },
  34: { business: '肉制品、速冻食品和调味品的生产与销售', reach: '销往全国三十多万个零售终端' },
  35: { business: '棉纱、面料和家用纺织品的生产与销售', reach: '为国内外一百多个服装品牌供货' },
  37: { business: '化学制剂、原料药和生物制品的研发、生产与销售', reach: '产品进入全国四千多家医院' },
  41: { business: '火力、水力和新能源发电及热力供应', reach: '运营三十多座电站' },
  42: { business: '仓储、公路运输和供应链管理', reach: '在全国设有六十多个物流中心' },
  48: { business: '公司金融、个人金融和金融市场业务', reach: '在全国设有四百多家分支机构' },
  49: { business: '保险、证券及资产管理业务', reach: '为一千多万名客户服务' },
  50: { business: '零售银行、商业银行及财富管理业务', reach: '在香港设有四十多家分行' },
  64: { business: '工程机械、矿山设备及核心零部件的研发、制造与服务', reach: '销往六十多个国家和地区' },
  70: { business: '企业软件、云服务和智能终端业务', reach: '为亚洲二十多个市场的客户服务' },
  71: { business: '行业应用软件和数据服务的研发与实施', reach: '为金融、制造和政务领域的两千多家机构服务' },
  76: { business: '自来水供应、污水处理及相关设施的投资与运营', reach: '为二十多座城市供水' },
  80: { business: '药品、医疗器械的研发、生产与分销', reach: '产品进入内地和香港的两千多家医院' },
};
const DEFAULT_TRADE: Trade = { business: '实业投资及相关技术服务', reach: '业务遍及全国' };

/** Companies that begin with the same invented place have their seat in the same city. */
const SEATS = [
  ['湘', '湖南省', '长沙市', '岳麓区', '0731', '410013'],
  ['川', '四川省', '成都市', '武侯区', '028', '610041'],
  ['沪', '上海市', '上海市', '浦东新区', '021', '200120'],
  ['京', '北京市', '北京市', '海淀区', '010', '100080'],
  ['粤', '广东省', '深圳市', '南山区', '0755', '518057'],
  ['赣', '江西省', '南昌市', '红谷滩区', '0791', '330038'],
  ['苏', '江苏省', '苏州市', '虎丘区', '0512', '215011'],
  ['闽', '福建省', '厦门市', '思明区', '0592', '361008'],
  ['浙', '浙江省', '杭州市', '滨江区', '0571', '310051'],
  ['浙', '浙江省', '嘉兴市', '南湖区', '0573', '314001'],
  ['陕', '陕西省', '西安市', '雁塔区', '029', '710065'],
  ['鄂', '湖北省', '武汉市', '洪山区', '027', '430070'],
] as const;

export const AUDITOR = '江右会计师事务所（特殊普通合伙）';

export const getDomain = ({ shortName }: Company): string => `${toInitials(shortName).replaceAll(' ', '')}.example`;

/** Where a mainland company has its seat. */
export function getSeat(company: Company) {
  const main = getMainShare(company);
  const place = PLACES.findIndex((name) => main.shortName.startsWith(name));
  const [shortName, province, city, district, code, postalCode] = SEATS[place] ?? SEATS[0];
  const region = province === city ? city : province + city;
  return { shortName, province, city, address: `${region}${district}华岭路${main.tickerId % 900}号`, code, postalCode };
}

/** Some years before it went public. */
const getEstablishDay = ({ _id, startDay }: Company): Day =>
  addMonths(startDay, -30 - Math.floor(createRandom(`founded ${_id}`)() * 200));

export const getActualController = (company: Company): string => `${getSeat(company).province}国有资产监督管理委员会`;

/** The registration card of a company; a young one has none yet. */
export function getCompanyProfile(share: Company): Record<string, unknown> | undefined {
  const company = getMainShare(share);
  const { areaCode } = share;
  const { shortName, quirk } = company;
  if (quirk === 'no-data') return undefined;
  const { business, reach } = TRADES[Math.floor(company.industryCode / 10_000)] ?? DEFAULT_TRADE;
  const seat = getSeat(company);
  const address = company.areaCode === 'hk' ? '香港中环德辅道中188号海澜江中心32楼' : seat.address;
  const common = {
    website: `www.${getDomain(company)}, ir.${getDomain(company)}`,
    registeredAddress: company.areaCode === 'hk' ? 'Clifton House, 75 Fort Street, Grand Cayman' : address,
    officeAddress: address,
  };
  if (areaCode === 'hk') {
    const total = countShares(company);
    return {
      ...common,
      chairman: getHkDirectors(share)[0]?.name,
      listingDay: share.startDay,
      summary: `${shortName}及其附属公司主要从事${business}，${reach}。`,
      listingCategory: '主要上市',
      registrar: '香港中央证券登记有限公司',
      fiscalYearEnd: toWireDate(toDay(splitDay(getToday()).year, 12, 31), areaCode),
      ...(company.isEventful && {
        capitalStructureClassA: total - Math.round(total * 0.25),
        capitalStructureClassB: Math.round(total * 0.25),
        classAdescription: 'A类普通股',
        classBdescription: 'B类普通股',
      }),
    };
  }
  const establishDay = getEstablishDay(company);
  const find = (jobTitle: string) => findOfficers(company, jobTitle, getToday())[0];
  return {
    ...common,
    chairman: find('董事长'),
    companyName: `${shortName}股份有限公司`,
    historyStockNames: company.isEventful ? ['华岭机械', shortName, 'G华岭'] : [shortName],
    province: seat.province,
    city: seat.city,
    mainBusiness: `${business}。`,
    businessScope: `${business}；自有房屋租赁；技术咨询与服务。`,
    profile: `${shortName}成立于${splitDay(establishDay).year}年，总部位于${seat.city}，主要从事${business}，${reach}。`,
    legalRepresentative: find('董事长'),
    generalManager: find('董事、总经理'),
    boardSecretory: find('董事会秘书'),
    independentDirectors: findOfficers(company, '独立董事', getToday()),
    accountingFirm: AUDITOR,
    lawOffice: '东川律师事务所',
    establishDay,
    // A share stands for one yuan.
    registeredCapital: Math.round(countShares(company) * getLastRate('CNY', share.currency)),
    contactNumber: `${seat.code}-86990001`,
    postalCode: seat.postalCode,
    fax: `${seat.code}-86990002`,
    email: `ir@${getDomain(company)}`,
  };
}
