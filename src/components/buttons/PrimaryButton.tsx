import type { ReactNode } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Text } from '@/components/text/Text';
import { Colors, Shadows, StyleConstants, Typography } from '@/theme';
import { isFlat } from './isFlat';
import { usePressOnce } from './usePressOnce';

interface PrimaryButtonProps {
  title?: string;
  /** What a screen reader calls it, where several buttons of a screen have the same title. */
  label?: string;
  handlePress?: () => unknown;
  disabled?: boolean;
  /** Over the body while the button is disabled; without one it turns pale. */
  disabledStyle?: StyleProp<ViewStyle>;
  /** A spinner next to the title; presses do nothing meanwhile. */
  loading?: boolean;
  loadingIndicatorColor?: string;
  config?: string | false;
  /** Of the filled body. */
  color?: string;
  mode?: string;
  uppercase?: boolean;
  ButtonIcon?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
}

/** The app's main button. A title too long for its line makes it higher. */
export function PrimaryButton({
  title = '',
  label = title.trim(),
  handlePress,
  disabled = false,
  disabledStyle,
  loading = false,
  loadingIndicatorColor,
  config,
  color = Colors.primary,
  mode,
  uppercase = false,
  ButtonIcon,
  containerStyle,
  buttonStyle,
  titleStyle,
}: PrimaryButtonProps) {
  const press = usePressOnce(handlePress);
  const isDanger = config === StyleConstants.PRIMARY_BUTTON_CONFIG_DANGER;
  const isOutlined = !isDanger && (mode === 'outlined' || mode === 'outline');
  const titleColor = isOutlined ? Colors.primary : Colors.white;
  const box = StyleSheet.flatten(containerStyle);
  return (
    <View style={[styles.box, isDanger && styles.dangerBox, isFlat(box) && styles.flat, box?.height !== undefined && styles.givenHeight, containerStyle]}>
      <Pressable
        role="button"
        aria-label={label || undefined}
        aria-disabled={disabled || loading}
        aria-busy={loading}
        disabled={disabled || loading}
        onPress={press}
        style={({ pressed }) => [
          styles.body,
          { backgroundColor: isDanger ? Colors.red : color },
          // Some screens draw the outline on the box, others on the body: it must not be drawn twice.
          isOutlined && [styles.outlined, box?.borderWidth ? styles.withoutBorder : null],
          pressed && styles.pressed,
          disabled && !loading && !disabledStyle && styles.disabled,
          buttonStyle,
          disabled && disabledStyle,
        ]}
      >
        {loading ? <ActivityIndicator size="small" color={loadingIndicatorColor ?? titleColor} style={styles.spinner} /> : null}
        <Text style={[styles.title, { color: titleColor }, uppercase && styles.uppercase, titleStyle]}>{title}</Text>
        {ButtonIcon}
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: '100%', minHeight: 45, borderRadius: 5, boxShadow: Shadows.button },
  dangerBox: { boxShadow: Shadows.dangerButton },
  flat: { boxShadow: 'none' },
  givenHeight: { minHeight: 0 },
  body: { flexGrow: 1, flexShrink: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', paddingVertical: 4, borderRadius: 5 },
  outlined: { backgroundColor: Colors.white, borderWidth: 1, borderColor: Colors.primary },
  withoutBorder: { borderWidth: 0 },
  pressed: { opacity: 0.8 },
  disabled: { opacity: 0.5 },
  spinner: { marginLeft: 8 },
  // Two buttons side by side on a narrow phone need the room for titles such as "Confirm Payment".
  title: { ...Typography.bodyBiggerSemiBold, textAlign: 'center', marginHorizontal: 8, flexShrink: 1 },
  uppercase: { textTransform: 'uppercase' },
});
