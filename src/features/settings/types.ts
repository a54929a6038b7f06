/** What the form of the store's information saves. The record has it in several places; here it is flat. */
export interface StoreInformation {
  business_name: string;
  name: string;
  subtitle: string;
  business_sector: string;
  description: string;
  currency: string;
  phone: string;
  instagram_handle: string;
  street: string;
  city: string;
  state: string;
  zip: string;
  country: string;
  // What the merchant answered on the first steps, which no form shows any more. It is lost unless it goes back with every save.
  new_business: 'yes' | 'no';
  staff_status: 'yes' | 'no';
  physical_store: 'yes' | 'no';
  orders_per_week: string;
  number_of_staff?: string;
  number_of_stores?: string;
}

/** The business sector goes under two names. */
export type StoreInformationRequest = StoreInformation & { business_category?: string };

/** Before the payouts the name and the birthday are reviewed by themselves. */
export interface ProfileRequest {
  first_name: string;
  middle_name: string;
  last_name: string;
  date_of_birth: string | null;
  email?: string;
  phone?: string;
}

export interface PasswordRequest {
  old_password: string;
  password: string;
  password_confirmation: string;
}
