import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { NETWORK_ERROR_HANDLED } from '@/constants/values';
import { trackEvent } from '@/services/analytics';
import { showToast } from '@/services/feedback';
import { failureText } from '@/services/images/failureText';
import { launchImagePicker } from '@/services/images/ImageUtils';
import { useOneAtATime } from '@/utils/hooks';
import { uploadFavicon } from '../api/requests';

const { ZAVLO_IMAGE_UPLOAD_ERROR } = AnalyticsConstants;
const sorry = () => showToast('Uploading image failed. Please try again');
/** The event log takes no longer text of a failure. */
const LONGEST = 100;

/** Picks a favicon and stores it at once. `onUpload` gets its address; the website shows it after the next save. */
export function useFaviconUpload(onUpload: (address: string) => void) {
  const [alone, isUploading] = useOneAtATime();

  const upload = async (data: string) => {
    try {
      const answer = await uploadFavicon({ data, name: new Date().toTimeString() });
      // Without its address there is nothing to show.
      if (answer?.success && answer.image_url) return onUpload(answer.image_url);
      void trackEvent(ZAVLO_IMAGE_UPLOAD_ERROR, { response: failureText(answer) });
      return sorry();
    } catch (failure) {
      void trackEvent(ZAVLO_IMAGE_UPLOAD_ERROR, { error: failureText(failure).slice(0, LONGEST) });
      return failure === NETWORK_ERROR_HANDLED ? undefined : sorry();
    }
  };
  const pick = async () => {
    // The picker has said by itself why there is nothing.
    const picked = await launchImagePicker({ width: 300, height: 300 }).catch(() => undefined);
    if (picked) await alone(() => upload(picked.base64 ?? ''));
  };
  return { pick, isUploading };
}
