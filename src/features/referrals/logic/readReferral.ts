/*
 * Turns a raw referral into the texts and the pending flag that a row needs.
 */
import { reader, textOf } from '@/utils/answer';
import { parseApiDateToLocalFormat, readDate } from '@/utils/date';
import { capitalizeWord, makeLowerCase } from '@/utils/text';

export const readReferral = reader((referral) => {
  // The names on the left must keep the order of the array on the right.
  const [name, phone, made, status] = [referral.name, referral.phone, referral.created_at, referral.status].map(textOf);
  // For example, "ada lace" becomes "Ada Lace", a phone "0805" without a name stands alone with no
  // separator, and a date such as "soon" is left blank.
  return {
    title: textOf(referral.referral_name).split(' ').map(capitalizeWord).join(' '),
    status: capitalizeWord(status),
    isPending: makeLowerCase(status) === 'pending',
    contact: [name, phone].filter(Boolean).join(' | '),
    date: made && readDate(made).isValid() ? parseApiDateToLocalFormat(made) : '',
  };
});
