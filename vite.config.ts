import { fileURLToPath, URL } from 'node:url';

import vue from '@vitejs/plugin-vue';
import { defineConfig } from 'vite';

import { sampleApiPlugin } from './sample-server/plugin.ts';
import { getCodeGroups } from './scripts/codeGroups.ts';
import { directImports } from './scripts/directImports.ts';
import { dropUnusedRules } from './scripts/dropUnusedRules.ts';
import { splitIcons } from './scripts/splitIcons.ts';
import { splitUiKit } from './scripts/splitUiKit.ts';
import { stylesBesideApp } from './scripts/stylesBesideApp.ts';

export const alias = { '@': fileURLToPath(new URL('./src', import.meta.url)) };

/** Pages of the tests and of development; the shipped build has none of them. */
const TEST_PAGES = [
  'index.html',
  'tests/browser/pages/index.html',
  'tests/browser/pages/requests.html',
  'tests/browser/pages/addresses.html',
];

export default defineConfig(({ command, mode }) => ({
  // Files that end in ".ce.vue" are ordinary components here, with styles in the page.
  plugins: [
    vue({ features: { customElement: false } }),
    sampleApiPlugin({ alias }),
    splitUiKit(),
    splitIcons(),
    directImports(['@/constants', '@ionic/vue']),
    stylesBesideApp(),
  ],
  resolve: { alias },
  css: { postcss: { plugins: command === 'build' ? [dropUnusedRules()] : [] } },
  server: { host: '127.0.0.1', port: 5173 },
  preview: { host: '127.0.0.1', port: 4173 },
  build: {
    // The test build also holds the gallery and the test pages.
    outDir: mode === 'test' ? 'dist-test' : 'dist',
    // What the UI kit itself supports; syntax only, nothing is polyfilled.
    target: ['chrome89', 'safari16'],
    sourcemap: false,
    cssCodeSplit: false,
    chunkSizeWarningLimit: 900,
    reportCompressedSize: false,
    rolldownOptions: {
      ...(mode === 'test' && { input: TEST_PAGES }),
      // Only the developer's console evaluates text: what is typed into it.
      checks: { eval: false },
      // These modules only define things, but do not say so: without this line every component
      // of the UI kit and every table of constants is in the first download.
      treeshake: {
        moduleSideEffects: (id: string) =>
          !/node_modules[\\/]@ionic[\\/]core[\\/]components[\\/]|[\\/]src[\\/]constants[\\/]/.test(id),
      },
      output: {
        codeSplitting: {
          groups: getCodeGroups(mode === 'test'),
        },
      },
    },
  },
}));
