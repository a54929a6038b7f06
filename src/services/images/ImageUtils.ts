import { pickPhotos, type Photo } from '@/platform/photos';
import { showUnlessCancelled } from './pickFailure';
import type { PickedImage } from './types';

export const pickedImageOf = (photo: Photo): PickedImage => ({ ...photo, base64: photo.data, cancelled: false, uri: photo.path, type: 'image' });

interface ImagePickerOptions {
  width?: number;
  height?: number;
  freeStyleCropEnabled?: boolean;
  /** Whether the photo is cropped before it comes back. */
  needsEditing?: boolean;
}

/** Lets the user pick one photo. Why there is none is said here, and the rejection needs no further word. */
export async function launchImagePicker({ needsEditing = true, ...frame }: ImagePickerOptions = {}): Promise<PickedImage | undefined> {
  const photos = await pickPhotos({ ...frame, cropping: needsEditing, quality: 0.8 }).catch(showUnlessCancelled);
  return photos?.map(pickedImageOf)[0];
}
