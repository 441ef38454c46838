/** In a module of its own, so that a sheet of the start brings the kit's modal along only when it opens. */
export { modalController } from '@ionic/vue';
