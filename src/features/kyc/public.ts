export { KycVerificationCard } from './cards/KycVerificationCard';
export { openVerification } from './logic/verification';
export { getVerificationStage, isVerificationOffered } from './state/selectors';
