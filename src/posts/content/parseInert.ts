/** The body of a document of its own, in which no image loads and no handler runs. */
export const parseInert = (html: string): HTMLElement => new DOMParser().parseFromString(html, 'text/html').body;
