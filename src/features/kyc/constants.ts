/** What comes next in the verification of the owner's identity: the bank number, the national number, the business, nothing. */
export const KYC_STAGES = Object.freeze({
  KYC_BVN_STAGE: 'KYC_BVN_STAGE',
  KYC_NIN_STAGE: 'KYC_NIN_STAGE',
  KYC_CAC_STAGE: 'KYC_CAC_STAGE',
  KYC_COMPLETE: 'KYC_COMPLETE',
});

/** Of a bank number (BVN) and of a national number (NIN) alike. */
export const BVNGEXP = /^\d{11}$/;

/** The kinds of company that the business can be registered as. */
export const CAC_INDUSTRY_TYPE = [
  { value: 'RC', label: 'Registered Company' },
  { value: 'BN', label: 'Business Name' },
  { value: 'IT', label: 'Incorporated Trustees' },
] as const;

/** Of a step in the progress bar. */
export const ROUNDED_CIRCLES_DIMENSION = 28;

export const FETCH_BVN = () => 'kyc/linkBVN';
export const FETCH_NIN = () => 'kyc/linkNIN';
export const VERIFY_CAC = () => 'kyc/verifyCAC';
export const KYC_MATCH_TO_SETTLEMENT_ACCOUNT = () => '/settings/bank-account/match-kyc';
export const KYC_SERVICE_PROVIDERS_AVAILABILITY_URL = () => 'websocket-connection/current-states';
