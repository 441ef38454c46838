import { createAnimation } from '@ionic/vue';
import type { AnimationBuilder } from '@ionic/vue';

interface TransitionOptions {
  enteringEl: HTMLElement;
  leavingEl: HTMLElement;
  direction: 'forward' | 'back';
}

const PAGE_TRANSITION_MS = 200;

/** Forward: the new page slides in from the right. Back: the old page slides out. */
export const pageTransition: AnimationBuilder = (_outlet, options: TransitionOptions) => {
  const root = createAnimation('page-transition').duration(PAGE_TRANSITION_MS).easing('ease-in-out');
  // The UI kit hides an entering page by this class until the animation starts.
  const entering = createAnimation().addElement(options.enteringEl).beforeRemoveClass('ion-page-invisible');
  root.addAnimation(entering);
  if (options.direction === 'forward') {
    entering.fromTo('transform', 'translateX(100vw)', 'translateX(0)').afterClearStyles(['transform']);
  } else {
    root.addAnimation(
      createAnimation().addElement(options.leavingEl).fromTo('transform', 'translateX(0)', 'translateX(100vw)'),
    );
  }
  return root;
};
