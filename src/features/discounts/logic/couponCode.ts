import { stripSpaces } from '@/utils/text';

/** No 0, which reads like an O. */
const SIGNS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZ123456789';

/** Hands a code made at random to `onCode`; the back end says whether it is taken. */
export function generateCouponCode(onCode: (code: string) => void, length = 6): void {
  onCode(Array.from({ length }, () => SIGNS[Math.floor(Math.random() * SIGNS.length)]).join(''));
}

export const formatCouponCode = (text?: string) => stripSpaces(text);
