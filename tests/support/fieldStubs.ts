import { defineComponent, h } from 'vue';

/** Stands in for the UI kit's text field, whose element does nothing outside a browser. */
const IonInput = defineComponent({
  props: { modelValue: String, label: String, errorText: String, disabled: Boolean },
  emits: ['update:modelValue'],
  setup: (props, { emit, slots }) => {
    const onInput = (event: Event) => emit('update:modelValue', (event.target as HTMLInputElement).value);
    return () =>
      h('label', [
        props.label,
        h('input', { value: props.modelValue, disabled: props.disabled, onInput }),
        h('output', props.errorText),
        slots['default']?.(),
      ]);
  },
});

export const fieldStubs = { IonInput, IonCheckbox: true, IonSpinner: true };
