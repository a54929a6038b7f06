/*
 * Drives the image tile through its buttons and checks what leaves it: requests, callbacks to the
 * parent, toasts and the calls recorded by `outside`. The photo picker and cropper are mocked and
 * the two request methods are spied on, while the upload and delete services between them do run.
 * Mocks, recorded calls and toasts are shared by the tests, so they are cleared before each one.
 * Tests that need an open selection begin with `pick`.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { OverlayHost } from '@/components/overlays/Overlay';
import { NETWORK_ERROR_HANDLED } from '@/constants/values';
import { outside } from '@/platform/outside/standIn';
import { cropPhoto, pickPhotos, type Photo } from '@/platform/photos';
import { toasts } from '@/services/feedback';
import { Request } from '@/services/rest';
import { noteTouch } from '@/utils/deeds';
import { ImagePicker, type ImagePickerProps } from './ImagePicker';

jest.mock('@/platform/photos');
const post = jest.spyOn(Request, 'post');
const remove = jest.spyOn(Request, 'delete');

/**
 * The name comes back in two places: as `local` in a reported result and within the request body.
 * That is how a test tells which photo went where.
 */
const photo = (name: string): Photo => ({ path: name, data: `data of ${name}`, mime: 'image/jpeg', size: 1, width: 1, height: 1 });
const stored = (name: string) => ({ success: true, image: { name, path: `/${name}`, id: 7 } });
const draw = (props: ImagePickerProps) =>
  render(
    <OverlayHost>
      <ImagePicker {...props} />
    </OverlayHost>,
  );
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const toastTexts = () => toasts.items().map(({ content }) => content);
/**
 * Takes the first argument of each recorded call, so an empty list also shows that nothing else
 * went outside.
 */
const events = () => outside.calls.map(({ args }) => args[0]);

beforeEach(() => {
  // A reset drops the prepared answers along with the recorded calls: a test that reaches a
  // request must set its own answer first.
  for (const mock of [post, remove, jest.mocked(pickPhotos), jest.mocked(cropPhoto)]) mock.mockReset();
  outside.reset();
  for (const toast of toasts.items()) toasts.remove(toast);
});

/** Picks photos with the tile that takes several. */
async function pick(names: string[], props: ImagePickerProps = {}) {
  jest.mocked(pickPhotos).mockResolvedValue(names.map(photo));
  draw({ mode: 'pick', label: 'Add', multiple: true, ...props });
  press('Add');
  // The upload button belongs to the preview, so once it is found the selection is open and the
  // caller can press at once.
  await screen.findByRole('button', { name: 'Upload Image' });
}

test('stores the selected photos one after the other and reports those that were taken; the others can be tried again', async () => {
  // Holds the resolver of each request. A request stays open until the test answers it, which
  // makes the order of the uploads visible.
  const answers: ((answer: object) => void)[] = [];
  post.mockImplementation(
    () =>
      new Promise((resolve) => {
        answers.push(resolve as never);
      }),
  );
  const setResult = jest.fn();
  const setUploadingStatus = jest.fn();
  await pick(['a', 'b', 'c'], { setResult, setUploadingStatus });
  press('Upload Image');
  expect(screen.getByText('Upload all 3 images?')).toBeTruthy();
  press('Upload Images');
  for (const [index, answer] of [stored('1'), { success: false }, stored('3')].entries()) {
    // The exact length proves that uploads don't overlap: while the first is unanswered there is 1
    // entry, where parallel uploads would give 3.
    await waitFor(() => expect(answers).toHaveLength(index + 1));
    expect(setUploadingStatus).toHaveBeenLastCalledWith(true);
    await act(async () => answers[index]?.(answer));
  }
  expect(post.mock.calls.map(([{ body }]) => body)).toEqual(['a', 'b', 'c'].map((name) => ({ name: 'product_name.jpg', image: `data of ${name}` })));
  // Three photos give three pairs of true and false, the failed one included.
  expect(setUploadingStatus.mock.calls.flat()).toEqual([true, false, true, false, true, false]);
  // One report for the whole selection, sent after the last answer. The refused photo is left out
  // and the order of the others is kept.
  expect(setResult.mock.calls).toEqual([
    [
      [
        { name: '1', path: '/1', id: 7, local: 'a' },
        { name: '3', path: '/3', id: 7, local: 'c' },
      ],
    ],
  ]);
  expect(toastTexts()).toEqual(['Uploading image failed. Please try again']);
  expect(events()).toEqual(['zavlo_image_upload_error']);
  // Only "b" is left in the preview, hence 1 of 1.
  expect(screen.getByRole('img', { name: 'Image 1 of 1' })).toBeTruthy();
  noteTouch({ x: 200, y: 400 });
  press('Upload Image');
  // With a single photo left no question comes up, so the press itself leads to the fourth
  // request.
  await waitFor(() => expect(answers).toHaveLength(4));
  await act(async () => answers[3]?.(stored('2')));
  // The second report holds just the retried photo; the parent has to add it to the two it already
  // got.
  expect(setResult.mock.calls[1]).toEqual([[{ name: '2', path: '/2', id: 7, local: 'b' }]]);
  await waitFor(() => expect(screen.queryByText('Upload Image')).toBeNull());
});

