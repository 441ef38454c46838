/** In a module of its own: the first page needs no toast. */
export { toastController } from '@ionic/vue';
