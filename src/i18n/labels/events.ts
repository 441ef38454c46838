/*
 * Ties the codes of company events and disclosures, such as announcement types, plan progress,
 * audit opinions and holding changes, to message keys, and ends with a few keys that take
 * arguments. The constants supply the property names, so a table follows when the value of a
 * constant changes. Some keys are ICU patterns rather than plain words; whoever shows them has to
 * pass the argument that the pattern names. Several tables use the same key, and such labels share
 * one wording in the catalogue, while the tables themselves stay independent.
 */
import {
  ANNOUNCEMENT_CHANNEL,
  ANNOUNCEMENT_TYPE,
  AUDIT_OPINION_TYPE,
  CAPITAL_CHANGE_REASON,
  CUSTOMER_SUPPLIER_TYPE,
  DATA_SOURCE_NAME,
  EQUITY_CHANGE_CODE,
  EXECUTIVE_DUTY,
  EXECUTIVE_FILTER,
  FINANCING_PLAN_STATUS,
  FINANCING_PROGRESS_STATUS,
  HOLDING_CHANGE,
  PERFORMANCE_FORECAST_TYPE,
  PLAN_STATUS,
  RESTRICTED_SHARES_TYPE,
  SUPERVISION_INQUIRY_TYPE,
  SUPERVISION_MEASURE_TYPE,
} from '@/constants';

import { I18nMarker } from '../translate';
import { labelMap } from './labelMap';

/**
 * Two keys are ICU patterns that choose by areaCode. For "hk", SPO reads "stock placement" and
 * SHARES_ALLOTMENT reads "rights issue"; "cn" and "us" fall to the "other" branch and read "SPO"
 * and "allocation". A caller that shows these labels must therefore have the area at hand, though
 * the remaining labels need no argument. ALL stands among the types with the general key "all",
 * which EXECUTIVE_FILTER_LABELS uses too.
 */
export const ANNOUNCEMENT_TYPE_LABELS = labelMap({
  [ANNOUNCEMENT_TYPE.FS]: I18nMarker('financial statements'),
  [ANNOUNCEMENT_TYPE.FS_FORCAST]: I18nMarker('financial reports forcasting'),
  [ANNOUNCEMENT_TYPE.EQUITY_ALLOCATION]: I18nMarker('equity allocation'),
  [ANNOUNCEMENT_TYPE.BOARD_MEETING]: I18nMarker('board meeting'),
  [ANNOUNCEMENT_TYPE.SUPERVISORS_MEETING]: I18nMarker('supervisors meeting'),
  [ANNOUNCEMENT_TYPE.SHAREHOLDERS_METTING]: I18nMarker('shareholders meeting'),
  [ANNOUNCEMENT_TYPE.IPO]: I18nMarker('IPO'),
  [ANNOUNCEMENT_TYPE.SPO]: I18nMarker('{areaCode, select, hk{stock placement} other{SPO}}'),
  [ANNOUNCEMENT_TYPE.STOCK_OPTION]: I18nMarker('stok option'),
  [ANNOUNCEMENT_TYPE.SHARES_ALLOTMENT]: I18nMarker('{areaCode, select, hk{rights issue} other{allocation}}'),
  [ANNOUNCEMENT_TYPE.NONTRADABLE_SHARES_UNLOCK]: I18nMarker('unlock of non-tradable shares'),
  [ANNOUNCEMENT_TYPE.BOND]: I18nMarker('bond'),
  [ANNOUNCEMENT_TYPE.CONVERTIBLE_BOND]: I18nMarker('convertible bond'),
  [ANNOUNCEMENT_TYPE.OTHER_FINANCING]: I18nMarker('other financing'),
  [ANNOUNCEMENT_TYPE.EQUITY_ALTERATION]: I18nMarker('equity alteration'),
  [ANNOUNCEMENT_TYPE.SUPPLEMENT_AND_CORRECTION]: I18nMarker('supplement & correction'),
  [ANNOUNCEMENT_TYPE.CLARIFICATION_AND_RISK_PROMOTING]: I18nMarker('clarification and risk promoting'),
  [ANNOUNCEMENT_TYPE.INVESTOR_RELATIONSHIP]: I18nMarker('investor relationship'),
  [ANNOUNCEMENT_TYPE.ALL]: I18nMarker('all'),
  [ANNOUNCEMENT_TYPE.FS_INQUIRY_LETTER]: I18nMarker('fs inquiry letter'),
  [ANNOUNCEMENT_TYPE.INQUIRY_LETTER]: I18nMarker('inquiry letter'),
  [ANNOUNCEMENT_TYPE.OTHER]: I18nMarker('other'),
  [ANNOUNCEMENT_TYPE.MEETINGS_AND_VOTING]: I18nMarker('meetings and voting'),
  [ANNOUNCEMENT_TYPE.OPERATING_DATA]: I18nMarker('operating data'),
  [ANNOUNCEMENT_TYPE.SHARES_REPURCHASE]: I18nMarker('share repurchase'),
  [ANNOUNCEMENT_TYPE.NEXT_DAY_DISCLOSURE_OTHERS]: I18nMarker('next day disclosure - others'),
  [ANNOUNCEMENT_TYPE.MONTHLY_RETURNS]: I18nMarker('montly returns'),
  [ANNOUNCEMENT_TYPE.SET_UP]: I18nMarker('set up'),
  [ANNOUNCEMENT_TYPE.DIVIDEND]: I18nMarker('dividend'),
  [ANNOUNCEMENT_TYPE.SPLIT]: I18nMarker('fund split'),
});

