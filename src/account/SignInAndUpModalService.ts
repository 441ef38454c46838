import { createModalService } from './createModalService';

export const SignInAndUpModalService = createModalService(
  () => import('./SignInAndUp.vue'),
  () => ({
    id: 'sign-in-and-up-modal',
    cssClass: 'sign-in-up-modal-body',
    breakpoints: [0, 0.95],
    initialBreakpoint: 0.95,
    keyboardClose: false,
    backdropDismiss: false,
  }),
);
