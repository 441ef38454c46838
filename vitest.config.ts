import vue from '@vitejs/plugin-vue';
import { defineConfig } from 'vitest/config';

import { alias } from './vite.config.ts';

export default defineConfig({
  plugins: [vue()],
  resolve: { alias },
  test: {
    projects: [
      {
        extends: true,
        test: {
          name: 'unit',
          include: ['tests/unit/**/*.test.ts'],
          environment: 'jsdom',
          environmentOptions: { jsdom: { pretendToBeVisual: true, url: 'http://localhost/' } },
          setupFiles: ['tests/support/setup-unit.ts'],
          env: { TZ: process.env['TZ'] ?? 'Asia/Shanghai' },
        },
      },
      {
        extends: true,
        test: {
          name: 'browser',
          include: ['tests/browser/**/*.test.ts'],
          environment: 'node',
          globalSetup: ['tests/browser/global-setup.ts'],
          testTimeout: 30_000,
          expect: { poll: { timeout: 5000 } },
          hookTimeout: 30_000,
          fileParallelism: false,
        },
      },
    ],
  },
});
