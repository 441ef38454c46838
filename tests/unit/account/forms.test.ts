import { flushPromises, mount } from '@vue/test-utils';
import { createPinia, setActivePinia } from 'pinia';
import { beforeEach, expect, it, vi } from 'vitest';

import SignIn from '@/account/SignIn.vue';
import SignUp from '@/account/SignUp.vue';
import VerificationCodeInput from '@/account/VerificationCodeInput.vue';
import { showConfirm } from '@/ui/dialogs';
import { useUserStore } from '@/user/useUserStore';

import { fieldStubs } from '../../support/fieldStubs';
import { Refusal, serveRequests } from '../../support/serveRequests';

vi.mock('@/api/toasts');
vi.mock('@/ui/dialogs');

const global = { stubs: fieldStubs };
const answerAgreement = (confirmed: boolean) =>
  vi.mocked(showConfirm).mockResolvedValue({ confirmed, role: undefined, data: undefined });

function mountForm(form: typeof SignIn | typeof SignUp, props = {}) {
  const store = useUserStore();
  const signIn = vi.spyOn(store, 'signIn').mockResolvedValue();
  const signUp = vi.spyOn(store, 'signUp').mockResolvedValue();
  const wrapper = mount(form as typeof SignIn, { props, global, attachTo: document.body });

  async function submit(...texts: string[]): Promise<string[]> {
    for (const [index, text] of texts.entries()) await wrapper.findAll('input')[index]!.setValue(text);
    await wrapper.get('form').trigger('submit');
    await flushPromises();
    return wrapper.findAll('output').map((error) => error.text());
  }
  return { submit, signIn, signUp, wrapper };
}

beforeEach(() => {
  vi.clearAllMocks();
  setActivePinia(createPinia());
  answerAgreement(true);
});

it.each([
  ['', '', ['请输入账号', '请输入密码']],
  ['zhiyuan', '12345', ['', '密码至少需要6个字符']],
  ['zhiyuan', '      ', ['', '请输入密码']],
])('account "%s" with password "%s" is refused, each field with its reason', async (account, password, errors) => {
  const { submit, signIn } = mountForm(SignIn);
  expect(await submit(account, password)).toEqual(errors);
  expect(signIn).not.toHaveBeenCalled();
});

it('signs in with what was typed, without blanks, once the agreement is accepted', async () => {
  const { submit, signIn, wrapper } = mountForm(SignIn);
  answerAgreement(false);
  await submit(' zhiyuan ', ' zoviana1 ');
  expect(signIn).not.toHaveBeenCalled();
  answerAgreement(true);
  await submit();
  await submit();
  expect(showConfirm).toHaveBeenCalledTimes(2);
  expect(signIn).toHaveBeenCalledWith({ accountName: 'zhiyuan', password: 'zoviana1', verificationCode: '' });
  wrapper.unmount();
});

it('signs in by phone and code', async () => {
  const { submit, signIn } = mountForm(SignIn, { action: 'sign_in_via_verficiation' });
  expect(await submit('138000', '123')).toEqual(['手机号码格式不正确', '验证码至少为4位']);
  await submit('13800000000', '1234');
  expect(signIn.mock.calls).toEqual([[{ accountName: '13800000000', password: '', verificationCode: '1234' }]]);
});

it('signs up when phone, name, password and code are right', async () => {
  const { submit, signUp } = mountForm(SignUp);
  expect(await submit()).toEqual(['请输入手机号码', '请输入昵称', '请输入密码', '验证码至少为4位']);
  expect((await submit('12345'))[0]).toBe('手机号码格式不正确');
  expect(await submit('13900000000', '新用户', 'secret1', '1234')).toEqual(['', '', '', '']);
  expect(signUp.mock.calls).toEqual([['13900000000', '新用户', 'secret1', '1234']]);
});

it('sends a code to mobile numbers only, and another one after a minute', async () => {
  vi.useFakeTimers();
  const requests = serveRequests();
  const wrapper = mount(VerificationCodeInput, { props: { phoneNumber: '' }, global });
  const button = wrapper.get('button');
  for (const phoneNumber of ['', '23800000000', '12800000000']) {
    await wrapper.setProps({ phoneNumber });
    expect(button.element.disabled).toBe(true);
  }
  await wrapper.setProps({ phoneNumber: '13800000000' });
  await button.trigger('click');
  await vi.advanceTimersByTimeAsync(0);
  expect(requests).toEqual(['POST account/verification-code/phone {"type":"p_sign_up","phoneNumber":"13800000000"}']);
  expect([button.text(), button.element.disabled]).toEqual(['重新发送 60', true]);
  await vi.advanceTimersByTimeAsync(59_000);
  expect(button.text()).toBe('重新发送 1');
  await vi.advanceTimersByTimeAsync(1000);
  expect([button.text(), button.element.disabled]).toEqual(['获取验证码', false]);

  vi.spyOn(console, 'error').mockReturnValue();
  serveRequests({ 'POST account/verification-code/phone': new Refusal() });
  await button.trigger('click');
  await vi.advanceTimersByTimeAsync(0);
  expect([button.text(), button.element.disabled]).toEqual(['获取验证码', false]);
  vi.useRealTimers();
});
