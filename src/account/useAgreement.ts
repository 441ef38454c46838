import { ref } from 'vue';

import { showConfirm } from '@/ui/dialogs';

import UserAgreementBlockDialog from './UserAgreementBlockDialog.vue';

/** The box of the agreement row; who hasn't ticked it is asked before the form goes on. */
export function useAgreement() {
  const agreed = ref(false);

  async function ensureAgreed(): Promise<boolean> {
    if (!agreed.value) agreed.value = (await showConfirm({ component: UserAgreementBlockDialog })).confirmed;
    return agreed.value;
  }

  return { agreed, ensureAgreed };
}
