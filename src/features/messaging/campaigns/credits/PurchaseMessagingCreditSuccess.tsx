/*
 * Confirms a purchase, provided that the route carries a real plan; otherwise the screen is left.
 * Done and the back button share one way out, which closes the whole purchase.
 */
import { StatusSuccess } from '@/assets/pictures/StatusSuccess';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Screen } from '@/components/headers/Screen';
import { ResultPage } from '@/components/results/ResultPage';
import { closeScreens, resetToMainTabs } from '@/navigation/core/navigate';
import { useBackButton } from '@/navigation/core/useBackButton';
import { useLeaveWhen } from '@/navigation/core/useLeaveWhen';
import { useParams } from '@/navigation/core/useParams';
import { isPlan } from '../../logic/credits';
import type { MessagingCreditPlan } from '../../types';

/** This screen, the confirmation and the choice of credits. */
const FLOW = 3;
/**
 * The payment page was replaced by this screen, so the confirmation lies right beneath it and a
 * plain step back would land there.
 */
const end = () => closeScreens(FLOW, resetToMainTabs);

export default function PurchaseMessagingCreditSuccess() {
  const { plan } = useParams('PURCHASE_MESSAGING_CREDIT_SUCCESS');
  useLeaveWhen(!isPlan(plan));
  return isPlan(plan) ? <Success plan={plan} /> : <Screen />;
}

function Success({ plan }: { plan: MessagingCreditPlan }) {
  // Taken over here and not in the parent, so a route without a plan keeps the usual back button.
  useBackButton(end);
  return (
    <ResultPage picture={<StatusSuccess />} title="Payment Successful!" body={`Your purchase of ${plan.credits} messaging credits was successful.`}>
      <PrimaryButton title="Done" handlePress={end} containerStyle={{ width: '80%' }} />
    </ResultPage>
  );
}
