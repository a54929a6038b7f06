export { useKeptSettings } from './api/kept';
export { useBanks } from './api/queries';
export { updateBankInformationRequest, verifyBankAccount } from './api/requests';
export { bankChoices } from './logic/banks';
