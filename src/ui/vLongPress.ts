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

/** Read from the last event: a table keeps its finger's movements to itself. */
function hasDrifted(event: UIEvent, startX: number, startY: number): boolean {
  const { clientX, clientY } = event instanceof MouseEvent ? event : ((event as TouchEvent).changedTouches[0] as Touch);
  return Math.abs(clientX - startX) > MAX_DRIFT_PX || Math.abs(clientY - startY) > MAX_DRIFT_PX;
}

/** Calls its handler when a press that lasted long enough and stayed in place ends. */
export const vLongPress: ObjectDirective<PressElement, Handler> = {
  mounted(element, { value: handler }) {
    const gesture = createGesture({
      el: element,
      gestureName: 'long-press',
      threshold: 0,
      onEnd({ startX, startY, startTime, currentTime, event }) {
        if (hasDrifted(event, startX, startY) || currentTime - startTime < MIN_DURATION_MS) return;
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
