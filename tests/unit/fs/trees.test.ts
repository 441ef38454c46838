/*
 * Pins down the contents of the statement configuration for three areas. Each area exists in two
 * forms, one with expressions over field codes and one with formulas over labels, and both are
 * flattened and compared item by item. The last group resolves the metric paths that pages and
 * charts ask for against the configuration of mainland companies and lists those without a usable
 * definition.
 */
import { describe, expect, it } from 'vitest';

import type { AreaCode, FsTableType } from '@/constants';
import { parseFsField } from '@/fs/expression';
import { FS_FORMULA_ITEMS_CONFIG, FS_ITEMS_CONFIG } from '@/fs/trees';
import type { FsItemTables, StatementTree } from '@/fs/types';
import { COMPANY_FS_CHART_GROUPS } from '@/metrics/data/fsChartGroups';
import { getCompanyFsConfig } from '@/metrics/getCompanyFsConfig';
import type { FsChartGroup } from '@/metrics/types';

const AREAS: AreaCode[] = ['cn', 'hk', 'us'];

/**
 * Gives one text for each family, such as 'ps 24, bs 34'. Tables appear in their stored order, so
 * moving one changes the text as well as adding an item does.
 */
const countItems = (tree: StatementTree) =>
  Object.fromEntries(
    Object.entries(tree).map(([family, tables]) => [
      family,
      Object.entries(tables)
        .map(([table, items]) => `${table} ${Object.keys(items).length}`)
        .join(', '),
    ]),
  );

/**
 * Each entry keeps the tables of its family, because an expression can only be resolved among the
 * items of the same family.
 */
const listItems = (tree: StatementTree) =>
  (Object.entries(tree) as [FsTableType, FsItemTables][]).flatMap(([family, tables]) =>
    Object.entries(tables).flatMap(([table, items]) =>
      Object.entries(items).map(([code, item]) => ({ family, table, code, item, tables })),
    ),
  );

