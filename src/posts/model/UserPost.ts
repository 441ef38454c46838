import { isNotNil, pick, pickBy, uniqBy } from 'es-toolkit';

import { currentUserHolder } from '@/api/currentUserHolder';
import type { ApiResponse } from '@/api/httpClient';
import { CancelError } from '@/api/httpClient';
import type { ApiDate } from '@/api/types';
import { userPostApi } from '@/api/userPostApi';
import type { RequestStatus } from '@/api/useRequest';
import type { ValueOf } from '@/constants';
import { ANNOUNCEMENT_INDEXES_TYPES, INDEXES_TYPE, USER_GROUP_CONSTANTS, USER_POST_CONSTANTS } from '@/constants';
import { trackEvent } from '@/platform/trackEvent';
import { inTurn } from '@/utils/inTurn';

import { parseInert } from '../content/parseInert';

import type { IndexesType, PostUser } from './BasePost';
import { BasePost, createRecordRequest, fieldNames, takeFields } from './BasePost';
import type { ArrivedPost, SentPost } from './findSentPost';
import { hidePostContent } from './hideContent';
import { StockPost } from './StockPost';
import { UserDataPost } from './UserDataPost';

const { POST_TYPE, STATUS, VISIBILITY, HIDDEN_CONTENT, PRIORITY } = USER_POST_CONSTANTS;
const { CREATOR, ADMIN } = USER_GROUP_CONSTANTS.MEMBER_ROLE;

export type PostType = ValueOf<typeof POST_TYPE>;
export type PostStatus = ValueOf<typeof STATUS>;

/** The circle of a post, as far as posts show it. */
interface PostGroup {
  _id: string;
  name: string;
  isPublic?: boolean;
  isPrivate?: boolean;
}

type RelatedPost = StockPost | UserDataPost | UserPost;

type Ancestor = Pick<UserPost, '_id' | 'commentsNum' | 'forwardsNum' | 'lastUpdated' | 'type' | 'forward'> & {
  ancestorPosts?: Ancestor[];
};

const FIELDS = fieldNames(`
  noteType userGroupId userGroup forward forwardCommentId brief title cache priority
  date publishDate user isMine notificationStatus replyPostId replyIndexesType
  createForward fromMobile fromNested isPreview publishUser
`);
const REPLY_RELATIONS = fieldNames('ancestorPostIds replyAncestors previousComment comments userGroup');
const CONTENT_LISTS = fieldNames(`
  userIdMentions stockIdMentions images imageIds links tags chartMakerTemplateIds
`);
const SENT_FIELDS = fieldNames(`
  _id status type noteType visibility userGroupId allowComment stockIdMentions
  forward brief title content quotedContent priority replyPostId
  replyIndexesType createForward fromMobile fromNested
`) as (keyof UserPost)[];
const WRITTEN_FIELDS = ['title', 'brief', 'content'] as const;
const CREATED_FIELDS = fieldNames(`
  _id publishDate lastUpdated date previousComment brief user userId status
  forward visibility userGroup userGroupId ancestorPostIds forwardState
`);
const UPDATED_FIELDS = fieldNames(`
  lastUpdated isMyFavorite isThumbsUpByMe status images brief imageIds
  stockIdMentions userIdMentions tags cache
`);

/** The answer to a request; a cancelled one has none. */
async function receive<T = object | 'ok'>(
  { doRequest }: ReturnType<typeof createRecordRequest>,
  request: Promise<ApiResponse>,
) {
  const answer = await doRequest<T | undefined>(request);
  if (!answer) throw new CancelError();
  return answer;
}

/** A text that arrived after the deletion of its post would bring that back. */
const deletedIds = new Set<string>();

/** A state, an article or a comment; a forward is a state that points to the post it forwards. */
export class UserPost extends BasePost {
  declare status: PostStatus;
  declare type: PostType;
  declare noteType?: string;
  declare visibility: ValueOf<typeof VISIBILITY>;
  declare userGroupId?: string;
  declare userGroup?: PostGroup;
  declare allowComment?: boolean;
  declare forward?: unknown;
  declare brief?: string;
  declare title?: string;
  /** As stored: whoever shows it cleans it first. */
  declare content: string;
  declare quotedContent: string;
  /** Edits that the server keeps until they are published. */
  declare cache?: Partial<Pick<UserPost, 'content' | 'title' | 'brief' | 'userGroupId'>>;
  declare priority?: number;
  declare readonly date?: ApiDate;
  declare readonly publishDate?: ApiDate;
  declare user?: PostUser;
  declare isMine?: boolean;
  declare notificationStatus?: string;
  declare replyPostId?: string;
  declare replyIndexesType?: IndexesType;
  declare createForward?: boolean;
  declare fromMobile?: boolean;
  declare fromNested?: boolean;
  declare isPreview?: boolean;
  declare publishUser?: string;
  declare readonly userIdMentions: string[];
  declare stockIdMentions: number[];
  declare readonly imageIds: string[];
  declare readonly links: string[];
  declare readonly tags: string[];
  declare readonly chartMakerTemplateIds: string[];
  declare readonly images: { _id: string; key: string }[];
  declare rootPost?: RelatedPost;
  declare rootPostId?: string;
  declare rootIndexesType?: IndexesType;
  declare ancestorPostIds: string[];
  declare ancestorPosts: Ancestor[];
  declare previousComment?: UserPost;
  declare comments?: UserPost[];
  declare acrossUserGroup?: boolean;

