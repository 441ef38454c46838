// eslint-disable-next-line @typescript-eslint/no-explicit-any -- every event has arguments of its own
type Listener = (...args: any[]) => unknown;

/** Events between pages that share no parent; names are "area:action". */
export class GlobalEvents {
  readonly eventListeners = new Map<string, Listener[]>();
  readonly #oneShot = new WeakSet<Listener>();

  on(name: string, listener: Listener): void {
    const listeners = this.eventListeners.get(name) ?? [];
    if (!listeners.includes(listener)) this.eventListeners.set(name, [...listeners, listener]);
  }

  once(name: string, listener: Listener): void {
    this.on(name, listener);
    this.#oneShot.add(listener);
  }

  /** Replaces all other listeners of the event. */
  unique(name: string, listener: Listener): void {
    this.eventListeners.set(name, [listener]);
  }

  /**
   * Calls the listeners one after another, each when the one before has ended, and answers
   * their results. "area:*" reaches every event of the area.
   */
  async emits(name: string, ...args: unknown[]): Promise<unknown[] | undefined> {
    if (name.endsWith(':*')) {
      const area = name.slice(0, -2);
      const names = [...this.eventListeners.keys()].filter((key) => key.includes(area));
      return Promise.all(names.map((key) => this.emits(key, ...args)));
    }
    const listeners = this.eventListeners.get(name);
    if (!listeners) {
      console.warn(`[Global Events] Event listener not registered for "${name}"`);
      return undefined;
    }
    const results: unknown[] = [];
    for (const listener of listeners) results.push(await listener(...args));
    for (const listener of listeners) if (this.#oneShot.has(listener)) this.removeEventListener(name, listener);
    return results;
  }

  removeEventListener(name: string, listener: Listener): void {
    const listeners = this.eventListeners.get(name);
    if (listeners)
      this.eventListeners.set(
        name,
        listeners.filter((other) => other !== listener),
      );
  }

  removeAllEventListeners(name: string): void {
    this.eventListeners.set(name, []);
  }
}

export const globalEvents = new GlobalEvents();
