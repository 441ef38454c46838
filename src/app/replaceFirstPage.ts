import type { AnimationBuilder } from '@ionic/vue';

/** The part of the UI kit's navigation that its back buttons use. */
export interface BackManager {
  getLeavingRouteInfo: () => { pushedByRoute?: string } | undefined;
  handleNavigate: (path: string, action: 'replace', direction: 'back', animation?: AnimationBuilder) => void;
  handleNavigateBack: (defaultHref?: string, animation?: AnimationBuilder) => void;
}

/**
 * A back button on the app's first page opens its default address. The UI kit then takes the page
 * that was opened last for the leaving one, and the first page would stay on top: replace it instead.
 */
export function replaceFirstPage(navManager?: BackManager): void {
  if (!navManager) return;
  const { getLeavingRouteInfo, handleNavigate, handleNavigateBack } = navManager;
  navManager.handleNavigateBack = (defaultHref, animation) => {
    if (defaultHref && !getLeavingRouteInfo()?.pushedByRoute) handleNavigate(defaultHref, 'replace', 'back', animation);
    else handleNavigateBack(defaultHref, animation);
  };
}
