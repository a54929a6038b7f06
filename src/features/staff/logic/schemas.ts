import { object, string } from 'yup';
import { PHONEREGEXP } from './invitation';

const notValid = 'Phone number is not valid';
const phone = (missing: string) => string().required(missing).min(11, notValid).matches(PHONEREGEXP, notValid);
const name = string().required('Name is required');
/** The space that a phone's keyboard puts after an address doesn't belong to it, and is not sent either. */
const email = string().trim().required('Email is required');
const label = string().required('Label is required');

/** Of somebody to invite. */
export const invitationSchema = object({
  role_label: label,
  full_name: name,
  email: email.email('Please enter a valid email address'),
  phone_number: phone('Phone number is required'),
});

/** Of somebody in the queue, who can be changed until the invitation is sent. */
export const queuedSchema = object({ full_name: name, email, phone_number: phone('phone number is required') });

/** Of somebody who works here, or is invited. */
export const memberSchema = object({ role: label, name, email, phone: phone(notValid) });
