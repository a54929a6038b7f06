/*
 * Renders two sheets that ask for a confirmation, and carries out what is confirmed. The parent
 * opens them through the refs it passes in. Both share one `usePaymentSwitches`, so a request from
 * either marks both as busy. Once the request has ended, the hook calls back with the method and
 * the matching sheet is closed, whether the change was saved or not.
 */
import type { ReactNode, RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '@/components/icons/Icon';
import { ActivityIndicatorInternal } from '@/components/overlays/ActivityIndicatorInternal';
import { BottomModal } from '@/components/overlays/BottomModal';
import type { SheetRef } from '@/components/overlays/Sheet';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import { usePaymentSwitches } from './usePaymentSwitches';

interface PaymentSheetProps {
  /**
   * Null while no sheet is attached, which is why its users go through `?.`.
   */
  modalRef: RefObject<SheetRef | null>;
  /**
   * `unknown` also accepts a handler that returns a promise, such as the toggle, whose result
   * neither sheet reads.
   */
  onConfirm: () => unknown;
  loading: boolean;
}

/**
 * The middle part that both sheets have in common. `children` come below the text; the Paystack
 * sheet puts its note there.
 */
const Message = ({ icon, title, text, children }: { icon: IconName; title: string; text: string; children?: ReactNode }) => (
  <View style={styles.message}>
    <View style={styles.disc}>
      <Icon name={icon} size={28} color={Colors.primary} />
    </View>
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
    <Text style={styles.text}>{text}</Text>
    {children}
  </View>
);

/**
 * Nothing here closes the sheet on confirming: that comes from the callback in
 * `PaymentMethodSheets`, after the request.
 */
const BankConnectModal = ({ modalRef, onConfirm, loading }: PaymentSheetProps) => (
  <BottomModal
    ref={modalRef}
    label="Bank Transfer"
    hasAutoHeight
    withHandle={false}
    primaryButtonTitle="Turn On"
    handlePrimaryButtonPress={onConfirm}
    loading={loading}
  >
    <Message
      icon="bank"
      title="Are you sure you want to turn on Bank Transfer?"
      text="With this payment method you would have to confirm payment for your Orders manually to achieve accurate inventory numbers."
    />
  </BottomModal>
);

/**
 * Each text is also the key of its row, so no two of them may be equal.
 */
const reasons = [
  'Confirms payment in 60 seconds.',
  'Has 5 payment options: Card, Bank, Transfer, USSD, Visa QR code.',
  'Automatically records sales.',
  'Comes only at a 1.5% charge.',
];

/**
 * The only action is the secondary button, so `loading` goes to `secondaryBtnDisabled` here: a
 * second press is to send nothing while the first request runs.
 */
const PaystackDisconnectModal = ({ modalRef, onConfirm, loading }: PaymentSheetProps) => (
  <BottomModal
    ref={modalRef}
    label="Paystack"
    hasAutoHeight
    withHandle={false}
    hasPrimaryButton={false}
    hasSecondaryButton
    secondaryButtonTitle="Disconnect Paystack"
    handleSecondaryButtonPress={onConfirm}
    secondaryBtnDisabled={loading}
    secondaryButtonContainerStyle={styles.whole}
  >
    <Message
      icon="card"
      title="Are you sure you want to disconnect Paystack?"
      text="Disabling Paystack will limit your customers to bank transfers which can experience downtime, delays, or turn customers away."
    >
      <View style={styles.note}>
        <Text style={Typography.bodyMediumSemiBold}>NOTE:</Text>
        <Text style={Typography.bodyMedium}>67% of Zavlo top merchants recommend turning on Paystack for the following reasons:</Text>
        {reasons.map((reason) => (
          <View key={reason} style={styles.reason}>
            <Icon name="check" size={16} color={Colors.primary} />
            <Text style={styles.reasonText}>{reason}</Text>
          </View>
        ))}
      </View>
    </Message>
  </BottomModal>
);

/**
 * The parent owns both refs and opens the sheets with them; this component only closes them.
 */
interface PaymentMethodSheetsProps {
  paystack: RefObject<SheetRef | null>;
  bankTransfer: RefObject<SheetRef | null>;
}

/** Ask before Paystack is turned off, and before bank transfers are turned on. */
export function PaymentMethodSheets({ paystack, bankTransfer }: PaymentMethodSheetsProps) {
  // 'paystack' picks the first ref, any other method the second. `?.` covers a sheet that is gone
  // by the time the answer comes.
  const { togglePaymentMethod, isBusy } = usePaymentSwitches((method) => (method === 'paystack' ? paystack : bankTransfer).current?.close());
  return (
    <>
      <PaystackDisconnectModal modalRef={paystack} onConfirm={() => togglePaymentMethod('paystack', false)} loading={isBusy} />
      <BankConnectModal modalRef={bankTransfer} onConfirm={() => togglePaymentMethod('bank_transfer', true)} loading={isBusy} />
      <ActivityIndicatorInternal isVisible={isBusy} />
    </>
  );
}

/**
 * A radius of 28 is half of 56, which makes the disc round. `flex: 1` lets a long reason wrap
 * beside its check mark instead of running past the edge.
 */
const styles = StyleSheet.create({
  message: { alignItems: 'center', gap: 12 },
  disc: { width: 56, height: 56, alignItems: 'center', justifyContent: 'center', borderRadius: 28, backgroundColor: Colors.lighterGreen },
  title: { ...Typography.header1, textAlign: 'center' },
  text: { color: Colors.textGrey, textAlign: 'center' },
  note: { alignSelf: 'stretch', gap: 8, padding: 12, borderRadius: 8, backgroundColor: Colors.whitishGrey },
  reason: { flexDirection: 'row', gap: 8 },
  reasonText: { ...Typography.bodyMedium, flex: 1 },
  whole: { width: '100%' },
});
