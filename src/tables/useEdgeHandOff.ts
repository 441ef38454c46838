const HAND_OFF_PX = 30;

/**
 * Keeps the movements of a finger on a table from the elements around it; at the edge of the table a
 * further movement beyond a small distance goes on to the page swiper.
 */
export function useEdgeHandOff() {
  let startX = 0;
  let lastX = 0;
  /** How far the finger had gone when it first met an edge. */
  let anchor = 0;

  const getX = (event: TouchEvent): number => event.touches[0]?.clientX ?? lastX;

  function onTouchStart(event: TouchEvent): void {
    anchor = 0;
    startX = lastX = getX(event);
  }

  function isAtEdge(root: HTMLElement, step: number): boolean {
    const container = root.querySelector('.table-container');
    if (!container) return false;
    const { scrollLeft, scrollWidth, clientWidth } = container;
    return (scrollLeft <= 0 && step > 0) || (scrollLeft + 1 >= scrollWidth - clientWidth && step < 0);
  }

  function onTouchMove(event: TouchEvent): void {
    const x = getX(event);
    const step = x - lastX;
    const travel = Math.abs(x - startX);
    lastX = x;
    if (isAtEdge(event.currentTarget as HTMLElement, step)) {
      anchor ||= travel;
      if (travel - anchor > HAND_OFF_PX) return;
    }
    event.stopPropagation();
  }

  return { onTouchStart, onTouchMove };
}