describe('statement trees', () => {
  it('hold their families, tables and items in order', () => {
    // Matches partially: families that are not listed here may exist, whereas the two comparisons
    // below must fit completely.
    expect(countItems(FS_ITEMS_CONFIG.cn)).toMatchObject({
      non_financial: 'ps 92, bs 162, cfs 90, m 79, pm 48',
      insurance: 'ps 91, bs 138, cfs 97, m 50, pm 46',
      other_financial: 'ps 66, bs 79, cfs 63, m 41, pm 45',
      hybrid: 'ps 55, bs 67, cfs 58, m 39, pm 45',
    });
    expect(countItems(FS_ITEMS_CONFIG.hk)).toEqual({
      non_financial: 'ps 60, bs 119, cfs 7, m 49, pm 29',
      bank: 'ps 46, bs 72, cfs 7, m 30, pm 29',
      security: 'ps 50, bs 79, cfs 7, m 30, pm 29',
      insurance: 'ps 64, bs 107, cfs 7, m 30, pm 30',
      reit: 'ps 44, bs 76, cfs 7, m 30, pm 29',
      other_financial: 'ps 42, bs 57, cfs 7, m 30, pm 29',
      hybrid: 'ps 31, bs 39, cfs 7, m 29, pm 29',
    });
    const us = 'ps 24, bs 34, cfs 10, m 35, pm 21';
    expect(countItems(FS_ITEMS_CONFIG.us)).toEqual({ non_financial: us, hybrid: us });
    expect(Object.keys(FS_ITEMS_CONFIG.hk.bank?.ps ?? {}).slice(0, 8)).toEqual([
      'toi',
      'oi',
      'nii',
      'ii',
      'ie',
      'nfaci',
      'faci',
      'face',
    ]);
  });

  it.each<[AreaCode, number]>([
    ['cn', 599],
    ['hk', 351],
    ['us', 99],
  ])('of %s name their items by %i labels', (areaCode, count) => {
    // A label counts once for the whole area, however many families use it. Items without a name
    // have the label null, which is taken out before counting.
    const labels = new Set(listItems(FS_ITEMS_CONFIG[areaCode]).map(({ item }) => item.label));
    labels.delete(null);
    expect(labels.size).toBe(count);
  });

  it.each(AREAS)('of %s have the same items in both forms, of the kind that the expression gives', (areaCode) => {
    const formulaItems = listItems(FS_FORMULA_ITEMS_CONFIG[areaCode]);
    const items = listItems(FS_ITEMS_CONFIG[areaCode]);
    // The check below pairs the two lists by index, so equal length and order must be settled
    // first.
    expect(formulaItems.map(({ family, table, code }) => [family, table, code])).toEqual(
      items.map(({ family, table, code }) => [family, table, code]),
    );
    const wrong = items.filter(({ item, table, tables }, index) => {
      const { expressionType, expressions } = formulaItems[index]!.item;
      // An item without an expression must have neither formulas nor a kind. The comparison is
      // with undefined because an empty expression still counts as one.
      if (item.expression === undefined) return Boolean(expressions ?? expressionType);
      // Items of pm need a t formula, which may be empty, and must not carry a kind. For other
      // tables the stored kind has to equal the one parsed from the expression, and an empty t
      // formula is wrong.
      if (table === 'pm') return expressions?.t === undefined || expressionType;
      return parseFsField(item, tables).expressionType !== expressionType || !expressions?.t;
    });
    // Comparing the list itself, not its length, makes a failure print the items concerned.
    expect(wrong).toEqual([]);
  });

  it('hold rows as their family has them', () => {
    // The same code can differ between families: toi reads its own field for a company, but ps.oi
    // for an insurer, with another row type. Code that looks up an item therefore needs the family
    // too.
    const { non_financial: company, insurance } = FS_ITEMS_CONFIG.hk;
    expect(company?.ps['toi']).toEqual({
      label: 'Total operating income',
      prefix: 'Ⅰ.',
      rowType: 'et',
      displayType: 'number_large',
      hasCurrency: 1,
      expression: '(ps.toi.q4)',
    });
    expect(insurance?.ps['toi']).toMatchObject({ rowType: 'ef', expression: 'ps.oi.q4' });
    expect(insurance?.bs['financial_investing']).toEqual({ label: 'Financial investing:', rowType: 'twop' });
    expect(insurance?.pm['sp']).toMatchObject({ label: null, expression: '' });
    // The tree keeps 'NaN' as text; it becomes a number only in the copy that parseFsField
    // returns.
    expect(FS_ITEMS_CONFIG.cn.non_financial?.ps['rade']?.defaultValues).toEqual({ after_2018: 0, before_2018: 'NaN' });
  });

  it('explain rows by formulas over labels', () => {
    const { ps, bs, m, pm } = FS_FORMULA_ITEMS_CONFIG.us.non_financial!;
    expect(bs['ta']?.expressions).toEqual({
      t: '[@End].[Total Assets]',
      c: '([@End].[Total Assets]-[@Last].[Total Assets])',
    });
    expect(ps['gp_m']?.expressions?.c).toBe(
      '1-([@End].[Operating cost]-[@Last].[Operating cost])/([@End].[Operating income]-[@Last].[Operating income])',
    );
    expect(m['da_ps']?.expressions?.ttm).toBe(
      '([@End].[Dividend amount]+[@StartFullYear].[Dividend amount]-[@Start].[Dividend amount])/[@End].[Total Share Capital]',
    );
    // An exact comparison, so it also shows that items of pm carry no label or expressionType in
    // this form.
    expect(pm['pb']).toEqual({
      displayType: 'number_small',
      hasCurrency: 0,
      decimalPlaces: 3,
      colorSettings: { lower: 0, isOppsite: true },
      expressions: {
        t: '[marketCap]/([@End].[Total equity to ordinary shareholders of parent company]+[netAssetsChange])',
      },
    });
  });
});

