import { ref } from 'vue';
import type { Ref } from 'vue';

const TAP_DISTANCE = 50;
const LOCK_DISTANCE = 10;

type Direction = 'horizontal' | 'vertical' | '';

export interface TouchMeasure {
  startX: Ref<number>;
  startY: Ref<number>;
  deltaX: Ref<number>;
  deltaY: Ref<number>;
  offsetX: Ref<number>;
  offsetY: Ref<number>;
  /** Decided again until the finger has moved ten pixels. */
  direction: Ref<Direction>;
  isTap: Ref<boolean>;
  start: (event: TouchEvent) => void;
  move: (event: TouchEvent) => void;
  reset: () => void;
  isVertical: () => boolean;
  isHorizontal: () => boolean;
}

function getDirection(x: number, y: number): Direction {
  if (x === y) return '';
  return x > y ? 'horizontal' : 'vertical';
}

/** Measures the gesture of one finger. */
export function useTouch(): TouchMeasure {
  const [startX, startY, deltaX, deltaY, offsetX, offsetY] = Array.from({ length: 6 }, () => ref(0)) as [
    Ref<number>,
    Ref<number>,
    Ref<number>,
    Ref<number>,
    Ref<number>,
    Ref<number>,
  ];
  const direction = ref<Direction>('');
  const isTap = ref(true);

  function reset(): void {
    for (const value of [deltaX, deltaY, offsetX, offsetY]) value.value = 0;
    direction.value = '';
    isTap.value = true;
  }

  function start({ touches: [touch] }: TouchEvent): void {
    reset();
    startX.value = touch?.clientX ?? 0;
    startY.value = touch?.clientY ?? 0;
  }

  function move({ touches: [touch] }: TouchEvent): void {
    if (!touch) return;
    // A finger that has left the screen counts as at its edge.
    deltaX.value = Math.max(touch.clientX, 0) - startX.value;
    deltaY.value = touch.clientY - startY.value;
    offsetX.value = Math.abs(deltaX.value);
    offsetY.value = Math.abs(deltaY.value);
    if (!direction.value || (offsetX.value < LOCK_DISTANCE && offsetY.value < LOCK_DISTANCE)) {
      direction.value = getDirection(offsetX.value, offsetY.value);
    }
    if (offsetX.value > TAP_DISTANCE || offsetY.value > TAP_DISTANCE) isTap.value = false;
  }

  return {
    startX,
    startY,
    deltaX,
    deltaY,
    offsetX,
    offsetY,
    direction,
    isTap,
    start,
    move,
    reset,
    isVertical: () => direction.value === 'vertical',
    isHorizontal: () => direction.value === 'horizontal',
  };
}
