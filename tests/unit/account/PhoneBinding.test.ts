import { flushPromises, mount } from '@vue/test-utils';
import { createPinia } from 'pinia';
import { beforeEach, expect, it, vi } from 'vitest';

import PhoneBinding from '@/account/PhoneBinding.vue';
import { showErrorMessage, showSuccessMessage } from '@/api/toasts';
import { showAlert } from '@/ui/dialogs';

import { fieldStubs } from '../../support/fieldStubs';
import { Refusal, serveRequests } from '../../support/serveRequests';

vi.mock('@/api/loading');
vi.mock('@/api/toasts');
vi.mock('@/ui/dialogs');

const OLD = '13800000000';
const NEW = '13900000000';
const CHECK = `POST user/users/check-phone-number/${NEW}`;
const BIND = 'PUT user/users/current/bind-phone-number';

async function bind(phoneNumber: string, texts: string[], answers = {}) {
  const requests = serveRequests({
    'GET user/users/current': { _id: 'u-1', name: '林知远', phoneNumber },
    [CHECK]: { exists: false },
    ...answers,
  });
  const dismiss = vi.fn();
  const wrapper = mount(PhoneBinding, {
    props: { dismiss },
    global: {
      plugins: [createPinia()],
      stubs: { ...fieldStubs, ModalPage: { template: '<div><slot /></div>' } },
    },
  });
  await flushPromises();
  requests.length = 0;
  for (const [index, text] of texts.entries()) await wrapper.findAll('input')[index]!.setValue(text);
  await wrapper.get('form').trigger('submit');
  await flushPromises();
  return { requests, dismiss, wrapper };
}

beforeEach(() => void vi.clearAllMocks());

it.each([
  [['', '', ''], '请输入原手机验证码'],
  [['1234', NEW, ''], '请输入新手机号码和验证码'],
  [['1234', OLD, '1234'], '新手机号码不能与原手机号码相同'],
])('sends nothing for %j', async (texts, message) => {
  const { requests } = await bind(OLD, texts);
  expect(showErrorMessage).toHaveBeenCalledWith(message);
  expect(requests).toHaveLength(0);
});

it('binds a first number with its code alone', async () => {
  const { requests, dismiss, wrapper } = await bind('', [NEW, '1234']);
  expect(wrapper.findAll('input')).toHaveLength(2);
  expect(requests).toEqual([
    `${CHECK} {"verificationCode":"1234"}`,
    `${BIND} {"phoneNumber":"${NEW}","verificationCode":"1234","oldPhoneVerificationCode":""}`,
  ]);
  expect(dismiss).toHaveBeenCalledOnce();
  expect(showSuccessMessage).toHaveBeenCalledOnce();
});

it("doesn't bind another account's number, and stays open after a refusal", async () => {
  const taken = await bind(OLD, ['1234', NEW, '1234'], { [CHECK]: { exists: true } });
  expect(taken.requests).toHaveLength(1);
  expect(showAlert).toHaveBeenCalledOnce();

  vi.spyOn(console, 'error').mockReturnValue();
  const refused = await bind(OLD, ['1234', NEW, '1234'], { [BIND]: new Refusal() });
  expect(refused.requests).toHaveLength(2);
  expect([taken.dismiss.mock.calls, refused.dismiss.mock.calls]).toEqual([[], []]);
});
