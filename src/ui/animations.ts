/*
 * Builds the animations that Ionic runs on a modal element. The two enter animations fade the
 * backdrop and move the wrapper in parallel, under a parent animation that sets easing and
 * duration for both; the leave animation is empty.
 */
import { createAnimation } from '@ionic/vue';
import type { Animation } from '@ionic/vue';

function getModalParts(modal: HTMLElement): { backdrop: Element; wrapper: Element } {
  // The parts are looked up in the shadow root if there is one, otherwise in the element itself.
  // The casts hide a null when a selector finds nothing.
  const root = modal.shadowRoot ?? modal;
  return {
    backdrop: root.querySelector('ion-backdrop') as Element,
    wrapper: root.querySelector('.modal-wrapper') as Element,
  };
}

/** A dialog pops in at its place. */
export function dialogEnterAnimation(modal: HTMLElement): Animation {
  const { backdrop, wrapper } = getModalParts(modal);
  return createAnimation()
    .addElement(modal)
    .easing('ease-out')
    .duration(200)
    .addAnimation([
      createAnimation().addElement(backdrop).fromTo('opacity', '0.01', '0.4'),
      createAnimation()
        .addElement(wrapper)
        .keyframes([
          { offset: 0, opacity: '0', transform: 'scale(0.75)' },
          { offset: 1, opacity: '0.99', transform: 'scale(1)' },
        ]),
    ]);
}

/** Nothing moves: the dialog is gone at once. */
export const emptyLeaveAnimation = (): Animation => createAnimation();

/** An information sheet drops in from the top. */
export function modalEnterAnimation(modal: HTMLElement): Animation {
  // The percentage in translateY refers to the wrapper's own height, so it starts exactly one
  // height above its place.
  const { backdrop, wrapper } = getModalParts(modal);
  return createAnimation()
    .addElement(modal)
    .easing('ease-out')
    .duration(150)
    .addAnimation([
      createAnimation().addElement(backdrop).fromTo('opacity', '0.01', 'var(--backdrop-opacity)'),
      createAnimation()
        .addElement(wrapper)
        .keyframes([
          { offset: 0, opacity: '0', transform: 'translateY(-100%)' },
          { offset: 1, opacity: '0.99', transform: 'translateY(0%)' },
        ]),
    ]);
}
