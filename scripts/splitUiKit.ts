import { readFileSync } from 'node:fs';

import type { Plugin } from 'vite';

const KIT = /@ionic[\\/]vue[\\/]dist[\\/]index\.js$/;
const IMPORT = /^import \{ (.+) \} from '(@ionic\/core\/.+)';$/gm;
const WRAPPER =
  /^const (\w+) = \/\*@__PURE__\*\/ (defineContainer|defineOverlayContainer|createController)\([^;]*;\n/gm;

/** The UI kit keeps all its wrappers in one module, which the first page loads: here each gets its own. */
export function splitUiKit(): Plugin {
  const parts = new Map<string, string>();
  return {
    name: 'split-ui-kit',
    apply: 'build',
    enforce: 'pre',
    resolveId: (id) => (parts.has(id) ? { id, moduleSideEffects: false } : undefined),
    load(id) {
      if (!KIT.test(id)) return parts.get(id);
      const source = readFileSync(id, 'utf8');
      const imports = new Map(
        [...source.matchAll(IMPORT)].flatMap(([, names = '', from]) =>
          names.split(', ').map((name) => [name.split(' as ').pop(), `import { ${name} } from '${from}';`] as const),
        ),
      );
      const moved: string[] = [];
      const rest = source.replace(WRAPPER, (code, name: string, helper: string) => {
        if (source.split(new RegExp(`\\b${name}\\b(?!\\$| as )`)).length > 3) return code; // the kit itself uses it
        moved.push(name);
        const needed = new Set(code.match(/[\w$]+/g)?.map((word) => imports.get(word)));
        parts.set(`${id}?${name}`, `${[...needed].join('')}import { ${helper} } from '${id}?core';export ${code}`);
        return '';
      });
      if (moved.length < 60) this.error('The UI kit has changed its form: check splitUiKit');
      const names = new RegExp(`\\b(${moved.join('|')})(, | (?=\\}))`, 'g');
      const words = rest.replace(IMPORT, '').match(/[\w$]+/g);
      const isUsed = (name: string): boolean => words?.includes(name.split(' as ').pop() ?? '') ?? false;
      const core = rest
        .replace(/^export \{ IonAccordion.*$/m, (line) => line.replace(names, ''))
        .replace(IMPORT, (_, names: string, from) => {
          const used = names.split(', ').filter(isUsed).join(', ');
          return used && `import { ${used} } from '${from}';`;
        });
      parts.set(`${id}?core`, `${core}export { defineContainer, defineOverlayContainer, createController };`);
      return [`export * from '${id}?core';`, ...moved.map((name) => `export { ${name} } from '${id}?${name}';`)].join(
        '',
      );
    },
  };
}
