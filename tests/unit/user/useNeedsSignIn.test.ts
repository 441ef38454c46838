import { flushPromises, mount } from '@vue/test-utils';
import { createPinia, setActivePinia } from 'pinia';
import { beforeEach, expect, it, vi } from 'vitest';
import { ref } from 'vue';

import type { RequestStatus } from '@/api/useRequest';
import SignInPrompt from '@/followed/SignInPrompt.vue';
import { loadCurrentUser } from '@/user/currentUser';
import { useNeedsSignIn } from '@/user/useNeedsSignIn';
import { useUserStore } from '@/user/useUserStore';

import { Refusal, serveRequests } from '../../support/serveRequests';

vi.mock('@/api/loading');
vi.mock('@/api/toasts');

beforeEach(() => setActivePinia(createPinia()));

async function open(user: unknown) {
  serveRequests({ 'GET user/users/current': user });
  void loadCurrentUser();
  const status = ref<RequestStatus>('fail');
  const needsSignIn = useNeedsSignIn(() => status.value);
  await flushPromises();
  return { status, needsSignIn };
}

it.each([
  ['a visitor', undefined, true],
  ['a user', { _id: 'u', phoneNumber: '1' }, false],
])('a list that failed for %s', async (_, user, expected) => {
  expect((await open(user)).needsSignIn.value).toBe(expected);
});

it.each([
  ['nobody', undefined, '登录'],
  ['nobody, his session having ended', new Refusal(401), '登录'],
  ['nobody knows whom', new Refusal(500), '加载失败重试'],
  ['the server takes its time to say who', new Promise(() => undefined), ''],
])('what needs a user asks for one when %s is signed in', async (_, user, text) => {
  vi.spyOn(console, 'error').mockReturnValue();
  await open(user);
  const prompt = mount(SignInPrompt, { props: { text: '' }, global: { stubs: { IonSpinner: true } } });
  expect(prompt.text()).toBe(text);
});

it('a list is nobody’s once its user has signed out', async () => {
  const { status, needsSignIn } = await open({ _id: 'u', phoneNumber: '1' });
  status.value = 'success';
  await useUserStore().signOut(true);
  await flushPromises();
  expect(needsSignIn.value).toBe(true);
});
