import type { InjectionKey, Ref } from 'vue';

/** The page that the badge of a security opens, where a list decides this for all of its posts. */
export const postStockRouteName: InjectionKey<Readonly<Ref<string | undefined>>> = Symbol('postStockRouteName');
