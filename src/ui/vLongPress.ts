import { createGesture } from '@ionic/vue';
import type { Gesture, GestureDetail } from '@ionic/vue';
import type { ObjectDirective } from 'vue';

const MIN_DURATION_MS = 400;
const MAX_DRIFT_PX = 3;

type Handler = (event: GestureDetail['event']) => void;

interface PressElement extends HTMLElement {
  __zov_long_press_gesture?: Gesture;
}

/** The click that the browser sends after the press must not open what lies under the finger. */
function swallowNextClick(element: HTMLElement): void {
  const swallow = (event: Event) => {
    event.preventDefault();
    event.stopPropagation();
  };
  element.addEventListener('click', swallow, { capture: true, once: true });
  setTimeout(() => element.removeEventListener('click', swallow, { capture: true }), 350);
}

/** Calls its handler when a press that lasted long enough and stayed in place ends. */
export const vLongPress: ObjectDirective<PressElement, Handler> = {
  mounted(element, { value: handler }) {
    const gesture = createGesture({
      el: element,
      gestureName: 'long-press',
      threshold: 0,
      onEnd({ deltaX, deltaY, startTime, currentTime, event }) {
        const hasDrifted = Math.abs(deltaX) > MAX_DRIFT_PX || Math.abs(deltaY) > MAX_DRIFT_PX;
        if (hasDrifted || currentTime - startTime < MIN_DURATION_MS) return;
        swallowNextClick(element);
        handler(event);
      },
    });
    gesture.enable();
    element.__zov_long_press_gesture = gesture;
  },
  unmounted(element) {
    element.__zov_long_press_gesture?.destroy();
  },
};
