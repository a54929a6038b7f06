import { useState } from 'react';
import { useRecordForm } from '@/components/forms/useRecordForm';
import { REQUEST_ABORT_ERROR_HANDLED } from '@/constants/values';
import { goBack, navigateToRoute, resetToMainTabs } from '@/navigation/core/navigate';
import { ALERT_BUTTON_MODE_OK_IMPORTANT, showAlert, ShowFlashMessage, showToast } from '@/services/feedback';
import { NotSent, problemOf } from '@/services/rest';
import { useNewer } from '@/services/useNewer';
import { useAppSelector } from '@/state/rootState';
import { getAccountDetails, getStoreDetails } from '@/state/settings/selectors';
import type { StoreInfo } from '@/state/settings/types';
import { listOf } from '@/utils/answer';
import { refreshCampaigns, refreshCredits } from '../../api/kept';
import { fetchCampaigns } from '../../api/requests';
import { MESSAGE_CREDIT_LIMIT } from '../../constants';
import { campaignRequest, changesOfCampaign, hasRecipients, isCampaignOf, newCampaign, type CampaignValues } from '../../logic/campaignForm';
import { messagingCredits } from '../../logic/credits';
import { performSendCampaign } from './performSendCampaign';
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
  const find = useNewer(true, async (signal) => listOf((await fetchCampaigns(signal)()).campaigns));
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
      const isWanted = await preview.getEstimate(request).catch((failure: unknown) => {
        // Nothing was sent but the question what it costs.
        throw problemOf(failure).isUnsure ? new NotSent(failure) : failure;
      });
      if (!isWanted) throw new NotSent(REQUEST_ABORT_ERROR_HANDLED);
      return performSendCampaign(request).finally(() => preview.sheet.current?.close());
    },
    isDone: (answer) => answer?.campaign?.id !== undefined,
    handleDone: (answer, values) => {
      void refreshCampaigns(answer?.campaign && { ...requestOf(values), ...answer.campaign });
      ShowFlashMessage({ type: 'success', icon: 'success', message: 'Success', description: 'Your campaign has been queued successfully.' });
    },
    leave: () => (isFirstSignIn ? resetToMainTabs() : goBack(resetToMainTabs)),
    failed: 'Your campaign could not be sent',
    handleProblem: ({ kind }) => {
      if (kind !== 'undone') return false;
      showToast('There was an error creating your campaign. Please try again');
      return true;
    },
    // Sent twice, it would reach everybody twice and cost twice as much.
    isOnce: true,
    isAsking: !preview.isSending,
    findMade: async (values) => {
      const campaign = await find((made) => isCampaignOf(made, requestOf(values)));
      return campaign && { campaign };
    },
    deed: 'Campaign',
    reload: () => refreshCampaigns(),
  });
  return { form: { ...form, isLocked: form.isLocked || isCounting }, preview, lacksCustomers, clearLack: () => setLacksCustomers(false) };
}
