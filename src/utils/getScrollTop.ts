/** Never negative, also while an overscrolled page springs back. */
export const getScrollTop = (target: Element | Window): number =>
  Math.max('scrollTop' in target ? target.scrollTop : target.pageYOffset, 0);
