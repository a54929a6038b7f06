import { renderHook } from '@testing-library/react-native';
import { NETWORK_ERROR_HANDLED } from '@/constants/values';
import { pickPhotos } from '@/platform/photos';
import { Request } from '@/services/rest';
import { useStoreImagePickAndUploader } from './useStoreImagePickAndUploader';

jest.mock('@/platform/photos');
const photo = { path: 'file:///a.png', data: 'QQ==', mime: 'image/png', size: 1, width: 1, height: 1 };
const post = jest.spyOn(Request, 'post');
const { launchService } = renderHook(useStoreImagePickAndUploader).result.current;

beforeEach(() => {
  post.mockReset();
  jest.mocked(pickPhotos).mockReset().mockResolvedValue([photo]);
});

test('stores the picked photo under the wanted name', async () => {
  post.mockResolvedValue({ success: true, image: { path: '/tmp/a.jpg' } });
  const setUploading = jest.fn();
  await expect(launchService({ imageName: 'a', setUploading })).resolves.toMatchObject({
    success: true,
    pickedImage: { uri: 'file:///a.png' },
    uploadedImage: { path: '/tmp/a.jpg' },
  });
  expect(post).toHaveBeenCalledWith({ path: 'media/upload/temp', body: { name: 'a.jpg', image: 'QQ==' } });
  expect(setUploading.mock.calls).toEqual([[true], [false]]);
});

const refused = 'zavlo_image_upload_error';
test.each<[string, () => unknown, object]>([
  ['the back end refuses', () => post.mockResolvedValue({ success: false }), { error_type: refused, analyticsExtras: '{"success":false}' }],
  ['the session had expired', () => post.mockResolvedValue(false), { error_type: refused, isTold: true }],
  ['the stored picture is missing', () => post.mockResolvedValue({ success: true }), { error_type: refused }],
  ['there is no answer', () => post.mockResolvedValue(undefined), { error_type: refused }],
  ['the network fails', () => post.mockRejectedValue(NETWORK_ERROR_HANDLED), { error_type: refused, analyticsExtras: `"${NETWORK_ERROR_HANDLED}"` }],
  [
    'the user backs out',
    () => jest.mocked(pickPhotos).mockRejectedValue({ code: 'E_PICKER_CANCELLED' }),
    { error_type: 'zavlo_image_pick_error', analyticsExtras: '{"code":"E_PICKER_CANCELLED"}' },
  ],
  ['the phone has no picker', () => jest.mocked(pickPhotos).mockResolvedValue(undefined), { error_type: 'zavlo_image_pick_error' }],
])('gives a failure when %s', async (_, arrange, result) => {
  arrange();
  const setUploading = jest.fn();
  await expect(launchService({ setUploading })).resolves.toMatchObject({ success: false, ...result });
  expect(setUploading).toHaveBeenLastCalledWith(false);
});
