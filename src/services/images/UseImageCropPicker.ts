import { cropPhoto, pickPhotos, type Photo } from '@/platform/photos';
import { sizeOfBase64 } from '@/utils/base64';
import { pickedImageOf } from './ImageUtils';
import { showPickFailure, showUnlessCancelled } from './pickFailure';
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
const acceptedTypes = ['image/jpeg', 'image/png', 'image/jpg'];

/** Picks and crops photos as the options say. A plain function: it keeps nothing between calls. */
export function UseImageCropPicker(options: ImageCropPickerOptions = {}) {
  const { width, height, sizeLimitinMB = Infinity, hasSizeLimit = false, freeStyleCropEnabled = false, multiple = false } = options;
  const frame = { width, height, freeStyleCropEnabled };

  const crop = async ({ path }: Pick<Photo, 'path'>) => pickedImageOf(await cropPhoto(path, { ...frame, quality: 0.8 }));
  /** Opens the cropper on a picked photo. The user may back out: that is a rejection too. */
  const launchImageCropper = (photo: Pick<Photo, 'path'>): Promise<PickedImage> => crop(photo).catch(showUnlessCancelled);

  async function pick(hasCropping: boolean): Promise<PickedImage[] | undefined> {
    const photos = await pickPhotos({ ...frame, limit: multiple ? MOST_PHOTOS : 1, cropping: hasCropping && !multiple });
    if (!photos) return undefined;
    // Some libraries don't know how large a photo is.
    if (hasSizeLimit && photos.some(({ size, data }) => (size || sizeOfBase64(data ?? '')) / 1e6 > sizeLimitinMB)) throw new Error('INVALID_IMAGE_SIZE');
    if (photos.some(({ mime }) => !acceptedTypes.includes(mime))) throw new Error('INVALID_IMAGE_TYPE');
    if (!hasCropping || !multiple) return photos.map(pickedImageOf);
    const cropped: PickedImage[] = [];
    for (const photo of photos) cropped.push(await crop(photo));
    return cropped;
  }

  /** Resolves with the photos in the order in which they were picked; a failure is shown before it is passed on. */
  async function launchImagePicker(hasCropping = true): Promise<PickedImage[] | undefined> {
    try {
      return await pick(hasCropping);
    } catch (failure) {
      showPickFailure(failure, options.sizeLimitinMB);
      throw failure;
    }
  }

  return { launchImagePicker, launchImageCropper };
}
