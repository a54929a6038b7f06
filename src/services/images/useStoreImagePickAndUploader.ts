import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { trackEvent } from '@/services/analytics';
import { Request } from '@/services/rest';
import { failureText } from './failureText';
import type { PickedImage, UploadedImage } from './types';
import { UseImageCropPicker } from './UseImageCropPicker';

interface UploadOptions {
  imageName?: string;
  imageExtension?: string;
  setUploading?: (isUploading: boolean) => void;
}
export type UploadResult =
  | { success: true; pickedImage: PickedImage; uploadedImage: UploadedImage }
  | { success: false; error_type: string; analyticsExtras: string };

const { ZAVLO_IMAGE_PICK_ERROR, ZAVLO_IMAGE_UPLOAD_ERROR, ZAVLO_IMAGE_UPLOAD_SUCCESS } = AnalyticsConstants;

function failed(event: string, property: 'error' | 'response', cause: unknown): UploadResult {
  const text = failureText(cause);
  void trackEvent(event, { [property]: text });
  return { success: false, error_type: event, analyticsExtras: text };
}

async function pickOne(): Promise<PickedImage> {
  const [image] = await UseImageCropPicker().launchImagePicker(false) ?? [];
  if (!image) throw new Error('Nothing was picked');
  return image;
}

async function upload(pickedImage: PickedImage, name: string): Promise<UploadResult> {
  try {
    const body = { name, image: pickedImage.base64 };
    const answer = await Request.post<{ success?: boolean; image?: UploadedImage }>({ path: 'media/upload/temp', body });
    if (!answer || answer.success !== true || !answer.image) return failed(ZAVLO_IMAGE_UPLOAD_ERROR, 'response', answer);
    void trackEvent(ZAVLO_IMAGE_UPLOAD_SUCCESS);
    return { success: true, pickedImage, uploadedImage: answer.image };
  } catch (failure) {
    return failed(ZAVLO_IMAGE_UPLOAD_ERROR, 'error', failure);
  }
}

/** Lets the user pick one photo and stores it on the back end for the time being. Never rejects. */
async function launchService({ imageName = `image_${Date.now()}`, imageExtension = '.jpg', setUploading }: UploadOptions = {}): Promise<UploadResult> {
  try {
    const image = await pickOne();
    setUploading?.(true);
    return await upload(image, imageName + imageExtension);
  } catch (failure) {
    return failed(ZAVLO_IMAGE_PICK_ERROR, 'error', failure);
  } finally {
    setUploading?.(false);
  }
}

export const useStoreImagePickAndUploader = () => ({ launchService });
