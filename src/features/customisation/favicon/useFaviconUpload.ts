import { launchImagePicker } from '@/services/images/ImageUtils';
import { storePicture } from '@/services/images/media';
import { useOneAtATime } from '@/utils/hooks';
import { uploadFavicon } from '../api/requests';

/** Picks a favicon and stores it at once. `onUpload` gets its address; the website shows it after the next save. */
export function useFaviconUpload(onUpload: (address: string) => void) {
  const [alone, isUploading] = useOneAtATime();

  const upload = async (data: string) => {
    const request = uploadFavicon({ data, name: new Date().toTimeString() });
    const address = await storePicture(request, ({ success, image_url }) => (success ? image_url : undefined));
    if (address) onUpload(address);
  };
  const pick = async () => {
    // The picker has said by itself why there is nothing.
    const picked = await launchImagePicker({ width: 300, height: 300 }).catch(() => undefined);
    if (picked) await alone(() => upload(picked.base64 ?? ''));
  };
  return { pick, isUploading };
}
