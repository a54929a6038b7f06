import type { StyleProp, ViewStyle } from 'react-native';
import { MoneyInput } from '@/components/forms/FormInput';

interface AmountFieldProps {
  isFixed: boolean;
  symbol: string;
  containerStyle?: StyleProp<ViewStyle>;
}

/** What the offer takes off: an amount of money or a share of the price. */
export const AmountField = ({ isFixed, symbol, containerStyle }: AmountFieldProps) => (
  <MoneyInput
    name="value"
    label="Amount"
    inputType={isFixed ? 'numberDecimal' : 'percentage'}
    maxLength={isFixed ? 12 : 5}
    leftTextAffix={isFixed ? symbol : undefined}
    rightTextAffix={isFixed ? undefined : '%'}
    containerStyle={containerStyle}
  />
);
