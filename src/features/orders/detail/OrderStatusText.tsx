import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import { colorOfStatus, statusInWords } from '@/components/display/OrderStatus';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';

interface OrderStatusTextProps {
  status?: string | null;
  containerStyle?: StyleProp<TextStyle>;
}

/** An order's own status, as words without a frame. */
export const OrderStatusText = ({ status, containerStyle }: OrderStatusTextProps) =>
  status ? (
    <Text style={[styles.text, { color: status === 'FAILED' ? Colors.red : colorOfStatus(status) }, containerStyle]}>{statusInWords(status)}</Text>
  ) : null;

const styles = StyleSheet.create({ text: { ...Typography.bodyMedium, fontSize: 14, backgroundColor: Colors.white } });
