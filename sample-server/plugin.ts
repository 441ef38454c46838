import type { Connect, Plugin } from 'vite';
import { runnerImport } from 'vite';

interface SampleApiModule {
  createSampleApi: () => Connect.NextHandleFunction;
}

/** Serves the generated sample data under /api/ in `vite` (dev) and in `vite preview` alike. */
export function sampleApiPlugin(options: { alias: Record<string, string> }): Plugin {
  async function load(): Promise<Connect.NextHandleFunction> {
    // runnerImport transforms the module with Vite, so the sample server may use
    // TypeScript and the app's own "@/..." modules (constants, record types).
    const { module } = await runnerImport<SampleApiModule>('./sample-server/sample-api.ts', {
      configFile: false,
      resolve: { alias: options.alias },
    });
    return module.createSampleApi();
  }
  return {
    name: 'sample-api',
    async configureServer(server) {
      let handler = await load();
      // A change of the sample data counts from the next request on, without a restart.
      server.watcher.on('change', (file) => {
        if (!file.includes('/sample-server/')) return;
        void load().then(
          (next) => (handler = next),
          (error: unknown) => server.config.logger.error(String(error)),
        );
      });
      server.middlewares.use('/api', (request, response, next) => handler(request, response, next));
    },
    async configurePreviewServer(server) {
      server.middlewares.use('/api', await load());
    },
  };
}
