/** The first of the addresses that a field may hold; only web pages open. */
export function getWebsiteUrl(text: string | undefined): string | undefined {
  const first = text?.trim().split(/[\s,]/)[0];
  if (!first) return undefined;
  const scheme = /^([a-z][a-z\d+.-]*):(?!\d)/i.exec(first)?.[1]?.toLowerCase();
  if (!scheme) return `https://${first.replace(/^\/\//, '')}`;
  return scheme === 'http' || scheme === 'https' ? first : undefined;
}
