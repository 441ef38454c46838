/*
 * Builds one nested literal holding the personal pages: followed feeds, user groups, resource
 * files, holdings, notification settings, watch and blacklists, memos, likes and favourites.
 * PROFILE_ROUTE_CONFIG mounts the tree as a child and names it as its default, so a visit there
 * without a child goes on to center and then down the defaultRedirect chain. Leaves carry in meta
 * the values that tell similar pages apart, such as stockType, market, areaCode or indexesTypes.
 * Apart from the display callbacks, which return a constant, nothing here computes anything; the
 * code that reads the tree gives the flags their effect.
 */
import type { RouteConfig } from '../types';

/**
 * Where a defaultRedirect is present it names a direct child, so renaming a child means changing
 * its parent too: blacklist leads to company and then to all. Names are unique only among
 * siblings; latestMessages, userDataList and myDiscussions each occur in two branches, so a bare
 * name does not identify a page. The indexesTypes lists are written out by hand. In thumbups and
 * favorites, all holds seven codes, the sum of its sibling tabs (1 + 3 + 1 + 1 + 1), so a code
 * added to one tab must also be added to all.
 */
export const PROFILE_CENTER_ROUTE_CONFIG: RouteConfig = {
  name: 'center',
  defaultRedirect: 'myFollowed',
  meta: { text: 'profile' },
  children: [
    {
      name: 'myFollowed',
      defaultRedirect: 'latestMessages',
      meta: { text: 'my followed', permanentDisplayInNav: true },
      children: [
        {
          name: 'latestMessages',
          meta: {
            text: 'latest messages',
            type: 'myFollowed',
            indexesTypes: ['cn_s_ann', 'hk_s_ann', 'cn_f_ann', 'cn_s_interaction', 'user_s_n'],
          },
        },
        {
          name: 'subscribed',
          meta: { text: 'subscribed notification', isNew: true, hasSidebar: true, indexesTypes: ['user_s_n'] },
        },
        {
          name: 'announcements',
          meta: {
            text: 'announcements',
            type: 'announcements',
            indexesTypes: ['cn_s_ann', 'hk_s_ann', 'cn_f_ann'],
            allowFilters: ['stockType', 'groupId', 'announcementType'],
          },
        },
        {
          name: 'shareholdersInteractions',
          meta: {
            text: 'shareholders interactions',
            type: 'shareholdersInteractions',
            indexesTypes: ['cn_s_interaction'],
            allowFilters: ['stockType', 'groupId'],
          },
        },
        {
          name: 'userDataList',
          meta: {
            text: 'user resource files',
            type: 'userDataList',
            isBeta: true,
            indexesTypes: ['user_data'],
            allowFilters: [],
          },
        },
      ],
    },
    {
      name: 'myUserGroups',
      defaultRedirect: 'latestMessages',
      meta: { text: 'my user groups', permanentDisplayInNav: true, isNew: true },
      children: [
        { name: 'latestMessages', meta: { text: 'latest messages', indexesTypes: ['user_post'] } },
        { name: 'userGroupsMenu', meta: { text: 'my user groups menu', hasPc: false, indexesTypes: ['user_post'] } },
        { name: 'publicGroups', meta: { text: 'public circles', indexesTypes: ['user_post'], isNew: true } },
        { name: 'management', search: ':role&:groupId&:token', meta: { text: 'manage my user groups' } },
        { name: 'groupMembers', meta: { disableNavSessionStorage: true }, displayCallback: () => 'invisible' },
        {
          name: 'myDiscussions',
          defaultRedirect: 'state',
          meta: { text: 'my discussions', hasPc: false },
          children: [
            { name: 'state', search: ':status&:postId', meta: { text: 'user state', type: 'state' } },
            { name: 'article', search: ':status&:postId', meta: { text: 'article', type: 'article' } },
            { name: 'comment', search: ':status&:postId', meta: { text: 'comment', type: 'comment' } },
          ],
        },
      ],
    },
    {
      name: 'discover',
      defaultRedirect: 'userDataList',
      meta: { text: 'discover', permanentDisplayInNav: true },
      children: [{ name: 'userDataList', meta: { text: 'user resource files', dataVisibility: 'public' } }],
    },
    {
      name: 'latestMessagesInUserGroup',
      path: 'latest-messages-in-user-group/:groupId',
      meta: { hasPc: false, indexesTypes: ['user_post'] },
    },
    { name: 'groupDetail', path: 'group-detail/:groupId', search: ':showApply', meta: { hasPc: false } },
    {
      name: 'postDetail',
      path: 'post-detail/:postId',
      search: ':replyPostId&:showConversationCommentId&:openComment&:indexesType&:openForward',
      meta: { text: 'view content', disableNavSessionStorage: true },
      // Returns the same value whatever it is called with, so this page is invisible under every
      // condition. The page needs a concrete postId in its path, as in post-detail/42, which a
      // fixed menu entry could not supply. The names in search are the optional extras of a link,
      // kept apart from the path so that the post is identified without them. In this tree each
      // entry with such a callback also sets disableNavSessionStorage; keep the two together when
      // adding another page of this kind.
      displayCallback: () => 'invisible',
    },
    {
      name: 'articleCreate',
      path: 'article-edit',
      search: ':articleId&:userGroupId',
      meta: { text: 'create article', disableNavSessionStorage: true },
      // Hidden like postDetail, but the path here has no parameter: articleId and userGroupId both
      // travel in search, so article-edit is a complete path even when neither is given. The path
      // is set explicitly and differs from the name articleCreate, so code that refers to the
      // route by name and links that use the URL depend on two separate strings. Changing one does
      // not change the other.
      displayCallback: () => 'invisible',
    },
    {
      name: 'myDiscussions',
      meta: { text: 'my discussions', defaultDisplayInNav: true },
      children: [
        { name: 'state', search: ':status&:postId', meta: { text: 'user state', type: 'state' } },
        { name: 'article', search: ':status&:postId', meta: { text: 'article', type: 'article' } },
        { name: 'comment', search: ':status&:postId', meta: { text: 'comment', type: 'comment' } },
      ],
    },
    {
      name: 'userData',
      defaultRedirect: 'list',
      meta: { text: 'my resource files', isNew: true, defaultDisplayInNav: true },
      children: [
        { name: 'list', search: ':dataId&:selectedSheetIndex&:selectedFileId', meta: { text: 'all' } },
        {
          name: 'myData',
          search: ':dataId&:selectedSheetIndex&:selectedFileId',
          meta: { text: 'data list', resourceType: 'data', isBeta: true },
        },
        { name: 'myPdf', search: ':dataId&:selectedFileId', meta: { text: 'pdf list', resourceType: 'pdf' } },
        { name: 'myExcel', search: ':dataId&:selectedFileId', meta: { text: 'excel list', resourceType: 'excel' } },
        {
          name: 'edit',
          search: ':dataId&:selectedSheetIndex&:selectedFolderId&:selectedResourceType&:stockId',
          meta: { text: 'data edit', disableNavSessionStorage: true },
          // Keeps the editor out of the menu while its siblings list, myData, myPdf and myExcel
          // stay eligible for it. The search names differ between these pages: the editor takes
          // selectedFolderId, selectedResourceType and stockId but not selectedFileId, and the pdf
          // and excel lists leave out selectedSheetIndex. A link built for one sibling therefore
          // cannot be reused for another just by swapping the last segment. Only dataId is common
          // to all five.
          displayCallback: () => 'invisible',
        },
        {
          name: 'instruction',
          meta: { text: 'instruction', disableNavSessionStorage: true },
          // Hidden in the same way as edit, but this page declares no search parameters, so it
          // depends on no selected file or folder. As userData redirects to list, this page is
          // reached only by addressing it directly, never by the default redirect.
          displayCallback: () => 'invisible',
        },
      ],
    },
    { name: 'holdings', meta: { text: 'my holdings', isBeta: true, defaultDisplayInNav: true } },
    {
      name: 'stockAccountImportGuide',
      search: ':security&:type',
      meta: { text: 'stock account import guide', disableNavSessionStorage: true },
      // The guide sits beside holdings rather than under it, so hiding it leaves the holdings
      // entry untouched. Its search name type is a value taken from the URL and is not the same
      // thing as meta.type, which other entries in this tree fix in the config; this entry sets no
      // meta.type. Keep the two apart when reading or renaming either one.
      displayCallback: () => 'invisible',
    },
    {
      name: 'subscribedSettings',
      defaultRedirect: 'company',
      meta: { text: 'subscribed notification settings', defaultDisplayInNav: true },
      children: [
        {
          name: 'company',
          defaultRedirect: 'cn',
          meta: { text: 'company', stockType: 'company' },
          children: [
            { name: 'cn', navType: 'tabs', meta: { text: 'CN', areaCode: 'cn' } },
            { name: 'hk', meta: { text: 'HK', areaCode: 'hk' } },
          ],
        },
        {
          name: 'index',
          defaultRedirect: 'cn',
          meta: { text: 'index', stockType: 'index' },
          children: [
            { name: 'cn', navType: 'tabs', meta: { text: 'CN', areaCode: 'cn' } },
            { name: 'hk', meta: { text: 'HK', areaCode: 'hk' } },
          ],
        },
      ],
    },
    { name: 'companies', meta: { text: 'my companies', defaultDisplayInNav: true } },
    { name: 'funds', meta: { text: 'my funds' } },
    { name: 'fundManagers', meta: { text: 'my fund managers' } },
    { name: 'indices', meta: { text: 'my indices' } },
    { name: 'bondIndices', meta: { text: 'my bond indices' } },
    {
      name: 'bonds',
      defaultRedirect: 'convertibleBonds',
      meta: { text: 'my bonds' },
      children: [{ name: 'convertibleBonds', meta: { text: 'convertible bond', stockType: 'convertible_bond' } }],
    },
    { name: 'industries', meta: { text: 'my industries', areaCode: 'cn' } },
    { name: 'godEyes', meta: { text: 'my godEyes' } },
    {
      name: 'blacklist',
      defaultRedirect: 'company',
      meta: { text: 'my blacklist', hasChildMenus: true },
      children: [
        {
          name: 'company',
          defaultRedirect: 'all',
          meta: { text: 'company' },
          children: [
            { name: 'all', navType: 'tabs', meta: { text: 'all', stockType: 'company' } },
            { name: 'a', meta: { text: 'A stock', stockType: 'company', market: 'a' } },
            { name: 'h', meta: { text: 'H stock', stockType: 'company', market: 'h' } },
            { name: 'us', meta: { text: 'US stock', stockType: 'company', market: 'us' } },
          ],
        },
        { name: 'fund', meta: { text: 'fund', stockType: 'fund' } },
        { name: 'fundManager', meta: { text: 'fund manager', stockType: 'fund_manager' } },
        { name: 'convertibleBond', meta: { text: 'convertible bond', stockType: 'convertible_bond' } },
      ],
    },
    {
      name: 'memo',
      defaultRedirect: 'all',
      meta: { text: 'my memo' },
      children: [
        { name: 'all', meta: { text: 'all' } },
        { name: 'aStock', meta: { text: 'A stock', market: 'a', stockType: 'company' } },
        { name: 'bStock', meta: { text: 'B stock', market: 'b', stockType: 'company' } },
        { name: 'hStock', meta: { text: 'H stock', market: 'h', stockType: 'company' } },
        { name: 'usStock', meta: { text: 'US stock', market: 'us', stockType: 'company' } },
        { name: 'fund', meta: { text: 'fund', stockType: 'fund' } },
        { name: 'fundManager', meta: { text: 'fund manager', stockType: 'fund_manager' } },
        { name: 'bond', meta: { text: 'bond', stockType: 'convertible_bond' } },
      ],
    },
    {
      name: 'thumbups',
      defaultRedirect: 'all',
      meta: { text: 'my thumbups', type: 'all' },
      children: [
        {
          name: 'all',
          navType: 'tabs',
          meta: {
            text: 'all',
            isThumbsUp: true,
            indexesTypes: [
              'cn_s_ann',
              'hk_s_ann',
              'cn_f_ann',
              'cn_s_interaction',
              'user_post',
              'user_data',
              'user_s_n',
            ],
          },
        },
        { name: 'subscribed', meta: { text: 'subscribed notification', isThumbsUp: true, indexesTypes: ['user_s_n'] } },
        {
          name: 'announcement',
          meta: { text: 'announcement', isThumbsUp: true, indexesTypes: ['cn_s_ann', 'hk_s_ann', 'cn_f_ann'] },
        },
        { name: 'interaction', meta: { text: 'interaction', isThumbsUp: true, indexesTypes: ['cn_s_interaction'] } },
        {
          name: 'discussions',
          path: 'user_post',
          meta: { text: 'discussions', isThumbsUp: true, indexesTypes: ['user_post'] },
        },
        { name: 'userDatas', meta: { text: 'user data', isThumbsUp: true, indexesTypes: ['user_data'] } },
      ],
    },
    {
      name: 'favorites',
      defaultRedirect: 'all',
      meta: { text: 'my favorites', type: 'all' },
      children: [
        {
          name: 'all',
          navType: 'tabs',
          meta: {
            text: 'all',
            indexesTypes: [
              'cn_s_ann',
              'hk_s_ann',
              'cn_f_ann',
              'cn_s_interaction',
              'user_post',
              'user_data',
              'user_s_n',
            ],
            isFavorite: true,
          },
        },
        { name: 'subscribed', meta: { text: 'subscribed notification', indexesTypes: ['user_s_n'], isFavorite: true } },
        {
          name: 'announcement',
          meta: { text: 'announcement', indexesTypes: ['cn_s_ann', 'hk_s_ann', 'cn_f_ann'], isFavorite: true },
        },
        { name: 'interaction', meta: { text: 'interaction', indexesTypes: ['cn_s_interaction'], isFavorite: true } },
        {
          name: 'discussions',
          path: 'user_post',
          meta: { text: 'discussions', indexesTypes: ['user_post'], isFavorite: true },
        },
        { name: 'userDatas', meta: { text: 'user data', indexesTypes: ['user_data'], isFavorite: true } },
      ],
    },
    {
      name: 'sysIndicesConstituentChangedNotificationDetail',
      search: ':id',
      meta: { text: 'indices constituent changed notification', disableNavSessionStorage: true },
      // Invisible because the page shows one particular notification, picked by the id in search,
      // and a menu entry has no id to offer. The id is declared in search and not in the path,
      // unlike postDetail, so the path stays the same for every notification and only the query
      // part varies. Code that builds links to this page has to use the same parameter name.
      displayCallback: () => 'invisible',
    },
  ],
};
