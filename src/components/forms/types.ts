import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

/** What every control of a form understands when its caller drives it. */
export interface FormControlProps<Value, Reported = Value> {
  value?: Value;
  handleValueChange?: (value: Reported) => void;
  /** Writes the value into the form. */
  setFieldValue?: (value: Reported) => void;
  setFieldTouched?: () => void;
  error?: string;
  /** An error shows only once the field was touched. */
  touched?: boolean;
  disabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  errorContainerStyle?: StyleProp<ViewStyle>;
  errorStyle?: StyleProp<TextStyle>;
}

/** What can receive the focus from the control before it. */
export interface Focusable {
  focus: () => void;
}
