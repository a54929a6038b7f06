import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { NETWORK_ERROR_HANDLED } from '@/constants/values';
import { trackEvent } from '@/services/analytics';
import { showToast } from '@/services/feedback';
import { Request, type RequestAnswer } from '@/services/rest';
import { failureText } from './failureText';
import type { PickedImage, UploadedImage } from './types';

interface MediaAnswer { success?: boolean; image: UploadedImage }
interface Failure { event: string; message: string; longestText?: number }

/** Gives nothing unless the back end said that it was done; why not is then shown and counted here. */
async function attempt(request: Promise<RequestAnswer<MediaAnswer>>, { event, message, longestText }: Failure): Promise<MediaAnswer | undefined> {
  try {
    const answer = await request;
    if (answer && answer.success === true) return answer;
    void trackEvent(event, { response: failureText(answer) });
    showToast(message);
  } catch (failure) {
    void trackEvent(event, { error: failureText(failure).slice(0, longestText) });
    if (failure !== NETWORK_ERROR_HANDLED) showToast(message);
  }
  return undefined;
}

const uploadFailure = { event: AnalyticsConstants.ZAVLO_IMAGE_UPLOAD_ERROR, message: 'Uploading image failed. Please try again', longestText: 100 };
const removeFailure = { event: AnalyticsConstants.ZAVLO_IMAGE_REMOVE_ERROR, message: 'Failed to remove. Please try again' };

/** Stores one photo. The back end takes the same name for every one and gives each its own. */
export async function uploadImage({ base64, uri }: PickedImage): Promise<UploadedImage | undefined> {
  const body = { name: 'product_name.jpg', image: base64 };
  const answer = await attempt(Request.post({ path: 'media/upload', body }), uploadFailure);
  return answer && { ...answer.image, local: uri };
}

/** Stored names may hold a slash: they go as they are. */
export async function deleteImage({ name }: UploadedImage): Promise<boolean> {
  return Boolean(await attempt(Request.delete({ path: `media/${name}` }), removeFailure));
}
