import { loadForSheet } from '@/ui/loadForSheet';

import { createModalService } from './createModalService';

export const PrivacyPolicyModalService = createModalService(
  () => loadForSheet(() => import('./PrivacyPolicy.vue')),
  (dismiss) => ({ componentProps: { dismiss } }),
);
