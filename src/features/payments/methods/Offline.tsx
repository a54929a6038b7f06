import { StyleSheet, View } from 'react-native';
import { TerminalSign } from '@/assets/pictures/TerminalSign';
import { Icon } from '@/components/icons/Icon';
import { navigateToRoute } from '@/navigation/core/navigate';
import { Colors } from '@/theme';
import { useStoreTerminals } from '../api/queries';
import { readTerminal } from '../logic/readTerminal';
import type { PaymentMethodsAnswer } from '../types';
import { MethodGroup } from './MethodGroup';
import { PaymentMethodCard } from './PaymentMethodCard';

/** What customers can pay with at the counter, or for an order that the merchant recorded. */
export function Offline({ methods }: { methods: NonNullable<PaymentMethodsAnswer['data']>['offline'] }) {
  const terminals = useStoreTerminals().data?.data;
  const hasTerminal = readTerminal(terminals?.[0]).id !== undefined;
  const openTerminal = () => navigateToRoute(hasTerminal ? 'ZAVLO_TERMINAL' : 'WELCOME_TO_ZAVLO_TERMINAL', { from: 'payment_method' });
  return (
    <MethodGroup
      title="Available on Offline Checkout"
      text="These are the payment methods that will be shared with the customers to receive payment for orders created or physical POS checkout. These have to be confirmed manually and the orders updated."
    >
      <PaymentMethodCard
        channel="terminal"
        method={methods?.terminal}
        icon={<TerminalSign width={36} height={36} />}
        title="Zavlo Terminal"
        subtitle="Bank transfer but better and faster."
        handlePress={openTerminal}
      />
      <PaymentMethodCard
        channel="bank_transfer"
        method={methods?.bank_transfer}
        icon={
          <View style={styles.disc}>
            <Icon name="bank" size={20} color={Colors.primary} />
          </View>
        }
        title="Bank Transfer"
        subtitle="Receive settlements via bank transfers "
      />
    </MethodGroup>
  );
}

const styles = StyleSheet.create({
  disc: { width: 36, height: 36, borderRadius: 18, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.lighterGreen },
});
