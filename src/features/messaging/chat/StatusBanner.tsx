/*
 * Holds a short notice in state and draws it as a band over the top of the page. The hook gives
 * the text and the function that sets it; the parent passes the text on to the banner.
 */
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';

const SHOWN_MS = 2500;

/** Says at the top of the conversation for a moment that something was sent. */
export function useStatusMessage(): [text: string, showStatusMessage: (text: string) => void] {
  const [text, setText] = useState('');
  // Has no dependencies, so callers get the same function at each render and can list it in their
  // own.
  const show = useCallback((next: string) => {
    setText(next);
    setTimeout(() => setText(''), SHOWN_MS);
  }, []);
  return [text, show];
}

export function StatusBanner({ text }: { text: string }) {
  const { top } = useSafeAreaInsets();
  // An empty text means there is nothing to say, and the band is gone.
  if (!text) return null;
  return (
    <View role="status" style={[styles.band, { paddingTop: top }]}>
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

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
    backgroundColor: Colors.primaryLight,
  },
  text: { ...Typography.bodyBigSemiBold, color: Colors.white },
});