/**
 * "hkex" is a message key like the rest, so the English locale shows it in this spelling. "others"
 * is not the "other" of ANNOUNCEMENT_TYPE_LABELS: the two are separate keys.
 */
export const ANNOUNCEMENT_CHANNEL_LABELS = labelMap({
  [ANNOUNCEMENT_CHANNEL.EXCHANGE]: I18nMarker('hkex'),
  [ANNOUNCEMENT_CHANNEL.OTHERS]: I18nMarker('others'),
});

export const SUPERVISION_MEASURE_TYPE_LABELS = labelMap({
  [SUPERVISION_MEASURE_TYPE.SUPERVISION_WARNING]: I18nMarker('supervision warning'),
  [SUPERVISION_MEASURE_TYPE.BULLETIN_CRITICISM]: I18nMarker('bulltin criticism'),
  [SUPERVISION_MEASURE_TYPE.PUBLIC_CONDEMNATION_AND_RECOGNITION]: I18nMarker('public condemnation and recognition'),
  [SUPERVISION_MEASURE_TYPE.SUPERVISION_LETTER]: I18nMarker('supervision letter'),
});

/**
 * "inquiry letter" is also the key of INQUIRY_LETTER in ANNOUNCEMENT_TYPE_LABELS, so a new wording
 * in the catalogue shows in both places. The two opinion letters have keys of their own.
 */
export const SUPERVISION_INQUIRY_TYPE_LABELS = labelMap({
  [SUPERVISION_INQUIRY_TYPE.INQUERY_LETTER]: I18nMarker('inquiry letter'),
  [SUPERVISION_INQUIRY_TYPE.OPINION_LETTER_ON_PERIODIC_REPORT_POST_AUDIT]: I18nMarker(
    'periodic report post audit opinion letter',
  ),
  [SUPERVISION_INQUIRY_TYPE.OPINION_LETTER_ON_REVIEW_OF_MAJOR_ASSETS_RESTRUCTURING_PLAN]: I18nMarker(
    'review of major assets restructuring plan opinion letter',
  ),
});

/**
 * SPO is the plain word here, without the areaCode choice of ANNOUNCEMENT_TYPE_LABELS, so these
 * labels need no argument.
 */
export const DATA_SOURCE_NAME_LABELS = labelMap({
  [DATA_SOURCE_NAME.IPO]: I18nMarker('IPO'),
  [DATA_SOURCE_NAME.SPO]: I18nMarker('SPO'),
  [DATA_SOURCE_NAME.DIVIDEND]: I18nMarker('dividend'),
  [DATA_SOURCE_NAME.ALLOTMENT]: I18nMarker('allotment'),
  [DATA_SOURCE_NAME.BOND_CONVERT_INFO]: I18nMarker('bond convert'),
});

