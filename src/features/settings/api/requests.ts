import type { BankEntry } from '@/constants/banks';
import { internalAPIResource, Request, type RequestOptions } from '@/services/rest';
import {
  DELETE_ACCOUNT_URL,
  FETCH_ACCOUNT_INFO_URL,
  FETCH_BANK_INFO_URL,
  FETCH_STORE_INFO_URL,
  GET_BANKS_URL,
  MAINTENANCE_MODE_URL,
  UPDATE_ACCOUNT_INFO_URL,
  UPDATE_ACCOUNT_PASSWORD_URL,
  UPDATE_BANK_INFO_URL,
  UPDATE_STORE_INFO_URL,
  UPLOAD_ACCOUNT_AVATAR_URL,
  UPLOAD_STORE_LOGO_URL,
  VERIFY_BANK_ACCOUNT,
} from '@/state/settings/urls';
import type { AccountInfo, BankInfo, StoreInfo } from '@/state/settings/types';
import { acceptedAnswer, holding, isRecord } from '@/utils/answer';
import type { PasswordRequest, ProfileRequest, StoreInformationRequest } from '../types';

interface Outcome {
  success?: boolean;
}
type Picture = NonNullable<RequestOptions['image']>;

// For saves that send a whole record: what was not changed here goes out as it is by now.
export const fetchStore = async () => holding('store', await internalAPIResource().get<{ store?: StoreInfo }>(FETCH_STORE_INFO_URL())).store;
export const fetchAccount = async () => acceptedAnswer(await internalAPIResource().get<AccountInfo>(FETCH_ACCOUNT_INFO_URL()));

/** Nothing where the shop has none. */
export const fetchSettlementAccount = async (signal?: AbortSignal): Promise<BankInfo> => {
  const { account } = acceptedAnswer(await internalAPIResource().get<{ account?: BankInfo | null }>(FETCH_BANK_INFO_URL(), { signal }));
  return isRecord(account) ? account : {};
};

export const fetchBanks = (signal?: AbortSignal) => internalAPIResource().get<BankEntry[] | null>(GET_BANKS_URL(), { signal });

/** Gives the name in which a bank account is held. */
export const verifyBankAccount = (account: { account_number: string; bank_code: string }, signal?: AbortSignal) =>
  internalAPIResource().post<{ data?: { account_name?: string } } | null>(VERIFY_BANK_ACCOUNT(), account, { signal });
export const updateBankInformationRequest = (account: { account_name: string; account_number: string; bank_name: string; code: string; slug?: string }) =>
  internalAPIResource().post<{ success?: boolean; bank?: BankInfo } | null>(UPDATE_BANK_INFO_URL(), account);

export const saveStoreInformation = (body: StoreInformationRequest) => Request.post<Outcome>({ path: UPDATE_STORE_INFO_URL(), body });
export const uploadStoreLogo = (image: Picture) => Request.post<Outcome>({ path: UPLOAD_STORE_LOGO_URL(), image, imageName: 'logo' });

/** Takes the website off the internet, or puts it back: whichever it is not. */
export const switchMaintenanceMode = () => internalAPIResource().post<unknown>(MAINTENANCE_MODE_URL(), {});
/** `status` is the present mode, which stays: true in maintenance. */
export const saveMaintenanceMessage = (body: { message: string; status: boolean }) => internalAPIResource().post<unknown>(MAINTENANCE_MODE_URL(), body);

export const updateProfile = (body: ProfileRequest) => Request.put<Outcome>({ path: UPDATE_ACCOUNT_INFO_URL(), body });
export const uploadAvatar = (image: Picture) => Request.post<Outcome>({ path: UPLOAD_ACCOUNT_AVATAR_URL(), image, imageName: 'admin_avatar' });
/** A wrong password is refused in the body of an answer that came through. */
export const changePassword = (body: PasswordRequest) => Request.put<Outcome & { status?: number }>({ path: UPDATE_ACCOUNT_PASSWORD_URL(), body });
export const deleteAccount = (reason: string) => Request.post<unknown>({ path: DELETE_ACCOUNT_URL(), body: { reason } });
