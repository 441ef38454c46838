import '@/ui/base.css';

import { IonApp, IonicVue } from '@ionic/vue';
import { createApp, h } from 'vue';

import { registerErrorPolicyHandlers } from '@/api/errorPolicy';
import { setupHttpClient } from '@/api/setupHttpClient';
import { useRequest } from '@/api/useRequest';
import { userApi } from '@/api/userApi';

const effects: string[] = [];
const { doRequest } = useRequest();

/** Asks for the user and tells what the failure policy did about the answer. */
async function requestUser(): Promise<string[]> {
  await doRequest(userApi.getCurrent()).catch(({ __handled }: { __handled?: boolean }) =>
    effects.push(__handled ? 'handled' : 'left to the page'),
  );
  return effects.splice(0);
}

Object.assign(window, { requestUser });

setupHttpClient();
registerErrorPolicyHandlers({
  signOut: () => effects.push('sign-out'),
  openSignIn: () => effects.push('sign-in'),
  openPhoneBinding: () => effects.push('phone binding'),
  showNotice: ({ message }) => effects.push(message),
});
createApp({ render: () => h(IonApp) })
  .use(IonicVue, { mode: 'ios' })
  .mount('#app');
