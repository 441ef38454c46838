declare const isCleaned: unique symbol;

/** Markup of the app's own messages, or what a filter left of foreign content: the only kind that `v-markup` takes. */
export type SafeHtml = string & { readonly [isCleaned]: true };
