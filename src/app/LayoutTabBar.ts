import { defineCustomElement as defineTabBar } from '@ionic/core/components/ion-tab-bar.js';
import { defineCustomElement as defineTabButton } from '@ionic/core/components/ion-tab-button.js';
import { IonLabel } from '@ionic/vue';
import { defineComponent, h } from 'vue';
import { useRoute, useRouter } from 'vue-router';

import { $t } from '@/i18n/translate';
import { useTabRefresh } from '@/pages/useTabRefresh';
import { useWayBack } from '@/router/createPageRouter';
import { trimPath } from '@/router/createWayBack';
import FaIcon from '@/ui/FaIcon.vue';

import type { Tab } from './tabs';
import { getTabs } from './tabs';

export const LayoutTabBar = defineComponent({
  name: 'LayoutTabBar',
  props: { activeTab: String },
  setup(props) {
    defineTabBar();
    defineTabButton();
    const route = useRoute();
    const router = useRouter();
    const wayBack = useWayBack();
    const { emitRefresh } = useTabRefresh();

    /** A touch on the active tab goes back to the top and loads anew. */
    function onTouch({ name, href }: Tab): void {
      if (name !== props.activeTab) return;
      // From a page below it, the tab's own page opens first.
      if (trimPath(route.path) !== trimPath(href)) {
        void router.push(href);
        return;
      }
      // Another page may be on its way: the last tap counts.
      void router.push(route.fullPath);
      const content = document.querySelector<HTMLIonContentElement>(
        'ion-tabs ion-router-outlet > .ion-page:not(.ion-page-hidden) ion-content',
      );
      void content?.scrollToPoint(0, 0);
      emitRefresh(name === 'user' ? name : undefined);
    }

    /** Another tab opens where it was left. */
    function onChoice(tab: Tab): void {
      if (tab.name !== props.activeTab) void router.push(wayBack.getAddress(tab));
    }

    return () =>
      h('ion-tab-bar', { slot: 'bottom', selectedTab: props.activeTab }, [
        getTabs().map((tab) =>
          h(
            'ion-tab-button',
            {
              key: tab.name,
              tab: tab.name,
              href: tab.href,
              onPointerdown: () => onTouch(tab),
              'on:ionTabButtonClick': () => onChoice(tab),
            },
            [h(FaIcon, { icon: tab.icon, size: 'lg' }), h(IonLabel, () => $t(tab.label))],
          ),
        ),
      ]);
  },
});
