import { readFileSync } from 'node:fs';

import type { CSSOptions } from 'vite';

import { listFiles, SRC } from './sources.mjs';

type Options = Exclude<CSSOptions['postcss'], string | undefined>;

const CLASS = /\.(-?[a-z][\w-]*)/g;
const EXCEPTION = /:not\([^)]*\)/g;

const isOfFramework = ({ source }: { source?: { input: { file?: string } } }): boolean =>
  /[\\/]bootstrap[\\/]/.test(source?.input.file ?? '');

/** Of the style framework only the rules whose classes the sources name come with the app: it holds up the first paint. */
export function dropUnusedRules(): NonNullable<Options['plugins']>[number] {
  return {
    postcssPlugin: 'drop-unused-rules',
    OnceExit(root) {
      if (!root.some(isOfFramework)) return;
      const sources = listFiles(SRC).map((file) => readFileSync(file, 'utf8'));
      const words = new Set(sources.flatMap((text) => text.match(/[\w-]+/g) ?? []));
      /** Beginnings of names that are put together, as in `btn-${size}`. */
      const beginnings = sources.flatMap((text) => [...text.matchAll(/([\w-]+-)\$\{/g)].map(([, start = '']) => start));
      const isUsed = (name: string) => words.has(name) || beginnings.some((start) => name.startsWith(start));
      root.walkRules((rule) => {
        if (!isOfFramework(rule)) return;
        const selectors = rule.selectors.filter((selector) =>
          [...selector.replace(EXCEPTION, '').matchAll(CLASS)].every(([, name = '']) => isUsed(name)),
        );
        if (selectors.length) rule.selectors = selectors;
        else rule.remove();
      });
      root.walkAtRules((rule) => void (rule.nodes?.length === 0 && rule.remove()));
    },
  };
}