/**
 * DIVIDEND names the effect on the share capital, "bonus, increase shares", and not the "dividend"
 * of DATA_SOURCE_NAME_LABELS; swapping the keys would lose that the number of shares grew. The
 * share issues stay apart as "SPO", "SPO H", "SPO B" and "other SPO". Case counts in a lookup, so
 * "option Incentive" has to keep its capital letter wherever the key is written.
 */
export const CAPITAL_CHANGE_REASON_LABELS = labelMap({
  [CAPITAL_CHANGE_REASON.DIVIDEND]: I18nMarker('bonus, increase shares'),
  [CAPITAL_CHANGE_REASON.LIMITED_TO_SHARE]: I18nMarker('limited to share'),
  [CAPITAL_CHANGE_REASON.IPO]: I18nMarker('IPO'),
  [CAPITAL_CHANGE_REASON.ALLOTMENT]: I18nMarker('allotment'),
  [CAPITAL_CHANGE_REASON.PERIODIC_REPORT]: I18nMarker('periodic report'),
  [CAPITAL_CHANGE_REASON.EQUITY_OPTION]: I18nMarker('equity option'),
  [CAPITAL_CHANGE_REASON.OTHER_SPO]: I18nMarker('other SPO'),
  [CAPITAL_CHANGE_REASON.SPO]: I18nMarker('SPO'),
  [CAPITAL_CHANGE_REASON.SPO_H]: I18nMarker('SPO H'),
  [CAPITAL_CHANGE_REASON.SPO_B]: I18nMarker('SPO B'),
  [CAPITAL_CHANGE_REASON.NON_TRADABLE_SHARES_REFORM]: I18nMarker('non-tradable shares reform'),
  [CAPITAL_CHANGE_REASON.EQUITY_INCENTIVE]: I18nMarker('equity incentive'),
  [CAPITAL_CHANGE_REASON.OPTION_INCENTIVE]: I18nMarker('option Incentive'),
  [CAPITAL_CHANGE_REASON.REPURCHASE]: I18nMarker('repurchase'),
  [CAPITAL_CHANGE_REASON.DEBT_FOR_EQUITY]: I18nMarker('debt for equity'),
  [CAPITAL_CHANGE_REASON.SHARES_REFORM_DIVIDEND]: I18nMarker('shares reform dividend'),
  [CAPITAL_CHANGE_REASON.HISTORY_REASON]: I18nMarker('history reason'),
  [CAPITAL_CHANGE_REASON.MERGER]: I18nMarker('merger'),
  [CAPITAL_CHANGE_REASON.REORGANIZE]: I18nMarker('reorganize'),
  [CAPITAL_CHANGE_REASON.BEFORE_IPO]: I18nMarker('before IPO'),
  [CAPITAL_CHANGE_REASON.OVER_ALLOTMENT]: I18nMarker('over allotment'),
  [CAPITAL_CHANGE_REASON.NON_OPERATING_ASSET_STRIPPING]: I18nMarker('non-operating asset stripping'),
  [CAPITAL_CHANGE_REASON.SPLIT]: I18nMarker('split'),
  [CAPITAL_CHANGE_REASON.UNKNOWN]: I18nMarker('unknown reason'),
});

/**
 * The lock reasons have lower-case keys of their own: "offline ipo" and "offline spo" do not reuse
 * "IPO" and "SPO" from the tables above. "equity incentive" is shared with
 * CAPITAL_CHANGE_REASON_LABELS, and "others" with ANNOUNCEMENT_CHANNEL_LABELS.
 */
