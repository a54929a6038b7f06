import { StyleSheet } from 'react-native';
import { Divider, type DividerProps } from './Divider';

/** A divider set in from both sides. */
export const CenteredDivider = ({ style, ...props }: DividerProps) => <Divider {...props} style={[styles.line, style]} />;

const styles = StyleSheet.create({ line: { marginHorizontal: 16 } });
