import type { ViewRoute } from '@/router/mobileRouteMap';

/** The place of one page; it creates the page when it is first shown. */
export interface PageSlot {
  /** Shows the page; false when it was left before it was there, or could not be loaded. */
  load: () => Promise<boolean>;
  /** Tells a shown page that it is left, and removes it unless it is to be kept. */
  deactive: (isKept: boolean) => void;
}

interface ContainerState {
  childPages: ViewRoute[];
  activePageIndex: number;
  childRefPages: PageSlot[];
}

export const MAX_CACHED_PAGES = 8;

/**
 * Holds the containers of one page stack, a tab's page or a page opened above it, and
 * shows the chosen page: from the outermost container down to the last one.
 */
export class StateController {
  readonly #containers = new Map<string, ContainerState>();
  readonly #slots = new Map<string, PageSlot>();
  /** Names of the last pages without tabs, newest first; older ones are removed. */
  #recentPages: string[] = [];
  #finalActivePageName?: string;
  #activation = 0;
  #isActivating = false;

  /** `onActivated` is told the name of the page on screen after every change. */
  constructor(readonly onActivated: (name: string) => void) {}

  /** Registers a container. The outermost one, and one that appears late on the page shown, opens at once. */
  set(name: string, state: ContainerState): void {
    this.#containers.set(name, state);
    state.childPages.forEach((page, index) => this.#slots.set(page.name, state.childRefPages[index] as PageSlot));
    if (!this.#isActivating) void this.activate(name, state.activePageIndex);
  }

  remove(name: string): void {
    if (this.#isOnScreen(name)) {
      this.#activation++;
      this.#isActivating = false;
    }
    for (const page of this.#containers.get(name)?.childPages ?? []) this.#slots.delete(page.name);
    this.#containers.delete(name);
  }

  hasContainer(name: string): boolean {
    return this.#containers.has(name);
  }

  /** Chooses a container's page. When the container is not on screen, its page comes up with it later. */
  async activate(name: string, index: number): Promise<void> {
    let container = this.#containers.get(name);
    if (!container) return;
    container.activePageIndex = index;
    if (this.#finalActivePageName && !this.#isOnScreen(name)) return;

    const activation = ++this.#activation;
    this.#isActivating = true;
    // What is left is told at once, not when a page that loads slowly has come.
    this.#finalActivePageName = this.#findFinalName(name);
    this.deactivePages();

    let finalName = name;
    while (container) {
      const page: ViewRoute | undefined = container.childPages[container.activePageIndex];
      if (!page) break;
      finalName = page.name;
      // Its containers have appeared by now: what they show is on its way, and stays if another stack opens above.
      this.#finalActivePageName = this.#findFinalName(finalName);
      const isShown: boolean | undefined = await container.childRefPages[container.activePageIndex]?.load();
      if (activation !== this.#activation) return;
      container = isShown ? this.#containers.get(finalName) : undefined;
    }
    this.#isActivating = false;
    this.#finalActivePageName = finalName;
    this.#recentPages = [finalName, ...this.#recentPages.filter((recent) => recent !== finalName)].slice(
      0,
      MAX_CACHED_PAGES,
    );
    this.deactivePages();
    this.onActivated(finalName);
  }

  /** Keeps the page on screen only: another page stack opens above this one. */
  minimumPageCache(): void {
    this.#recentPages.length = Math.min(this.#recentPages.length, 1);
    this.deactivePages();
  }

  deactivePages(): void {
    for (const [name, slot] of this.#slots) {
      if (!this.#finalActivePageName?.includes(name)) {
        slot.deactive(this.#recentPages.includes(name) || this.#containers.has(name));
      }
    }
  }

  #isOnScreen(name: string): boolean {
    return `${this.#finalActivePageName}.`.startsWith(`${name}.`);
  }

  #findFinalName(name: string): string {
    const container = this.#containers.get(name);
    const page = container?.childPages[container.activePageIndex];
    return page ? this.#findFinalName(page.name) : name;
  }
}
