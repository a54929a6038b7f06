/*
 * Asks the back end to enable online payments and reports the result to the merchant. Two local
 * switches hold the choice about the charge and the acceptance of the terms, and acceptance
 * unlocks the button. A press runs `connect`, which sends the choice and, on success, refreshes
 * the shop's details, records the event and shows a message. It goes back by itself when the page
 * was opened as a task of the launch checklist.
 */
import { useState } from 'react';
import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BottomActions } from '@/components/buttons/BottomActions';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { SwitchField } from '@/components/forms/SwitchField';
import { Header } from '@/components/headers/Header';
import { Screen } from '@/components/headers/Screen';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { NETWORK_ERROR_HANDLED } from '@/constants/values';
import { goBack } from '@/navigation/core/navigate';
import { useParams } from '@/navigation/core/useParams';
import { trackEvent } from '@/services/analytics';
import { ShowFlashMessage, showAlert } from '@/services/feedback';
import { dispatch } from '@/state/dispatch';
import { useAppSelector } from '@/state/rootState';
import { fetchStoreInfo } from '@/state/settings/actions';
import { getStoreDetails } from '@/state/settings/selectors';
import { Colors, Typography } from '@/theme';
import { enablePaymentMethod } from '../../api/requests';
import { HowPaymentWorks } from './HowPaymentWorks';

/** Switches online payments on for the shop's website, once the merchant has accepted the gateway's terms. */
export default function EnablePaymentMethod() {
  const navigation = useNavigation();
  // Missing parameters mean an ordinary visit: the merchant then stays on this page after success.
  const { onboarding_completion_task } = useParams('ENABLE_PAYMENT_METHOD');
  // `settings` may not be there yet; the switch then begins as off.
  const isCharged = useAppSelector(getStoreDetails).settings?.charge_customer;
  // The stored setting is read for the first render alone. If the shop's details arrive or change
  // later, the switch keeps what it shows, so a refresh cannot undo the merchant's choice.
  const [chargesCustomer, setChargesCustomer] = useState(Boolean(isCharged));
  const [isAccepted, setAccepted] = useState(false);
  const [isBusy, setBusy] = useState(false);

  // Not by `useChange`: any answer counts as done here, also one that seems to say no.
  const connect = async () => {
    // Set before the request, so that the button shows its progress while the answer is awaited.
    setBusy(true);
    try {
      // Three outcomes matter: `false` ends quietly, another falsy answer such as null brings an
      // alert, and anything truthy is success. The check for `false` must come first, or an ended
      // session would get the alert as well.
      const answer = await enablePaymentMethod(chargesCustomer);
      // The session had ended, of which the merchant has read.
      if (answer === false) return;
      if (!answer) {
        showAlert({ title: 'Could not update payment method status', desc: 'An unknown error occurred while updating status. Please try again' });
        return;
      }
      // Not awaited: the success message does not depend on the refreshed details having arrived.
      dispatch(fetchStoreInfo());
      void trackEvent(AnalyticsConstants.ZAVLO_ONBOARDING_PAYMENT_METHOD_ADDED, { Payment_method_added: true }, ['mixpanel', 'customer_io']);
      // A merchant who has left already must stay where they are now.
      if (onboarding_completion_task && navigation.isFocused()) goBack();
      ShowFlashMessage({ message: 'Payment method updated successfully', type: 'success', backgroundColor: Colors.primary });
    } catch (failure) {
      // A network failure with this marker has been dealt with already, so a second alert is
      // spared. Whatever else is thrown in the block above ends here too.
      if (failure !== NETWORK_ERROR_HANDLED) showAlert({ title: 'An error occurred', desc: 'Please try again' });
    } finally {
      // Runs after the early returns as well, so no outcome leaves the button loading.
      setBusy(false);
    }
  };

  return (
    <Screen style={styles.page}>
      <Header title="Enable Online Payment" left containerStyle={styles.header} />
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.gateway}>
          <Icon name="card" size={30} color={Colors.primary} />
          <Text style={styles.title}>Online Payment Gateway</Text>
        </View>
        <Text style={styles.text}>This payment method helps you receive online payments quickly and automatically records orders</Text>
        <HowPaymentWorks />
        <SwitchField
          label="Allow customers to pay the 1.5% transaction charge."
          value={chargesCustomer}
          handleValueChange={() => setChargesCustomer(!chargesCustomer)}
        />
        <SwitchField
          label={'I understand & accept the terms listed above for\nusing Paystack.'}
          value={isAccepted}
          handleValueChange={() => setAccepted(!isAccepted)}
        />
        <Text style={styles.footer}>{'Powered by Paystack\u00A0\u00A0'}</Text>
      </ScrollView>
      <BottomActions>
        <PrimaryButton title="Connect Online Payment Gateway" handlePress={connect} disabled={!isAccepted} disabledStyle={styles.disabled} loading={isBusy} />
      </BottomActions>
    </Screen>
  );
}

/**
 * `flexGrow` lets short content fill the height, and the footer's automatic top margin then pushes
 * it to the bottom. With long content it simply follows the rest.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: Colors.white },
  header: { backgroundColor: Colors.white },
  content: { flexGrow: 1, gap: 16, paddingHorizontal: 16, paddingBottom: 24 },
  gateway: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: Typography.header2,
  text: { color: Colors.textGrey },
  footer: { ...Typography.bodySmall, color: Colors.textGrey, textAlign: 'center', marginTop: 'auto', paddingTop: 8 },
  disabled: { backgroundColor: Colors.greyMedium },
});