  declare createRequest: ReturnType<typeof createRecordRequest>;
  declare updateRequest: ReturnType<typeof createRecordRequest>;
  declare deleteRequest: ReturnType<typeof createRecordRequest>;
  declare deleteCacheRequest: ReturnType<typeof createRecordRequest>;

  readonly isUserPost = true;

  override init(data: object): void {
    super.init(data);
    takeFields(this, data, FIELDS);
    const fields = data as Partial<UserPost>;
    this.indexesType = INDEXES_TYPE.USER_POST;
    this.type = fields.type ?? POST_TYPE.STATE;
    this.status = fields.status || (this.isArticle ? STATUS.DRAFT : STATUS.PUBLISHED);
    this.visibility = fields.visibility ?? VISIBILITY.GROUP;
    this.content = fields.content ?? '';
    this.quotedContent = fields.quotedContent ?? '';
    this.ancestorPosts = fields.ancestorPosts ?? [];
    this.allowComment = this.type === POST_TYPE.COMMENT || fields.allowComment;
    this.syncInContentMentions(data);
    this.syncReplyRelations(data);
    this.syncParent(data);
    this.hideContent();
    this.createRequest = createRecordRequest();
    this.updateRequest = createRecordRequest();
    this.deleteRequest = createRecordRequest();
    this.deleteCacheRequest = createRecordRequest();
  }

  get isArticle(): boolean {
    return this.type === POST_TYPE.ARTICLE;
  }

  get isPinned(): boolean {
    return this.priority === PRIORITY.PINNED;
  }

  get isRootPostDeleted(): boolean {
    return !this.rootPost || (this.rootPost as { status?: string }).status === STATUS.DELETED;
  }

  get isRootPostHidden(): boolean {
    const { rootPost } = this;
    if (!rootPost) return true;
    if (rootPost instanceof UserPost) return rootPost.status !== STATUS.PUBLISHED;
    if (!(rootPost instanceof UserDataPost)) return false;
    return currentUserHolder.getData()._id !== this.userId && rootPost.visibility !== VISIBILITY.PUBLIC;
  }

  get createStatus(): RequestStatus {
    return this.createRequest.status.value;
  }

  get updateStatus(): RequestStatus {
    return this.updateRequest.status.value;
  }

  get deleteStatus(): RequestStatus {
    return this.deleteRequest.status.value;
  }

  override get detailApi() {
    return (id: string) => userPostApi.getPostDetail(id);
  }

  override clone(): UserPost {
    return new UserPost(this);
  }

  syncParent(data: object): void {
    const { rootPost, rootPostId, rootIndexesType } = data as Partial<UserPost>;
    Object.assign(this, { rootPost: rootPost && toRootPost(rootPost, rootIndexesType), rootPostId, rootIndexesType });
    if (!this.rootPost) return;
    const { userGroupId } = this.rootPost as { userGroupId?: string };
    Object.assign(this.rootPost, { acrossUserGroup: userGroupId !== this.userGroupId });
  }

  syncReplyRelations(data: object): void {
    takeFields(this, data, [...REPLY_RELATIONS, 'acrossUserGroup']);
    this.ancestorPostIds ??= [];
  }

  syncInContentMentions(data: object): void {
    const fields = data as Record<string, unknown>;
    for (const name of CONTENT_LISTS) Object.assign(this, { [name]: fields[name] ?? [] });
  }

  hideContent(): void {
    if (this.status !== STATUS.PUBLISHED) hidePostContent(this);
    [this.previousComment, this.rootPost, ...(this.comments ?? [])].forEach((post) =>
      hidePostContent(post as UserPost),
    );
  }

  /** The body of a request. Of states and comments the server makes the brief itself. */
  serialize(): SentPost {
    const names = SENT_FIELDS.filter((name) => this[name] != null && (name !== 'brief' || this.isArticle));
    return Object.fromEntries(names.map((name) => [name, this[name]])) as unknown as SentPost;
  }

  /** What an earlier try has left on the server becomes this post. */
  private async adopt(arrived: ArrivedPost, body: SentPost, signal?: AbortSignal): Promise<object> {
    if (WRITTEN_FIELDS.every((name) => [undefined, arrived[name]].includes(body[name]))) return arrived;
    const answer = await receive(this.createRequest, userPostApi.updatePost(arrived._id, body, signal));
    return { ...arrived, ...body, ...(typeof answer === 'object' && answer) };
  }

