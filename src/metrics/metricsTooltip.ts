/*
 * Composes the help markup of a metric from its described text, its formula and its wiki links.
 * The pieces are translated and joined, and on native platforms the wiki links are then made
 * absolute.
 */
import { SITE_HOST } from '@/constants';
import { formatFormulaText } from '@/fs/formula';
import { $t } from '@/i18n/translate';
import { isNativePlatform } from '@/platform/isNativePlatform';

import { METRICS_DESCRIPTIONS } from './METRICS_DESCRIPTIONS';
import './metricsTexts';
import type { MetricsDescription } from './types';

/** The native shell serves the app from its own origin, where no help articles are. */
const toSiteLinks = (html: string): string =>
  isNativePlatform() ? html.replace(/href=(["'])\/wiki\//g, `href=$1https://${SITE_HOST}/wiki/`) : html;

/**
 * Fallbacks to zero are removed first. Pairs such as `[q].[ta]` must be replaced before single
 * brackets, or their halves would be translated one by one and lose their markup and context.
 */
function renderFormula(formula: string, contextLabel: string | undefined, t: typeof $t): string {
  const context = contextLabel ? `(${t(contextLabel)})` : '';
  const marked = formula
    .replace(/\s*\|\|\s*0/g, '')
    .replace(
      /\[([^\]]+)\]\.\[([^\]]+)\]/g,
      (_, period: string, label: string) => `<small>${t(period)}</small>.<strong>${t(label)}${context}</strong>`,
    )
    .replace(/\[([^\]]+)\]/g, (_, key: string) => t(key));
  // A function as replacement keeps a `$` in the translated text from being read as a pattern.
  return formatFormulaText(marked).replace(/\|\|/g, () => t('||'));
}

/**
 * Titles belong to urls by position; a url without a title shows its slug.
 */
function renderLinks({ urls = [], titles = [] }: MetricsDescription, t: typeof $t): string {
  if (!urls.length) return '';
  const links = urls.map((slug, index) => `<a href="/wiki/${slug}" target="_blank">${t(titles[index] ?? slug)}</a>`);
  return `<div class="mt-3">${t('Please refer to wiki for more:')} ${links.join(', ')}</div>`;
}

/** Help texts of metrics as markup: what a metric means, how it is computed, and where to read more. */
export class MetricsTooltipUtil {
  getTooltip(
    tableName: string,
    fieldName: string,
    formula?: string,
    contextLabel?: string,
    { $t: t = $t }: { $t?: typeof $t } = {},
  ): string | undefined {
    // An unknown metric counts as an empty entry, so a formula alone can still give a tooltip.
    const entry = METRICS_DESCRIPTIONS[tableName]?.[fieldName] ?? {};
    const description = entry.description && t(entry.description);
    const parts = [renderLinks(entry, t)];
    // Without a description the formula appears whatever showFormula says; with one it needs that
    // flag and then stands above the description. The links stay last because the other parts are
    // put before them.
    if (!description) parts.unshift(formula ? renderFormula(formula, contextLabel, t) : '');
    else if (!entry.showFormula || !formula) parts.unshift(description);
    else parts.unshift(renderFormula(formula, contextLabel, t), `<div class="mt-3">${description}</div>`);
    return toSiteLinks(parts.join('')) || undefined;
  }
}

export const metricsTooltip = new MetricsTooltipUtil();
