/*
 * Holds the catalogue of notifications as nested tables: stock type, area, data category, then
 * model, with the system's categories directly under 'sys'. The keys on that way, joined by dots,
 * make up a model's id, so renaming a key changes the ids derived from it. Each model names the
 * card component that shows it. The sections of the settings are derived from the same company
 * tables, so a category added there turns up in the settings as well.
 */
import {
  ANNOUNCEMENT_TYPE as ANNOUNCEMENT,
  PLAN_STATUS as PLAN,
  SUBSCRIBED_DATA_TYPE as DATA,
  SYS_NOTIFICATION_TYPE,
} from '@/constants';
import type { AreaCode } from '@/constants';
import type { MessageKey } from '@/i18n/MessageKey';
import { I18nMarker } from '@/i18n/translate';

import '../notificationsTexts';

/** A kind of notification that a user can receive. */
export interface NotificationModel {
  /**
   * A message key, not yet translated; whoever shows it has to pass it through the translation.
   */
  label: MessageKey;
  /** Of the card that shows such a notification. */
  compontentName: string;
  /**
   * Tells apart models that share the announcement card; a model may cover several types, as the
   * financial statements do.
   */
  announcementTypes?: readonly string[];
  /** The phase of a dividend plan. */
  status?: string;
}

/** Models that belong together. */
export interface NotificationCategory {
  /**
   * The system's category has none; its model carries the label instead.
   */
  label?: MessageKey;
  /**
   * An explanation for the user, given where the label alone leaves something open.
   */
  desc?: MessageKey;
  /** Its models are subscribed together. */
  hideChildren?: boolean;
  /**
   * The keys are the last part of a model's id. They need to be unique within their category only:
   * 'ss' occurs in several.
   */
  subNotifications: Record<string, NotificationModel>;
}

/**
 * Keyed by values of SUBSCRIBED_DATA_TYPE.
 */
type Categories = Record<string, NotificationCategory>;

/**
 * The rest parameter lets one model gather several types, so their announcements come under one
 * label and one subscription key.
 */
const announcement = (label: MessageKey, ...announcementTypes: string[]): NotificationModel => ({
  label,
  compontentName: 'SnCompanyAnnouncement',
  announcementTypes,
});

/**
 * The dividend models share one card and differ in label and status, hence one entry for each
 * phase of a plan.
 */
const dividend = (label: MessageKey, status: string): NotificationModel => ({
  label,
  compontentName: 'SnCnCompanyDividend',
  status,
});

/**
 * Shared by both company tables under 'fr'. It covers full and main statements together with their
 * modified forms, so a corrected report belongs to the same model as the first one.
 */
const REPORTS = announcement(
  I18nMarker('financial statements'),
  ANNOUNCEMENT.FS_FULL,
  ANNOUNCEMENT.FS_FULL_MODIFIED,
  ANNOUNCEMENT.FS_MAIN,
  ANNOUNCEMENT.FS_MAIN_MODIFIED,
);

/**
 * One object serves companies and indices of both areas, so a change here reaches all of them. Its
 * 'pm' is also the prefix of the names of price metric alerts.
 */
const PRICE_METRICS: NotificationCategory = {
  label: I18nMarker('basic metrics'),
  subNotifications: { pm: { label: I18nMarker('price metrics'), compontentName: 'SnPriceMetrics' } },
};

/**
 * The same two models serve both areas; the category around them says whether the data are
 * northbound (cn) or southbound (hk).
 */
const MUTUAL_MARKET = {
  ss: { label: I18nMarker('latest data'), compontentName: 'SnCompanyMutualMarket' },
  ttn: { label: I18nMarker('daily top ten'), compontentName: 'SnCompanyTopTenMutualMarket' },
};

/**
 * The order of the categories matters: listCompanySections takes the event categories with
 * Object.keys, which keeps the order of insertion for keys that don't look like integers. The same
 * sub key can mean different things here: 'ss' is the latest data under the mutual market and
 * margin trading under its own category, so a sub key says nothing without its category.
 */
