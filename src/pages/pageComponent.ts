import type { Component } from 'vue';

import type { PageComponent } from '@/router/types';

type LazyPage = () => Promise<{ default: Component }>;

const isLazy = (component: PageComponent): component is LazyPage => typeof component === 'function';

export const loadPageComponent = async (component: PageComponent): Promise<Component> =>
  isLazy(component) ? (await component()).default : component;
