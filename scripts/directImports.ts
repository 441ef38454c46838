import type { Plugin, Rolldown } from 'vite';

const IMPORT = /\bimport\s*\{([^}]*)\}\s*from\s*["']([^"']+)["'];?/g;
const HANDED_ON = /\bexport\s*(?:\*|\{([^}]*)\})\s*from\s*["']([^"']+)["']/g;

const listNames = (names: string): string[] => names.split(',').flatMap((name) => name.trim() || []);

/**
 * A collection only hands on what other modules define, and ties all of them to each importer, and so to the first
 * page. In the build each import names the defining module.
 */
export function directImports(collections: string[]): Plugin {
  const known = new Map<string, Promise<Map<string, string>>>();

  async function resolve(context: Rolldown.PluginContext, source: string, importer: string): Promise<string> {
    return (await context.resolve(source, importer))?.id ?? context.error(`${importer}: there is no "${source}"`);
  }

  /** The modules that define what this one exports. */
  async function findDefinitions(context: Rolldown.PluginContext, id: string): Promise<Map<string, string>> {
    const { code, exports } = await context.load({ id });
    const found = new Map(exports.map((name) => [name, id]));
    for (const [, names, source = ''] of (code ?? '').matchAll(HANDED_ON)) {
      const target = await resolve(context, source, id);
      if (names) for (const name of listNames(names)) found.set(name, target);
      else for (const [name, definition] of await findDefinitions(context, target)) found.set(name, definition);
    }
    return found;
  }

  return {
    name: 'direct-imports',
    apply: 'build',
    enforce: 'post',
    async transform(code, importer) {
      const imports = [...code.matchAll(IMPORT)].filter(([, , source = '']) => collections.includes(source));
      let changed = code;
      for (const [statement, names = '', source = ''] of imports) {
        const definitions = known.get(source) ?? findDefinitions(this, await resolve(this, source, importer));
        known.set(source, definitions);
        const direct = listNames(names).map(async (entry) => {
          const [name = ''] = entry.split(' as ');
          const definition = (await definitions).get(name) ?? this.error(`${importer}: "${source}" has no ${name}`);
          return `import { ${entry} } from ${JSON.stringify(definition)};`;
        });
        const replacement = (await Promise.all(direct)).join('');
        changed = changed.replace(statement, () => replacement);
      }
      return changed === code ? undefined : { code: changed, map: null };
    },
  };
}
