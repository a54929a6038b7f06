import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { NETWORK_ERROR_HANDLED } from '@/constants/values';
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
interface UploadFailure {
  success: false;
  error_type: string;
  analyticsExtras: string;
  /** The REST client has shown why. */
  isTold: boolean;
}
type UploadResult = { success: true; pickedImage: PickedImage; uploadedImage: UploadedImage } | UploadFailure;

const { ZAVLO_IMAGE_PICK_ERROR, ZAVLO_IMAGE_UPLOAD_ERROR, ZAVLO_IMAGE_UPLOAD_SUCCESS } = AnalyticsConstants;

function failed(event: string, property: 'error' | 'response', cause: unknown): UploadFailure {
  const text = failureText(cause);
  void trackEvent(event, { [property]: text });
  return { success: false, error_type: event, analyticsExtras: text, isTold: cause === NETWORK_ERROR_HANDLED || cause === false };
}

async function pickOne(): Promise<PickedImage> {
  const [image] = (await UseImageCropPicker().launchImagePicker(false)) ?? [];
  if (!image) throw new Error('Nothing was picked');
  return image;
}

/** Stores a picture, given as base64, on the back end for the time being. Never rejects. */
export async function uploadForNow(image: PickedImage['base64'], name: string): Promise<{ success: true; uploadedImage: UploadedImage } | UploadFailure> {
  try {
    const body = { name, image };
    const answer = await Request.post<{ success?: boolean; image?: UploadedImage }>({ path: 'media/upload/temp', body });
    if (!answer || answer.success !== true || !answer.image) return failed(ZAVLO_IMAGE_UPLOAD_ERROR, 'response', answer);
    void trackEvent(ZAVLO_IMAGE_UPLOAD_SUCCESS);
    return { success: true, uploadedImage: answer.image };
  } catch (failure) {
    return failed(ZAVLO_IMAGE_UPLOAD_ERROR, 'error', failure);
  }
}

/** Lets the user pick one photo and stores it on the back end for the time being. Never rejects. */
async function launchService({ imageName = `image_${Date.now()}`, imageExtension = '.jpg', setUploading }: UploadOptions = {}): Promise<UploadResult> {
  try {
    const pickedImage = await pickOne();
    setUploading?.(true);
    const result = await uploadForNow(pickedImage.base64, imageName + imageExtension);
    return result.success ? { ...result, pickedImage } : result;
  } catch (failure) {
    return failed(ZAVLO_IMAGE_PICK_ERROR, 'error', failure);
  } finally {
    setUploading?.(false);
  }
}

export const useStoreImagePickAndUploader = () => ({ launchService });
