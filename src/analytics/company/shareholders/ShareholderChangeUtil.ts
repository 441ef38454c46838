import '@/analytics/company/companyTexts';
import { HOLDING_CHANGE } from '@/constants';
import { $t, I18nMarker } from '@/i18n/translate';

import type { ComparedShareholder, HoldingChange } from './compareHolders';
import * as compareHolders from './compareHolders';
import { getFundIdShareholdersTableColumnListMap } from './fundHoldings';

const { NEW, CLEAR, SAME, INCREASE, DECREASE } = HOLDING_CHANGE;

const STATUS_ICONS: Record<HoldingChange, string> = {
  [NEW]: '✔',
  [CLEAR]: '✘',
  [SAME]: '⬌',
  [INCREASE]: '⬆',
  [DECREASE]: '⬇',
};

type Titles = Record<'old' | 'new', Partial<Record<HoldingChange, string>>>;

const COMMON_TITLES: Titles = {
  old: {
    [NEW]: I18nMarker('new entrant in this report'),
    [SAME]: I18nMarker('unchange in this report'),
    [INCREASE]: I18nMarker('increase holdings in this report'),
    [DECREASE]: I18nMarker('decrease holdings in this report'),
  },
  new: {
    [CLEAR]: I18nMarker('clearance in next report'),
    [SAME]: I18nMarker('unchange in next report'),
    [INCREASE]: I18nMarker('increase holdings in next report'),
    [DECREASE]: I18nMarker('decrease holdings in next report'),
  },
};

const ICON_TITLES: Record<'common' | 'fund', Titles> = {
  common: COMMON_TITLES,
  fund: {
    old: {
      ...COMMON_TITLES.old,
      [INCREASE]: I18nMarker('increase holding ratio in this report'),
      [DECREASE]: I18nMarker('decrease holding ratio in this report'),
    },
    new: {
      ...COMMON_TITLES.new,
      [INCREASE]: I18nMarker('increase holding ratio in next report'),
      [DECREASE]: I18nMarker('decrease holding ratio in next report'),
    },
  },
};

function getChangeStatusClass(status: HoldingChange | undefined): { icon?: string; class?: string } {
  return status ? { icon: STATUS_ICONS[status], class: `icon ${status}` } : {};
}

/** What the mark of a holder against the report before ("old") or the next one ("new") says. */
function getIconTitle(kind: 'common' | 'fund', holder: ComparedShareholder, direction: 'old' | 'new'): string {
  const status = holder[`${direction}Status`];
  const title = status && ICON_TITLES[kind][direction][status];
  return title ? $t(title) : '';
}

/** By when companies name their holders, as markup. */
function getStockDiscloseRegulations(): string {
  return $t(
    'Company shareholders disclose regulation is: <ul><li>Q1 will disclose top 10 shareholders before the end of April.</li><li>Q2 will disclose top 10 shareholders before the end of August.</li><li>Q3 will disclose top 10 shareholders before the end of October.</li><li>Q4 will disclose top 10 shareholders before the end of April.</li></ul>.',
  );
}

/** By when public funds name their holdings, as markup. */
function getFundDiscloseRegulations(): string {
  return $t(
    'Public fund shareholdings disclose regulation is: <ul><li>Q1 will disclose top 10 shareholdings before the end of April.</li><li>Q2 will disclose top 10 shareholdings before the end of July, and all shareholdings before the end of August.</li><li>Q3 will disclose top 10 shareholdings before the end of October.</li><li>Q4 will disclose top 10 shareholdings before the end of January, and all shareholding before end of March.</li></ul>.',
  );
}

/** A name without the signs that sources set differently. */
const godEyesKeyReplace = (text: string): string => text.replace(/[.|。(（)）-]/g, '');

/** Compares the holder lists of a company, and the holdings of funds, from report to report. */
export const ShareholderChangeUtil = {
  ...compareHolders,
  getFundIdShareholdersTableColumnListMap,
  getChangeStatusClass,
  getIconTitle,
  getStockDiscloseRegulations,
  getFundDiscloseRegulations,
  godEyesKeyReplace,
};
