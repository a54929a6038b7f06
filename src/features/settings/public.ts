export { reloadAccount, reloadStore, useKeptSettings } from './api/kept';
export { useBanks } from './api/queries';
export { saveProfile, updateBankInformationRequest, verifyBankAccount } from './api/requests';
export { ACCOUNT_NUMBER_LENGTH, accountRules, keepSavedAccount } from './bank/settlementAccount';
export { useAccountHolder } from './bank/useAccountHolder';
export { bankChoices } from './logic/banks';
export { identityOf, identityRequest, isDateKnown, nameRules, shownDate, type Identity } from './logic/identity';
export { IdentityFields } from './profile/IdentityFields';
export { LoadedRecord } from './record/LoadedRecord';
