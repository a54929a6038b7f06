/** What the outside services are told of the signed-in user. */
export interface UserIdentity {
  id?: number;
  name?: string;
  first_name?: string;
  last_name?: string;
  email?: string;
  avatar?: string | null;
  current_store?: string;
  created_at?: string;
}

export async function identifyUser(_user: UserIdentity): Promise<void> {}

/** Customer messaging learns what kind of shop it speaks to. */
export interface StoreProfile {
  name?: string;
  url?: string;
  referral_code?: string;
  address?: { country?: string; state?: string };
  settings?: { social?: { instagram?: string } };
  meta?: {
    business_sector?: string;
    new_business?: string;
    orders_per_week?: string;
    physical_store?: string;
    have_staff?: string;
    staff_number?: string;
    number_of_stores?: string;
    referal?: string;
  };
}

export function reportStoreProfile(_store: StoreProfile): void {}
