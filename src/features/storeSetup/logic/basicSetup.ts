/*
 * Holds the rules for the business details and turns them into the request that saves them. The
 * form starts from `emptyDetails` and is checked by `detailsSchema`; `basicSetupRequest` later
 * reads the kept state.
 */
import { object, string } from 'yup';
import { stripSpacesLowercase } from '@/utils/text';
import type { BasicSetupData, BasicSetupRequest, StoreSetupState } from '../types';

export const emptyDetails: BasicSetupData = { store_name: '', subdomain: '', orders_per_week: '', staff_number: '', number_of_stores: '' };

/**
 * The trim serves the check, so a name of blanks is refused. A derived address can fail too:
 * "Ada's" gives "ada's", whose apostrophe the pattern forbids.
 */
export const detailsSchema = object({
  store_name: string().trim().required('Please enter a name for your store'),
  subdomain: string()
    .required('Please enter your subdomain')
    .matches(/^[\w-]+$/, { message: 'The domain may only contain letters, numbers, dashes, and underscores.', excludeEmptyString: true }),
  orders_per_week: string().required('Please choose the number of weekly orders'),
  staff_number: string().required('Please choose the number of staff'),
  number_of_stores: string().required('Please choose the number of store'),
});

export const getSubdomainFromStoreName = (name: string) => stripSpacesLowercase(name);

/** What is saved: the goals and the details as the set-up keeps them. */
export function basicSetupRequest({ reason, onboarding_basic_data }: StoreSetupState): BasicSetupRequest {
  // `number_of_stores` goes out under its own name and again as `physical_store`.
  const details = onboarding_basic_data?.basic_data ?? emptyDetails;
  return { reason_for_starting_array: reason ?? [], ...details, physical_store: details.number_of_stores };
}
