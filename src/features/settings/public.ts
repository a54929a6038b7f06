export { useKeptSettings } from './api/kept';
export { useBanks } from './api/queries';
export { bankChoices } from './logic/banks';
