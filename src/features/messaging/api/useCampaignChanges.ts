/*
 * Gives the hooks that delete a campaign or send it again. Both hand their request to `useChange`
 * under the subject of that campaign, and on success bring the kept records up to date before the
 * caller's handler runs.
 */
import { useChange } from '@/services/useChange';
import { campaignSubject } from '../logic/campaigns';
import type { MessagingCampaign } from '../types';
import { forgetDeletedCampaign, refreshSavedCampaign } from './kept';
import { deleteCampaign, retryCampaign } from './requests';

export const useDeleteCampaignMutation = (campaign: MessagingCampaign, handleDone: () => void) =>
  useChange({
    subject: campaignSubject(campaign),
    send: () => deleteCampaign(campaign.id),
    isDeletion: true,
    // The record is dropped first, so the caller's handler, which may leave the page, finds it
    // already forgotten.
    handleDone: () => {
      forgetDeletedCampaign(campaign.id);
      handleDone();
    },
    failed: 'The campaign could not be deleted',
    reload: () => refreshSavedCampaign(campaign.id),
  });

/** Sends a campaign again to those whom it did not reach. */
export const useRetryFailedCampaign = (campaign: MessagingCampaign, handleDone: () => void) =>
  useChange({
    subject: campaignSubject(campaign),
    deed: 'Sending it again',
    send: () => retryCampaign(campaign.id),
    // The campaign still exists after a retry, so its record is refreshed rather than forgotten.
    // The refresh is not awaited: `handleDone` runs right after it has begun.
    handleDone: () => {
      refreshSavedCampaign(campaign.id);
      handleDone();
    },
    failed: 'The campaign could not be sent again',
    isOnce: true,
    reload: () => refreshSavedCampaign(campaign.id),
  });
