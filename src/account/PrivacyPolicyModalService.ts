import { createModalService } from './createModalService';

export const PrivacyPolicyModalService = createModalService(
  () => import('./PrivacyPolicy.vue'),
  (dismiss) => ({ componentProps: { dismiss } }),
);
