import { viewRouteTrees } from '@/app/viewRoutes';
import { PageStateUtil } from '@/pages/PageStateUtil';
import type { ViewRoute } from '@/router/mobileRouteMap';
import { mobileRouteMap } from '@/router/mobileRouteMap';
import type { DisplayedStock } from '@/router/types';

const views = mobileRouteMap.initViewRoutes(viewRouteTrees);
const isScreen = ({ meta }: ViewRoute): boolean => Boolean(meta.underRouterControl);

/** The pages that a screen shows, each as a tab of a tab or the screen itself. */
function listPages(view: ViewRoute, stock?: DisplayedStock): string[] {
  const target = mobileRouteMap.getViewRoute(`${view.name}.${String(view.props['targetComponentName'])}`);
  const tabs = target ? [target] : mobileRouteMap.getChildViewRoutes(view.name, stock).filter((tab) => !isScreen(tab));
  return tabs.length ? tabs.flatMap((tab) => listPages(tab, stock)) : [view.name];
}

function getAddress(screen: ViewRoute, page: string, params: object): string | undefined {
  const url = mobileRouteMap.getRouteUrl(screen.name, { ...params });
  const segments = page.split('.');
  const tabs = segments.flatMap((tab, index) => {
    const parent = segments.slice(0, index).join('.');
    return parent.startsWith(screen.name) ? [[PageStateUtil.getActivePageNameQueryStringKey(parent), tab]] : [];
  });
  return url && `${url}?${String(new URLSearchParams(tabs))}`;
}

/** The address of each page of the app, by its name; a security's page once for each area that has it. */
export function getPageAddresses(stocks: DisplayedStock[], params: object): Record<string, string> {
  const addresses: Record<string, string> = {};
  for (const screen of views.filter(isScreen)) {
    const { stockType } = screen.props;
    const shown = stockType ? stocks.filter((stock) => stock.stockType === stockType) : [undefined];
    for (const stock of shown) {
      for (const page of listPages(screen, stock)) {
        const name = [page, stock?.areaCode].filter(Boolean).join(' ');
        addresses[name] ??= getAddress(screen, page, { ...params, ...stock }) ?? '';
      }
    }
  }
  return addresses;
}

Object.assign(window, { getPageAddresses });
