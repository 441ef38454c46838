import { flushPromises, mount } from '@vue/test-utils';
import { createPinia, setActivePinia } from 'pinia';
import { beforeEach, expect, it, vi } from 'vitest';
import { defineComponent, h } from 'vue';

import StockMemoList from '@/components/StockMemoList.vue';
import { showConfirmMessage } from '@/ui/dialogs';
import { registerAccountSheets } from '@/user/accountSheets';
import { loadCurrentUser } from '@/user/currentUser';
import MemoEditSheet from '@/user/MemoEditSheet.vue';
import { useUserStore } from '@/user/useUserStore';

import { ModalStub } from '../../support/ModalStub';
import { Refusal, serveRequests } from '../../support/serveRequests';

vi.mock('@/api/toasts');
vi.mock('@/ui/dialogs');

const openSignIn = vi.fn();
const USER = 'GET user/users/current';

beforeEach(async () => {
  setActivePinia(createPinia());
  registerAccountSheets({ openSignIn, openPhoneBinding: vi.fn() });
  serveRequests({ [USER]: { _id: 'u1', phoneNumber: '13800000000' } });
  await loadCurrentUser();
});

const MEMO = { _id: 'm1', stockId: 7, content: '旧', shareType: 'public' as const };
const SAVE = 'POST ugd/stock/memo';

const IonTextarea = defineComponent({
  props: { modelValue: String },
  emits: ['update:modelValue'],
  setup: (props) => () => h('textarea', { value: props.modelValue }),
});

async function edit(memo: Partial<typeof MEMO>) {
  const stubs = { IonModal: ModalStub, IonTextarea, IonHeader: false, IonSelect: true, IonSelectOption: true };
  const wrapper = mount(MemoEditSheet, { global: { stubs } });
  await wrapper.vm.show(memo);
  const modal = wrapper.getComponent(ModalStub);
  return {
    wrapper,
    isOpen: () => modal.props('isOpen') as boolean,
    getText: () => wrapper.get('textarea').element.value,
    type: (text: string) => wrapper.getComponent(IonTextarea).vm.$emit('update:modelValue', text),
    async close(role?: string) {
      modal.vm.$emit('did-dismiss', { detail: { role } });
      await flushPromises();
    },
  };
}

it('saves a memo that was confirmed, and only that', async () => {
  const saved = { ...MEMO, content: '新' };
  const requests = serveRequests({ [SAVE]: saved });
  const { type, close, wrapper } = await edit({ stockId: 7 });
  type('新');
  await close();
  expect(requests).toHaveLength(0);
  await close('confirm');
  expect(requests).toEqual([`${SAVE} {"stockId":7,"content":"新","shareType":"public"}`]);
  expect(wrapper.emitted('change')).toEqual([[saved]]);
});

it('has the typed text when it opens again after the server refused it', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  serveRequests({ [SAVE]: new Refusal() });
  const { type, close, wrapper, isOpen } = await edit(MEMO);
  type('写了很久');
  await close('confirm');
  expect([isOpen(), wrapper.emitted('change')]).toEqual([false, undefined]);
  expect((await edit(MEMO)).getText()).toBe('写了很久');
});

it('keeps what was typed when it is closed without a confirmation, until that is emptied', async () => {
  for (const [shown, typed] of [
    ['旧', '写到一半'],
    ['写到一半', ' '],
    ['旧', '旧'],
  ] as const) {
    const { getText, type, close } = await edit(MEMO);
    expect(getText()).toBe(shown);
    type(typed);
    await close('backdrop');
  }
  // What was only looked at doesn't hide a newer text.
  expect((await edit({ ...MEMO, content: '新' })).getText()).toBe('新');
});

it('asks a visitor to sign in before he writes', async () => {
  await useUserStore().signOut(true);
  expect((await edit(MEMO)).isOpen()).toBe(false);
  expect(openSignIn).toHaveBeenCalledOnce();
});

