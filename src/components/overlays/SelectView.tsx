import { Pressable, StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { touchArea } from '@/components/buttons/touchArea';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';

export interface SelectViewProps {
  label?: string;
  handlePress?: () => void;
  disabled?: boolean;
  labelIcon?: boolean;
  labelIconSize?: number;
  /** Its `color` is that of the drop-down icon; white without one, for labels on a dark ground. */
  labelIconStyle?: { color?: string };
  hasLeftIcon?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  mainContainerStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  /** Whether what it opens is shown. */
  'aria-expanded'?: boolean;
}

/** A label that opens a list of choices. */
export function SelectView({
  label,
  handlePress,
  disabled = false,
  labelIcon = true,
  labelIconSize = 12,
  labelIconStyle,
  hasLeftIcon = false,
  containerStyle,
  mainContainerStyle,
  labelStyle,
  'aria-expanded': isExpanded,
}: SelectViewProps) {
  return (
    <View style={[styles.box, containerStyle]}>
      <Pressable
        role="button"
        aria-expanded={isExpanded}
        aria-disabled={disabled}
        disabled={disabled}
        onPress={() => handlePress?.()}
        style={({ pressed }) => [styles.row, pressed && styles.pressed, mainContainerStyle]}
      >
        {hasLeftIcon ? (
          <View style={styles.leftIcon}>
            <Icon name="calendar" size={14} color={Colors.grey6} />
          </View>
        ) : null}
        <Text numberOfLines={1} style={[styles.label, disabled && styles.disabled, labelStyle]}>
          {label}
        </Text>
        {labelIcon ? (
          <View style={styles.labelIcon}>
            <Icon name="chevron-down" size={labelIconSize} strokeWidth={3} color={disabled ? Colors.grey : (labelIconStyle?.color ?? Colors.white)} />
          </View>
        ) : null}
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, ...touchArea(44, Typography.bodyMediumSemiBold.lineHeight) },
  pressed: { opacity: 0.6 },
  leftIcon: { marginRight: 3 },
  label: { ...Typography.bodyMediumSemiBold, color: Colors.primary, flexShrink: 1 },
  disabled: { color: Colors.grey },
  labelIcon: { marginLeft: 8 },
});
