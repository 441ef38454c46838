import { flushPromises } from '@vue/test-utils';
import { createPinia, setActivePinia } from 'pinia';
import { beforeEach, expect, it, vi } from 'vitest';

import { hideLoading, showLoading } from '@/api/loading';
import { showUnknownError } from '@/api/toasts';
import { showConfirm } from '@/ui/dialogs';
import { registerAccountSheets } from '@/user/accountSheets';
import { checkSignedIn, getCurrentUser, loadCurrentUser } from '@/user/currentUser';
import { useUserNotyStore } from '@/user/useUserNotyStore';
import { useUserStore } from '@/user/useUserStore';

import { Refusal, serveRequests } from '../../support/serveRequests';

vi.mock('@/api/loading');
vi.mock('@/api/toasts');
vi.mock('@/ui/dialogs');

const USER = { _id: 'u-1', name: '林知远', phoneNumber: '13800000000', settings: { themeName: 'day' } };
const sheets = { openSignIn: vi.fn(), openPhoneBinding: vi.fn() };

beforeEach(() => {
  vi.clearAllMocks();
  vi.spyOn(console, 'error').mockReturnValue();
  setActivePinia(createPinia());
  registerAccountSheets(sheets);
});

it('signs in with the phone number when there is no account name, and covers the app while it does', async () => {
  const requests = serveRequests({ 'POST account/sign-in/by-account': new Refusal() });
  const signedUp = useUserStore().signUp('13900000000', '新用户', 'secret1', '1234');
  await flushPromises();
  await signedUp;
  expect(requests).toEqual([
    'POST account/sign-up {"name":"新用户","phoneNumber":"13900000000","password":"secret1","verificationCode":"1234"}',
    'POST account/sign-in/by-account {"accountName":"13900000000","password":"secret1","isApp":false}',
  ]);
  expect(showLoading).toHaveBeenCalledWith(expect.objectContaining({ duration: 1500 }));
  expect(vi.mocked(hideLoading).mock.calls.length).toBe(vi.mocked(showLoading).mock.calls.length);
});

it('shows what the server says when it refuses a sign-in with 401, where the sheet is open already', async () => {
  serveRequests({ 'POST account/sign-in/by-account': new Refusal(401) });
  await useUserStore().signIn({ accountName: 'lin', password: 'wrong' });
  expect(showUnknownError).toHaveBeenCalledOnce();
});

it('tells the pages who is signed in once that is known', async () => {
  let answer!: (user: object) => void;
  serveRequests({ 'GET user/users/current': () => new Promise((resolve) => (answer = resolve)) });
  void loadCurrentUser();
  const user = getCurrentUser();
  await flushPromises();
  answer(USER);
  expect(await user).toMatchObject(USER);
});

it('fails when the server doesn’t tell who is signed in, and asks again the next time', async () => {
  serveRequests({ 'GET user/users/current': new Refusal(502) });
  void loadCurrentUser();
  await expect(getCurrentUser()).rejects.toThrow();
  serveRequests({ 'GET user/users/current': USER });
  expect(await getCurrentUser()).toMatchObject(USER);
});

it.each([
  ['a user', USER, true, 0],
  ['a visitor', undefined, false, 1],
  ['nobody knows whom', new Refusal(502), false, 0],
])(
  'after a start without the server, a tap that needs a user asks again: %s',
  async (_, answer, isSignedIn, prompts) => {
    serveRequests({ 'GET user/users/current': new Refusal(502) });
    await loadCurrentUser();
    serveRequests({ 'GET user/users/current': answer });
    expect(await checkSignedIn()).toBe(isSignedIn);
    expect(sheets.openSignIn).toHaveBeenCalledTimes(prompts);
  },
);

it('keeps the user it had when nobody is answered or loading fails; without a phone number asks for one', async () => {
  const store = useUserStore();
  serveRequests({ 'GET user/users/current': USER });
  await store.fetchUserInfo();
  for (const answer of [undefined, new Refusal(500)]) {
    serveRequests({ 'GET user/users/current': answer });
    await store.fetchUserInfo();
    expect(store.user).toMatchObject(USER);
  }
  expect(sheets.openPhoneBinding).not.toHaveBeenCalled();
  serveRequests({ 'GET user/users/current': { ...USER, phoneNumber: '' } });
  await store.fetchUserInfo();
  expect(sheets.openPhoneBinding).toHaveBeenCalledOnce();
});

it('takes no answer for the user who has signed out meanwhile, nor an older one for the newest', async () => {
  const store = useUserStore();
  const answers: ((user: object) => void)[] = [];
  serveRequests({ 'GET user/users/current': () => new Promise((resolve) => answers.push(resolve)) });
  const answer = async (index: number, _id: string) => {
    answers[index]?.({ ...USER, _id });
    await flushPromises();
    return store.user?._id;
  };
  void store.fetchUserInfo();
  void store.fetchUserInfo(true);
  expect([await answer(1, 'newer'), await answer(0, 'older')]).toEqual(['newer', 'newer']);
  void store.fetchUserInfo();
  await store.signOut(true);
  expect([await answer(2, 'u-1'), store.isVisitor]).toEqual([undefined, true]);
});

