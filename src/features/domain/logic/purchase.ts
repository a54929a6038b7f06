/*
 * Prefills, checks and sends the details of a domain's buyer. buyerValues gathers them from the
 * shop and account, buyerSchema checks them, and purchaseRequest gives them the back end's shape.
 */
import { object, string } from 'yup';
import type { AccountInfo, StoreInfo } from '@/state/settings/types';
import type { DomainPurchaseRequest } from '../types';

interface BuyerValues {
  first_name: string;
  last_name: string;
  email: string;
  country: string;
  address: string;
  state: string;
  city: string;
  zip: string;
}

/**
 * Only the names and the email are required; billing fields may stay empty.
 */
export const buyerSchema = object({
  first_name: string().label('First Name').required(),
  last_name: string().label('Last Name').required(),
  email: string().email('Invalid email').required('Email is required'),
});

/** What the app knows already of whoever buys a domain. */
export const buyerValues = ({ store = {}, account = {} }: { store?: StoreInfo; account?: AccountInfo } = {}): BuyerValues => {
  const { country, street, state, city, zip } = store.address ?? {};
  // "Ada Mary Obi" gives "Ada" and "Mary Obi". An empty name splits into one empty text, so both
  // fall back to ''.
  const [first, ...others] = (account.name ?? '').trim().split(/\s+/);
  return {
    first_name: account.first_name || first || '',
    last_name: account.last_name || others.join(' '),
    email: account.email ?? '',
    country: country || 'Nigeria',
    address: street ?? '',
    state: state ?? '',
    city: city ?? '',
    zip: zip ?? '',
  };
};

/**
 * The address parts move into `billing`, where `zip` becomes `zip_code`.
 */
export const purchaseRequest = (domain: string, { first_name, last_name, email, address, state, city, zip }: BuyerValues): DomainPurchaseRequest => ({
  domain,
  first_name,
  last_name,
  email_address: email,
  billing: { address, state, city, zip_code: zip },
});
