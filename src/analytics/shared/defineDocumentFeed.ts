import type { Component } from 'vue';
import { defineComponent, h, shallowRef } from 'vue';

import type { StockRecord } from '@/api/types';

import DocumentFeed from './DocumentFeed.vue';
import type { CreateDocumentFeed } from './DocumentFeedSettings';

/** Documents about one security, or about those of a whole market, as an endless feed. */
export const defineDocumentFeed = (name: string, createFeed: CreateDocumentFeed): Component =>
  defineComponent({
    name,
    props: { componentName: { type: String, required: true }, stock: { type: Object } },
    setup(props, { expose }) {
      const feed = shallowRef<InstanceType<typeof DocumentFeed>>();
      expose({
        onActive: () => feed.value?.onActive(),
        onEnter: () => feed.value?.onEnter(),
        onDeactive: () => feed.value?.onDeactive(),
      });
      return () =>
        h(DocumentFeed, {
          ref: feed,
          componentName: props.componentName,
          stock: props.stock as StockRecord | undefined,
          createFeed,
        });
    },
  });