const CN_COMPANY: Categories = {
  [DATA.ANNOUNCEMENT_DATA]: {
    label: I18nMarker('announcement'),
    subNotifications: {
      fr: REPORTS,
      od: announcement(I18nMarker('operating data'), ANNOUNCEMENT.OPERATING_DATA),
      ea: announcement(I18nMarker('equity allocation'), ANNOUNCEMENT.EQUITY_ALLOCATION),
      frf: announcement(I18nMarker('financial reports forcasting'), ANNOUNCEMENT.FS_FORCAST),
      spo: announcement(I18nMarker('SPO'), ANNOUNCEMENT.SPO),
    },
  },
  [DATA.DIVIDEND_DATA]: {
    label: I18nMarker('dividend data'),
    desc: I18nMarker('Different dividend phases produce different notifications.'),
    hideChildren: true,
    subNotifications: {
      bdp: dividend(I18nMarker('board director plan'), PLAN.BOARD_DIRECTOR_PLAN),
      shmp: dividend(I18nMarker('shareholders meeting plan'), PLAN.SHAREHOLDERS_MEETING_PLAN),
      cp: dividend(I18nMarker('company plan'), PLAN.COMPANY_PLAN),
      i: dividend(I18nMarker('implemented'), PLAN.IMPLEMENTED),
      c: dividend(I18nMarker('cancelled'), PLAN.CANCELLED),
      di: dividend(I18nMarker('delay implementation'), PLAN.DELAY_IMPLEMENTATION),
      t: dividend(I18nMarker('terminated'), PLAN.TERMINATED),
    },
  },
  [DATA.PERFORMANCE_FORECAST_DATA]: {
    label: I18nMarker('performacnce forecast data'),
    subNotifications: {
      pf: { label: I18nMarker('performance forecast'), compontentName: 'SnCnCompnayPerformanceForecast' },
    },
  },
  [DATA.SHAREHOLDERS_NUM_DATA]: {
    label: I18nMarker('shareholders number data'),
    desc: I18nMarker(
      'Data updated based on periodic financial statements and shareholders interaction(some companies reply shareholders number every two weeks).',
    ),
    subNotifications: {
      shn: { label: I18nMarker('shareholders number'), compontentName: 'SnCnCompanyShareholdersNumber' },
    },
  },
  [DATA.EXECUTIVE_SHARES_DATA]: {
    label: I18nMarker('executive shares change data'),
    subNotifications: {
      es: { label: I18nMarker('executive shares change'), compontentName: 'SnCnCompanyExecutiveShares' },
    },
  },
  [DATA.MAJROR_SHAREHOLDERS_EQUITY_CHANGE_DATA]: {
    label: I18nMarker('major shareholders equity change data'),
    subNotifications: {
      msec: {
        label: I18nMarker('major shareholders equity change'),
        compontentName: 'SnCnCompanyMajorShareholdersEquityChange',
      },
    },
  },
  [DATA.BLOCK_DEAL_DATA]: {
    label: I18nMarker('block deal data'),
    subNotifications: { bd: { label: I18nMarker('block deal'), compontentName: 'SnCnCompanyBlockDeal' } },
  },
  [DATA.TRADING_ABNORMAL_DATA]: {
    label: I18nMarker('trading abnormal data'),
    subNotifications: { ta: { label: I18nMarker('trading abnormal'), compontentName: 'SnCnCompanyTradingAbnormal' } },
  },
  [DATA.MUTUAL_MARKET_DATA]: {
    label: I18nMarker('northbound data'),
    desc: I18nMarker('include top ten northbound data.'),
    subNotifications: MUTUAL_MARKET,
  },
  [DATA.MARGIN_TRADING_AND_SECURITIES_LENDING_DATA]: {
    label: I18nMarker('margin trading and securities lending data'),
    subNotifications: {
      ss: {
        label: I18nMarker('margin trading and securities lending'),
        compontentName: 'SnCnCompanyMarginTradingAndSecuritiesLending',
      },
    },
  },
  [DATA.PRICE_METRICS_DATA]: PRICE_METRICS,
};

/**
 * Shares the reports, the mutual market models and the price metrics with the mainland table; the
 * other entries are its own. 'ss' stands under three categories here, with a different card in
 * each.
 */
