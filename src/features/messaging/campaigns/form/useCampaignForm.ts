import { useRef, useState } from 'react';
import { useRecordForm } from '@/components/forms/useRecordForm';
import { REQUEST_ABORT_ERROR_HANDLED } from '@/constants/values';
import { goBack, navigateToRoute, resetToMainTabs } from '@/navigation/core/navigate';
import { ALERT_BUTTON_MODE_OK_IMPORTANT, showAlert, ShowFlashMessage, showToast } from '@/services/feedback';
import { useAppSelector } from '@/state/rootState';
import { getAccountDetails, getStoreDetails } from '@/state/settings/selectors';
import type { StoreInfo } from '@/state/settings/types';
import { areObjectsEqual } from '@/utils/object';
import { refreshCampaigns, refreshCredits } from '../../api/kept';
import { MESSAGE_CREDIT_LIMIT } from '../../constants';
import { campaignRequest, changesOfCampaign, hasRecipients, newCampaign, type CampaignValues } from '../../logic/campaignForm';
import { messagingCredits } from '../../logic/credits';
import { fetchLastCampaignId, findLostCampaign, performSendCampaign } from './performSendCampaign';
import { usePreview } from './usePreview';

const offerCredits = () =>
  showAlert({
    title: 'No messaging credits',
    desc: 'Campaigns are paid for with messaging credits. Get some to send this one.',
    okText: 'Get Credits',
    okPress: () => navigateToRoute('PURCHASE_MESSAGING_CREDIT'),
    showCancel: true,
    buttonMode: ALERT_BUTTON_MODE_OK_IMPORTANT,
  });

const hasCredits = (store: StoreInfo) => messagingCredits(store) > MESSAGE_CREDIT_LIMIT;

/** Writes a campaign: what it costs is asked for first, and it is sent once the merchant has seen that. */
export function useCampaignForm(isFirstSignIn: boolean) {
  const store = useAppSelector(getStoreDetails);
  const { email } = useAppSelector(getAccountDetails);
  const preview = usePreview();
  const [lacksCustomers, setLacksCustomers] = useState(false);
  const [isCounting, setCounting] = useState(false);
  /** The last one that went out, unless it was plainly refused. */
  const launched = useRef<Parameters<typeof findLostCampaign>>(undefined);
  const requestOf = (values: CampaignValues) => campaignRequest(values, { name: store.name, email });

  /** Some may have been bought elsewhere: nobody is to buy more for want of knowing. */
  const lacksCredits = async () => {
    if (hasCredits(store)) return false;
    setCounting(true);
    const newest = await refreshCredits().catch(() => store);
    setCounting(false);
    return !hasCredits(newest);
  };

  const form = useRecordForm<CampaignValues, never, Awaited<ReturnType<typeof performSendCampaign>>>({
    nameOf: () => 'Your campaign',
    valuesOf: newCampaign,
    comparable: changesOfCampaign,
    savesUnchanged: true,
    isReady: async (values) => {
      if (await lacksCredits()) {
        offerCredits();
        return false;
      }
      setLacksCustomers(!hasRecipients(values));
      return hasRecipients(values);
    },
    send: async (values) => {
      const request = requestOf(values);
      const lastId = fetchLastCampaignId();
      if (!(await preview.getEstimate(request))) return Promise.reject(REQUEST_ABORT_ERROR_HANDLED);
      launched.current = [request, lastId];
      return performSendCampaign(request).finally(() => preview.sheet.current?.close());
    },
    isDone: (answer) => answer?.campaign?.id !== undefined,
    handleDone: (answer) => {
      void refreshCampaigns(answer?.campaign && { ...launched.current?.[0], ...answer.campaign });
      ShowFlashMessage({ type: 'success', icon: 'success', message: 'Success', description: 'Your campaign has been queued successfully.' });
    },
    leave: () => (isFirstSignIn ? resetToMainTabs() : goBack(resetToMainTabs)),
    failed: 'Your campaign could not be sent',
    handleFailed: ({ isUnsure }) => {
      if (preview.wasConfirmed() && !isUnsure) launched.current = undefined;
    },
    handleProblem: ({ kind }) => {
      if (kind !== 'undone') return false;
      showToast('There was an error creating your campaign. Please try again');
      return true;
    },
    // Sent twice, it would reach everybody twice and cost twice as much.
    isOnce: preview.wasConfirmed,
    isAsking: !preview.isSending,
    // Also after a later preview that was closed, which has sent nothing.
    findMade: async (values) => {
      const made = launched.current && (await findLostCampaign(...launched.current));
      if (made && !areObjectsEqual(launched.current?.[0], requestOf(values))) throw new Error('What was sent is an earlier one');
      return made;
    },
    deed: 'Campaign',
    reload: () => (preview.wasConfirmed() ? refreshCampaigns() : undefined),
  });
  return { form: { ...form, isLocked: form.isLocked || isCounting }, preview, lacksCustomers, clearLack: () => setLacksCustomers(false) };
}
