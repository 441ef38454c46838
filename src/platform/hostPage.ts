interface HostPageGlobals {
  isSeo?: unknown;
  isSharePage?: unknown;
  pageData?: unknown;
}

/** What the server sets on the pages that it renders around the app. */
const getGlobals = (): HostPageGlobals => window as unknown as HostPageGlobals;

// An element of a post with such an id answers to these names, too.
const { pageData } = getGlobals();

export const isSeoPage = (): boolean => getGlobals().isSeo === true;
export const isSharePage = (): boolean => getGlobals().isSharePage === true;
export const getPageData = <T>(): T | undefined => pageData as T | undefined;
