import { createServer, preview } from 'vite';
import type {} from 'vitest';
import type { TestProject } from 'vitest/node';

declare module 'vitest' {
  interface ProvidedContext {
    baseUrl: string;
  }
}

/** Serves the test build with the sample API (DEV_SERVER=1: the dev server) on a free port. */
export default async function setup(project: TestProject): Promise<() => Promise<void>> {
  if (process.env['DEV_SERVER']) {
    const server = await createServer({ mode: 'test', server: { port: 0, strictPort: false }, logLevel: 'warn' });
    await server.listen();
    project.provide('baseUrl', server.resolvedUrls?.local[0] ?? '');
    return () => server.close();
  }
  const server = await preview({ mode: 'test', preview: { port: 0 }, logLevel: 'warn' });
  project.provide('baseUrl', server.resolvedUrls?.local[0] ?? '');
  return () => server.close();
}
