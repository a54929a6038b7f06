import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { Colors } from '@/theme';
import { FieldMessage } from './FieldMessage';
import { OutlinedField, type OutlinedFieldProps } from './OutlinedField';
import type { FormControlProps } from './types';

type FieldSettings = Omit<OutlinedFieldProps, 'ref' | 'value' | 'error' | 'role' | 'isChoice' | 'onPress' | 'right'>;

/** What a caller may give to a field that opens a picker. */
export interface ChoiceFieldSettings extends FieldSettings, Pick<FormControlProps<unknown>, 'error' | 'touched' | 'containerStyle' | 'errorContainerStyle' | 'errorStyle'> {
  textInputStyle?: StyleProp<TextStyle>;
}

interface ChoiceFieldProps extends ChoiceFieldSettings {
  /** "combobox" opens a list, "button" anything else. */
  role: 'combobox' | 'button';
  text: string;
  isOpen: boolean;
  handlePress: () => void;
  /** The picker that the field opens. */
  children: ReactNode;
}

/** A field that shows what was chosen and opens the picker to choose anew. */
export function ChoiceField({
  role, text, isOpen, handlePress, children, disabled = false, error, touched = false,
  containerStyle, textInputStyle, errorContainerStyle, errorStyle, ...settings
}: ChoiceFieldProps) {
  const hasError = touched && Boolean(error);
  return (
    <View style={containerStyle}>
      <Pressable
        role={role}
        aria-label={settings.label ?? settings.placeholder}
        aria-valuetext={text || undefined}
        aria-expanded={isOpen}
        aria-disabled={disabled}
        disabled={disabled}
        onPress={handlePress}
        style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      >
        <OutlinedField
          {...settings}
          isChoice
          disabled={disabled}
          value={text}
          error={hasError}
          contentStyle={styles.text}
          style={textInputStyle}
        />
        <View style={[styles.chevron, settings.label ? styles.underLabel : null]}><Icon name="chevron-down" size={20} color={disabled ? Colors.grey : Colors.greyDark} /></View>
      </Pressable>
      <FieldMessage text={hasError ? error : undefined} containerStyle={errorContainerStyle} style={errorStyle} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  pressed: { opacity: 0.7 },
  text: { paddingRight: 40 },
  chevron: { position: 'absolute', right: 12, top: 0, bottom: 0, justifyContent: 'center', pointerEvents: 'none' },
  underLabel: { top: 6 },
});