const HK_COMPANY: Categories = {
  [DATA.ANNOUNCEMENT_DATA]: {
    label: I18nMarker('announcement'),
    subNotifications: {
      fr: REPORTS,
      srp: announcement(I18nMarker('share repurchase'), ANNOUNCEMENT.SHARES_REPURCHASE),
    },
  },
  [DATA.DIRECTOR_EQUITY_CHANGE_DATA]: {
    label: I18nMarker('director equity change data'),
    subNotifications: {
      dec: { label: I18nMarker('director equity change'), compontentName: 'SnHkCompanyDirectorEquityChange' },
    },
  },
  [DATA.AGGREGATE_SHORT_SELLING_DATA]: {
    label: I18nMarker('aggregate short selling data'),
    desc: I18nMarker('Aggregated short selling data from HSFC(Updated every week on 6:00PM of latest trading day).'),
    subNotifications: {
      ss: { label: I18nMarker('aggregate short selling'), compontentName: 'SnHkCompanyAggregateShortSelling' },
    },
  },
  [DATA.TRADING_SHORT_SELLING_DATA]: {
    label: I18nMarker('trading short selling data'),
    subNotifications: {
      ss: { label: I18nMarker('trading short selling'), compontentName: 'SnHkCompanyTradingShortSelling' },
    },
  },
  [DATA.REPURCHASE_DATA]: {
    label: I18nMarker('repurchase data'),
    subNotifications: { r: { label: I18nMarker('repurchase'), compontentName: 'SnHkCompanyRepurchase' } },
  },
  [DATA.MUTUAL_MARKET_DATA]: {
    label: I18nMarker('southbound data'),
    desc: I18nMarker('include top ten southbound data.'),
    subNotifications: MUTUAL_MARKET,
  },
  [DATA.PRICE_METRICS_DATA]: PRICE_METRICS,
};

/**
 * Indices have no events to subscribe to, just price metrics, in both areas alike.
 */
const INDEX: Categories = { [DATA.PRICE_METRICS_DATA]: PRICE_METRICS };

/** By stock type and area; notifications about the market as a whole belong to no area. */
export const SUBSCRIBED_NOTIFICATION_MODELS = {
  company: { cn: CN_COMPANY, hk: HK_COMPANY },
  index: { cn: INDEX, hk: INDEX },
  sys: {
    [DATA.INDICES_CONSTITUENT_CHANGED_DATA]: {
      subNotifications: {
        [SYS_NOTIFICATION_TYPE.INDICES_CONSTITUENT_CHANGED]: {
          label: I18nMarker('index constituent change'),
          compontentName: 'SnSysIndicesConstituentChange',
        },
      },
    },
  } as Categories,
};

/**
 * Has to match the keys of SUBSCRIBED_NOTIFICATION_MODELS, which the settings model indexes with
 * it; 'sys' is left out because it has no level for the area.
 */
export type SubscribedStockType = 'company' | 'index';
/**
 * Extract ties the two codes to AreaCode: one that vanished there would drop out of this type too.
 */
export type SubscribedArea = Extract<AreaCode, 'cn' | 'hk'>;

/**
 * A heading with the categories listed below it.
 */
interface SettingsSection {
  label: MessageKey;
  /**
   * Keys into the table of the same stock type and area, in the order of display.
   */
  dataCategorys: string[];
}

/**
 * Shared by companies and indices; for an index it is the sole section.
 */
const METRICS_SECTION: SettingsSection = {
  label: I18nMarker('basic metrics settings'),
  dataCategorys: [DATA.PRICE_METRICS_DATA],
};

/**
 * Puts announcements first, events second and price metrics last. The event section takes whatever
 * the other two don't name, so a new category lands there without a change here. Of the eleven
 * mainland categories nine are events, of the seven Hong Kong ones five.
 */
const listCompanySections = (categories: Categories): SettingsSection[] => {
  // The annotation widens the element type to string; otherwise includes might not accept the
  // plain strings that Object.keys yields.
  const single: string[] = [DATA.ANNOUNCEMENT_DATA, DATA.PRICE_METRICS_DATA];
  return [
    { label: I18nMarker('announcement settings'), dataCategorys: [DATA.ANNOUNCEMENT_DATA] },
    {
      label: I18nMarker('event data settings'),
      dataCategorys: Object.keys(categories).filter((category) => !single.includes(category)),
    },
    METRICS_SECTION,
  ];
};

/** What the settings show together. */
export const SUBSCRIBED_NOTIFICATION_SETTINGS_SECTIONS: Record<
  SubscribedStockType,
  Record<SubscribedArea, SettingsSection[]>
> = {
  company: { cn: listCompanySections(CN_COMPANY), hk: listCompanySections(HK_COMPANY) },
  index: { cn: [METRICS_SECTION], hk: [METRICS_SECTION] },
};