export const RESTRICTED_SHARES_TYPE_LABELS = labelMap({
  [RESTRICTED_SHARES_TYPE.NON_PUBLIC_OFFERING_RESTRICTED_SALE]: I18nMarker('non public offering restricted sale'),
  [RESTRICTED_SHARES_TYPE.SHARE_REFORM_RESTRICTED_SALE]: I18nMarker('share reform restricted sale'),
  [RESTRICTED_SHARES_TYPE.EQUITY_INCENTIVE]: I18nMarker('equity incentive'),
  [RESTRICTED_SHARES_TYPE.EXECUTIVE_SALES_RESTRICTIONS]: I18nMarker('exective sales restrictions'),
  [RESTRICTED_SHARES_TYPE.ISSRANCE_RESTRICTED]: I18nMarker('issrance restricted'),
  [RESTRICTED_SHARES_TYPE.PROMISE_TO_RESTRICT_SALES]: I18nMarker('promise to restrict sales'),
  [RESTRICTED_SHARES_TYPE.OFFLINE_SPO]: I18nMarker('offline spo'),
  [RESTRICTED_SHARES_TYPE.INCREASE_RESTRICTED_SALES]: I18nMarker('increase restricted sales'),
  [RESTRICTED_SHARES_TYPE.OFFLINE_IPO]: I18nMarker('offline ipo'),
  [RESTRICTED_SHARES_TYPE.ALLOTMENT_RESTRICTIONS]: I18nMarker('allotment restrictions'),
  [RESTRICTED_SHARES_TYPE.IPO_OLD_SHAREHOLDERS_TRANSFER_SHARES]: I18nMarker('ipo old shareholders transfer shares'),
  [RESTRICTED_SHARES_TYPE.INCENTIVE_SHARES_LOCK]: I18nMarker('incentive shares lock'),
  [RESTRICTED_SHARES_TYPE.RELISTING_RESTRICTED_SALE]: I18nMarker('relisting restricted sale'),
  [RESTRICTED_SHARES_TYPE.IPO_STRATEGIC_INVESTOR_PLACEMENT]: I18nMarker('ipo strategic investor placement'),
  [RESTRICTED_SHARES_TYPE.IPO_VOLUNTARY_LOCK_SHARES]: I18nMarker('ipo voluntary lock shares'),
  [RESTRICTED_SHARES_TYPE.OTHERS]: I18nMarker('others'),
});

/**
 * All seven keys return in SPO_PLAN_STATUS_LABELS under another constant. To keep one wording for
 * the same step, change a key in both tables.
 */
export const FINANCING_PLAN_STATUS_LABELS = labelMap({
  [FINANCING_PLAN_STATUS.BOARD_DIRECTOR_APPROVED]: I18nMarker('board directors approved'),
  [FINANCING_PLAN_STATUS.SHAREHOLDERS_METTING_APPROVED]: I18nMarker('shareholders meeting approved'),
  [FINANCING_PLAN_STATUS.APPROVED]: I18nMarker('approved'),
  [FINANCING_PLAN_STATUS.IMPLEMENTED]: I18nMarker('implemented'),
  [FINANCING_PLAN_STATUS.POSTPHONED]: I18nMarker('postphoned'),
  [FINANCING_PLAN_STATUS.TERMINATED]: I18nMarker('terminated'),
  [FINANCING_PLAN_STATUS.UNAPPROVAL]: I18nMarker('unapproval'),
});

/**
 * Keyed by FINANCING_PROGRESS_STATUS, not FINANCING_PLAN_STATUS: it adds a suspended review, a
 * terminated review and a veto by the shareholders' meeting. The table above names none of these
 * three, so the two are not interchangeable.
 */
export const SPO_PLAN_STATUS_LABELS = labelMap({
  [FINANCING_PROGRESS_STATUS.BOARD_DIRECTOR_APPROVED]: I18nMarker('board directors approved'),
  [FINANCING_PROGRESS_STATUS.SHAREHOLDERS_METTING_APPROVED]: I18nMarker('shareholders meeting approved'),
  [FINANCING_PROGRESS_STATUS.APPROVED]: I18nMarker('approved'),
  [FINANCING_PROGRESS_STATUS.IMPLEMENTED]: I18nMarker('implemented'),
  [FINANCING_PROGRESS_STATUS.POSTPHONED]: I18nMarker('postphoned'),
  [FINANCING_PROGRESS_STATUS.TERMINATED]: I18nMarker('terminated'),
  [FINANCING_PROGRESS_STATUS.UNAPPROVAL]: I18nMarker('unapproval'),
  [FINANCING_PROGRESS_STATUS.CSRC_SUSPENDED_REVIEW]: I18nMarker('csrc suspended review'),
  [FINANCING_PROGRESS_STATUS.TERMINATE_REVIEW]: I18nMarker('terminate review'),
  [FINANCING_PROGRESS_STATUS.SHAREHOLDERS_METTING_VETO]: I18nMarker('shareholders meeting veto'),
});

