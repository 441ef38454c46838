import { readFileSync } from 'node:fs';

import type { Plugin } from 'vite';

import { listFiles, SRC } from './sources.mjs';

const PACK = /@fortawesome[\\/][\w-]+-svg-icons[\\/]index\.mjs$/;
const DEFINITION = /^var (fa\w+) = (?:\{[\s\S]*?\n\}|(fa\w+));/gm;

/** An icon set is one module, which would come with the first page whole: here each icon in use gets its own. */
export function splitIcons(): Plugin {
  const icons = new Map<string, string>();
  return {
    name: 'split-icons',
    apply: 'build',
    enforce: 'pre',
    resolveId: (id) => (icons.has(id) ? { id, moduleSideEffects: false } : undefined),
    load(id) {
      if (!PACK.test(id)) return icons.get(id);
      const used = new Set(listFiles(SRC).flatMap((file) => readFileSync(file, 'utf8').match(/\bfa[A-Z]\w*/g) ?? []));
      const names: string[] = [];
      for (const [code, name = '', target] of readFileSync(id, 'utf8').matchAll(DEFINITION)) {
        if (!used.has(name) && !target) icons.set(`${id}?${name}`, `export ${code}`);
        if (!used.has(name)) continue;
        names.push(name);
        icons.set(
          `${id}?${name}`,
          target ? `export { ${target} as ${name} } from '${id}?${target}';` : `export ${code}`,
        );
      }
      return names.map((name) => `export { ${name} } from '${id}?${name}';`).join('');
    },
  };
}
