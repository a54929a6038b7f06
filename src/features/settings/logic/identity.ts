import { mixed, string } from 'yup';
import type { AccountInfo } from '@/state/settings/types';
import { getApiDateFormat, readDate } from '@/utils/date';

/** Who the user is, as its fields hold it. */
export interface Identity {
  first_name: string;
  middle_name: string;
  last_name: string;
  /** As the back end wrote it, until another day is picked. */
  date_of_birth: Date | string | null;
}

export const identityOf = ({ first_name = '', middle_name = '', last_name = '', date_of_birth = null }: AccountInfo = {}): Identity => ({
  first_name,
  middle_name,
  last_name,
  date_of_birth,
});

export const isDateKnown = (date: Identity['date_of_birth']) => Boolean(date) && readDate(date).isValid();
/** Empty for none, and for one that can't be read. */
export const shownDate = (date: Identity['date_of_birth']) => (isDateKnown(date) ? getApiDateFormat(date) : '');

const name = string().trim().required('Please enter your name');
export const nameRules = { first_name: name, last_name: name };
export const dateRule = mixed<Date | string>()
  .nullable()
  .test('readable', 'Please select your date of birth again', (date) => !date || isDateKnown(date));

/** A picked day goes out as it was on the phone's calendar: in universal time it would be the day before. */
export const identityRequest = <Values extends Identity>(identity: Values) => ({
  ...identity,
  date_of_birth: identity.date_of_birth instanceof Date ? getApiDateFormat(identity.date_of_birth, 1) : identity.date_of_birth,
});
