import { StyleSheet, useWindowDimensions, View, type ViewProps } from 'react-native';
import { Colors } from '@/theme';

/** The ground that both headers stand on. It leaves at least half of the screen to what follows. */
export function HeaderBar({ style, ...props }: ViewProps) {
  const { height } = useWindowDimensions();
  return <View {...props} style={[styles.bar, { maxHeight: height / 2 }, style]} />;
}

const styles = StyleSheet.create({ bar: { padding: 16, backgroundColor: Colors.greyLighter } });
