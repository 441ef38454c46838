/*
 * Holds who is signed in and runs the account actions around that. fetchUserInfo fills the user by
 * way of welcome and forgetUser empties it; both set currentUserHolder along with it. They share
 * the numbers asked and answered, so that a late answer cannot undo a newer state. Signing in
 * takes another path: it names the phone's owner and reloads the page without touching the user
 * here, and signing up ends in the same path.
 */
import { defineStore } from 'pinia';
import { computed, ref, watch } from 'vue';

import { accountApi } from '@/api/accountApi';
import { currentUserHolder } from '@/api/currentUserHolder';
import { hideLoading, showLoading } from '@/api/loading';
import { showRefusal } from '@/api/errorPolicy';
import { describeFailure, isSignInMissing } from '@/api/httpClient';
import { reportFailure } from '@/api/reportFailure';
import { showSuccessMessage } from '@/api/toasts';
import type { UserRecord } from '@/api/types';
import { useRequest } from '@/api/useRequest';
import { userApi } from '@/api/userApi';
import { THEME_MODE } from '@/constants';
import { $t } from '@/i18n/translate';
import { clearCookies } from '@/platform/cookies';
import { isNativePlatform } from '@/platform/isNativePlatform';
import { askForNotificationPermission } from '@/platform/notifications';
import { loadForSheet } from '@/ui/loadForSheet';

import { accountSheets } from './accountSheets';
import { setPhoneOwner } from './phoneOwner';

interface SignInForm {
  accountName?: string;
  phoneNumber?: string;
  password?: string;
  verificationCode?: string;
}

const RELOAD_LOADING_MS = 2000;
/** A slow server must not keep the user from the app. */
const MAX_LOADING_MS = 1500;

/** With 401 the policy only opens the sheet that is open already. */
function reportRefusedSignIn(error: unknown): void {
  if (isSignInMissing(error)) showRefusal(error.response);
  else reportFailure(error);
}

