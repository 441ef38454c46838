import { beforeEach, expect, it, vi } from 'vitest';

import { pickPhoto } from '@/platform/photoLibrary';

const camera = vi.hoisted(() => ({ checkPermissions: vi.fn(), requestPermissions: vi.fn(), getPhoto: vi.fn() }));
vi.mock('@capacitor/core', () => ({
  Capacitor: { isNativePlatform: () => true },
  registerPlugin: () => camera,
}));

const photo = { dataUrl: 'data:image/png;base64,AA', format: 'png' };

beforeEach(() => {
  vi.clearAllMocks();
  camera.checkPermissions.mockResolvedValue({ photos: 'granted' });
  camera.getPhoto.mockResolvedValue({ ...photo, saved: false });
});

it('asks again whoever has refused his photos', async () => {
  expect(await pickPhoto()).toEqual(photo);
  expect(camera.requestPermissions).not.toHaveBeenCalled();
  camera.checkPermissions.mockResolvedValue({ photos: 'denied' });
  camera.requestPermissions.mockResolvedValueOnce({ photos: 'granted' }).mockResolvedValue({ photos: 'denied' });
  expect(await pickPhoto()).toEqual(photo);
  await expect(pickPhoto()).rejects.toMatchObject({ source: 'photos' });
});

it('tells a change of mind and a refusal from a failure', async () => {
  camera.getPhoto.mockRejectedValueOnce(new Error('User cancelled photos app'));
  expect(await pickPhoto()).toBeUndefined();
  for (const source of ['camera', 'photos']) {
    camera.getPhoto.mockRejectedValueOnce(new Error(`User denied access to ${source}`));
    await expect(pickPhoto()).rejects.toMatchObject({ source });
  }
  camera.getPhoto.mockRejectedValueOnce(new Error('Unable to load the image'));
  await expect(pickPhoto()).rejects.toThrow('Unable to load');
});
