/*
 * Holds the rules for the registration details, their empty start values and the reduction of the
 * three fields about the merchant's source to one. CreateAccount validates with the schema and
 * also casts with it, so the trimming here shapes what is sent.
 */
import { object, string } from 'yup';
import { emailRule } from '../../logic/rules';
import type { PendingRegistration } from '../../types';

/**
 * The pattern accepts an empty text, so a missing name gets the message of `missing` and not the
 * one about a valid name.
 */
const nameRule = (missing: string) =>
  string()
    .trim()
    .required(missing)
    .matches(/^[A-Za-z -]*$/, 'Please enter a valid name');

/** A Nigerian number without its country code, with the leading 0 or without. */
export const phoneRule = string()
  .trim()
  .required('Please enter your phone number')
  .matches(/^(0\d{10}|[1-9]\d{9})$/, { name: 'is-valid-phone', message: 'Please enter a valid phone number', excludeEmptyString: true });

export const detailsSchema = object({
  first_name: nameRule('Please enter your first name'),
  surname: nameRule('Please enter your surname'),
  email: emailRule(),
  phone: phoneRule,
  hear_about_zavlo: string().required('Please let us know how you heard about Zavlo'),
  referral_code: string().when('hear_about_zavlo', {
    is: 'referral',
    // Asks for at least one letter or digit among spaces and hyphens: "A-12" passes, " - "
    // doesn't.
    then: (rule) => rule.required('Please enter the referral code').matches(/^[ -]*[A-Za-z0-9][A-Za-z0-9 -]*$/, 'Please enter a valid referral code'),
  }),
  others: string().when('hear_about_zavlo', {
    is: 'others',
    then: (rule) => rule.trim().required('Please specify how you found out about Zavlo'),
  }),
});

/**
 * Laid under the pending registration, so that a field it lacks starts as an empty string.
 */
export const noDetails = { first_name: '', surname: '', email: '', phone: '', hear_about_zavlo: '', referral_code: '', others: '' };
export type Details = PendingRegistration & typeof noDetails;

/** What the back end is to know of where the merchant comes from. */
export function referralOf({ hear_about_zavlo, referral_code, others }: Details) {
  // Text left in a field that is no longer chosen is ignored: with 'others' and "A friend" the
  // result is "A friend", whatever the referral code holds.
  if (hear_about_zavlo === 'referral') return referral_code;
  return hear_about_zavlo === 'others' ? others : hear_about_zavlo;
}
