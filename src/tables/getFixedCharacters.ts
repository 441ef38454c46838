/** Width of a currency unit in characters, so that amounts line up down a column. */
export const getFixedCharacters = (currency: string | undefined): number => (currency === 'CNY' ? 1 : 2);
