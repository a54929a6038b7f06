/*
 * Congratulates on the first product and offers to add another or to leave. Where leaving leads
 * depends on the shop's stored reason for starting.
 */
import { FirstProduct } from '@/assets/pictures/FirstProduct';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { ResultPage } from '@/components/results/ResultPage';
import { Text } from '@/components/text/Text';
import { SCREEN_ADD_PRODUCT } from '@/features/products/constants';
import { replaceRoute, resetToMainTabs } from '@/navigation/core/navigate';
import { useNoWayBack } from '@/navigation/core/useNoWayBack';
import { useAppSelector } from '@/state/rootState';
import { getStoreDetails } from '@/state/settings/selectors';
import { Colors, Typography } from '@/theme';
import { PlainButton } from '../components/PlainButton';

export default function FirstProductSuccess() {
  useNoWayBack();
  // One string, unlike the list of goals that the set-up sends as `reason_for_starting_array`. It
  // is undefined for a shop without `meta`.
  const reason = useAppSelector(getStoreDetails).meta?.reason_for_starting;
  // Replaces this page, so that adding several products in a row doesn't pile up congratulations
  // in the stack.
  const addAnother = () => replaceRoute('PRODUCT', { action: SCREEN_ADD_PRODUCT, isFirstSignIn: true, isFirstSignInAddMoreProducts: true });
  const leave = () => {
    // Only 'track_sales' leads to the second stage of the welcome dashboard; another reason, or
    // none, goes to the main tabs.
    if (reason === 'track_sales') replaceRoute('WELCOME_DASHBOARD', { stage: 2 });
    else resetToMainTabs();
  };
  return (
    <ResultPage
      picture={<FirstProduct />}
      title="Congratulations"
      body={
        <>
          You&apos;ve successfully added your first product and{' '}
          <Text style={{ ...Typography.bodyBigMedium, color: Colors.textGrey }}>your Zavlo store is now live.</Text>
        </>
      }
    >
      <PrimaryButton title="Add Another Product" handlePress={addAnother} />
      <PlainButton title="I'm Done" handlePress={leave} />
    </ResultPage>
  );
}
