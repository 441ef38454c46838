const EVENTS = ['touchmove', 'touchend', 'touchcancel'];

let path: EventTarget[] = [];

const isInPage = (target: EventTarget): boolean => target instanceof Node && target.isConnected;

function passOn(event: Event): void {
  if (path[0] && !isInPage(path[0])) setTimeout(() => path.find(isInPage)?.dispatchEvent(event));
}

/**
 * The browser sends all events of a finger to what it touched first, even when that has gone meanwhile, as in a list
 * that loads anew. What held it hears of them then, so that no page stays where the finger left it.
 */
export function passOnTouches(): void {
  document.addEventListener(
    'touchstart',
    (event) => {
      path = event.composedPath();
      for (const type of EVENTS) path[0]?.addEventListener(type, passOn, { passive: true });
    },
    { capture: true, passive: true },
  );
}
