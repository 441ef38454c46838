import { IonButton, modalController } from '@ionic/vue';
import { flushPromises, mount } from '@vue/test-utils';
import { createPinia, setActivePinia } from 'pinia';
import { beforeEach, expect, it, vi } from 'vitest';

import { showErrorMessage } from '@/api/toasts';
import type { UserRecord } from '@/api/types';
import { getPostActions } from '@/community/display/getPostActions';
import GroupApplyDialog from '@/community/groups/GroupApplyDialog.vue';
import GroupDetail from '@/community/groups/GroupDetail.vue';
import GroupModifyDialog from '@/community/groups/GroupModifyDialog.vue';
import { useOwnUserGroups } from '@/community/groups/useOwnUserGroups';
import { UserGroupActions } from '@/community/groups/UserGroupActions';
import GroupAddAdministratorsSettingsModal from '@/community/members/GroupAddAdministratorsSettingsModal.vue';
import GroupManagementMemberModal from '@/community/members/GroupManagementMemberModal.vue';
import GroupRevokeMembersModal from '@/community/members/GroupRevokeMembersModal.vue';
import { createPostModel } from '@/posts/model/createPostModel';
import UserGroupSelector from '@/posts/publish/UserGroupSelector.vue';
import { showConfirmMessage } from '@/ui/dialogs';
import { useUserStore } from '@/user/useUserStore';

import { fieldStubs } from '../../support/fieldStubs';
import { ModalStub } from '../../support/ModalStub';
import { Refusal, serveRequests } from '../../support/serveRequests';

vi.mock('@ionic/vue', async (load) => ({ ...(await load<object>()), modalController: { dismiss: vi.fn() } }));
vi.mock('vue-router', () => ({ useRoute: () => ({ params: { groupId: 'g' } }), useRouter: () => ({}) }));
vi.mock('@/api/loading', () => ({
  showLoading: vi.fn(),
  hideLoading: vi.fn(),
  whileLoading: (work: () => unknown) => work(),
}));
vi.mock('@/api/toasts');
vi.mock('@/ui/dialogs');

beforeEach(() => setActivePinia(createPinia()));

const SITE = 'https://www.zoviana.example/profile/center/my-user-groups/management';

it.each([
  ['an invitation', `${SITE}?token=t`, 'POST user-group/members/accept {"token":"t"}', true],
  ['an application link', `${SITE}?group-id=g&token=t`, 'GET user-group/groups/g/apply/t', false],
  ['a link without a token', SITE, undefined, false],
  ['no link at all', 'hello', undefined, false],
])('takes %s and closes', async (_, url, request, hasJoined) => {
  vi.clearAllMocks();
  const requests = serveRequests();
  const dialog = mount(GroupApplyDialog, { global: { stubs: fieldStubs } });
  await dialog.find('input').setValue(url);
  await dialog.find('.ok-btn').trigger('click');
  await flushPromises();
  expect(requests).toEqual(request ? [request] : []);
  expect(vi.mocked(showErrorMessage).mock.calls).toHaveLength(url === 'hello' ? 1 : 0);
  expect(modalController.dismiss).toHaveBeenCalledWith(hasJoined, 'confirm');
});

it.each([
  ['can’t be reached', () => Promise.reject(new TypeError('Failed to fetch')), 0],
  ['has broken down', () => new Refusal(502), 0],
  ['refuses it', () => new Refusal(404), 1],
])('an invitation stays in its dialog when the server %s, unless another try is vain', async (_, answer, closings) => {
  vi.clearAllMocks();
  vi.spyOn(console, 'error').mockReturnValue();
  serveRequests({ 'POST user-group/members/accept': answer });
  const dialog = mount(GroupApplyDialog, { global: { stubs: fieldStubs } });
  await dialog.find('input').setValue(`${SITE}?token=t`);
  await dialog.find('.ok-btn').trigger('click');
  await flushPromises();
  expect(modalController.dismiss).toHaveBeenCalledTimes(closings);
});

