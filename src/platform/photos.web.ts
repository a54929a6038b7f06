import type { Photo, PhotoOptions, PickOptions } from './photos';

const failure = (code: string) => Object.assign(new Error(code), { code });

function chooseFiles(multiple: boolean): Promise<File[]> {
  const input = document.createElement('input');
  Object.assign(input, { type: 'file', accept: 'image/*', multiple });
  return new Promise((resolve, reject) => {
    input.onchange = () => resolve([...(input.files ?? [])]);
    input.oncancel = () => reject(failure('E_PICKER_CANCELLED'));
    input.click();
  });
}

/** As base64 text. */
export const contentOf = (file: Blob) =>
  new Promise<string>((resolve) => {
    const reader = new FileReader();
    reader.onload = () => resolve((reader.result as string).replace(/^.*,/, ''));
    reader.readAsDataURL(file);
  });

/** Uploads are named after the end of the address, as on a phone. A browser leaves out what follows the "#" when it looks for the picture. */
const addressOf = (file: Blob) => `${URL.createObjectURL(file)}#photo.${file.type.split('/').pop()}`;

const photoOf = async (file: Blob, width: number, height: number, filename?: string): Promise<Photo> => ({
  path: addressOf(file),
  data: await contentOf(file),
  mime: file.type,
  size: file.size,
  width,
  height,
  filename,
});

/** Draws the middle of the picture over the whole canvas. What is see-through gets a white ground: in a JPEG it would be black. */
export function drawMiddle(canvas: HTMLCanvasElement, picture: ImageBitmap | HTMLCanvasElement) {
  const { width, height } = canvas;
  const scale = Math.max(width / picture.width, height / picture.height);
  const [across, down] = [picture.width * scale, picture.height * scale];
  const drawing = canvas.getContext('2d')!;
  drawing.fillStyle = 'white';
  drawing.fillRect(0, 0, width, height);
  drawing.drawImage(picture, (width - across) / 2, (height - down) / 2, across, down);
}

/** The picture in the proportions of the result. */
async function redraw(picture: ImageBitmap, width: number, height: number, quality?: number): Promise<Photo> {
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  drawMiddle(canvas, picture);
  const file = await new Promise<Blob | null>((resolve) => {
    canvas.toBlob(resolve, 'image/jpeg', quality);
  });
  if (!file) throw failure('E_NO_IMAGE_DATA_FOUND');
  return photoOf(file, width, height);
}

/** A browser has no cropper: the middle is cut out where the frame is fixed, and a free frame takes the whole picture. */
async function prepare(file: Blob, { width, height, freeStyleCropEnabled, quality }: PhotoOptions, cropping: boolean, filename?: string): Promise<Photo> {
  const picture = await createImageBitmap(file).catch(() => {
    throw failure('E_NO_IMAGE_DATA_FOUND');
  });
  if (cropping && width && height && !freeStyleCropEnabled) return { ...(await redraw(picture, width, height, quality)), filename };
  const scale = Math.min(1, (width ?? Infinity) / picture.width, (height ?? Infinity) / picture.height);
  if (scale === 1) return photoOf(file, picture.width, picture.height, filename);
  return { ...(await redraw(picture, Math.round(picture.width * scale), Math.round(picture.height * scale), quality)), filename };
}

export async function pickPhotos({ limit = 1, cropping = false, ...options }: PickOptions): Promise<Photo[] | undefined> {
  const files = await chooseFiles(limit > 1);
  return Promise.all(files.slice(0, limit).map((file) => prepare(file, options, cropping, file.name)));
}

export async function cropPhoto(path: string, options: PhotoOptions): Promise<Photo> {
  return prepare(await (await fetch(path)).blob(), options, true);
}

export const forgetPhoto = async (path: string) => URL.revokeObjectURL(path.replace(/#.*/, ''));
