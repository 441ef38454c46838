import { getCurrentInstance, onMounted } from 'vue';

/** Calls back whenever the calling page comes on screen, also by a step back. */
export function onPageEnter(callback: () => void): void {
  const page = getCurrentInstance()?.proxy;
  onMounted(() => (page?.$el as HTMLElement).addEventListener('ionViewWillEnter', callback));
}
