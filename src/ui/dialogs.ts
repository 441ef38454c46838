/*
 * Opens Ionic modals and turns their dismissal into a promised answer. The alert, the lazy
 * question and the plain message all go through showConfirm, which creates the modal with
 * createDialog, presents it and waits for its role and data. Fields that createDialog does not
 * take for the modal itself become inputs of the component.
 */
import { modalController } from '@ionic/vue';
import type { AnimationBuilder, ModalOptions } from '@ionic/vue';
import type { Component } from 'vue';

import { dialogEnterAnimation, emptyLeaveAnimation } from './animations';
import DialogContainer from './DialogContainer.vue';
import './dialogs.css';
import { loadForSheet } from './loadForSheet';
import { QUESTION_CLASS } from './questionClass';

export interface DialogOptions {
  /** False: the kit's own modal animations, for sheets and full-screen pickers. */
  setAnimation?: boolean;
  component?: Component;
  /**
   * Both animations are dropped when setAnimation is false, even if given.
   */
  enterAnimation?: AnimationBuilder;
  leaveAnimation?: AnimationBuilder;
  cssClass?: string;
  breakpoints?: number[];
  initialBreakpoint?: number;
  backdropDismiss?: boolean;
  /** Every other field is an input of the component. */
  [input: string]: unknown;
}

export interface ConfirmAnswer<T = unknown> {
  confirmed: boolean;
  role: string | undefined;
  data: T | undefined;
}

/** Creates the modal without presenting it. */
export function createDialog(options: DialogOptions): Promise<HTMLIonModalElement> {
  // The default class depends on options.component, not on the defaulted variable, so the question
  // class goes only to dialogs that name no component.
  const {
    setAnimation = true,
    component = DialogContainer,
    enterAnimation = dialogEnterAnimation as AnimationBuilder,
    leaveAnimation = emptyLeaveAnimation as AnimationBuilder,
    cssClass = options.component ? 'dialog' : `dialog ${QUESTION_CLASS}`,
    breakpoints,
    initialBreakpoint,
    backdropDismiss = true,
    ...componentProps
  } = options;
  return modalController.create({
    component: component as ModalOptions['component'],
    componentProps,
    cssClass,
    breakpoints,
    initialBreakpoint,
    backdropDismiss,
    showBackdrop: true,
    ...(setAnimation && { enterAnimation, leaveAnimation }),
  });
}

/** Resolves when the alert is about to close, in whatever way. */
export async function showAlert(options: DialogOptions | string): Promise<void> {
  // okOnly comes last, so the caller's options cannot override it.
  await showConfirm({ ...(typeof options === 'string' ? { message: options } : options), okOnly: true });
}

export async function showConfirm<T = unknown>(options: DialogOptions): Promise<ConfirmAnswer<T>> {
  const modal = await createDialog(options);
  // The wait starts before the modal is presented, so that an early dismissal is not missed.
  const answer = modal.onWillDismiss<T>();
  await modal.present();
  const { role, data } = await answer;
  // Any role other than 'confirm' counts as a refusal, but its role and data are still handed on.
  return { confirmed: role === 'confirm', role, data };
}

/** Asks in a component that loads first. */
export async function showLazyConfirm<T = unknown>(
  load: () => Promise<{ default: Component }>,
  options: DialogOptions = {},
): Promise<ConfirmAnswer<T>> {
  const content = await loadForSheet(load);
  // Without content no modal opens, and the caller gets the same shape as for a refusal.
  if (!content) return { confirmed: false, role: undefined, data: undefined };
  return showConfirm({ ...options, component: content.default });
}

export async function showConfirmMessage(message: string, options: DialogOptions = {}): Promise<boolean> {
  const { confirmed } = await showConfirm({ ...options, message });
  return confirmed;
}