export const useUserStore = defineStore('user', () => {
  const user = ref<UserRecord>();
  /** Whether the server has said who is signed in, if anybody. Without a connection that stays open. */
  const isKnown = ref(false);
  // As long as the server has not answered this is false, although the user is empty then too.
  const isVisitor = computed(() => isKnown.value && !user.value);
  /** This client draws only the day look, whatever the user chose elsewhere. */
  const themeName = ref<string>(THEME_MODE.DAY);

  const signInRequest = useRequest({ initStatus: 'success' });
  const signUpRequest = useRequest({ initStatus: 'success' });
  const fetchUserInfoRequest = useRequest({ initStatus: 'success' });
  const changePasswordRequest = useRequest({ initStatus: 'success' });

  // A password change is left out and so brings up no loading. Requests that overlap share one,
  // which goes when the last of them has ended.
  const isBusy = computed(() =>
    [signInRequest, signUpRequest, fetchUserInfoRequest].some(({ status }) => status.value === 'loading'),
  );
  watch(
    isBusy,
    (busy) => void (busy ? showLoading({ message: $t('loading...'), duration: MAX_LOADING_MS }) : hideLoading()),
  );

  const fetchCurrentUser = () => fetchUserInfoRequest.doRequest<UserRecord | undefined>(userApi.getCurrent());
  // A request object of its own leaves the status of fetchUserInfoRequest alone, so that isBusy
  // doesn't change and no loading appears.
  const fetchSilently = () => useRequest().doRequest<UserRecord | undefined>(userApi.getCurrent({ isSilent: true }));

  async function signIn({ accountName, phoneNumber, password, verificationCode }: SignInForm): Promise<void> {
    try {
      // An empty account name gives way to the phone number just as a missing one does; signUp
      // relies on that, as it passes no account name.
      await signInRequest.doRequest(
        accountApi.signInByAccount({
          accountName: accountName || phoneNumber,
          password,
          isApp: isNativePlatform(),
          verificationCode,
        }),
      );
      // Failing that, the start finds out whose the phone is; until then it is nobody's.
      const record = await fetchCurrentUser().catch(() => undefined);
      await showLoading({ message: $t('loading...'), duration: RELOAD_LOADING_MS });
      // Last of all: an open editor may still keep a text of the user before.
      setPhoneOwner(record?._id);
      location.reload();
    } catch (error) {
      reportRefusedSignIn(error);
    }
  }

  async function signUp(phoneNumber: string, name: string, password: string, verificationCode: string): Promise<void> {
    try {
      await signUpRequest.doRequest(accountApi.signUp(name, phoneNumber, password, verificationCode));
    } catch (error) {
      reportFailure(error);
      // Without this a refused sign-up would go on to a sign-in.
      return;
    }
    await signIn({ phoneNumber, password });
  }

  // Runs for each answer of fetchUserInfo that still counts and holds a record, so a refresh opens
  // the phone binding again for a user without a number.
  function welcome(record: UserRecord): void {
    setPhoneOwner(record._id);
    if (!record.phoneNumber) accountSheets.openPhoneBinding();
    user.value = record;
    currentUserHolder.setData(record);
    // The answer may take as long as the user likes.
    askForNotificationPermission().catch((error: unknown) => console.error(describeFailure(error)));
  }

  // Number of the newest question. If 1 and 2 are both open and 2 is answered first, answered
  // becomes 2 and the answer to 1 is dropped; if 1 comes first, both are applied in turn.
  let asked = 0;
  /** The question that was answered last: what comes of older ones is out of date. */
  let answered = 0;

  /** Never rejects: start-up and pull-to-refresh go on with the user they had. */
  async function fetchUserInfo(isSilent = false): Promise<void> {
    const question = ++asked;
    try {
      const record = await (isSilent ? fetchSilently() : fetchCurrentUser());
      if (question <= answered) return;
      answered = question;
      if (record) welcome(record);
      isKnown.value = true;
    } catch (error) {
      if (question <= answered) return;
      // A missing sign-in is an answer too; another failure leaves isKnown as it was. Neither
      // raises answered, so an older question that is still open may yet count.
      if (isSignInMissing(error)) isKnown.value = true;
      if (!isSilent) reportFailure(error);
    }
  }

  async function changePassword(password: string, verificationCode: string): Promise<void> {
    await changePasswordRequest.doRequest(userApi.modifyPassword(password, verificationCode));
    showSuccessMessage($t('Password modified successfully.'));
  }

  async function unbindThirdParty(account: { source: string; thirdPartyAccountId: string }): Promise<void> {
    await showLoading({ message: '加载中...', duration: 1500 });
    try {
      await userApi.thirdPartyUnbind(account.source, account.thirdPartyAccountId);
    } finally {
      await hideLoading();
    }
    // Reached only after the server agreed: a failure passes through finally, which hides the
    // loading, and goes on to the caller with the entry still in place.
    delete user.value?.thirdPartyAccounts?.[account.source];
  }

  async function setTheme(name: string): Promise<void> {
    // Held from before the request, so that the change lands on this record even if the user is
    // another one by the time the answer comes.
    const current = user.value;
    if (!current || current.settings?.themeName === name) return;
    await userApi.setSettings({ themeName: name });
    current.settings = { ...current.settings, themeName: name };
    current.lastUpdated = new Date();
  }

  async function forgetUser(): Promise<void> {
    // Comes first: if it fails, the user and isKnown stay as they were.
    await clearCookies();
    // Counts all questions so far as answered, so that a fetch under way cannot bring the user
    // back. With asked at 3, the answers to 1 to 3 are dropped and 4 is the next to count.
    answered = asked;
    isKnown.value = true;
    user.value = undefined;
    currentUserHolder.setData(undefined);
  }

  async function signOut(isSilent = false): Promise<void> {
    // The silent way asks nothing, shows no message and leaves the phone's owner as it was.
    if (isSilent) return forgetUser();
    const dialogs = await loadForSheet(() => import('@/ui/dialogs'));
    // Without the dialogs nobody can confirm, so the user stays signed in.
    if (!dialogs) return;
    const { confirmed } = await dialogs.showConfirm({
      title: $t('log out'),
      message: $t('Are you sure to sign out?'),
      bodyClass: 'text-center',
      okTitle: $t('log out'),
      cancelTitle: $t('cancel'),
    });
    if (!confirmed) return;
    await forgetUser();
    setPhoneOwner(undefined);
    showSuccessMessage($t('Logout success'));
  }

  async function su(userId: string): Promise<void> {
    await userApi.su(userId);
    // A refused switch rejects before this line and leaves the user alone; a failed refresh is
    // reported by fetchUserInfo itself.
    await fetchUserInfo();
  }

  return {
    user,
    isKnown,
    isVisitor,
    themeName,
    signInStatus: signInRequest.status,
    signUpStatus: signUpRequest.status,
    fetchUserInfoStatus: fetchUserInfoRequest.status,
    changePasswordStatus: changePasswordRequest.status,
    signIn,
    signUp,
    fetchUserInfo,
    changePassword,
    unbindThirdParty,
    setTheme,
    signOut,
    su,
  };
});
