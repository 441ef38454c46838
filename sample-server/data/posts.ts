import { randomUUID } from 'node:crypto';

import { uniq, without } from 'es-toolkit';

import { UPLOAD_CONFIG } from '@/constants';
import { getStockId } from '@/utils/stockId';

import type { Company } from './companies';
import { companies } from './companies';
import { funds } from './funds';
import { indices } from './indices';
import {
  ARTICLE,
  COMMENT_TEXTS,
  getStateTexts,
  HOSTILE,
  LONG_STATE,
  mentionStock,
  mentionTag,
  mentionUser,
  ONE_CHART_TWICE,
  STATE_TEXTS,
  TAG_NAMES,
} from './post-texts';
import { getPictureUrl } from './pictures';
import { createRandom, pick } from './random';
import type { AnySecurity } from './securities';
import type { Author } from './user-groups';
import { authors, findUserGroup, getPublicGroupId, getRole, mayRead, userGroups } from './user-groups';
import type { SampleUser } from './users';

/** A post as the server keeps it. */
export interface SamplePost {
  _id: string;
  userId: string;
  type: 'state' | 'article' | 'comment';
  status: string;
  userGroupId?: string;
  title?: string;
  brief: string;
  content: string;
  quotedContent?: string;
  date: string;
  publishDate: string;
  lastUpdated?: string;
  stockIdMentions: number[];
  priority: number;
  /** From the first post of the thread down to the one that is answered or forwarded. */
  ancestorPostIds: string[];
  forward?: boolean;
  cache?: Partial<Pick<SamplePost, 'title' | 'brief' | 'content' | 'userGroupId'>>;
}

type Mark = 'thumbsUp' | 'favorite';

const BRIEF_LINES = 6;
const MINUTE_MS = 60_000;
const IMAGE_HOST = UPLOAD_CONFIG.production.qiniu.CDN_HOST;
const ENTITIES: Record<string, string> = { lt: '<', gt: '>', quot: '"', amp: '&' };

/** Items of any kind, by id, with those who marked them and when. */
const marks: Record<Mark, Map<string, Map<string, string>>> = { thumbsUp: new Map(), favorite: new Map() };

export const getMarks = (mark: Mark, id: string): Map<string, string> => marks[mark].get(id) ?? new Map();

/** Without a date the mark is taken back. */
export function setMark(mark: Mark, id: string, userId: string, date: string | undefined): void {
  const users = getMarks(mark, id);
  if (date) users.set(userId, date);
  else users.delete(userId);
  marks[mark].set(id, users);
}

const toText = (html: string): string =>
  html.replace(/<[^>]*>|\uFEFF/g, '').replace(/&(lt|gt|quot|amp);/g, (_, name: string) => ENTITIES[name] ?? '');

const createBrief = (html: string): string =>
  html
    .split(/<\/(?:p|h\d|blockquote|li|div)>/)
    .map((line) => toText(line).trim())
    .filter(Boolean)
    .slice(0, BRIEF_LINES)
    .join('\n');

/** Articles show what their author wrote as a brief, or none. */
const getBrief = ({ type, brief, content = '' }: Partial<SamplePost>): string =>
  brief || (type === 'article' ? '' : createBrief(content));

const getMentionedStocks = (html: string): number[] =>
  [...html.matchAll(/stock-type="(\w+)" ticker-id="(\d+)" area-code="(\w+)"(?: source="(\w+)")?/g)].flatMap(
    ([, stockType, tickerId = '', areaCode, industrySource]) =>
      getStockId(areaCode as never, tickerId, stockType as never, { industrySource: industrySource as never }) ?? [],
  );

const posts: SamplePost[] = [];

export function addPost(input: Partial<SamplePost> & Pick<SamplePost, 'userId' | 'content'>): SamplePost {
  const date = input.date ?? new Date().toISOString();
  const post: SamplePost = {
    _id: randomUUID(),
    type: 'state',
    status: 'published',
    date,
    publishDate: date,
    priority: 0,
    ancestorPostIds: [],
    ...input,
    brief: getBrief(input),
    stockIdMentions: uniq([...(input.stockIdMentions ?? []), ...getMentionedStocks(input.content)]),
  };
  posts.push(post);
  return post;
}

export const findPost = (id: unknown): SamplePost | undefined => posts.find(({ _id }) => _id === id);

export const filterPosts = (isWanted: (post: SamplePost) => boolean): SamplePost[] => posts.filter(isWanted);

