/*
 * Draws a text input in a bordered row, with an optional box on either side. It keeps no text
 * itself: the caller has to store what `onChangeText` gives and hand it back as `value`, or the
 * typing is undone.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextInput } from '@/components/text/TextInput';
import { Colors } from '@/theme';

interface GMBCustomInputProps {
  /** In boxes of their own, before and after the text. */
  left?: ReactNode;
  right?: ReactNode;
  value: string;
  onChangeText: (text: string) => void;
  /**
   * Also the name a screen reader gives the input, so inputs that share it differ only by their
   * place.
   */
  placeholder: string;
}

export const GMBCustomInput = ({ left, right, value, onChangeText, placeholder }: GMBCustomInputProps) => (
  <View style={styles.row}>
    {left ? <View style={[styles.box, styles.left]}>{left}</View> : null}
    <TextInput
      aria-label={placeholder}
      placeholder={placeholder}
      placeholderTextColor={Colors.textDeepGrey}
      value={value}
      onChangeText={onChangeText}
      autoCorrect={false}
      style={styles.input}
    />
    {right ? <View style={styles.box}>{right}</View> : null}
  </View>
);

/**
 * `overflow` cuts the grey of the left box to the rounded corners.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', minHeight: 46, borderWidth: 1, borderRadius: 4, borderColor: Colors.grey, overflow: 'hidden' },
  box: { width: 44, alignItems: 'center', justifyContent: 'center' },
  left: { backgroundColor: Colors.whitishGrey },
  input: { flex: 1, minWidth: 0, lineHeight: undefined, paddingHorizontal: 12, paddingVertical: 0 },
});