describe('mainland companies', () => {
  const FINANCIAL: FsTableType[] = ['bank', 'security', 'insurance', 'other_financial'];
  const FAMILIES: FsTableType[] = ['non_financial', ...FINANCIAL, 'hybrid'];

  // Turns a table and a spaced list into paths: 'pm' with 'pb sp' gives pm.pb and pm.sp.
  const toPaths = (table: string, fields: string) => fields.split(' ').map((field) => `${table}.${field}`);
  // A page has either one list of groups for any area or a list for each area. An unknown page
  // gives an empty list, and then nothing would be reported as missing, so page names must be
  // spelled exactly.
  const getChartPaths = (page: string) => {
    const groups = COMPANY_FS_CHART_GROUPS[page] ?? [];
    const list: FsChartGroup[] = Array.isArray(groups) ? groups : (groups.cn ?? []);
    return list.flatMap(({ chartMetricsNamePathList }) => chartMetricsNamePathList.map((path) => path.join('.')));
  };
  // An item that exists but has an empty label or no display type counts as missing too. The cast
  // only satisfies the type checker; the table name comes from the path at run time.
  const findMissing = (family: FsTableType, paths: string[]) =>
    paths.filter((path) => {
      const [table, field = ''] = path.split('.');
      const definition = getCompanyFsConfig('cn')[family]?.[table as 'pm']?.[field];
      return !definition?.label || !definition.displayType;
    });

  const STAFF = 'ep_stn ep_pn ep_mn ep_bn ep_jcn ep_hsabn ep_psn ep_spn ep_tsn ep_fon ep_asn ep_osn';
  const VALUATION = 'pe_ttm d_pe_ttm pb pb_wo_gw ps_ttm dyr pcf_ttm';

  it.each(FAMILIES)(
    'of the family %s have the metrics of the header, the valuation and the employee page',
    (family) => {
      const paths = [
        ...toPaths('pm', VALUATION),
        ...toPaths('pm', 'zov_fc_rights fc_rights bc_rights sp spc ta to_r shn mc mc_om cmc ecmc ecmc_psh'),
        ...toPaths('bs', STAFF),
        ...toPaths('m', 'np_pc s_pc'),
      ];
      expect(findMissing(family, paths)).toEqual([]);
      const pm = getCompanyFsConfig('cn')[family]?.pm;
      // Valuation metrics need colour settings on top of a label and a display type.
      expect(VALUATION.split(' ').filter((field) => !pm?.[field]?.colorSettings)).toEqual([]);
    },
  );

  it('have the metrics of every chart of their family', () => {
    const general = ['profit', 'growth', 'cashflow', 'operationCapability', 'costs', 'safety', 'perCapita'];
    // The expected lists are exact and ordered. Defining one of these two metrics for the family
    // breaks the test just as a new gap would, and the list then has to be shortened.
    expect(findMissing('non_financial', general.flatMap(getChartPaths))).toEqual(['m.rorwa', 'm.oi_pc']);
    expect(findMissing('non_financial', toPaths('pm', 'ev_ebit_r ev_ebitda_r ey'))).toEqual([]);
    // rorwa, missing for the non-financial family above, is asked for explicitly here and must be
    // defined for banks.
    expect(findMissing('bank', [...getChartPaths('bankMetrics'), 'm.rorwa'])).toEqual([]);
    expect(findMissing('security', getChartPaths('securityMetrics'))).toEqual([]);
    expect(findMissing('insurance', [...getChartPaths('insuranceMetrics'), 'pm.pev'])).toEqual([]);
    // The charts per head are shared between families, and toi_pc is the one metric in them that
    // these four families don't define.
    for (const family of FINANCIAL) expect(findMissing(family, getChartPaths('perCapita'))).toEqual(['m.toi_pc']);
  });
});
