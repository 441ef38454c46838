/** The page of the user's own circles, at one of its tabs. */
export const getUserGroupsRoute = (tab: 'latestMessages' | 'userGroupsMenu') => ({
  name: 'profile.center.myUserGroups',
  query: { 'profile-center-my-user-groups-active': tab },
});