it('saves the memos of two securities side by side', async () => {
  const waiting: ((memo: object) => void)[] = [];
  serveRequests({ [SAVE]: () => new Promise((resolve) => waiting.push(resolve)) });
  const { wrapper, type, close } = await edit({ stockId: 7 });
  type('甲');
  await close('confirm');
  await wrapper.vm.show({ stockId: 8 });
  type('乙');
  await close('confirm');
  for (const resolve of waiting) resolve(MEMO);
  await flushPromises();
  expect(wrapper.emitted('change')).toHaveLength(2);
});

it('deletes a memo after a confirmation', async () => {
  const requests = serveRequests();
  const { wrapper } = await edit(MEMO);
  await flushPromises();
  const button = wrapper.get('[aria-label="删除"]');
  await button.trigger('click');
  expect(requests).toHaveLength(0);
  vi.mocked(showConfirmMessage).mockResolvedValue(true);
  await button.trigger('click');
  await flushPromises();
  expect(requests).toEqual(['DELETE ugd/stock/memo/mine/m1']);
  expect(wrapper.emitted('delete')).toEqual([[MEMO]]);
});

it('opens with the text on its way once that is saved', async () => {
  let answer: (memo: object) => void = () => undefined;
  serveRequests({ [SAVE]: () => new Promise((resolve) => (answer = resolve)) });
  const { wrapper, type, close, getText } = await edit(MEMO);
  type('新');
  await close('confirm');
  // The page below still has the old one.
  const opening = wrapper.vm.show(MEMO);
  await flushPromises();
  expect(wrapper.get('[aria-label="删除"]').element).toHaveProperty('disabled', true);
  answer({ ...MEMO, content: '新' });
  await opening;
  expect([getText(), wrapper.emitted('change')?.length]).toEqual(['新', 1]);
});

it('saves a new memo after the deletion of the old one, and shows it', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  const DELETION = 'DELETE ugd/stock/memo/mine/m1';
  let refuse: () => void = () => undefined;
  const requests = serveRequests({ [SAVE]: MEMO, [DELETION]: () => new Promise((_, reject) => (refuse = reject)) });
  vi.mocked(showConfirmMessage).mockResolvedValue(true);
  const { wrapper, type, close } = await edit(MEMO);
  await wrapper.get('[aria-label="删除"]').trigger('click');
  await close();
  const opening = wrapper.vm.show({ stockId: 7 });
  await flushPromises();
  refuse();
  await opening;
  type('新');
  await close('confirm');
  expect(requests).toEqual([DELETION, expect.stringContaining('新')]);
  expect(wrapper.emitted('change')).toEqual([[MEMO]]);
});

it('lists memos as plain text with links and line breaks', () => {
  const content = '<img src=x onerror=alert(1)>\nhttps://example.com/?a=1&b=2';
  const wrapper = mount(StockMemoList, {
    props: { memoList: [{ ...MEMO, content, shareType: 'private' }], pagingMode: 'pagination' },
  });
  const text = wrapper.get('p');
  expect([text.findAll('img').length, text.findAll('br').length]).toEqual([0, 1]);
  expect(text.get('a').attributes()).toMatchObject({ href: 'https://example.com/?a=1&b=2', target: '_blank' });
  expect(text.text()).toContain('私密');
});

it.each([
  [3, 0, false],
  [3, 2, false],
  [3, 6, true],
  [-1, 6, false],
])('with a halt at each %i. page it waits for a tap after page %i: %s', (haltOnPageMod, pageIndex, isHalted) => {
  const props = { memoList: [MEMO], pagingMode: 'infinite' as const, haltOnPageMod, pageIndex };
  const wrapper = mount(StockMemoList, { props, global: { stubs: { IonSpinner: true } } });
  expect(wrapper.text().includes('加载更多')).toBe(isHalted);
  expect(wrapper.find('.zov-infinite-loader').exists()).toBe(!isHalted);
});
