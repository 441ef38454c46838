import { createCanvas } from '@napi-rs/canvas';
import { config } from '@vue/test-utils';
import { afterEach, vi } from 'vitest';

// jsdom has no canvas drawing: give every canvas element a real 2D context.
const contexts = new WeakMap<HTMLCanvasElement, unknown>();
HTMLCanvasElement.prototype.getContext = function (this: HTMLCanvasElement, type: string) {
  if (type !== '2d') return null;
  let context = contexts.get(this);
  if (!context) {
    const real = createCanvas(this.width || 300, this.height || 150).getContext('2d');
    // The chart library reads context.canvas and expects the DOM element there.
    context = new Proxy(real, {
      get: (target, key) => {
        if (key === 'canvas') return this;
        const value = Reflect.get(target, key, target) as unknown;
        return typeof value === 'function' ? (value as () => unknown).bind(target) : value;
      },
      set: (target, key, value) => Reflect.set(target, key, value, target),
    });
    contexts.set(this, context);
  }
  return context;
} as never;

class NoObserver {
  observe(): void {}
  unobserve(): void {}
  disconnect(): void {}
}
globalThis.ResizeObserver ??= NoObserver;
globalThis.IntersectionObserver ??= NoObserver as never;
Element.prototype.animate ??= vi.fn(() => ({ finished: Promise.resolve(), cancel: vi.fn() })) as never;
window.matchMedia ??= vi.fn(() => ({ matches: false, addListener: vi.fn(), addEventListener: vi.fn() })) as never;

config.global.stubs = { FaIcon: true };

afterEach(() => {
  document.body.replaceChildren();
  localStorage.clear();
  sessionStorage.clear();
});
