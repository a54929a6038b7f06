/** The back end's records, as it sends them: every field may be missing. */
export interface StoreInfo {
  id?: number;
  name?: string;
  business_name?: string;
  subtitle?: string;
  description?: string;
  phone?: string;
  currency?: string;
  /** The logo's address, in two halves. */
  image_path?: string | null;
  logo?: string | null;
  logo_url?: string | null;
  url?: string;
  url_link?: string;
  address?: { street?: string; city?: string; state?: string; zip?: string; country?: string; phone?: string };
  /** The same on one line. */
  address_formatted?: string;
  meta?: StoreMeta;
  settings?: { social?: { instagram?: string }; charge_customer?: boolean; maintenance_message?: string; use_themes?: boolean; order_tag?: string };
  /** 1 while the website is live. */
  online?: number;
  cac?: unknown;
  terminal?: unknown;
  referral_code?: string;
  referral_link?: string;
  has_activated_referral?: boolean;
  is_using_themes?: boolean;
  template?: string;
  message_credits?: number;
  purchased_messaging_credits?: number;
  wrapped?: object;
  about_to_expire?: object[];
  expired_domains?: object[];
}

export interface StoreMeta {
  business_sector?: string;
  new_business?: string;
  orders_per_week?: string;
  physical_store?: string;
  have_staff?: string;
  staff_number?: string;
  number_of_stores?: string;
  referal?: string;
  instagram_handle?: string;
  has_customized?: boolean;
  themes_opt_in?: boolean;
  reason_for_starting?: string;
  onBoard?: {
    basic_setup?: boolean;
    completed?: boolean;
    bank?: boolean;
    payment_method?: boolean;
    completed_store_info?: boolean;
    hasShipping?: boolean;
    created_first_product?: boolean;
  };
}

export interface MobileUpdateFlag {
  status: string;
  app_version: string;
  viewed_at: string;
}
/** What the account has already been shown; other fields of it travel unchanged. */
export interface AppFlags {
  mobile_updates?: Record<string, MobileUpdateFlag>;
  customization_onboarding_status?: number;
  [other: string]: unknown;
}

export interface AccountInfo {
  id?: number;
  name?: string;
  first_name?: string;
  middle_name?: string;
  last_name?: string;
  email?: string;
  phone?: string;
  avatar?: string | null;
  date_of_birth?: string | null;
  bvn_verified_at?: string | null;
  nin_verified_at?: string | null;
  desired_kyc_tier?: number | string | null;
  role?: string;
  is_staff?: number | string | boolean | null;
  app_flags?: AppFlags | null;
  current_store?: string;
  created_at?: string;
  deleted_at?: string | null;
}

export interface BankInfo {
  account_name?: string;
  account_number?: string;
  bank_name?: string;
  code?: string;
  slug?: string;
}

export interface SettingsState {
  store: StoreInfo;
  bank: BankInfo;
  account: AccountInfo;
}

declare module '@/state/rootState' {
  interface RootState {
    settings: SettingsState;
  }
}
