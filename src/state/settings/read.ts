import { flagOf, flagsOf, idOf, isRecord, reader, recordsOf, textsOf } from '@/utils/answer';
import { amountOf } from '@/utils/money';
import type { AccountInfo, AppFlags, BankInfo, StoreInfo } from './types';

// Each gives the record with all its fields, for screens to read; a field that holds something odd counts as missing.

const progress = ['basic_setup', 'completed', 'bank', 'payment_method', 'completed_store_info', 'hasShipping', 'created_first_product'] as const;

const metaOf = (meta: unknown): StoreInfo['meta'] =>
  isRecord(meta)
    ? {
        ...meta,
        ...textsOf(meta, [
          'business_sector',
          'new_business',
          'orders_per_week',
          'physical_store',
          'have_staff',
          'staff_number',
          'number_of_stores',
          'referal',
          'instagram_handle',
          'reason_for_starting',
        ]),
        ...flagsOf(meta, ['has_customized', 'themes_opt_in']),
        onBoard: isRecord(meta.onBoard) ? flagsOf(meta.onBoard, progress) : undefined,
      }
    : undefined;

const settingsOf = (settings: unknown): StoreInfo['settings'] =>
  isRecord(settings)
    ? {
        ...settings,
        ...textsOf(settings, ['maintenance_message', 'order_tag']),
        ...flagsOf(settings, ['charge_customer', 'use_themes']),
        social: textsOf(settings.social, ['instagram']),
      }
    : undefined;

export const readStore = reader((store): StoreInfo => ({
  ...store,
  ...textsOf(store, [
    'name',
    'business_name',
    'subtitle',
    'description',
    'phone',
    'currency',
    'image_path',
    'logo',
    'logo_url',
    'url',
    'url_link',
    'referral_code',
    'referral_link',
    'template',
    'address_formatted',
  ]),
  ...flagsOf(store, ['has_activated_referral', 'is_using_themes']),
  id: idOf(store.id),
  online: Number(flagOf(store.online)),
  address: textsOf(store.address, ['street', 'city', 'state', 'zip', 'country', 'phone']),
  meta: metaOf(store.meta),
  settings: settingsOf(store.settings),
  message_credits: amountOf(store.message_credits),
  purchased_messaging_credits: amountOf(store.purchased_messaging_credits),
  wrapped: isRecord(store.wrapped) ? store.wrapped : {},
  about_to_expire: recordsOf(store.about_to_expire),
  expired_domains: recordsOf(store.expired_domains),
}));

const appFlagsOf = (flags: unknown): AppFlags | undefined =>
  isRecord(flags) ? { ...flags, mobile_updates: isRecord(flags.mobile_updates) ? (flags.mobile_updates as AppFlags['mobile_updates']) : undefined } : undefined;

export const readAccount = reader((account): AccountInfo => ({
  ...account,
  ...textsOf(account, [
    'name',
    'first_name',
    'middle_name',
    'last_name',
    'email',
    'phone',
    'avatar',
    'date_of_birth',
    'desired_kyc_tier',
    'role',
    'current_store',
    'created_at',
    'deleted_at',
  ]),
  id: idOf(account.id),
  is_staff: Number(flagOf(account.is_staff)),
  app_flags: appFlagsOf(account.app_flags),
}));

export const readBank = reader((bank): BankInfo => ({ ...bank, ...textsOf(bank, ['account_name', 'account_number', 'bank_name', 'code', 'slug']) }));
