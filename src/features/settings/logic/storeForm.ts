import { object, string } from 'yup';
import { textOf } from '@/utils/answer';
import type { StoreInfo } from '@/state/settings/types';
import type { StoreInformation } from '../types';
import { readStoreInformation } from './storeInformation';

/** A picture that was picked and not uploaded yet. */
interface PickedLogo {
  uri: string;
  base64: string;
}
export type StoreFormValues = StoreInformation & { logo: PickedLogo | null };

export const storeFormValues = (store?: StoreInfo): StoreFormValues => ({ ...readStoreInformation(store), logo: null });

/** With the country's code, with a zero before it, or with neither. */
const isPhoneWhole = (phone: string) => phone.length === (phone.startsWith('0') ? 11 : phone.startsWith('+') ? 14 : 10);

export const storeSchema = object({
  name: string().trim().required('Please enter a name for your business'),
  country: string().required('Please select a country'),
  business_sector: string().required('Please select a business sector'),
  state: string().required('Please select a state'),
  phone: string()
    .required('Please enter your phone number')
    .test('whole', 'Please enter a valid phone number', (phone) => isPhoneWhole(phone)),
  currency: string().required('Please select a currency'),
});

const hasAddress = (logo: string) => logo.includes('https://');
/** What is shown as the shop's logo: its record may hold only the end of the address. */
export const logoAddressOf = ({ logo, logo_url }: StoreInfo) => {
  const path = textOf(logo);
  return (hasAddress(path) ? path : path && textOf(logo_url)) || undefined;
};
/** Such a logo counts as a change: the form is saved also as it was opened. */
export const isLogoRelative = ({ logo }: StoreInfo) => textOf(logo) !== '' && !hasAddress(textOf(logo));
