import { createModalService } from './createModalService';

export const PhoneBindingModalService = createModalService(
  () => import('./PhoneBinding.vue'),
  (dismiss) => ({ componentProps: { dismiss } }),
);
