import { Linking } from 'react-native';
import { cropPhoto, pickPhotos, type Photo } from '@/platform/photos';
import { ShowFlashMessage } from '@/services/feedback';
import { pickedImageOf } from './ImageUtils';
import type { PickedImage } from './types';

export interface ImageCropPickerOptions {
  width?: number;
  height?: number;
  /** In millions of bytes; it counts with `hasSizeLimit` only. */
  sizeLimitinMB?: number;
  hasSizeLimit?: boolean;
  freeStyleCropEnabled?: boolean;
  multiple?: boolean;
}

const MOST_PHOTOS = 20;
const SETTINGS_DELAY_MS = 1000;
const acceptedTypes = ['image/jpeg', 'image/png', 'image/jpg'];

function showFailure(failure: unknown, limit?: number) {
  const { code, message } = (failure ?? {}) as { code?: string; message?: string };
  const reason = code ?? message ?? '';
  const texts: Record<string, string | undefined> = {
    INVALID_IMAGE_SIZE: `file size is more than ${limit} MB`,
    INVALID_IMAGE_TYPE: 'invalid image type',
    E_NO_LIBRARY_PERMISSION: 'You need to grant Zavlo access to your photos.',
    E_PICKER_CANCELLED: 'You cancelled the file upload',
  };
  ShowFlashMessage({ message: texts[reason] ?? 'file upload failed', type: 'danger', icon: 'danger' });
  // Time enough to read why.
  if (reason === 'E_NO_LIBRARY_PERMISSION') setTimeout(() => { void Linking.openSettings(); }, SETTINGS_DELAY_MS);
}

/** Picks and crops photos as the options say. A plain function: it keeps nothing between calls. */
export function UseImageCropPicker(options: ImageCropPickerOptions = {}) {
  const { width, height, sizeLimitinMB = Infinity, hasSizeLimit = false, freeStyleCropEnabled = false, multiple = false } = options;
  const frame = { width, height, freeStyleCropEnabled };

  /** Opens the cropper on a picked photo. The user may back out: that is a rejection, without a banner. */
  async function launchImageCropper({ path }: Pick<Photo, 'path'>): Promise<PickedImage> {
    return pickedImageOf(await cropPhoto(path, { ...frame, quality: 0.8 }));
  }

  async function pick(hasCropping: boolean): Promise<PickedImage[] | undefined> {
    const photos = await pickPhotos({ ...frame, limit: multiple ? MOST_PHOTOS : 1, cropping: hasCropping && !multiple });
    if (!photos) return undefined;
    if (hasSizeLimit && photos.some(({ size }) => size / 1e6 > sizeLimitinMB)) throw new Error('INVALID_IMAGE_SIZE');
    if (photos.some(({ mime }) => !acceptedTypes.includes(mime))) throw new Error('INVALID_IMAGE_TYPE');
    if (!hasCropping || !multiple) return photos.map(pickedImageOf);
    const cropped: PickedImage[] = [];
    for (const photo of photos) cropped.push(await launchImageCropper(photo));
    return cropped;
  }

  /** Resolves with the photos in the order in which they were picked; a failure is shown before it is passed on. */
  async function launchImagePicker(hasCropping = true): Promise<PickedImage[] | undefined> {
    try {
      return await pick(hasCropping);
    } catch (failure) {
      showFailure(failure, options.sizeLimitinMB);
      throw failure;
    }
  }

  return { launchImagePicker, launchImageCropper };
}
