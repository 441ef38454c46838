import { resolve } from 'node:path';

import type { Rolldown } from 'vite';

type NameModule = Extract<Rolldown.CodeSplittingGroup['name'], (...args: never[]) => unknown>;
type Graph = Parameters<NameModule>[1];

/** From so many kinds of pages on, a module is in a common file. */
const COMMON = 4;
/** The app opens on a ranking: what only the other pages have in common doesn't hold it up. */
const FIRST_KINDS = ['areas', 'tables', 'frame'];
/** These load their helpers for fingers and keyboards as soon as the app is drawn. */
const FRAME = ['ion-app', 'ion-router-outlet'].map((name) => resolve(`node_modules/@ionic/core/components/${name}.js`));

function findModule(path: string, graph: Graph): Rolldown.ModuleInfo {
  const found = graph.getModuleInfo(path);
  if (!found) throw new Error(`scripts/codeGroups.ts: the app has no module ${path}`);
  return found;
}

/**
 * Pages would load a hundred small files each. Here modules that come together stand in one: `kinds` names kinds of
 * pages by modules that all of their pages use; what two kinds need has a file of its own.
 */
function loadTogether(kinds: Record<string, string[]>): Rolldown.CodeSplittingGroup[] {
  const users = new Map<string, Set<string>>();

  function collect(kind: string, id: string, graph: Graph): void {
    const found = users.get(id) ?? new Set();
    if (found.has(kind)) return;
    users.set(id, found.add(kind));
    for (const needed of graph.getModuleInfo(id)?.importedIds ?? []) collect(kind, needed, graph);
  }

  function getKinds(id: string, graph: Graph): string[] {
    if (users.size === 0) {
      for (const helper of FRAME.flatMap((path) => findModule(path, graph).dynamicallyImportedIds))
        collect('frame', helper, graph);
      for (const [kind, modules] of Object.entries(kinds))
        for (const module of modules) collect(kind, findModule(resolve('src', module), graph).id, graph);
    }
    return [...(users.get(id) ?? [])];
  }

  // What more kinds use is taken first, since the rest builds on it.
  const levels: Record<string, (found: string[]) => string | null> = {
    common: (found) =>
      found.length < COMMON ? null : found.some((kind) => FIRST_KINDS.includes(kind)) ? 'common' : 'common-later',
    triples: (found) => (found.length === 3 ? found.join('-') : null),
    pairs: (found) => (found.length === 2 ? found.join('-') : null),
    kinds: ([kind = null]) => kind,
  };
  return Object.entries(levels).map(([debugName, name], index) => ({
    debugName,
    name: (id, graph) => name(getKinds(id, graph)),
    priority: 19 - index,
  }));
}

/** Each test page starts only what it needs itself. */
export const getCodeGroups = (hasTestPages: boolean): Rolldown.CodeSplittingGroup[] => [
  // The compiler's helpers too: else they land beside the charts, and every page loads those.
  {
    name: 'framework',
    test: /node_modules[\\/](@vue|vue|vue-router|pinia)[\\/]|@oxc-project[\\/+]runtime/,
    priority: 30,
  },
  { name: 'charts', test: /node_modules[\\/](chart\.js|@kurkle|chartjs-)/, priority: 25 },
  { name: 'start', tags: ['$initial'], priority: 20, entriesAware: hasTestPages },
  ...loadTogether({
    areas: ['app/AnalyticsIndex.vue', 'pages/PagesLevelThree.vue'],
    security: [
      'analytics/detail/HeaderFigures.vue',
      'analytics/detail/HeaderGrid.vue',
      'analytics/detail/HeaderPanel.vue',
      'analytics/detail/HeaderPrice.vue',
      'analytics/detail/HeaderRows.vue',
      'analytics/detail/StockDetailContainer.vue',
      'i18n/labels/metrics.ts',
      'pages/PagesLevelThree.vue',
      'ui/FileIcon.ce.vue',
    ],
    tables: ['analytics/shared/defineRankedDashboard.ts'],
    charts: [
      'analytics/shared/ChartBox.vue',
      'analytics/shared/ChoiceBar.vue',
      'analytics/shared/EventCard.vue',
      'analytics/shared/HeldCards.vue',
      'analytics/shared/InfoLine.vue',
      'analytics/shared/PagedCards.vue',
      'analytics/shared/timeChart.ts',
      'analytics/shared/usePageData.ts',
      'pages/DetailPullRefresh.vue',
    ],
    macro: ['analytics/macro/defineMacroPage.ts'],
    posts: [
      'community/feed/FollowedPostList.vue',
      'community/share/ShareModal.vue',
      'components/LandscapeSheet.vue',
      'ui/DialogContainer.vue',
    ],
  }),
  // The icons that are left would be a small file each.
  { name: 'icons', test: /-svg-icons[\\/].*\?/, minShareCount: 2, priority: 10 },
];