it.each([
  ['exists', [], 1],
  ['turns out to exist', [{ _id: 'g', name: '价值', description: '只谈年报' }], 0],
])(
  'what was typed about a new circle is there when the dialog opens again, until the circle %s',
  async (_, own, creations) => {
    vi.spyOn(console, 'error').mockReturnValue();
    const open = async () => {
      const dialog = mount(GroupModifyDialog, {
        global: { stubs: { ...fieldStubs, IonSelect: true, IonTextarea: fieldStubs.IonInput } },
      });
      await flushPromises();
      return dialog;
    };
    type Dialog = Awaited<ReturnType<typeof open>>;
    const create = async (dialog: Dialog) => {
      await dialog.get('.ok-btn').trigger('click');
      await flushPromises();
    };
    const getTexts = (dialog: Dialog) => dialog.findAll('input').map(({ element }) => element.value);
    const first = await open();
    await first.get('input').setValue('价值');
    await first.findAll('input')[1]?.setValue('只谈年报');
    serveRequests({ 'POST user-group/groups': new Refusal(500) });
    await create(first);
    first.unmount();
    const second = await open();
    expect(getTexts(second)).toEqual(['价值', '只谈年报']);
    const requests = serveRequests({
      'GET user-group/groups/own-list': own,
      'POST user-group/groups': { _id: 'g' },
    });
    await create(second);
    expect(requests.filter((request) => request.startsWith('POST'))).toHaveLength(creations);
    second.unmount();
    expect(getTexts(await open())).toEqual(['', '']);
  },
);

const createMember = (id: string, role: string) => ({ _id: `m-${id}`, role, user: { _id: id, name: id } });

async function openGroup(role: string, members: object[], fields = {}) {
  const group = { _id: 'g', name: '研习社', currentMember: { role }, memberCount: 3, maxMemberCount: 9, applyCount: 2 };
  serveRequests({
    'GET user-group/groups/g': { group: { ...group, ...fields } },
    'POST user-group/members': members,
  });
  const page = mount(GroupDetail, { shallow: true, global: { renderStubDefaultSlot: true } });
  await flushPromises();
  return page;
}

const LEADERS = [createMember('a', 'creator'), createMember('b', 'admin')];
const ALL = [...LEADERS, createMember('c', 'member')];

it('the numbers of a circle follow what its sheets report', async () => {
  const page = await openGroup('creator', ALL);
  const management = page.findComponent(GroupManagementMemberModal);
  const getCounts = () => {
    const { memberCount, applyCount } = management.props('group') as { memberCount: number; applyCount: number };
    return [memberCount, applyCount];
  };
  management.vm.$emit('on-handled-apply', createMember('d', 'member'));
  expect(getCounts()).toEqual([4, 1]);
  management.vm.$emit('on-handled-apply');
  expect(getCounts()).toEqual([4, 0]);
  page.findComponent(GroupRevokeMembersModal).vm.$emit('on-revoked', ['m-c', 'm-d']);
  expect(getCounts()).toEqual([2, 0]);
});

it('a circle learns of whoever was let in, also when all sheets have closed before the answer', async () => {
  let answer = (): void => undefined;
  serveRequests({
    'POST user-group/members': [createMember('d', 'member')],
    'POST user-group/members/update': () => new Promise<void>((resolve) => (answer = resolve)),
  });
  const SharedModal = {
    data: () => ({ isOpen: false }),
    template: '<section v-if="isOpen"><slot /></section>',
    methods: {
      show(this: { isOpen: boolean }) {
        this.isOpen = true;
      },
      hide(this: { isOpen: boolean }) {
        this.isOpen = false;
      },
    },
  };
  const management = mount(GroupManagementMemberModal, {
    props: { group: { _id: 'g', name: '' }, isCreator: true },
    global: { stubs: { SharedModal } },
  });
  (management.vm as unknown as { show: () => void }).show();
  await flushPromises();
  await management.get('.zov-row').trigger('click');
  await flushPromises();
  await management.get('.btn-outline-primary').trigger('click');
  for (const sheet of management.findAllComponents(SharedModal)) (sheet.vm as unknown as { hide: () => void }).hide();
  await flushPromises();
  answer();
  await flushPromises();
  expect(management.emitted('on-handled-apply')).toEqual([[expect.objectContaining({ _id: 'm-d' })]]);
});

it.each([
  ['was made an administrator', 'in_group', ['delete']],
  ['was removed', 'quit', []],
])(
  'who %s since the app started may do with the posts of the circle what his role allows',
  async (_, status, actions) => {
    const store = useUserStore();
    const role = status === 'quit' ? 'admin' : 'member';
    store.user = { _id: 'u', userGroups: [{ _id: 'g', member: { role } }] } as UserRecord;
    await openGroup('admin', ALL, { currentMember: { role: 'admin', status } });
    const post = createPostModel({ _id: 'p', indexesType: 'user_post', userGroupId: 'g' });
    expect(getPostActions(post, store.user, false).map(({ action }) => action)).toEqual(actions);
  },
);

