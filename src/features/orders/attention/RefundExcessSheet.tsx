import { StyleSheet } from 'react-native';
import { StatusWarning } from '@/assets/pictures/StatusWarning';
import { BottomModal } from '@/components/overlays/BottomModal';
import { DialogMessage } from '@/components/overlays/DialogMessage';
import type { SheetFor } from '@/components/overlays/useSheetFor';
import { Text } from '@/components/text/Text';
import { Fonts } from '@/theme';
import { formatMoney } from '@/utils/money';
import { OrderProductItem } from '../detail/OrderProductItem';
import { excessRefundOf, unsuppliedItems } from '../logic/attention';
import { readOrder } from '../logic/readOrder';
import type { OrderRecord } from '../types';

interface RefundExcessSheetProps {
  sheet: SheetFor<OrderRecord>;
  confirm: () => unknown;
  isBusy: boolean;
}

/** What the buyer gets back for the goods that can't be supplied. */
export function RefundExcessSheet({ sheet: { ref, subject: order, handleModalClosing }, confirm, isBusy }: RefundExcessSheetProps) {
  const { currency_code } = readOrder(order);
  return (
    <BottomModal
      ref={ref}
      label="Refund Excess Items"
      hasCustomHeight
      customHeight={1 / 1.3}
      withHandle={false}
      handleModalClosing={handleModalClosing}
      primaryButtonTitle="I've Refunded"
      handlePrimaryButtonPress={confirm}
      loading={isBusy}
      modalMainContainerStyle={styles.content}
    >
      <DialogMessage
        ModalIcon={<StatusWarning width={36} height={36} />}
        modalTitle="Refund Excess Items"
        modalBody={
          order && (
            <>
              You are to refund this customer a total of <Text style={styles.amount}>{formatMoney(excessRefundOf(order), currency_code)}</Text> for the
              product(s) below with not enough stock.
            </>
          )
        }
        bodyStyle={styles.body}
      />
      {order &&
        unsuppliedItems(order).map((item, index) => (
          <OrderProductItem
            key={index}
            product={item}
            currency_code={currency_code}
            price={item.price}
            quantity={item.unavailable_quantity}
            show_unavailable={false}
            containterStyle={styles.line}
          />
        ))}
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center' },
  body: { marginBottom: 16 },
  amount: { fontFamily: Fonts.CalibreSemiBold },
  line: { alignSelf: 'stretch', paddingHorizontal: 0 },
});
