import { sayWhenSlow } from '@/ui/loadForSheet';

import { createModalService } from './createModalService';

export const PhoneBindingModalService = createModalService(
  () => sayWhenSlow(import('./PhoneBinding.vue')),
  (dismiss) => ({ componentProps: { dismiss } }),
);
