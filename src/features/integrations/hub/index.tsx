/*
 * Renders the page of connected apps: a card each for Meta and Google, with the dialogs and
 * payment sheets beside them. What is connected comes from the store, which a fetch on mount
 * brings up to date; which dialog is open is local state. A press to disconnect only opens a
 * dialog. The disconnecting starts from there, and its outcome decides which dialog comes next.
 */
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Divider } from '@/components/display/Divider';
import { Header } from '@/components/headers/Header';
import { Screen } from '@/components/headers/Screen';
import { Icon } from '@/components/icons/Icon';
import { ActivityIndicatorInternal } from '@/components/overlays/ActivityIndicatorInternal';
import type { SheetRef } from '@/components/overlays/Sheet';
import { Text } from '@/components/text/Text';
import { dispatch } from '@/state/dispatch';
import { useAppSelector } from '@/state/rootState';
import { Colors, Layout, Typography } from '@/theme';
import { fetchAllIntegrations, setGMBConnectionStatus } from '../state/actions';
import { getGMBOnboardingStatus, getGMBStatus, getMetaIntegrations, isMetaConnected } from '../state/selectors';
import { HubDialogs, type HubDialog } from './HubDialogs';
import { IntegrationTypeCard } from './IntegrationTypeCard';
import { PaymentMethodSheets } from './PaymentMethodSheets';
import { useUnlinkMeta } from './useUnlinkMeta';

/**
 * Depends on no state, so one element made outside the component serves every render.
 */
const pending = (
  <View style={{ flexDirection: 'row', alignItems: 'center', gap: 4 }}>
    <Icon name="clock" size={14} color={Colors.amberDark} />
    <Text style={{ ...Typography.bodySmallMedium, color: Colors.amberDark }}>Pending Verification</Text>
  </View>
);

/** The services outside that the shop is connected to, and can be. */
export default function Integrations() {
  const isConnected = useAppSelector(isMetaConnected);
  const googleStatus = useAppSelector(getGMBStatus);
  // Only 0 means that the introduction is still to come; any other value, undefined included,
  // chooses the overview.
  const hasPassedGoogleIntroduction = useAppSelector(getGMBOnboardingStatus) !== 0;
  // Undefined means that none is open. One value for all dialogs keeps two from being open
  // together.
  const [dialog, setDialog] = useState<HubDialog>();
  // Starts as true so that the first render, which comes before the effect, already counts as
  // loading.
  const [isLoading, setLoading] = useState(true);
  // Asks once per mount; the callback is what ends the loading.
  useEffect(() => {
    dispatch(fetchAllIntegrations(() => setLoading(false)));
  }, []);
  // This has three states: null is a known absence, an object with an id is a known page, and an
  // object without one, such as {}, is not known yet. Only the last shows the spinner, and only
  // while the fetch runs; in the other two the cards can be used meanwhile.
  const meta = useAppSelector(getMetaIntegrations);
  // Right after signing in nobody knows yet: the switch would offer to connect a shop that is connected.
  const isUnknown = isLoading && meta !== null && meta.id === undefined;

  const unlinking = useUnlinkMeta();
  // The asking dialog stays until `run` is through. Then true leads to the confirmation, and false
  // just closes the dialog, because `useUnlinkMeta` deals with the problem itself.
  const disconnectFbe = async () => setDialog((await unlinking.run()) ? 'metaUnlinked' : undefined);
  // Unlike with Meta nothing is awaited: the status is set and the confirmation follows at once.
  const disconnectGMB = () => {
    dispatch(setGMBConnectionStatus('disconnected'));
    setDialog('googleDisconnected');
  };
  // The payment methods have a page of their own: nothing here opens these so far, nor the word about charges among the dialogs.
  const paystack = useRef<SheetRef>(null);
  const bankTransfer = useRef<SheetRef>(null);

  // The Google card is `unavailable`, but a pending status still shows through `renderStatus`. The
  // two indicators have separate causes: the one under the header waits for the first knowledge of
  // Meta, the one at the end for the unlinking.
  return (
    <Screen>
      <Header title="Connected Apps" left />
      <View style={Layout.screen}>
        <ScrollView style={Layout.screen} contentContainerStyle={styles.list}>
          <Text role="heading" style={styles.heading}>
            Socials
          </Text>
          <IntegrationTypeCard
            title="Meta"
            text="Connect Facebook and Instagram"
            icon="meta"
            connected={isConnected}
            route="META_ONBOARDING"
            handleFeatureDisconnection={() => setDialog('unlinkMeta')}
          />
          <Divider />
          <IntegrationTypeCard
            title="Google"
            text="Connect GoogleMyBusiness"
            icon="google"
            connected={googleStatus === 'active'}
            unavailable
            route={hasPassedGoogleIntroduction ? 'GMB_OVERVIEW' : 'GMB_ONBOARDING'}
            renderStatus={googleStatus === 'pending' ? pending : null}
            buttomInsetMessage="Pending Verification"
            handleFeatureDisconnection={() => setDialog('disconnectGoogle')}
          />
        </ScrollView>
        <ActivityIndicatorInternal isVisible={isUnknown} />
      </View>
      <HubDialogs
        shown={dialog}
        close={() => setDialog(undefined)}
        isUnlinking={unlinking.isBusy}
        unlinkMeta={disconnectFbe}
        disconnectGoogle={disconnectGMB}
      />
      <PaymentMethodSheets paystack={paystack} bankTransfer={bankTransfer} />
      <ActivityIndicatorInternal isVisible={unlinking.isBusy} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  list: { padding: 16 },
  heading: { ...Typography.header2, marginBottom: 4 },
});
