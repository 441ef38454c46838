import type { Plugin } from 'vite';

const IMPORT = /\bimport\s*\{([^}]*)\}\s*from\s*["'](@fortawesome\/free-\w+-svg-icons)["'];?/g;
const NAME = /(\w+)( as \w+)?\s*,?/g;
const ICON = /^(@fortawesome\/free-\w+-svg-icons)\?(\w+)$/;

/** An icon package keeps all its icons in one module, which the first page would load: here each icon gets its own. */
export function splitIcons(): Plugin {
  return {
    name: 'split-icons',
    apply: 'build',
    enforce: 'post',
    transform(code) {
      const changed = code.replace(IMPORT, (_, names: string, source) =>
        names.replace(NAME, `import { $1$2 } from '${source}?$1';`),
      );
      return changed === code ? undefined : { code: changed, map: null };
    },
    resolveId: (id) => (ICON.test(id) ? id : undefined),
    async load(id) {
      const [, source = '', name = ''] = ICON.exec(id) ?? [];
      if (!source) return undefined;
      const icons = (await import(source)) as Record<string, unknown>;
      return `export const ${name} = ${JSON.stringify(icons[name])};`;
    },
  };
}
