import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { StatusSuccess } from '@/assets/pictures/StatusSuccess';
import { IconButton } from '@/components/buttons/IconButton';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { BottomModal } from '@/components/overlays/BottomModal';
import { DialogTextAction } from '@/components/overlays/DialogTextAction';
import type { SheetRef } from '@/components/overlays/Sheet';
import { StatusMessage } from '@/components/results/StatusMessage';
import { Text } from '@/components/text/Text';
import { fetchAllOrders, shareOrder } from '@/features/orders/public';
import { closeScreens, navigateToRoute, resetToMainTabs } from '@/navigation/core/navigate';
import { useBackButton } from '@/navigation/core/useBackButton';
import { useParams } from '@/navigation/core/useParams';
import { dispatch } from '@/state/dispatch';
import { useAppSelector } from '@/state/rootState';
import { getStoreDetails } from '@/state/settings/selectors';
import { Colors } from '@/theme';
import { amountOf } from '@/utils/money';
import { recordedText } from '../form/recorded';
import { TerminalCard } from '../terminal/TerminalCard';

/** The end of whatever was done to an order. It closes the screens of that flow, too. */
export default function OrderSuccess() {
  const { message = recordedText, removeShareOrder = false, popCount, orderPage, order } = useParams('ORDER_SUCCESS');
  const hasTerminal = Boolean(useAppSelector(getStoreDetails).terminal);
  const [isPresenting, setPresenting] = useState(!hasTerminal);
  const about = useRef<SheetRef>(null);
  useEffect(() => dispatch(fetchAllOrders()), []);

  const leave = () => closeScreens(amountOf(popCount) || 1, resetToMainTabs);
  useBackButton(leave);
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <StatusMessage icon={<StatusSuccess width={150} height={150} />} title="Great Job!" information={message} />
      {removeShareOrder ? (
        <PrimaryButton title="Done" handlePress={leave} />
      ) : (
        <>
          <View style={styles.share}>
            <View style={styles.button}>
              <PrimaryButton title="Share Order" handlePress={() => shareOrder({ id: 0, ...order, order_page: orderPage })} />
            </View>
            <IconButton icon="info" label="About sharing" handlePress={() => about.current?.open()} />
          </View>
          <DialogTextAction text="Done" handlePress={leave} containerStyle={styles.done} />
        </>
      )}
      <BottomModal ref={about} title="Share Order" hasAutoHeight hasFooter={false}>
        <Text style={styles.about}>Use this link to collect your customer details, shipping information and payments</Text>
      </BottomModal>
      <TerminalCard
        isVisible={isPresenting}
        title="Protect your business from fake bank alerts"
        text="With Zavlo Terminal, you and your staff can quickly confirm offline payments in 15 seconds and efficiently track them."
        learnMore={() => {
          setPresenting(false);
          navigateToRoute('WELCOME_TO_ZAVLO_TERMINAL');
        }}
        cancel={() => setPresenting(false)}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { flexGrow: 1, justifyContent: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 24 },
  // In the middle of the page, whatever stands beside the button.
  share: { flexDirection: 'row', alignItems: 'center', gap: 4, paddingLeft: 48 },
  button: { flex: 1 },
  done: { alignSelf: 'stretch' },
  about: { paddingBottom: 24 },
});
