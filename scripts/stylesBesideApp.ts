import type { Plugin } from 'vite';

const STYLES_AND_APP = /(<link rel="stylesheet"[^>]*>)([\s\S]*)(?=<div id="app">)/;

/** In the head the styles would hold up what the page shows while the app loads. */
export const stylesBesideApp = (): Plugin => ({
  name: 'styles-beside-app',
  apply: 'build',
  transformIndexHtml: { order: 'post', handler: (html) => html.replace(STYLES_AND_APP, '$2$1\n    ') },
});
