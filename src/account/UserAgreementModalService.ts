import { loadForSheet } from '@/ui/loadForSheet';

import { createModalService } from './createModalService';

export const UserAgreementModalService = createModalService(
  () => loadForSheet(() => import('./UserAgreement.vue')),
  (dismiss) => ({ componentProps: { dismiss } }),
);
