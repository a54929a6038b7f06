/** Below the back end's base address. */
export const FETCH_STORE_INFO_URL = () => 'settings/store';
export const UPDATE_STORE_INFO_URL = () => 'settings/store';
export const UPLOAD_STORE_LOGO_URL = () => 'settings/store/upload-logo';

export const FETCH_BANK_INFO_URL = () => 'settings/bank';
export const UPDATE_BANK_INFO_URL = () => 'settings/bank';
export const GET_BANKS_URL = () => 'banks';
export const VERIFY_BANK_ACCOUNT = () => 'kyc/verifyAccountNumber';

export const FETCH_ACCOUNT_INFO_URL = () => 'settings/profile';
export const UPDATE_ACCOUNT_INFO_URL = () => 'settings/profile';
export const UPLOAD_ACCOUNT_AVATAR_URL = () => 'settings/profile/upload-avatar';
export const UPDATE_ACCOUNT_PASSWORD_URL = () => 'settings/password';
export const DELETE_ACCOUNT_URL = () => 'settings/delete-account';
export const RECOVER_ACCOUNT_URL = () => 'settings/restore-account';

export const UPDATE_PAYMENT_METHOD_API = () => 'auth/setup-store/payment_method';
export const MAINTENANCE_MODE_URL = () => 'settings/maintenance-mode';
export const GET_INVENTORY_SETTINGS = () => 'inventory/settings';
