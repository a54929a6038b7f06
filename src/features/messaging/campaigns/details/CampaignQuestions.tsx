/*
 * Holds two dialogs that ask before a sent campaign is deleted or sent again. The parent owns
 * their visibility and passes close; each dialog hands its mutation a callback for success, which
 * shows a message and then ends the matter. After a deletion the whole screen is left, whereas a
 * resend just closes the dialog.
 */
import { useState } from 'react';
import { CenterModal } from '@/components/overlays/CenterModal';
import { DeleteDialog } from '@/components/overlays/DeleteDialog';
import { useLeaveWhen } from '@/navigation/core/useLeaveWhen';
import { ShowFlashMessage } from '@/services/feedback';
import { openSupportChat } from '@/services/supportChat';
import { useAppSelector } from '@/state/rootState';
import { getStoreDetails } from '@/state/settings/selectors';
import { useDeleteCampaignMutation, useRetryFailedCampaign } from '../../api/useCampaignChanges';
import { readCampaign } from '../../logic/campaigns';
import { messagingCredits } from '../../logic/credits';
import type { MessagingCampaign } from '../../types';

// What can be asked about a campaign that was sent. No control of its page asks it so far.

interface QuestionProps {
  campaign: MessagingCampaign;
  isVisible: boolean;
  /**
   * Runs on dismissal and, for a resend, also after success or on the way to the support chat. A
   * successful deletion does not call it.
   */
  close: () => void;
}

const tellSuccess = (description: string) => ShowFlashMessage({ type: 'success', icon: 'success', message: 'Success', description });

/** Deletes the campaign and closes its screen. */
export function DeleteCampaign({ campaign, isVisible, close }: QuestionProps) {
  // Kept as state because useLeaveWhen acts on a condition given at render.
  const [isDeleted, setDeleted] = useState(false);
  useLeaveWhen(isDeleted);
  const { run, isBusy } = useDeleteCampaignMutation(campaign, () => {
    tellSuccess('Campaign deleted successfully');
    setDeleted(true);
  });
  return (
    <DeleteDialog
      isVisible={isVisible}
      title="Delete Campaign?"
      body="Are you sure you want to delete this campaign?"
      handleDelete={run}
      handleDismiss={close}
      isBusy={isBusy}
    />
  );
}

/**
 * Credits for each recipient. Three failed recipients would cost 12 by SMS and 3 by another
 * channel.
 */
const CREDITS = { sms: 4, other: 1 };

/** Sends the campaign again to those whom it did not reach, which costs credits. */
export function ResendCampaign({ campaign, isVisible, close }: QuestionProps) {
  const credits = messagingCredits(useAppSelector(getStoreDetails));
  const { entries, type } = readCampaign(campaign);
  // Counts the exact status 'failed'. A 'donotdisturb' entry is left out, although the report
  // lists it under Failed, so this number can be lower than the one there.
  const count = entries.filter(({ status }) => status === 'failed').length;
  // Worked out for the text of the dialog alone; the retry is run without it.
  const cost = count * (type === 'sms' ? CREDITS.sms : CREDITS.other);
  const { run, isBusy } = useRetryFailedCampaign(campaign, () => {
    tellSuccess('Campaign retry queued');
    close();
  });
  // The dialog is closed first, so it does not stay open over the chat.
  const askForCredits = () => {
    close();
    openSupportChat('conversations', 'Hello Zavlo, I need more messaging credits for my store.');
  };
  return (
    <CenterModal
      isModalVisible={isVisible}
      handleModalDismiss={close}
      modalTitle="Resend Failed Campaigns"
      modalBody={`You're about to resend this campaign to ${count} customers and this will cost ${cost} messaging credits.\n\nAvailable credits: ${credits}`}
      modalButtonTitle="Yes, resend campaign"
      modalButtonLoading={isBusy}
      handleModalButtonPress={run}
      hasSecondaryButton
      secondaryButtonTitle="Purchase messaging credits"
      handleSecondaryButtonPress={askForCredits}
    />
  );
}
