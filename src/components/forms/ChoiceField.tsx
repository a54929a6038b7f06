import type { ReactNode } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { Icon, type IconName } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { Colors } from '@/theme';
import { FieldFrame, type FieldLook } from './FieldFrame';
import { FieldMessage } from './FieldMessage';
import { fieldState } from './fieldState';
import type { FormControlProps } from './types';

/** What a caller may give to a field that opens a picker. */
export interface ChoiceFieldSettings
  extends FieldLook, Pick<FormControlProps<unknown>, 'error' | 'touched' | 'containerStyle' | 'errorContainerStyle' | 'errorStyle'> {
  placeholder?: string;
  /** False where several share a row, and the choice itself needs the room. */
  hasChevron?: boolean;
  /** In place of the chevron, for what opens no list. */
  endIcon?: IconName;
  /** While there is nothing to choose from yet, but soon will be. */
  isLoading?: boolean;
  textInputStyle?: StyleProp<TextStyle>;
}

interface ChoiceFieldProps extends ChoiceFieldSettings {
  /** What the field opens. */
  opens: 'listbox' | 'dialog';
  text: string;
  isOpen?: boolean;
  /** Marks the field as wrong where no message says why. */
  isMarked?: boolean;
  handlePress: () => void;
  /** The picker that the field opens, unless that is a screen of its own. */
  children?: ReactNode;
}

/** A field that shows what was chosen and opens the picker to choose again. */
export function ChoiceField({
  opens,
  text,
  isOpen = false,
  isMarked = false,
  handlePress,
  children,
  label,
  required = false,
  disabled = false,
  height,
  placeholder,
  hasChevron = true,
  endIcon = 'chevron-down',
  isLoading = false,
  error,
  touched = false,
  containerStyle,
  textInputStyle,
  errorContainerStyle,
  errorStyle,
}: ChoiceFieldProps) {
  const hasMessage = touched && Boolean(error);
  const hasError = isMarked || hasMessage;
  return (
    <View style={containerStyle}>
      <Pressable
        {...fieldState(required, hasError)}
        {...{ 'aria-haspopup': opens }}
        role="combobox"
        aria-label={label ?? placeholder}
        aria-valuetext={text || undefined}
        aria-expanded={isOpen}
        aria-disabled={disabled}
        aria-busy={isLoading}
        disabled={disabled}
        onPress={handlePress}
        style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      >
        <FieldFrame
          label={label}
          required={required}
          disabled={disabled}
          height={height}
          isRaised={text !== ''}
          end={hasChevron ? 30 : undefined}
          hasError={hasError}
        >
          <Text numberOfLines={1} style={[styles.text, !text && styles.placeholder, disabled && styles.disabled, textInputStyle]}>
            {text || (label ? '' : placeholder)}
          </Text>
          {hasChevron ? (
            <View style={styles.chevron}>
              {isLoading ? (
                <ActivityIndicator size="small" color={Colors.primary} />
              ) : (
                <Icon name={endIcon} size={20} color={disabled ? Colors.grey : Colors.greyDark} />
              )}
            </View>
          ) : null}
        </FieldFrame>
      </Pressable>
      <FieldMessage text={hasMessage ? error : undefined} containerStyle={errorContainerStyle} style={errorStyle} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  pressed: { opacity: 0.7 },
  text: { flex: 1, alignSelf: 'center', paddingLeft: 12 },
  placeholder: { color: Colors.textDeepGrey },
  disabled: { color: Colors.grey7 },
  chevron: { width: 44, alignItems: 'center', justifyContent: 'center' },
});
