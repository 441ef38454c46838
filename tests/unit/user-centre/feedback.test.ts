import { beforeEach, describe, expect, it, vi } from 'vitest';

import { showErrorMessage } from '@/api/toasts';
import { uploadApi } from '@/api/uploadApi';
import { countReplies, createThread } from '@/user-centre/feedback/FeedbackPost';
import { useAttachedImages } from '@/user-centre/feedback/useAttachedImages';

vi.mock('@/api/toasts');

const date = new Date();

it('comments stand below the ones that they answer, and are counted at every depth', () => {
  const comment = (_id: string, targetCommentId?: string) => ({ _id, userId: 'u', date, targetCommentId });
  const [a, ...others] = createThread([comment('a'), comment('b', 'a'), comment('c', 'a'), comment('d', 'b')]);
  expect(others).toEqual([]);
  expect([a, a?.children[0]].map((item) => item && countReplies(item))).toEqual([3, 1]);
});

describe('pictures of a form', () => {
  const createFile = (size = 1): File => Object.defineProperty(new File([], 'a.png'), 'size', { value: size });
  const upload = vi.spyOn(uploadApi, 'qiniuUpload');
  beforeEach(() => void upload.mockReset());

  it('are sent with their ids, also those that are still on their way', async () => {
    const answers = [1, 2].map((id) => {
      let answer = (): void => undefined;
      const promise = new Promise<never>((resolve) => {
        answer = () => resolve({ data: { id: `i${id}`, key: `k${id}` } } as never);
      });
      upload.mockReturnValueOnce(promise);
      return answer;
    });
    const { add, getImageIds, images } = useAttachedImages();
    void add(createFile());
    void add(createFile());
    const ids = getImageIds();
    answers.reverse().forEach((answer) => answer());
    expect(await ids).toEqual(['i1', 'i2']);
    expect(images.value.map(({ key }) => key)).toEqual(['k1', 'k2']);
  });

  it('are refused when too large or too many; a failed one goes', async () => {
    upload.mockResolvedValue({ data: { id: 'i', key: 'k' } } as never);
    const { add, images } = useAttachedImages();
    await add(createFile(4_194_305));
    expect(images.value).toEqual([]);
    for (let i = 0; i < 4; i++) await add(createFile(4_194_304));
    expect(images.value).toHaveLength(3);
    expect(upload).toHaveBeenCalledTimes(3);
    expect(showErrorMessage).toHaveBeenCalledTimes(2);

    upload.mockRejectedValue(new Error('offline'));
    const other = useAttachedImages();
    void other.add(createFile());
    await expect(other.getImageIds()).rejects.toThrow('offline');
    expect(other.images.value).toEqual([]);
    expect(await other.getImageIds()).toEqual([]);
  });
});
