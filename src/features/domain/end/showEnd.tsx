import type { ReactElement } from 'react';
import { backToStart, navigateToRoute } from '@/navigation/core/navigate';
import { reloadDomains } from '../api/kept';
import { Connecting } from './Connecting';

/** The end of a flow: "Continue" leads on, and so does the back button, for what lies beneath is done. */
const showEnd = (activityTitle: string, activityInformation: string, handlePrimaryButtonPress: () => void, statusIcon?: ReactElement) =>
  navigateToRoute('ACTIVITY_STATUS', {
    statusIcon,
    activityTitle,
    activityInformation,
    hasPrimaryButton: true,
    primaryButtonTitle: 'Continue',
    handlePrimaryButtonPress,
  });

function backToTabs() {
  reloadDomains();
  backToStart();
}
function openDomains() {
  backToTabs();
  navigateToRoute('DOMAINS');
}

/** A bought domain takes its time until it leads to the shop. */
export const showConnecting = (howLong = '') =>
  showEnd('Connection in Progress...', `Your domain is being connected. You’ll be notified once your website is live.${howLong}`, openDomains, <Connecting />);
export const showPurchased = () =>
  showEnd('Woohooo!', 'You’ve successfully purchased a new domain', () => showConnecting(' This process may take 48 to 72 hours'));
export const showRenewed = () => showEnd('Woohooo!', 'You’ve successfully renew your domain', backToTabs);
export const handleConnectionSuccess = () => showEnd('Woohooo!', 'You’ve successfully added a new domain', openDomains);
