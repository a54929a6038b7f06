import { StyleSheet } from 'react-native';
import { BottomActions } from '@/components/buttons/BottomActions';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { useOneAtATime } from '@/utils/hooks';
import { sendDocument } from '../documents/sendDocument';
import { shareOrder } from '../documents/shareOrder';
import { doesOrderHaveReceipt } from '../logic/status';
import type { OrderRecord } from '../types';

/** Sends the buyer an order's document, or the order itself. */
export function SendButtons({ order, isLocked }: { order: OrderRecord; isLocked: boolean }) {
  const [alone, isSending] = useOneAtATime();
  return (
    <BottomActions>
      <PrimaryButton
        mode="outlined"
        title={doesOrderHaveReceipt(order.payment_status) ? 'Send receipt' : 'Send invoice'}
        handlePress={() => alone(() => sendDocument(order))}
        loading={isSending}
        containerStyle={styles.half}
      />
      <PrimaryButton title="Share Order" handlePress={() => shareOrder(order, 'uxcam')} disabled={isLocked} containerStyle={styles.half} />
    </BottomActions>
  );
}

const styles = StyleSheet.create({ half: { width: '49%' } });
