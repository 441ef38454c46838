import { createModalService } from './createModalService';

export const UserAgreementModalService = createModalService(
  () => import('./UserAgreement.vue'),
  (dismiss) => ({ componentProps: { dismiss } }),
);