test('one photo is uploaded, or discarded, without a question', async () => {
  post.mockResolvedValue(false);
  const setResult = jest.fn();
  await pick(['a'], { setResult });
  press('Cancel');
  await waitFor(() => expect(screen.queryByText('Upload Image')).toBeNull());
  screen.unmount();
  await pick(['a'], { setResult });
  press('Upload Image');
  // One call with one argument, an empty list: the parent hears of the end of an upload even when
  // nothing was stored.
  await waitFor(() => expect(setResult.mock.calls).toEqual([[[]]]));
  // The count spans both rounds, so it also shows that the cancelled one sent nothing.
  expect(post).toHaveBeenCalledTimes(1);
});

test('a photo of the selection can be cropped, dropped or kept after all', async () => {
  await pick(['a', 'b', 'c']);
  press('Show image 3');
  // Backing out of the cropper arrives as a rejection. The preview must take it as "keep the
  // photo", so the label still says 3 of 3.
  jest.mocked(cropPhoto).mockRejectedValueOnce({ code: 'E_PICKER_CANCELLED' });
  press('Crop');
  expect(await screen.findByRole('img', { name: 'Image 3 of 3' })).toBeTruthy();
  // Drops the last photo while it is the one on show: position 2 no longer exists among two
  // photos, so the view falls back to position 1, "Image 2 of 2".
  press('Remove image 3');
  expect(screen.getByRole('img', { name: 'Image 2 of 2' })).toBeTruthy();
  press('Cancel');
  // Two photos are still selected, so Cancel only opened the question and this press answers it.
  press('Discard Changes');
  await waitFor(() => expect(screen.queryByText('Upload Image')).toBeNull());
  expect(post).not.toHaveBeenCalled();
});

test('a pick that gives nothing leaves the tile as it was', async () => {
  jest.mocked(pickPhotos).mockResolvedValue(undefined);
  const setResult = jest.fn();
  draw({ mode: 'pick', label: 'Add', setResult });
  await act(async () => press('Add'));
  expect(setResult).not.toHaveBeenCalled();
  expect(screen.getByText('Add')).toBeTruthy();
});

const failed = 'Failed to remove. Please try again';
// Each row prepares one outcome of the request and names what must follow. A network error that
// was already shown gives no second toast, yet the image stays as in the other failures.
test.each<[string, () => unknown, { isRemoved: boolean; toast?: string }]>([
  ['done', () => remove.mockResolvedValue({ success: true }), { isRemoved: true }],
  ['not answered', () => remove.mockResolvedValue(undefined), { isRemoved: false, toast: failed }],
  ['refused', () => remove.mockRejectedValue({ status: 404 }), { isRemoved: false, toast: failed }],
  ['cut off, which was shown', () => remove.mockRejectedValue(NETWORK_ERROR_HANDLED), { isRemoved: false }],
])('removal that is %s', async (_, arrange, { isRemoved, toast }) => {
  arrange();
  const removeImage = jest.fn();
  const setRemovingStatus = jest.fn();
  draw({ mode: 'view', image: { name: 'uploads/a.jpg', path: '/a.jpg' }, removeImage, setRemovingStatus });
  press('Remove image');
  // The pair is the same for all four outcomes: a failed removal must not leave the parent
  // waiting.
  await waitFor(() => expect(setRemovingStatus.mock.calls).toEqual([[true], [false]]));
  expect(remove).toHaveBeenCalledWith({ path: 'media/uploads/a.jpg' });
  expect(removeImage).toHaveBeenCalledTimes(isRemoved ? 1 : 0);
  expect(toastTexts()).toEqual(toast ? [toast] : []);
  // The event is recorded for each failure, also for the one without a toast.
  expect(events()).toEqual(isRemoved ? [] : ['zavlo_image_remove_error']);
});

test('a local removal sends nothing; a tile to look at opens its picture', async () => {
  const removeImage = jest.fn();
  draw({ mode: 'view', image: { name: 'a.jpg', local: 'https://files.example/a.jpg' }, removeImage, deleteLocally: true });
  press('Remove image');
  // Checked without waiting, because a local removal calls the parent before anything asynchronous
  // happens.
  expect(removeImage).toHaveBeenCalledTimes(1);
  expect(remove).not.toHaveBeenCalled();
  press('View image');
  expect(screen.getByRole('img', { name: 'Image' })).toBeTruthy();
  press('Close');
  // Waits for the picture to go, since closing need not be finished when the press returns.
  await waitFor(() => expect(screen.queryByRole('img', { name: 'Image' })).toBeNull());
});
