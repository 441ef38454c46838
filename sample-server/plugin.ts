import { readFile } from 'node:fs/promises';
import { resolve } from 'node:path';

import type { Connect, Plugin } from 'vite';
import { runnerImport } from 'vite';

interface SampleServer {
  createSampleApi: () => Connect.NextHandleFunction;
  renderHostPage: (path: string, html: string) => string | undefined;
}

const PICTURE_WORKER = '/picture-worker.js';
const REGISTER_PICTURE_WORKER = `<script>navigator.serviceWorker?.register('${PICTURE_WORKER}')</script>`;

/** Serves the generated sample data under /api/ in `vite` (dev) and in `vite preview` alike. */
export function sampleApiPlugin(options: { alias: Record<string, string> }): Plugin {
  async function load() {
    // runnerImport transforms the module with Vite, so the sample server may use
    // TypeScript and the app's own "@/..." modules (constants, record types).
    const { module } = await runnerImport<SampleServer>('./sample-server/sample-api.ts', {
      configFile: false,
      resolve: { alias: options.alias },
    });
    return { answer: module.createSampleApi(), renderHostPage: module.renderHostPage };
  }
  type Sample = Awaited<ReturnType<typeof load>>;

  function serve(
    middlewares: Connect.Server,
    getSample: () => Sample,
    readAppPage: (url: string) => Promise<string>,
  ): void {
    middlewares.use('/api', (request, response, next) => getSample().answer(request, response, next));
    middlewares.use(PICTURE_WORKER, (_request, response, next) => {
      readFile(new URL('./picture-worker.js', import.meta.url)).then((script) => {
        response.setHeader('Content-Type', 'text/javascript');
        response.end(script);
      }, next);
    });
    middlewares.use((request, response, next) => {
      const url = request.originalUrl ?? '/';
      const { pathname } = new URL(url, 'http://sample');
      if (!request.headers.accept?.includes('text/html') || pathname.includes('.')) return next();
      readAppPage(url).then((html) => {
        const page = getSample().renderHostPage(pathname, html) ?? html;
        response.setHeader('Content-Type', 'text/html; charset=utf-8');
        response.end(page.replace('</head>', () => `${REGISTER_PICTURE_WORKER}</head>`));
      }, next);
    });
  }

  return {
    name: 'sample-api',
    async configureServer(server) {
      let sample = await load();
      // A change of the sample data counts from the next request on, without a restart.
      server.watcher.on('change', (file) => {
        if (!file.includes('/sample-server/')) return;
        void load().then(
          (next) => {
            sample = next;
          },
          (error: unknown) => server.config.logger.error(String(error)),
        );
      });
      serve(
        server.middlewares,
        () => sample,
        async (url) =>
          server.transformIndexHtml(url, await readFile(resolve(server.config.root, 'index.html'), 'utf8')),
      );
    },
    async configurePreviewServer(server) {
      const sample = await load();
      const { root, build } = server.config;
      serve(
        server.middlewares,
        () => sample,
        () => readFile(resolve(root, build.outDir, 'index.html'), 'utf8'),
      );
    },
  };
}
