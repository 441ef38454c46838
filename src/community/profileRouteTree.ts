import type { PageComponent, ViewRouteConfig } from '@/router/types';

const followedPostList = () => import('./feed/FollowedPostList.vue');
const myDiscussions = () => import('./groups/MyDiscussions.vue');

const toPages = (component: PageComponent, ...names: string[]): ViewRouteConfig[] =>
  names.map((name) => ({ name, component }));

const inTabs = { underRouterControl: true };
const alone = { underRouterControl: true, isStandalone: true };

/** The two social tabs, and the pages of posts and circles above them. */
export const profileRouteTree: ViewRouteConfig = {
  name: 'profile',
  children: [
    {
      name: 'center',
      children: [
        {
          name: 'myFollowed',
          component: () => import('./feed/MyFollowedIndex.vue'),
          meta: inTabs,
          children: [
            { name: 'latestMessages', component: followedPostList, meta: { isAllIndexesTypes: true } },
            ...toPages(followedPostList, 'subscribed', 'announcements', 'shareholdersInteractions', 'userDataList'),
          ],
        },
        {
          name: 'myUserGroups',
          component: () => import('./groups/MyUserGroupsIndex.vue'),
          meta: inTabs,
          children: [
            { name: 'userGroupsMenu', component: () => import('./groups/UserGroupsMenu.vue') },
            { name: 'publicGroups', component: () => import('./groups/PublicGroups.vue') },
            {
              name: 'myDiscussions',
              component: () => import('@/pages/PagesLevelThree.vue'),
              children: toPages(myDiscussions, 'state', 'article', 'comment'),
            },
          ],
        },
        { name: 'postDetail', component: () => import('./detail/PostDetail.vue'), meta: alone },
        {
          name: 'latestMessagesInUserGroup',
          component: () => import('./groups/MessagesInUserGroup.vue'),
          meta: alone,
        },
        { name: 'groupDetail', component: () => import('./groups/GroupDetail.vue'), meta: alone },
      ],
    },
  ],
};
