import { describe, expect, it, vi } from 'vitest';

import { pickPhoto, requestPhotoAccess } from '@/platform/photoLibrary';

const camera = vi.hoisted(() => ({ checkPermissions: vi.fn(), requestPermissions: vi.fn(), getPhoto: vi.fn() }));
vi.mock('@capacitor/core', () => ({
  Capacitor: { isNativePlatform: () => true },
  registerPlugin: () => camera,
}));

describe('photos of a device', () => {
  it.each([
    ['granted', 'denied', true, 0],
    ['denied', 'granted', true, 1],
    ['denied', 'denied', false, 1],
  ])('with the permission %s, then %s', async (before, after, expected, requests) => {
    camera.checkPermissions.mockResolvedValue({ photos: before });
    camera.requestPermissions.mockReset().mockResolvedValue({ photos: after });
    expect(await requestPhotoAccess()).toBe(expected);
    expect(camera.requestPermissions).toHaveBeenCalledTimes(requests);
  });

  it('tells a change of mind from a failure', async () => {
    const photo = { dataUrl: 'data:image/png;base64,AA', format: 'png' };
    camera.getPhoto.mockResolvedValueOnce({ ...photo, saved: false });
    expect(await pickPhoto()).toEqual(photo);
    camera.getPhoto.mockRejectedValueOnce(new Error('User cancelled photos app'));
    expect(await pickPhoto()).toBeUndefined();
    camera.getPhoto.mockRejectedValueOnce(new Error('Unable to load the image'));
    await expect(pickPhoto()).rejects.toThrow('Unable to load');
  });
});
