import { Linking } from 'react-native';
import { cropPhoto, pickPhotos, type Photo } from '@/platform/photos';
import { banners } from '@/services/feedback';
import { launchImagePicker } from './ImageUtils';
import { UseImageCropPicker, type ImageCropPickerOptions } from './UseImageCropPicker';

jest.mock('@/platform/photos');
const pick = jest.mocked(pickPhotos);
const crop = jest.mocked(cropPhoto);

const photo = (changes: Partial<Photo> = {}): Photo => ({
  path: 'file:///a.jpg',
  data: 'QQ==',
  mime: 'image/jpeg',
  size: 1000,
  width: 4,
  height: 3,
  ...changes,
});
const messages = () => banners.items().map(({ message }) => message);

beforeEach(() => {
  jest.resetAllMocks();
  for (const banner of banners.items()) banners.remove(banner);
});

const limit = { hasSizeLimit: true, sizeLimitinMB: 2 };
test.each<[string, ImageCropPickerOptions, Photo[], string]>([
  ['a byte too many', limit, [photo({ size: 2_000_001 })], 'file size is more than 2 MB'],
  ['another type', {}, [photo({ mime: 'image/gif' })], 'invalid image type'],
  [
    'the size of one before the type of another',
    { ...limit, multiple: true },
    [photo({ mime: 'image/gif' }), photo({ size: 3e6 })],
    'file size is more than 2 MB',
  ],
])('refuses %s', async (_, options, photos, message) => {
  pick.mockResolvedValue(photos);
  await expect(UseImageCropPicker(options).launchImagePicker()).rejects.toBeDefined();
  expect(messages()).toEqual([message]);
});

test.each([
  ['exactly the limit', limit, 2_000_000],
  ['any size without a limit', { sizeLimitinMB: 2 }, 9e9],
])('takes %s', async (_, options, size) => {
  pick.mockResolvedValue([photo({ size })]);
  await expect(UseImageCropPicker(options).launchImagePicker()).resolves.toMatchObject([
    { base64: 'QQ==', data: 'QQ==', uri: 'file:///a.jpg', cancelled: false, type: 'image', size },
  ]);
  expect(messages()).toEqual([]);
});

test.each([
  ['E_PICKER_CANCELLED', 'You cancelled the file upload', 0],
  ['E_NO_LIBRARY_PERMISSION', 'You need to grant Zavlo access to your photos.', 1],
  ['E_FAILED_TO_SHOW_PICKER', 'file upload failed', 0],
])('says what %s means, and passes it on', async (code, message, settingsOpened) => {
  jest.useFakeTimers();
  const openSettings = jest.spyOn(Linking, 'openSettings').mockResolvedValue();
  pick.mockRejectedValue({ code });
  await expect(UseImageCropPicker().launchImagePicker()).rejects.toEqual({ code });
  expect(messages()).toEqual([message]);
  jest.advanceTimersByTime(999);
  expect(openSettings).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(openSettings).toHaveBeenCalledTimes(settingsOpened);
  jest.useRealTimers();
});

test.each([
  ['the picker', () => launchImagePicker()],
  ['the cropper', () => UseImageCropPicker().launchImageCropper({ path: 'a' })],
])('%s says why a photo can’t be had, but nothing when the user backs out', async (_, launch) => {
  for (const code of ['E_PICKER_CANCELLED', 'E_NO_IMAGE_DATA_FOUND']) {
    pick.mockRejectedValue({ code });
    crop.mockRejectedValue({ code });
    await expect(launch()).rejects.toEqual({ code });
  }
  expect(messages()).toEqual(['file upload failed']);
});

test('several photos are cropped one after the other, each when the one before is done', async () => {
  const finish: ((cropped: Photo) => void)[] = [];
  pick.mockResolvedValue([photo({ path: 'a' }), photo({ path: 'b' })]);
  crop.mockImplementation(
    () =>
      new Promise((resolve) => {
        finish.push(resolve);
      }),
  );
  const picked = UseImageCropPicker({ multiple: true, width: 40, height: 30 }).launchImagePicker();
  await new Promise(setImmediate);
  expect(pick).toHaveBeenCalledWith(expect.objectContaining({ limit: 20, cropping: false }));
  expect(crop.mock.calls.map(([path]) => path)).toEqual(['a']);
  finish[0]?.(photo({ path: 'a2' }));
  await new Promise(setImmediate);
  finish[1]?.(photo({ path: 'b2' }));
  expect((await picked)?.map(({ uri }) => uri)).toEqual(['a2', 'b2']);
});
