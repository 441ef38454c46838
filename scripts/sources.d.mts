export const SRC: string;
export function listFiles(folder: string): string[];
