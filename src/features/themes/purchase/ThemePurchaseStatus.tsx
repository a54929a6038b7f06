/*
 * Tells how a purchase ended and leads on from there. The route's type picks the view: 'error'
 * offers another try or support, 'success' offers to activate the theme, and without either the
 * shop's themes open at once.
 */
import { useEffect } from 'react';
import { Screen } from '@/components/headers/Screen';
import { ActivityStatus } from '@/components/results/ActivityStatus';
import { closeScreens, endAt, goBack, resetToMainTabs } from '@/navigation/core/navigate';
import { useBackButton } from '@/navigation/core/useBackButton';
import { useParams } from '@/navigation/core/useParams';
import { useRecordId } from '@/navigation/core/useRecordId';
import { openSupportChat } from '@/services/supportChat';
import { useActivation } from '../api/useActivation';

/**
 * Index '0' is the tab with the shop's own themes.
 */
const showThemes = () => endAt('NEW_STORE_THEME', { index: '0' });
/** Back to before the purchase: the payment page has nothing more to do. */
const leave = () => closeScreens(2, resetToMainTabs);

/** How the purchase of a theme went. */
export default function ThemePurchaseStatus() {
  const id = useRecordId();
  const { type } = useParams('THEME_PURCHASE_STATUS');
  // Once the theme is activated, the same function opens the list that now holds it.
  const { run: activate, isBusy } = useActivation(id, showThemes);
  // The system's back button must do what the later button does, or it would uncover the finished
  // payment page.
  useBackButton(leave);
  // There was nothing to pay: the theme is among the shop's own.
  const isDone = type !== 'success' && type !== 'error';
  // Navigation waits for an effect, as rendering must not change the screens. The empty screen
  // below fills the moment until then.
  useEffect(() => {
    if (isDone) showThemes();
  }, [isDone]);

  if (isDone) return <Screen />;
  if (type === 'error') {
    return (
      <ActivityStatus
        type="error"
        activityTitle="Purchase Unsuccessful!"
        activityInformation="We weren’t able to process your payment. Please try again"
        primaryButtonTitle="Try Again"
        handlePrimaryButtonPress={() => goBack(resetToMainTabs)}
        hasSecondaryCTA
        secondaryCTATitle="Contact Support"
        handleSecondaryCTAPress={() => {
          // Leaves first, so that the chat opens over the screens that remain.
          leave();
          openSupportChat('conversations');
        }}
      />
    );
  }
  return (
    <ActivityStatus
      activityTitle="Theme Purchase Successful"
      activityInformation="You’ve successfully purchased a new website theme. Do you want to apply your newly purchased theme now?"
      primaryButtonTitle="Apply"
      handlePrimaryButtonPress={() => id !== undefined && activate()}
      primaryLoading={isBusy}
      hasSecondaryButton
      secondaryButtonTitle="I’ll Do This Later"
      handleSecondaryButtonPress={leave}
    />
  );
}
