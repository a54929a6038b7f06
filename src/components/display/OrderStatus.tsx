/*
 * Turns a status code into a bordered TagLabel: the code picks the colour from a table, and its
 * words are made from the code itself. A status that the table lacks is therefore still shown, in
 * amber. Both steps are exported, so they can be used without the tag.
 */
import { StyleSheet } from 'react-native';
import { Colors } from '@/theme';
import { TagLabel, type TagLabelProps } from './TagLabel';

interface OrderStatusProps extends Pick<TagLabelProps, 'dense' | 'textStyle' | 'containerStyle'> {
  /** As the back end writes it, such as "PARTIALLY_PAID". */
  status?: string | null;
}

/** Statuses of payment and of shipping. */
const colors: Record<string, string | undefined> = {
  PAID: Colors.green,
  UNPAID: Colors.red,
  REFUNDED: Colors.red,
  PENDING: Colors.amber,
  PARTIALLY_PAID: Colors.yellow,
  PARTIALLY_REFUNDED: Colors.yellow,
  DRAFT: Colors.greyDark,
  OPEN: Colors.amber,
  PROCESSING: Colors.yellow,
  COMPLETED: Colors.green,
  CANCELLED: Colors.red,
  UNFULFILLED: Colors.yellow,
  PARTIALLY_SHIPPED: Colors.yellow,
  SHIPPED: Colors.bluePrimary,
  DELIVERED: Colors.green,
  RETURNED: Colors.red,
};

/**
 * The keys are matched exactly, in capitals: "PAID" is green, while "paid" falls back to amber.
 */
export const colorOfStatus = (status: string) => colors[status] ?? Colors.amber;
/** "PARTIALLY PAID" */
export const statusInWords = (status: string) => status.replaceAll('_', ' ').replace(/(^|\s)\S/g, (start) => start.toUpperCase());

/** An order's payment or shipping status; nothing while it has none. */
export function OrderStatus({ status, dense = false, textStyle, containerStyle }: OrderStatusProps) {
  // An empty string counts as no status too.
  if (!status) return null;
  return (
    <TagLabel
      text={statusInWords(status)}
      color={colorOfStatus(status)}
      backgroundColor={Colors.white}
      dense={dense}
      textStyle={textStyle}
      containerStyle={[styles.box, containerStyle]}
    />
  );
}

/**
 * A caller's containerStyle comes after this box and can override any of it.
 */
const styles = StyleSheet.create({
  box: { borderWidth: 1, borderColor: Colors.borderGrey, borderRadius: 4, paddingVertical: 5, paddingHorizontal: 16 },
});