/** Only the newest text counts as published; until then it waits in the cache. */
export function updatePost(post: SamplePost, changes: Partial<SamplePost>): void {
  const { title, content = post.content, userGroupId, status, brief } = changes;
  const texts = { title, content, userGroupId, brief: getBrief({ type: post.type, brief, content }) };
  post.lastUpdated = new Date().toISOString();
  if (post.status === 'published' && status === 'draft') {
    post.cache = texts;
    return;
  }
  if (post.status === 'draft' && status === 'published') post.publishDate = post.lastUpdated;
  const stockIdMentions = uniq([...(changes.stockIdMentions ?? []), ...getMentionedStocks(content)]);
  Object.assign(post, texts, { status: status ?? post.status, stockIdMentions, cache: undefined });
}

export const isGone = ({ status }: SamplePost): boolean => status.startsWith('deleted');

/** All that was answered below an item, of whatever kind it is. */
export const getComments = (id: string): SamplePost[] =>
  posts.filter((post) => post.type === 'comment' && post.ancestorPostIds.includes(id) && !isGone(post));

/** What was passed on of an item. */
export const getForwards = (id: string): SamplePost[] =>
  posts.filter(
    ({ forward, ancestorPostIds, status }) => forward && ancestorPostIds.at(-1) === id && status === 'published',
  );

/** What was answered below it goes with it; answers how much that was. */
export function deletePost(post: SamplePost, user: SampleUser): number {
  const below = getComments(post._id);
  const status = post.userId === user._id ? 'deleted' : 'deleted_by_admin';
  for (const gone of [post, ...below]) Object.assign(gone, { status, lastUpdated: new Date().toISOString() });
  return below.length;
}

export const isInGroup = (post: Pick<SamplePost, 'userGroupId'>, reader: SampleUser | undefined): boolean => {
  const group = findUserGroup(post.userGroupId);
  return Boolean(group && (group.isPublic || getRole(group, reader?._id)));
};

/** What lies in no circle answers something that everybody reads. */
export const isReadable = (post: SamplePost, reader: SampleUser | undefined): boolean => {
  const group = findUserGroup(post.userGroupId);
  return !group || post.userId === reader?._id || mayRead(group, reader?._id);
};

const random = createRandom('posts');
const writers = authors.slice(1);
const me = authors[0] as Author;
const subject = companies[0] as Company;
/** Whoever only looks around seldom comes there. */
const remote = companies.find(({ stockCode }) => stockCode === '699009') as Company;
const now = Date.now();

/** A drawn picture; every third one is upright. */
function image(number: number): string {
  const url = getPictureUrl(number, ...(number % 3 ? ([640, 420] as const) : ([420, 640] as const)));
  const key = url.replace(`${IMAGE_HOST}/`, '');
  return `<img class="d-block zov-image-block" src="${url}" image-id="${key}">`;
}

/** Each a little older than the one before. */
let age = 0;
function getOlderDate(): string {
  age += Math.ceil(random() * 400);
  return new Date(now - age * MINUTE_MS).toISOString();
}

function addSample(input: Partial<SamplePost> & Pick<SamplePost, 'content'>): SamplePost {
  const { userId = pick(random, writers)._id, date = getOlderDate() } = input;
  return addPost({ _id: `p-${posts.length + 1}`, userGroupId: getPublicGroupId(userId), ...input, date, userId });
}

/** A time since a post came out; most readers react soon. */
function getLaterDate({ date }: SamplePost): string {
  const start = Date.parse(date);
  return new Date(start + (now - start) * random() ** 6).toISOString();
}

function addAnswer(answered: SamplePost, input: Partial<SamplePost> & Pick<SamplePost, 'content'>): SamplePost {
  const date = getLaterDate(answered);
  const { userGroupId, ancestorPostIds, _id } = answered;
  return addSample({ type: 'comment', userGroupId, date, ancestorPostIds: [...ancestorPostIds, _id], ...input });
}

const addLike = (post: SamplePost, userId: string): void => setMark('thumbsUp', post._id, userId, getLaterDate(post));

/** What readers say below a post, one floor after the other. */
function addFloors(post: SamplePost, count: number): void {
  for (let floor = 1; floor <= count; floor++) {
    addAnswer(post, { content: `<p>${pick(random, COMMENT_TEXTS)}（${floor}楼）</p>` });
  }
}

