import { clamp } from 'es-toolkit';

interface Point {
  x: number;
  y: number;
}

/** How a picture lies in its area: its upper left corner, and how much it is enlarged. */
interface View extends Point {
  scale: number;
}

/** Two fingers: the middle between them and their distance; one finger has none. */
export interface Grip extends Point {
  distance: number;
}

export const WHOLE_VIEW: View = { x: 0, y: 0, scale: 1 };
const MAX_SCALE = 3;

export function getGrip(touches: readonly { clientX: number; clientY: number }[]): Grip | undefined {
  const [first, second = first] = touches;
  if (!first || !second) return undefined;
  const distance = Math.hypot(second.clientX - first.clientX, second.clientY - first.clientY);
  return { x: (first.clientX + second.clientX) / 2, y: (first.clientY + second.clientY) / 2, distance };
}

/** The view after the fingers have moved: what lay under them stays there. */
export function moveView(view: View, from: Grip, to: Grip): View {
  const isPinch = from.distance > 0 && to.distance > 0;
  const scale = isPinch ? clamp((view.scale * to.distance) / from.distance, 1, MAX_SCALE) : view.scale;
  const growth = scale / view.scale;
  return { scale, x: to.x - (from.x - view.x) * growth, y: to.y - (from.y - view.y) * growth };
}
