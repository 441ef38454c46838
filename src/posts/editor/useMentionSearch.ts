import { computed, ref } from 'vue';

import { groupApi } from '@/api/groupApi';
import type { StockSummary } from '@/api/types';
import { useRequest } from '@/api/useRequest';
import { userPostApi } from '@/api/userPostApi';
import { useSearchRecords } from '@/components/useSearchRecords';
import { useStockSearch } from '@/components/useStockSearch';
import { STOCK_TYPE } from '@/constants';

import type { PostMentionType } from '../content/POST_REFERENCE_CONFIG';
import type { PostStatus, PostType } from '../model/UserPost';

export interface MemberOption {
  _id: string;
  name: string;
  avatar?: string;
  uniqueName?: string;
  phoneNumber?: string;
}

interface TagOption {
  name: string;
  pinyin?: string;
  pinyinAlphaBet?: string;
}

export type MentionOption = StockSummary | MemberOption | TagOption;

interface MentionScope {
  userGroupIds: string[];
  postType: PostType;
  postStatus?: PostStatus;
}

const SEARCHED_TYPES: StockSummary['stockType'][] = [
  STOCK_TYPE.COMPANY,
  STOCK_TYPE.FUND,
  STOCK_TYPE.INDEX,
  STOCK_TYPE.INDUSTRY,
];
const SEARCHED_FIELDS = ['name', 'uniqueName', 'phoneNumber', 'pinyin', 'pinyinAlphaBet'];

const matches = (option: object, keyword: string): boolean =>
  SEARCHED_FIELDS.some((field) =>
    ((option as Record<string, string | undefined>)[field] ?? '').toLowerCase().includes(keyword.toLowerCase()),
  );

/** What can be mentioned: securities by search, members and tags out of their whole lists. */
export function useMentionSearch(getScope: () => MentionScope) {
  const { status: listStatus, doRequest } = useRequest({ initStatus: 'success' });
  const stockSearch = useStockSearch(SEARCHED_TYPES);
  const { records, addRecord } = useSearchRecords();

  const type = ref<PostMentionType>('stock');
  const keyword = ref('');
  const list = ref<(MemberOption | TagOption)[]>([]);

  async function fetchMembers(): Promise<MemberOption[]> {
    const { userGroupIds } = getScope();
    const members = await doRequest<{ user: MemberOption }[]>(groupApi.getSameGroupMembersList('', { userGroupIds }));
    return members.map(({ user }) => user);
  }

  async function load(): Promise<void> {
    const asked = type.value;
    list.value = [];
    if (asked === 'stock') return;
    const { postType, postStatus } = getScope();
    // A failure is reported by the error policy, and the list offers a retry.
    const answer = await (
      asked === 'user'
        ? fetchMembers()
        : doRequest<TagOption[]>(userPostApi.getOwnAllTags({ type: postType, status: postStatus }))
    ).catch(() => []);
    if (asked === type.value) list.value = answer;
  }

  function open(mentionType: PostMentionType): void {
    type.value = mentionType;
    keyword.value = '';
    stockSearch.reset();
    void load();
  }

  function search(text: string): void {
    keyword.value = text;
    if (type.value === 'stock') void stockSearch.search(text);
  }

  const options = computed<MentionOption[]>(() => {
    if (type.value !== 'stock') return list.value.filter((option) => matches(option, keyword.value));
    return keyword.value
      ? stockSearch.results.value
      : records.value.filter(({ stockType }) => SEARCHED_TYPES.includes(stockType));
  });
  const status = computed(() => (type.value === 'stock' ? stockSearch.status.value : listStatus.value));
  const retry = () => (type.value === 'stock' ? stockSearch.search(keyword.value) : load());

  return { type, options, status, open, search, retry, addRecord };
}