it('saves only a new theme, and always draws the day look', async () => {
  const store = useUserStore();
  serveRequests({ 'GET user/users/current': USER });
  await store.fetchUserInfo();
  const requests = serveRequests();
  await store.setTheme('day');
  expect(requests).toHaveLength(0);
  await store.setTheme('night');
  expect(requests[0]).toContain('"themeName":"night"');
  expect([store.themeName, store.user?.settings?.themeName]).toEqual(['day', 'night']);
});

it('signs out only when that is confirmed', async () => {
  const store = useUserStore();
  serveRequests({ 'GET user/users/current': USER });
  await store.fetchUserInfo();
  document.cookie = 'jwt=token; Path=/';
  vi.mocked(showConfirm).mockResolvedValue({ confirmed: false, role: 'cancel', data: undefined });
  await store.signOut();
  expect([store.user?._id, document.cookie]).toEqual(['u-1', 'jwt=token']);
  vi.mocked(showConfirm).mockResolvedValue({ confirmed: true, role: 'confirm', data: undefined });
  await store.signOut();
  expect([store.user, document.cookie]).toEqual([undefined, '']);
});

it('keeps unsent texts and follow groups for whoever they belong to', async () => {
  const store = useUserStore();
  const own = [
    'zov-app.publish-state.new-state',
    'zov-app.StockFollowedFilter.fo_co.groupIds',
    'zov-app.unsaved-memo.7',
  ];
  const write = (text: string) => own.forEach((key) => localStorage.setItem(key, JSON.stringify(text)));
  const read = () => own.map((key) => localStorage.getItem(key));
  const [first, second, none] = ['"甲"', '"乙"', null].map((text) => own.map(() => text));
  const serve = (_id: string) => serveRequests({ 'GET user/users/current': { ...USER, _id } });

  let atReload: unknown;
  vi.stubGlobal('location', { reload: () => void (atReload = read()) });

  write('甲');
  serve('u-1');
  await store.fetchUserInfo();
  await store.signOut(true);
  await store.signIn({ accountName: 'lin' });
  expect(atReload).toEqual(first);

  serve('u-2');
  await store.signIn({ accountName: 'wang' });
  expect(atReload).toEqual(none);
  write('乙');

  // Nobody knows yet who it is.
  serveRequests({ 'GET user/users/current': new Refusal(502) });
  await store.signIn({ accountName: 'li' });
  vi.unstubAllGlobals();
  expect(atReload).toEqual(none);
  serve('u-2');
  await store.fetchUserInfo();
  expect(read()).toEqual(second);
  vi.mocked(showConfirm).mockResolvedValue({ confirmed: true, role: 'confirm', data: undefined });
  await store.signOut();
  expect(read()).toEqual(none);

  for (const [id, texts] of [['u-1', first] as const, ['u-2', second] as const, ['u-1', first] as const]) {
    serve(id);
    await store.fetchUserInfo();
    expect(read()).toEqual(texts);
  }
});

it('counts what is unread while a user is signed in and sees the app', async () => {
  const noty = useUserNotyStore();
  const count = { all: 6, group: 2, subscribed: 4 };
  let answer: unknown = count;
  const requests = serveRequests({
    'GET user/users/current': USER,
    'GET user/notifications/unread/count': () => answer,
  });
  await noty.fetchUnreadCount();
  expect(requests).toHaveLength(0);

  await useUserStore().fetchUserInfo();
  await noty.fetchUnreadCount();
  expect(noty.unreadCount).toMatchObject({ all: 6, group: 2, subscribed: 4, feedback: 0 });

  vi.spyOn(document, 'visibilityState', 'get').mockReturnValueOnce('hidden');
  await noty.fetchUnreadCount();
  expect(requests).toHaveLength(2);

  await noty.clearUnread('subscribed');
  await noty.clearUnread('group');
  expect(noty.unreadCount).toMatchObject({ all: 0, group: 0, subscribed: 0 });
  expect(requests[2]).toBe('PUT user/subscribed-notification/unread');
  expect(JSON.parse(requests[3]!.replace('PUT user/notifications/unread ', '')).types).toHaveLength(8);

  let sendCount = (): void => undefined;
  answer = new Promise((resolve) => (sendCount = () => resolve(count)));
  const counting = noty.fetchUnreadCount();
  await noty.clearUnread('group');
  sendCount();
  await counting;
  expect(noty.unreadCount).toMatchObject({ all: 0, group: 0, subscribed: 0 });
});
