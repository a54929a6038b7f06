import { TurboModuleRegistry } from 'react-native';
import { Colors } from '@/theme';

/** A photo as the library or its cropper hands it over. */
export interface Photo {
  /** The address of the file on the device. */
  path: string;
  /** The content, as base64 text. */
  data?: string | null;
  mime: string;
  /** In bytes. */
  size: number;
  width: number;
  height: number;
  filename?: string;
}

export interface PhotoOptions {
  /** The crop frame, which is also the largest size in which a photo comes back. */
  width?: number;
  height?: number;
  /** The user may change the frame's proportions. */
  freeStyleCropEnabled?: boolean;
  /** From 0 to 1, the best. */
  quality?: number;
}

export interface PickOptions extends PhotoOptions {
  /** More than one photo to pick at most. */
  limit?: number;
  /** One photo can be cropped before it comes back. */
  cropping?: boolean;
}

/** A build may lack the picker's native part. Its module would then end the app as soon as it is loaded. */
async function loadPicker() {
  return TurboModuleRegistry.get('RNCImageCropPicker') ? (await import('react-native-image-crop-picker')).default : undefined;
}

const settingsFor = ({ width, height, freeStyleCropEnabled = false, quality }: PhotoOptions) => ({
  mediaType: 'photo' as const,
  includeBase64: true,
  freeStyleCropEnabled,
  // The picker squeezes what was cropped into exactly this frame: a freely shaped picture would come back distorted.
  ...(freeStyleCropEnabled ? undefined : { width, height }),
  compressImageMaxWidth: width,
  compressImageMaxHeight: height,
  compressImageQuality: quality,
  cropperActiveWidgetColor: Colors.primary,
});

/** Lets the user pick from the photo library. Rejects with a `code` when they back out or there is no access; without a picker, gives nothing. */
export async function pickPhotos({ limit = 1, cropping = false, ...options }: PickOptions): Promise<Photo[] | undefined> {
  const picker = await loadPicker();
  if (!picker) return undefined;
  const picked: Photo | Photo[] = await picker.openPicker({ ...settingsFor(options), cropping, multiple: limit > 1, maxFiles: limit });
  return Array.isArray(picked) ? picked : [picked];
}

/** Opens the cropper on a photo that was picked before. Rejects like the picker. */
export async function cropPhoto(path: string, options: PhotoOptions): Promise<Photo> {
  const picker = await loadPicker();
  if (!picker) throw new Error('There is no cropper');
  return picker.openCropper({ ...settingsFor(options), path });
}

/** Removes the copy that the picker made of a photo, where nobody may find it later. */
export async function forgetPhoto(path: string): Promise<void> {
  await (await loadPicker())?.cleanSingle(path).catch(() => {});
}
