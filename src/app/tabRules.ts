export interface TabEntry {
  tab: string;
  /** The route's path when the tab became active. */
  path: string;
}

const DETAIL = /analytics\/(company|industry|index|fund)\/detail/;

const isDetail = (path: string): boolean => DETAIL.test(path);
const isPostOrDetail = (path: string): boolean => isDetail(path) || path.includes('profile/center/post-detail');
const isSocial = (tab: string): boolean => tab === 'my-followed' || tab === 'my-user-groups';

/**
 * Whether the pages of the outlet survive a change of tab.
 *
 * The kit counts a page as part of the tab whose address is a prefix of its own, also a
 * page outside the tabs: opening a company's detail page from another tab reports a
 * change to the analytics tab. These rules keep the pages in such cases.
 */
export function keepsPages(from: TabEntry, to: TabEntry): boolean {
  return (
    (to.tab === 'user' && (isPostOrDetail(from.path) || isSocial(from.tab))) ||
    (from.tab === 'user' && (isPostOrDetail(to.path) || isSocial(to.tab))) ||
    (to.tab !== 'analytics' && isDetail(from.path)) ||
    (from.tab !== 'analytics' && isDetail(to.path))
  );
}
