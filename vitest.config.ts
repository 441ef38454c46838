import vue from '@vitejs/plugin-vue';
import { defineConfig } from 'vitest/config';

import { alias } from './vite.config.ts';

export default defineConfig({
  plugins: [vue({ features: { customElement: false } })],
  resolve: { alias },
  // The UI kit ships maps of sources that it doesn't ship.
  logLevel: 'error',
  test: {
    // The sample data end on a day without equal returns, when all members of an index have reported.
    env: { SAMPLE_TODAY: process.env['SAMPLE_TODAY'] ?? '2026-12-24' },
    projects: [
      {
        extends: true,
        test: {
          name: 'unit',
          include: ['tests/unit/**/*.test.ts'],
          environment: 'jsdom',
          environmentOptions: { jsdom: { pretendToBeVisual: true, url: 'http://localhost/' } },
          setupFiles: ['tests/support/setup-unit.ts'],
          testTimeout: 20_000,
          env: { TZ: process.env['TZ'] ?? 'Asia/Shanghai' },
        },
      },
      {
        extends: true,
        test: {
          name: 'browser',
          include: ['tests/browser/**/*.test.ts'],
          environment: 'node',
          // Only a test that fails waits that long; a busy machine needs the time.
          testTimeout: 90_000,
          expect: { poll: { timeout: 20_000 } },
          hookTimeout: 60_000,
        },
      },
    ],
  },
});
