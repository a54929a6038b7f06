import type { BankInfo, StoreInfo } from '@/state/settings/types';
import { personName } from '../data/names';
import { perShop, type Person } from '../world';

/** The account that the shop is paid out to. */
export const bankOf = perShop((shop): { account: BankInfo | null } => ({
  account: shop.info.meta?.onBoard?.bank
    ? { account_name: shop.info.name, account_number: '0123456789', bank_name: 'GUARANTY TRUST BANK PLC', code: '058', slug: 'GTB' }
    : null,
}));

/** In whose name an account is held: numbers that begin with a 0 are the merchant's own, and those that end in 0000 nobody's. */
export function holderOf(accountNumber: string, { account }: Person): string | undefined {
  if (accountNumber.endsWith('0000')) return undefined;
  return (accountNumber.startsWith('0') ? (account.name ?? '') : personName(`account ${accountNumber}`).name).toUpperCase();
}

const answers: Record<string, string> = { yes: '1', no: '0' };

/** The form sends everything flat; the record has it in three places. */
export function changeStore(info: StoreInfo, sent: Record<string, unknown>) {
  const {
    street,
    city,
    state,
    zip,
    country,
    business_sector,
    business_category,
    instagram_handle,
    orders_per_week,
    new_business,
    staff_status,
    physical_store,
    number_of_staff,
    number_of_stores,
    ...own
  } = sent;
  const given = (fields: object) =>
    Object.fromEntries(
      Object.entries(fields)
        .filter(([, value]) => value !== undefined)
        .map(([name, value]) => [name, answers[String(value)] ?? value]),
    );
  Object.assign(info, own, {
    address: { ...info.address, ...given({ street, city, state, zip, country }) },
    meta: {
      ...info.meta,
      ...given({ business_sector: business_sector ?? business_category, instagram_handle, orders_per_week, new_business }),
      ...given({ have_staff: staff_status, physical_store, staff_number: number_of_staff, number_of_stores }),
    },
    settings: { ...info.settings, social: { ...info.settings?.social, ...given({ instagram: instagram_handle }) } },
  });
}
