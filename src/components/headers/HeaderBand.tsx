/*
 * Draws a strip of fixed height across the top of its parent while it is given a text, and nothing
 * otherwise.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';

/** Lies over the header for the moment in which there is something to tell. */
export function HeaderBand({ text }: { text?: string }) {
  const { top } = useSafeAreaInsets();
  // Comes after the hook, which has to run at every drawing, with or without a text.
  if (!text) return null;
  return (
    <View role="status" style={[styles.band, { paddingTop: top }]}>
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

/**
 * The height includes the inset set as padding: with an inset of 50, the text is centred in the
 * remaining 40.
 */
const styles = StyleSheet.create({
  band: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: 90,
    zIndex: 5,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
    backgroundColor: Colors.primaryLight,
  },
  text: { ...Typography.bodyBigSemiBold, color: Colors.white, textAlign: 'center' },
});