/**
 * Three plans are named by their origin (board, shareholders' meeting, company), while PLAN names
 * none. "cancelled" and "terminated" are different outcomes with different messages.
 */
export const PLAN_STATUS_LABELS = labelMap({
  [PLAN_STATUS.BOARD_DIRECTOR_PLAN]: I18nMarker('board director plan'),
  [PLAN_STATUS.SHAREHOLDERS_MEETING_PLAN]: I18nMarker('shareholders meeting plan'),
  [PLAN_STATUS.COMPANY_PLAN]: I18nMarker('company plan'),
  [PLAN_STATUS.DELAY_IMPLEMENTATION]: I18nMarker('delay implementation'),
  [PLAN_STATUS.CANCELLED]: I18nMarker('cancelled'),
  [PLAN_STATUS.IMPLEMENTED]: I18nMarker('implemented'),
  [PLAN_STATUS.TERMINATED]: I18nMarker('terminated'),
  [PLAN_STATUS.PLAN]: I18nMarker('plan'),
});

/**
 * The constants speak of the deficit, the messages of the result: DEFICIT_STOP reads "estimated
 * turn profit", DEFICIT_DECREASE reads "estimated cut deficit". The latter is still a loss, so it
 * must not be grouped with DEFICIT_STOP when profits are picked out.
 */
export const PERFORMANCE_FORECAST_TYPE_LABELS = labelMap({
  [PERFORMANCE_FORECAST_TYPE.SHARPLY_INCREASE]: I18nMarker('performance estimated sharply increase'),
  [PERFORMANCE_FORECAST_TYPE.SHARPLY_DECREASE]: I18nMarker('performance estimated sharply decrease'),
  [PERFORMANCE_FORECAST_TYPE.MILDLY_INCREASE]: I18nMarker('performance estimated mildly increase'),
  [PERFORMANCE_FORECAST_TYPE.MILDLY_DECREASE]: I18nMarker('performance estimated mildly decrease'),
  [PERFORMANCE_FORECAST_TYPE.PROFIT]: I18nMarker('estimated profit'),
  [PERFORMANCE_FORECAST_TYPE.DEFICIT]: I18nMarker('estimated deficit'),
  [PERFORMANCE_FORECAST_TYPE.DEFICIT_STOP]: I18nMarker('estimated turn profit'),
  [PERFORMANCE_FORECAST_TYPE.DEFICIT_DECREASE]: I18nMarker('estimated cut deficit'),
  [PERFORMANCE_FORECAST_TYPE.UNSURE]: I18nMarker('estimated unsure'),
  [PERFORMANCE_FORECAST_TYPE.NO_SHARPLY_CHANGE]: I18nMarker('estimated will not sharply change'),
  [PERFORMANCE_FORECAST_TYPE.DEFICIT_SHARPLY_DECREASE]: I18nMarker('estimated cut deficit sharply'),
});

/**
 * Two opinions extend a simpler one: the qualified one with explanatory notes and the unqualified
 * one with a highlighted matter paragraph. Compare whole codes, since the message of the longer
 * form begins with that of the shorter one. A disclaimer and the inability to express an opinion
 * are separate codes too.
 */
