import { RouteMap } from './RouteMap';

/** Public pages: a shared post, and how to get the app. */
export const mobileShareRouteMap = new RouteMap({
  nodes: [
    { name: 'user_post', path: '/user_post/:postId', meta: { text: 'share user post', hasMobileShare: true } },
    { name: 'app-instruction', meta: { text: 'app instruction', hasMobileShare: true } },
  ],
  basePath: '/share',
});
