import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { NETWORK_ERROR_HANDLED } from '@/constants/values';
import { trackEvent } from '@/services/analytics';
import { showToast } from '@/services/feedback';
import { Request, type RequestAnswer } from '@/services/rest';
import { failureText } from './failureText';
import type { PickedImage, UploadedImage } from './types';

interface MediaAnswer {
  success?: boolean;
  image?: UploadedImage;
}
interface Failure {
  event: string;
  message: string;
  longestText?: number;
}

/** Gives what `resultOf` finds in the answer; why there is nothing is shown and counted here. */
async function attempt<Answer, Result>(
  request: Promise<RequestAnswer<Answer> | null>,
  { event, message, longestText }: Failure,
  resultOf: (answer: Answer) => Result | undefined,
): Promise<Result | undefined> {
  try {
    const answer = await request;
    // The session had ended, of which the merchant has read.
    if (answer === false) return undefined;
    const result = answer ? resultOf(answer) : undefined;
    if (result) return result;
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

/** For any request that stores a picture: gives what `resultOf` finds in its answer, and tells by itself why there is nothing. */
export const storePicture = <Answer, Result>(request: Promise<RequestAnswer<Answer> | null>, resultOf: (answer: Answer) => Result | undefined) =>
  attempt(request, uploadFailure, resultOf);

/** Stores one photo. The back end takes the same name for every one and gives each its own. */
export async function uploadImage({ base64, uri }: PickedImage): Promise<UploadedImage | undefined> {
  const body = { name: 'product_name.jpg', image: base64 };
  return storePicture(Request.post<MediaAnswer>({ path: 'media/upload', body }), ({ success, image }) =>
    success === true && image ? { ...image, local: uri } : undefined,
  );
}

/** Stored names may hold a slash: they go as they are. */
export async function deleteImage({ name }: UploadedImage): Promise<boolean> {
  return Boolean(await attempt(Request.delete<MediaAnswer>({ path: `media/${name}` }), removeFailure, ({ success }) => success === true));
}
