import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View, type LayoutChangeEvent } from 'react-native';
import { TextInput as PaperInput } from 'react-native-paper';
import type { IconName } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';

/** Behind a text that belongs to the field, such as a currency symbol. */
const AFFIX_BACKGROUND = '#F8F9FA';

export interface IconStyle {
  color?: string;
  size?: number;
}

/** An icon inside the field. Without an action of its own it only leads into the field, and no keyboard or screen reader stops at it. */
export function fieldIcon(name: IconName, { color, size }: IconStyle = {}, handlePress?: () => void, disabled = false) {
  const silent = { tabIndex: -1, 'aria-hidden': true } as const;
  return (
    <PaperInput.Icon
      icon={name}
      color={color}
      size={size}
      style={styles.icon}
      disabled={disabled}
      onPress={handlePress}
      forceTextInputFocus={!handlePress}
      accessibilityLabel={name.replaceAll('-', ' ')}
      {...(!handlePress && silent)}
    />
  );
}

export const leftAffix = (text: string) => <PaperInput.Affix text={text} textStyle={styles.affix} />;

interface RightEndProps {
  onLayout: (event: LayoutChangeEvent) => void;
  children: ReactNode;
}

/** Lies over the right end of the field. */
export const RightEnd = ({ onLayout, children }: RightEndProps) => (
  <View style={styles.rightEnd} pointerEvents="box-none" onLayout={onLayout}>{children}</View>
);

interface WordProps {
  text: string;
  handlePress?: () => void;
  disabled?: boolean;
}

/** Shows or hides a password. */
export const WordButton = ({ text, handlePress, disabled = false }: WordProps) => (
  <Pressable role="button" aria-label={text} aria-disabled={disabled} disabled={disabled} onPress={handlePress} style={styles.touch}>
    <Text style={[styles.word, disabled && styles.disabledWord]}>{text}</Text>
  </Pressable>
);

/** A text that belongs to the field, such as the end of an address; with an action it is a button. */
export function RightAffix({ text, handlePress, disabled }: WordProps) {
  const box = <Text style={styles.affix}>{text}</Text>;
  if (!handlePress) return <View pointerEvents="none">{box}</View>;
  return <Pressable role="button" aria-label={text} aria-disabled={disabled} disabled={disabled} onPress={handlePress} style={styles.touch}>{box}</Pressable>;
}

const styles = StyleSheet.create({
  rightEnd: { position: 'absolute', right: 8, bottom: -1, height: 44, flexDirection: 'row', alignItems: 'center' },
  touch: { height: 44, minWidth: 44, justifyContent: 'center', alignItems: 'center' },
  word: { ...Typography.bodyBigMedium, color: Colors.primary, paddingHorizontal: 4 },
  disabledWord: { color: Colors.grey },
  icon: { margin: 0, top: -3 },
  affix: { ...Typography.bodyBig, backgroundColor: AFFIX_BACKGROUND, paddingHorizontal: 6, borderRadius: 4, overflow: 'hidden' },
});
