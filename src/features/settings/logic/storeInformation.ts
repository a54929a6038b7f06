import type { StoreInfo } from '@/state/settings/types';
import { flagOf, isRecord, reader, textOf } from '@/utils/answer';
import { formatPhoneNumber } from '@/utils/text';
import type { StoreInformation, StoreInformationRequest } from '../types';

const fieldsOf = (value: unknown) => (isRecord(value) ? value : {});
const yesOrNo = (value: unknown) => (flagOf(value) ? 'yes' : 'no');
/** What is missing stays missing. */
const givenText = (value: unknown) => textOf(value) || undefined;

/** The store's record as its form has it. */
export const readStoreInformation = reader((store): StoreInformation => {
  const address = fieldsOf(store.address);
  const meta = fieldsOf(store.meta);
  const { social } = fieldsOf(store.settings);
  return {
    business_name: textOf(store.business_name),
    name: textOf(store.name),
    subtitle: textOf(store.subtitle),
    business_sector: textOf(meta.business_sector),
    description: textOf(store.description),
    currency: textOf(store.currency) || 'NGN',
    phone: textOf(store.phone),
    instagram_handle: textOf(fieldsOf(social).instagram) || textOf(meta.instagram_handle),
    street: textOf(address.street),
    city: textOf(address.city),
    state: textOf(address.state),
    zip: textOf(address.zip),
    country: textOf(address.country) || 'Nigeria',
    new_business: yesOrNo(meta.new_business),
    staff_status: yesOrNo(meta.have_staff),
    physical_store: yesOrNo(meta.physical_store),
    orders_per_week: textOf(meta.orders_per_week),
    number_of_staff: givenText(meta.staff_number),
    number_of_stores: givenText(meta.number_of_stores),
  };
});

/** A number with the code of another country keeps it; all others are Nigerian. */
function internationalPhone(phone: string): string {
  const digits = phone.replace(/\D/g, '');
  return phone.startsWith('+') && !/^(0|234)/.test(digits) ? `+${digits}` : formatPhoneNumber(phone);
}

export const storeInformationRequest = (information: StoreInformation): StoreInformationRequest => ({
  ...information,
  phone: internationalPhone(information.phone),
  ...(information.business_sector && { business_category: information.business_sector }),
});

const given = <Fields extends object>(fields: Fields) =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== undefined)) as Partial<Fields>;
const asFlag = (answer: 'yes' | 'no' | undefined) => answer && (answer === 'yes' ? '1' : '0');

/** The store's record with what was saved laid over it. What was not sent stays. */
export function withStoreInformation(store: StoreInfo, sent: Partial<StoreInformationRequest>): StoreInfo {
  const {
    street,
    city,
    state,
    zip,
    country,
    business_sector,
    business_category: _sector,
    instagram_handle,
    orders_per_week,
    new_business,
    staff_status,
    physical_store,
    number_of_staff,
    number_of_stores,
    ...own
  } = sent;
  const meta = {
    business_sector,
    orders_per_week,
    instagram_handle,
    staff_number: number_of_staff,
    number_of_stores,
    new_business: asFlag(new_business),
    have_staff: asFlag(staff_status),
    physical_store: asFlag(physical_store),
  };
  return {
    ...store,
    ...given(own),
    address: { ...store.address, ...given({ street, city, state, zip, country }) },
    meta: { ...store.meta, ...given(meta) },
    settings: { ...store.settings, social: { ...store.settings?.social, ...given({ instagram: instagram_handle }) } },
  };
}