function addSpecialPosts(): void {
  const about = { stockIdMentions: [subject._id] };
  const long = addSample({ ...about, userId: 'u-8', content: `<p>${mentionStock(subject)}</p>${LONG_STATE}` });
  const pictures = Array.from({ length: 15 }, (_, index) => image(index + 1)).join('');
  addSample({ ...about, content: `<p>这轮财报季的图都在这里了。</p>${pictures}` });
  const own = addSample({ ...about, userId: me._id, content: `<p>毛利率拐点出现了。</p>${image(3)}` });
  for (const { _id } of writers.slice(2)) addLike(own, _id);
  addSample({
    ...about,
    userGroupId: 'g-value',
    content: `<p>三张图看懂分红。</p>${image(21)}${image(22)}${image(23)}`,
  });

  let answered = long;
  for (const text of COMMENT_TEXTS.slice(0, 4)) answered = addAnswer(answered, { content: `<p>${text}</p>` });
  addFloors(long, 20);
  for (let number = 101; number <= 1334; number++) addLike(long, `u-${number}`);
  for (const { _id } of writers.slice(0, 3)) addLike(long, _id);
  addAnswer(long, { forward: true, content: '<p>说得好，转发并评论。</p>' });
  addAnswer(long, {
    type: 'state',
    forward: true,
    ...about,
    userGroupId: 'g-value',
    content: '<p>转给研习社的各位看看。</p>',
  });

  addSample({ ...about, content: '<p>已删除</p>', status: 'deleted' });
  addSample({ ...about, userId: me._id, content: '<p>违规</p>', status: 'deleted_by_admin' });
  addSample({ ...about, userId: me._id, content: '<p>冻结</p>', status: 'frozen' });
  addSample({ ...about, userId: me._id, content: '<p>这条动态还在审核。</p>', status: 'in_audit' });

  const article = { ...about, type: 'article' as const, userId: me._id };
  const review = addSample({
    ...article,
    title: '一家重资产公司的估值复盘',
    brief: '产能利用率、折旧和分红，三个角度看市场给出的折价是否合理。',
    content: image(31) + ARTICLE + image(32),
  });
  addFloors(review, 60);
  addSample({
    ...article,
    userId: 'u-5',
    title: '没有标题层级的文章',
    brief: '同一张图，两个周期，结论并不相同。',
    content: `<h1></h1><h2></h2>${ONE_CHART_TWICE}`,
  });
  addSample({ ...article, title: '', content: '<p>还没想好标题</p>', status: 'draft' });
  addSample({
    ...article,
    title: '四季度配置思路',
    brief: '先看估值分位，再看股息率。',
    content: `<p>${STATE_TEXTS[1]}</p>`,
    status: 'draft',
  });

  const aboutRemote = { stockIdMentions: [remote._id], userId: 'u-11', content: HOSTILE };
  addSample({ ...aboutRemote, title: '<b>标题里的标记</b>', type: 'article', brief: createBrief(HOSTILE) });
  addSample(aboutRemote);
}

const discussed = [...companies.slice(0, 12), ...funds.slice(0, 3), ...indices.slice(0, 3)];

/** By security: what nobody has written about it since everything else was written. */
const unwritten = new Map<number, readonly string[]>();

function pickText(security: AnySecurity): string {
  const known = unwritten.get(security._id) ?? [];
  const left = known.length ? known : getStateTexts(security);
  const text = pick(random, left);
  unwritten.set(security._id, without(left, text));
  return text;
}

function addEverydayPosts(count: number): void {
  while (posts.length < count) {
    // Enough about the first company for several pages.
    const security = pick(random, random() < 0.3 ? discussed.slice(0, 1) : discussed);
    const writer = pick(random, writers);
    const parts = [
      mentionStock(security) + pickText(security),
      random() < 0.3 && mentionTag(pick(random, TAG_NAMES)),
      random() < 0.2 && mentionUser(pick(random, authors)),
    ];
    const pictures = random() < 0.2 ? image(Math.ceil(random() * 9)) : '';
    const content = `<p>${parts.filter(Boolean).join('')}</p>${pictures}`;
    const groupId = random() < 0.5 ? getPublicGroupId(writer._id) : pick(random, userGroups)._id;
    const post = addSample({ userId: writer._id, userGroupId: groupId, content });
    for (const { _id } of authors) if (random() < 0.2) addLike(post, _id);
    if (random() < 0.3) addAnswer(post, { content: `<p>${pick(random, COMMENT_TEXTS)}</p>` });
  }
}

const POSTS_COUNT = 360;
addSpecialPosts();
addEverydayPosts(POSTS_COUNT);
const pinned = posts.find(({ userGroupId, type }) => userGroupId === 'g-value' && type === 'state');
if (pinned) pinned.priority = 1000;

// Deep in a talk, the first user has answered a question.
const question = posts.find(({ ancestorPostIds }) => ancestorPostIds.length === 3);
if (question) {
  addAnswer(question, {
    userId: me._id,
    content: '<p>年报附注里有，可以在<a href="https://filings.example/" target="_blank">公告网站</a>下载。</p>',
    quotedContent: '数据来源是哪里？',
  });
}
