import { IonLabel, IonTabBar, IonTabButton } from '@ionic/vue';
import { defineComponent, h } from 'vue';
import { useRoute, useRouter } from 'vue-router';

import { $t } from '@/i18n/translate';
import { useTabRefresh } from '@/pages/useTabRefresh';
import FaIcon from '@/ui/FaIcon.vue';

import { getTabs } from './tabs';

// Written without a template: the kit overlooks the button of a `v-for` that has only one.
export const LayoutTabBar = defineComponent({
  name: 'LayoutTabBar',
  setup() {
    const route = useRoute();
    const router = useRouter();
    const { emitRefresh } = useTabRefresh();
    const tabs = getTabs();

    /** A touch on the active tab goes back to the top and loads anew; the kit does the rest. */
    function onTouch({ name, href }: (typeof tabs)[number]): void {
      const path = href.replace(/\/$/, '');
      if (!route.path.startsWith(path)) return;
      // From a page below it, the tab's own page opens first.
      if (![path, href].includes(route.path)) {
        void router.push(href);
        return;
      }
      const content = document.querySelector<HTMLIonContentElement>(
        'ion-tabs ion-router-outlet > .ion-page:not(.ion-page-hidden) ion-content',
      );
      void content?.scrollToPoint(0, 0);
      emitRefresh(name === 'user' ? name : undefined);
    }

    return () =>
      h(IonTabBar, { slot: 'bottom' }, () =>
        tabs.map((tab) =>
          h(IonTabButton, { key: tab.name, tab: tab.name, href: tab.href, onPointerdown: () => onTouch(tab) }, () => [
            h(FaIcon, { icon: tab.icon, size: 'lg' }),
            h(IonLabel, () => $t(tab.label)),
          ]),
        ),
      );
  },
});
