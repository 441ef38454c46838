interface HostPageGlobals {
  isSeo?: boolean;
  isSharePage?: boolean;
  pageData?: unknown;
}

/** What the server sets on the pages that it renders around the app. */
const getGlobals = (): HostPageGlobals => window as unknown as HostPageGlobals;

export const isSeoPage = (): boolean => Boolean(getGlobals().isSeo);
export const isSharePage = (): boolean => Boolean(getGlobals().isSharePage);
export const getPageData = <T>(): T | undefined => getGlobals().pageData as T | undefined;
