import { afterEach, expect, it, vi } from 'vitest';

import { savePicture } from '@/platform/savePicture';

afterEach(() => void vi.unstubAllGlobals());

it('downloads a picture in a browser, under a name with an ending', async () => {
  const names: string[] = [];
  const picture = new Blob(['x'], { type: 'image/jpeg' });
  vi.stubGlobal('fetch', () => Promise.resolve({ blob: () => Promise.resolve(picture) }));
  vi.stubGlobal('URL', { createObjectURL: () => 'blob:x', revokeObjectURL: vi.fn() });
  vi.spyOn(HTMLAnchorElement.prototype, 'click').mockImplementation(function (this: HTMLAnchorElement) {
    names.push(this.download);
  });
  await savePicture('https://img.example/a', 'chart');
  await savePicture('https://img.example/a', 'photo.png');
  expect(names).toEqual(['chart.jpeg', 'photo.png']);
});
