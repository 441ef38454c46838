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

  it('hold it up until all are there; a removed one neither does so nor comes back', async () => {
    const ends: [(answer: never) => void, (error: Error) => void][] = [];
    upload.mockImplementation(() => new Promise<never>((...end) => ends.push(end)));
    const answer = (index: number) => ends[index]?.[0]({ data: { id: `i${index}`, key: 'k' } } as never);
    const { images, isUploading, add, remove, getUploaded } = useAttachedImages();
    const removeFirst = () => images.value.slice(0, 1).forEach(remove);
    const additions = [1, 2, 3].map(() => add(createFile()));
    removeFirst();
    additions.push(add(createFile()));
    answer(3);
    answer(2);
    await Promise.all(additions.slice(2));
    expect(isUploading.value).toBe(true);
    removeFirst();
    expect(isUploading.value).toBe(false);
    answer(0);
    ends[1]?.[1](new Error('offline'));
    await Promise.all(additions);
    expect(getUploaded().map(({ imageId }) => imageId)).toEqual(['i2', 'i3']);
    expect(showErrorMessage).not.toHaveBeenCalled();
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
    await other.add(createFile());
    expect(other.images.value).toEqual([]);
    expect(showErrorMessage).toHaveBeenCalledTimes(3);
  });
});