it('no more than five administrators: those of today count, and only new ones are sent', async () => {
  const members = [...'abcd']
    .map((id) => createMember(id, 'admin'))
    .concat([...'ef'].map((id) => createMember(id, 'member')));
  const requests = serveRequests({ 'POST user-group/members': members });
  vi.mocked(showConfirmMessage).mockResolvedValue(true);
  const stubs = {
    SharedModal: { template: '<div><slot name="buttons" /><slot /></div>', methods: { show() {}, hide() {} } },
  };
  const sheet = mount(GroupAddAdministratorsSettingsModal, {
    props: { group: { _id: 'g', name: '' } },
    global: { stubs },
  });
  await (sheet.vm as unknown as { show: () => Promise<void> }).show();
  for (const name of ['a', 'e', 'f']) {
    await sheet
      .findAll('.zov-row')
      .find((row) => row.text().includes(name))
      ?.trigger('click');
  }
  await sheet.find('.btn').trigger('click');
  await flushPromises();
  expect(requests[requests.length - 1]).toBe('POST user-group/members/set-admin {"memberIds":["m-e"],"groupId":"g"}');
});

it('circles that could not be loaded are there for the next who asks, and once they come in silence', async () => {
  let answer: unknown = new Refusal();
  serveRequests({ 'GET user-group/groups/own-detail-list': () => answer });
  const { status, userGroups, fetchUserGroups, forceSlientFetch } = useOwnUserGroups(true);
  await expect(fetchUserGroups({ force: true })).rejects.toThrow();
  answer = [{ _id: 'h' }];
  expect(await useOwnUserGroups(true).fetchUserGroups({})).toEqual(answer);
  answer = [{ _id: 'g' }];
  await forceSlientFetch({});
  expect([status.value, userGroups.value]).toEqual(['success', answer]);
});

it('a circle that the user leaves is gone from his lists at once, one that he keeps stays', async () => {
  serveRequests({ 'GET user-group/groups/own-detail-list': [{ _id: 'g' }, { _id: 'h' }] });
  const { userGroups, fetchUserGroups } = useOwnUserGroups(true);
  await fetchUserGroups({ includePersonal: true, force: true });
  vi.mocked(showConfirmMessage).mockResolvedValueOnce(false);
  expect(await UserGroupActions.quit('h')).toBe(false);
  vi.mocked(showConfirmMessage).mockResolvedValueOnce(true);
  expect(await UserGroupActions.quit('g')).toBe(true);
  expect(userGroups.value).toEqual([{ _id: 'h' }]);
});

it('a text for a circle that has just let its author in stays there', async () => {
  const groups = [{ _id: 'a', isPublic: true }, { _id: 'new' }];
  const requests = serveRequests({ 'GET user-group/groups/own-list': () => groups.slice(0, requests.length) });
  await useOwnUserGroups(false).fetchUserGroups({ force: true });
  const selector = mount(UserGroupSelector, { props: { userGroupId: 'new' }, global: { stubs: { IonModal: true } } });
  await flushPromises();
  expect([requests.length, selector.emitted('update:userGroupId')]).toEqual([2, undefined]);
});

it.each([
  ['a', 'tertiary', '公开圈子'],
  ['b', 'danger', '私密圈子'],
  ['c', 'primary', '研习社'],
  ['d', 'danger', '请选择圈子'],
])('the circle "%s" of a post is chosen with a button in %s', async (userGroupId, color, text) => {
  const groups = [
    { _id: 'a', name: 'public user group', isPublic: true },
    { _id: 'b', name: 'private user group', isPrivate: true },
    { _id: 'c', name: '研习社' },
  ];
  serveRequests({ 'GET user-group/groups/own-list': groups });
  await useOwnUserGroups(false).fetchUserGroups({ force: true });
  const replyPost = createPostModel({ _id: 'p', indexesType: 'user_post', userGroupId: 'b' });
  const selector = mount(UserGroupSelector, {
    props: { userGroupId, replyPost },
    global: { stubs: { IonModal: ModalStub } },
  });
  const button = selector.getComponent(IonButton);
  expect([button.props('color'), button.text()]).toEqual([color, text]);
  expect(selector.findAll('.zov-row').map((row) => row.find('.zov-mark').exists())).toEqual([false, true, false]);
});
