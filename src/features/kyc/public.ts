export { getKycMatchWithSettlementAccount } from './api/requests';
export { KycVerificationCard } from './cards/KycVerificationCard';
export { ProviderNotice } from './cards/ProviderNotice';
export { isTierOneDone, openVerification } from './logic/verification';
export { getProviderNotice, getVerificationStage, isVerificationOffered } from './state/selectors';
