import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';

interface ActionProps {
  /** Without one, a tap leads into the field. */
  handlePress?: () => void;
  disabled?: boolean;
}

const Action = ({ label, handlePress, disabled = false, children }: ActionProps & { label: string; children: ReactNode }) => (
  <Pressable
    role="button"
    aria-label={label}
    aria-disabled={disabled}
    disabled={disabled}
    onPress={() => handlePress?.()}
    style={({ pressed }) => [styles.touch, (pressed || disabled) && styles.faint]}
  >
    {children}
  </Pressable>
);

export interface IconStyle {
  color?: string;
  size?: number;
}

/** An icon inside the field. */
export function FieldIcon({ name, look = {}, handlePress, disabled }: ActionProps & { name: IconName; look?: IconStyle }) {
  const icon = <Icon name={name} color={look.color ?? Colors.greyDark} size={look.size ?? 20} />;
  if (!handlePress) return <View style={styles.touch}>{icon}</View>;
  return (
    <Action label={name.replaceAll('-', ' ')} handlePress={handlePress} disabled={disabled}>
      {icon}
    </Action>
  );
}

/** A text that belongs to the field, such as a currency symbol or the end of an address; with an action it is a button. */
export function Affix({ text, handlePress, disabled }: ActionProps & { text: string }) {
  if (!handlePress)
    return (
      <View style={styles.end}>
        <Text style={styles.affix}>{text}</Text>
      </View>
    );
  return (
    <Action label={text} handlePress={handlePress} disabled={disabled}>
      <Text style={[styles.affix, styles.word]}>{text}</Text>
    </Action>
  );
}

/** Shows or hides what stands in a field: a page may hold several passwords. */
export const WordButton = ({ text, field = '', ...action }: ActionProps & { text: string; field?: string }) => (
  <Action {...action} label={`${text} ${field}`.trim()}>
    <Text style={[styles.room, styles.word]}>{text}</Text>
  </Action>
);

/** Behind a text that belongs to the field. */
const AFFIX_BACKGROUND = '#F8F9FA';
const room = { marginHorizontal: 8 };

const styles = StyleSheet.create({
  // As high as the field with its outline.
  touch: { minWidth: 44, marginVertical: -1, alignItems: 'center', justifyContent: 'center' },
  end: { justifyContent: 'center' },
  faint: { opacity: 0.4 },
  room,
  affix: { ...room, paddingHorizontal: 6, borderRadius: 4, overflow: 'hidden', backgroundColor: AFFIX_BACKGROUND },
  word: { ...Typography.bodyBigMedium, color: Colors.primary },
});
