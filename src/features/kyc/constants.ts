/** What comes next in the verification of the owner's identity: the bank number, the national number, the business, nothing. */
export const KYC_STAGES = Object.freeze({
  KYC_BVN_STAGE: 'KYC_BVN_STAGE',
  KYC_NIN_STAGE: 'KYC_NIN_STAGE',
  KYC_CAC_STAGE: 'KYC_CAC_STAGE',
  KYC_COMPLETE: 'KYC_COMPLETE',
});

export const KYC_SERVICE_PROVIDERS_AVAILABILITY_URL = () => 'websocket-connection/current-states';
