import type { Photo } from '@/platform/photos';

/** A picked photo as the app hands it on: the picker's own fields, and these. */
export interface PickedImage extends Photo {
  base64: Photo['data'];
  /** The address of the file on the device. */
  uri: string;
  cancelled: false;
  type: 'image';
}

/** A picture that the back end has stored. Its other fields are kept as they came. */
export interface UploadedImage {
  /** Of the stored file; the way to delete it. */
  name: string;
  /** Where the full picture lies, below the address of the file bucket. */
  path?: string;
  thumbnail_path?: string | null;
  /** A whole address, shown before all others: of the picked file, or of a picture that lies elsewhere. */
  local?: string;
}
