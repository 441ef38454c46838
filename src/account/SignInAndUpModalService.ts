import { sayWhenSlow } from '@/ui/loadForSheet';
import { untilAnswered } from '@/ui/questionClass';

import { createModalService } from './createModalService';

export const SIGN_IN_SHEET_ID = 'sign-in-and-up-modal';

export const SignInAndUpModalService = createModalService(
  async () => {
    const content = await sayWhenSlow(import('./SignInAndUp.vue'));
    await untilAnswered();
    return content;
  },
  () => ({
    id: SIGN_IN_SHEET_ID,
    cssClass: 'sign-in-up-modal-body',
    breakpoints: [0, 0.95],
    initialBreakpoint: 0.95,
    keyboardClose: false,
    backdropDismiss: false,
  }),
);
