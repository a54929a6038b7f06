import type { Certificate } from '../types';

const MEGABYTE = 1e6;

/** Rounded up, like the limit that it is held against. */
const sizeText = (size: number) => (size < MEGABYTE ? `${Math.ceil(size / 1000)} kb` : `${Math.ceil(size / MEGABYTE)} mb`);

export const certificateText = ({ filename, mime, size }: Certificate) => `${filename || mime} - ${sizeText(size)}`;
export const isPhoto = ({ mime }: Certificate) => mime.toLowerCase().startsWith('image');
/** As the back end takes it: not quite a data address. */
export const documentOf = ({ mime, base64 }: Certificate) => `${mime};base64,${base64}`;
