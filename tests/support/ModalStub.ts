import { defineComponent, h } from 'vue';

/** Stands in for the UI kit's modal: its content is always there, its events come from the test. */
export const ModalStub = defineComponent({
  props: { isOpen: Boolean },
  emits: ['will-present', 'did-dismiss'],
  setup:
    (_, { slots }) =>
    () =>
      h('section', slots['default']?.()),
});
