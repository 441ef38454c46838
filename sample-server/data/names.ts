/** Invented places with their initials: the first halves of all names. */
export const PLACES = [
  ['华岭', 'hl'],
  ['东川', 'dc'],
  ['海澜江', 'hlj'],
  ['云杉', 'ys'],
  ['北辰湾', 'bcw'],
  ['江右', 'jy'],
  ['青禾', 'qh'],
  ['南屿', 'ny'],
  ['星野', 'xy'],
  ['西塘', 'xt'],
  ['鹿鸣', 'lm'],
  ['长汀谷', 'ctg'],
] as const;