export const AUDIT_OPINION_TYPE_LABELS = labelMap({
  [AUDIT_OPINION_TYPE.UNQUALIFIED_OPINION]: I18nMarker('unqualified opinion'),
  [AUDIT_OPINION_TYPE.QUALIFIED_OPINION]: I18nMarker('qualified opinion'),
  [AUDIT_OPINION_TYPE.QUALIFIED_OPINION_WITH_EXPLANATORY_NOTES]: I18nMarker('qualified opinion with explanatory notes'),
  [AUDIT_OPINION_TYPE.ADVERSE_OPINION]: I18nMarker('adverse opinion'),
  [AUDIT_OPINION_TYPE.DISCLAIMER_OF_OPINION]: I18nMarker('disclaimer of opinion'),
  [AUDIT_OPINION_TYPE.EXPLANATORY_STATEMENT]: I18nMarker('explanatory statement'),
  [AUDIT_OPINION_TYPE.UNABLE_TO_EXPRESS_AN_OPINION]: I18nMarker('unable to express an opinion'),
  [AUDIT_OPINION_TYPE.UNQUALIFIED_OPINION_WITH_HIGHLIGHTED_MATTER_PARAGRAPH]: I18nMarker(
    'unqualified opinion with highlighted matter paragraph',
  ),
});

/**
 * NEW and CLEAR have messages apart from INCREASE and DECREASE, so a first entry does not read as
 * an increase, nor a complete exit as a decrease.
 */
export const HOLDING_CHANGE_LABELS = labelMap({
  [HOLDING_CHANGE.CLEAR]: I18nMarker('clearance'),
  [HOLDING_CHANGE.SAME]: I18nMarker('unchange'),
  [HOLDING_CHANGE.NEW]: I18nMarker('new entrant'),
  [HOLDING_CHANGE.INCREASE]: I18nMarker('increase holder'),
  [HOLDING_CHANGE.DECREASE]: I18nMarker('decrease holder'),
});

export const EQUITY_CHANGE_CODE_LABELS = labelMap({
  [EQUITY_CHANGE_CODE.REPURCHASE]: I18nMarker('repurchase shares'),
  [EQUITY_CHANGE_CODE.SALE]: I18nMarker('sale shares'),
});

export const EXECUTIVE_DUTY_LABELS = labelMap({
  [EXECUTIVE_DUTY.DIRECTOR]: I18nMarker('director'),
  [EXECUTIVE_DUTY.SUPERVISOR]: I18nMarker('supervisor'),
  [EXECUTIVE_DUTY.SENIOR_MANAGEMENT]: I18nMarker('senior management'),
  [EXECUTIVE_DUTY.SECRETARY]: I18nMarker('secretary'),
});

/**
 * The filter has its own keys: "director shareholder" is a separate message from the duty
 * "director" in EXECUTIVE_DUTY_LABELS.
 */
export const EXECUTIVE_FILTER_LABELS = labelMap({
  [EXECUTIVE_FILTER.DIRECTOR]: I18nMarker('director shareholder'),
  [EXECUTIVE_FILTER.NON_DIRECTOR]: I18nMarker('non director shareholder'),
  [EXECUTIVE_FILTER.ALL]: I18nMarker('all'),
});

export const CUSTOMER_SUPPLIER_TYPE_LABELS = labelMap({
  [CUSTOMER_SUPPLIER_TYPE.CUSTOMER]: I18nMarker('customer'),
  [CUSTOMER_SUPPLIER_TYPE.SUPPLIER]: I18nMarker('supplier'),
});

/** The unit after a number of shares; its argument is `stockType`. */
export const SHARES_WORD_KEY = I18nMarker(
  '{stockType, select, company{shares} fund{shares} bond{shares} other{other}}',
);

/** Its argument is `market`, "a" or "h"; without it, the total is meant. */
export const MIN_DIVIDEND_KEY = I18nMarker('Minimum {market, select, a{a stock} h{h stock} other{total}} dividend');

/**
 * An ICU plural: in English a count of 1 gives "one day", while 5 gives "5 days" and 0 gives "0
 * days", as "#" prints the count and zero falls under "other". The branch "one" follows the plural
 * rules of the locale; Chinese has no such form, so a Chinese text needs just "other".
 */
export const DAYS_COUNT_KEY = I18nMarker('{count, plural, one {one day} other {# days}}');