  async create(arrived?: ArrivedPost, signal?: AbortSignal): Promise<UserPost> {
    this.isMine = true;
    const body = this.serialize();
    const answer: Partial<UserPost> = arrived
      ? await this.adopt(arrived, body, signal)
      : await receive<object>(this.createRequest, userPostApi.createPost(body, signal));
    takeFields(this, answer, CREATED_FIELDS);
    this.ancestorPostIds ??= [];
    this.syncParent(answer);
    if (answer.images) this.syncInContentMentions(answer);
    trackEvent('publish-user-post', { type: this.type });
    return this;
  }

  async update(signal?: AbortSignal): Promise<UserPost> {
    if (!this._id) throw new Error('Post should have id when update.');
    if (deletedIds.has(this._id)) throw new CancelError();
    const body = this.serialize();
    const update = (token: AbortSignal) => receive(this.updateRequest, userPostApi.updatePost(this._id, body, token));
    const answer = await inTurn(this._id, update, signal);
    if (typeof answer === 'object') {
      takeFields(this, answer, UPDATED_FIELDS);
      // Said when a draft comes out, and when an article moves.
      Object.assign(this, pickBy(pick(answer as Partial<UserPost>, ['publishDate', 'userGroup']), isNotNil));
      // Lists that the answer lacks are empty ones.
      this.syncInContentMentions(this);
    }
    trackEvent('update-user-post', { type: this.type });
    return this;
  }

  upsert(arrived?: ArrivedPost, signal?: AbortSignal): Promise<UserPost> {
    return this._id ? this.update(signal) : this.create(arrived, signal);
  }

  async pinPost(priority: number = PRIORITY.PINNED): Promise<void> {
    const previous = this.priority;
    this.priority = priority;
    try {
      await this.updateRequest.doRequest(userPostApi.pinPost(this._id, { priority }));
    } catch (error) {
      this.priority = previous;
      throw error;
    }
    trackEvent('update-user-post', { type: this.type });
  }

  /** Shows why it is gone in place of its text. */
  withdraw(status: PostStatus): void {
    this.status = status;
    this.brief = HIDDEN_CONTENT;
    this.content = HIDDEN_CONTENT;
    this.hideContent();
  }

  private async sendDeletion(): Promise<ApiResponse> {
    deletedIds.add(this._id);
    try {
      return await inTurn(this._id, () => userPostApi.deletePost(this._id));
    } catch (error) {
      deletedIds.delete(this._id);
      throw error;
    }
  }

  /** Answers how many posts went with it; they and the counters above are the caller's. */
  async delete(): Promise<number> {
    const group = currentUserHolder.getData().userGroups?.find(({ _id }) => _id === this.userGroupId);
    const isAdministrator = group?.member.role === CREATOR || group?.member.role === ADMIN;
    const { desendantCount } = await this.deleteRequest.doRequest<{ desendantCount: number }>(this.sendDeletion());
    this.withdraw(isAdministrator && !this.isMine ? STATUS.DELETED_BY_ADMIN : STATUS.DELETED);
    trackEvent('delete-user-post', { type: this.type });
    return desendantCount;
  }

  /** Lets the text of a comment run on in the line it begins in. */
  addInlineClassInFirstPNode(): void {
    const body = parseInert(this.content);
    const paragraph = body.querySelector('p');
    if (!paragraph) return;
    paragraph.classList.add('d-inline');
    this.content = body.innerHTML;
  }

  /** Counts a comment in everything above it, up to the forward that holds it. */
  ancestorIncreaseCommentsNum(amount = 1): void {
    let ancestors = this.ancestorPosts;
    while (ancestors[0]?.ancestorPosts?.length) ancestors = [...ancestors[0].ancestorPosts, ...ancestors];
    const newest = new Map(ancestors.map((post) => [post._id, post]));
    for (const { _id } of uniqBy(ancestors, (post) => post._id).reverse()) {
      const post = newest.get(_id) as Ancestor;
      post.commentsNum += amount;
      post.lastUpdated = new Date();
      if (post.type === POST_TYPE.STATE && post.forward) return;
    }
  }

  ancestorIncreaseForwardsNum(amount = 1): void {
    const post = this.ancestorPosts[this.ancestorPosts.length - 1];
    if (!post) return;
    post.forwardsNum += amount;
    post.lastUpdated = new Date();
  }
}

const STOCK_TYPES: readonly (string | undefined)[] = [
  ...ANNOUNCEMENT_INDEXES_TYPES,
  INDEXES_TYPE.CN_SHAREHOLDERS_INTERACTION,
  INDEXES_TYPE.USER_SUBSCRIBED_NOTIFICATION,
];

function toRootPost(post: RelatedPost, indexesType: IndexesType | undefined): RelatedPost {
  if (post instanceof BasePost) return post;
  if (indexesType === INDEXES_TYPE.USER_POST) return new UserPost(post);
  if (indexesType === INDEXES_TYPE.USER_DATA) return new UserDataPost(post);
  return STOCK_TYPES.includes(indexesType) ? new StockPost({ indexesType, ...(post as object) }) : post;
}
