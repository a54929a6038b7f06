import { KYC_STAGES } from '../constants';
import type { KycNextStage } from './getKycNextStage';

const { KYC_BVN_STAGE, KYC_NIN_STAGE, KYC_CAC_STAGE } = KYC_STAGES;

/** What the progress bar says of the steps of a tier. Each is judged by its own check, also where they were done out of order. */
export function stepLabels({ kycStage, hasDoneBvnVerification, hasDoneNinVerification, hasDoneCacVerification }: KycNextStage, hasCompany: boolean) {
  const steps = [
    { title: 'BVN Verification', isDone: hasDoneBvnVerification, stage: KYC_BVN_STAGE },
    { title: 'NIN Verification', isDone: hasDoneNinVerification, stage: KYC_NIN_STAGE },
    { title: 'CAC Verification', isDone: hasDoneCacVerification, stage: KYC_CAC_STAGE },
  ];
  return steps.slice(0, hasCompany ? 3 : 2).map(
    ({ title, isDone, stage }, index) =>
      ({
        number: `STEP 0${index + 1}`,
        title,
        status: isDone ? 'Completed' : stage === kycStage ? 'In progress' : 'Pending',
      }) as const,
  );
}
export type StepLabel = ReturnType<typeof stepLabels>[number];
