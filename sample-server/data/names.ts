/** Invented places: the first halves of all names. */
export const PLACES = [
  '华岭',
  '东川',
  '海澜江',
  '云杉',
  '北辰湾',
  '江右',
  '青禾',
  '南屿',
  '星野',
  '西塘',
  '鹿鸣',
  '长汀谷',
] as const;
