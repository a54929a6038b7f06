import type { ReactNode } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Text } from '@/components/text/Text';
import { Colors, StyleConstants, Typography } from '@/theme';
import { usePressOnce } from './usePressOnce';

export interface PrimaryButtonProps {
  title?: string;
  handlePress?: () => unknown;
  disabled?: boolean;
  /** Over the body while the button is disabled. */
  disabledStyle?: StyleProp<ViewStyle>;
  /** A spinner next to the title; presses do nothing meanwhile. */
  loading?: boolean;
  loadingIndicatorColor?: string;
  config?: string | false;
  color?: string;
  mode?: string;
  uppercase?: boolean;
  ButtonIcon?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
}

/** The app's main button. */
export function PrimaryButton({
  title = '', handlePress, disabled = false, disabledStyle, loading = false, loadingIndicatorColor, config, color = Colors.primary, mode,
  uppercase = false, ButtonIcon, containerStyle, buttonStyle, titleStyle,
}: PrimaryButtonProps) {
  const press = usePressOnce(handlePress);
  const isOutlined = mode === 'outlined' || mode === 'outline';
  const isDanger = config === StyleConstants.PRIMARY_BUTTON_CONFIG_DANGER;
  const titleColor = isOutlined ? Colors.primary : Colors.white;
  const body = isDanger ? Colors.red : isOutlined ? Colors.white : color;
  return (
    <View style={[styles.box, isDanger && styles.dangerBox, containerStyle]}>
      <Pressable
        role="button"
        aria-label={title.trim()}
        aria-disabled={disabled || loading}
        aria-busy={loading}
        disabled={disabled || loading}
        onPress={press}
        style={({ pressed }) => [styles.body, { backgroundColor: body }, pressed && styles.pressed, buttonStyle, disabled && disabledStyle]}
      >
        {loading ? <ActivityIndicator size="small" color={loadingIndicatorColor ?? titleColor} /> : null}
        <Text numberOfLines={1} style={[styles.title, { color: titleColor }, uppercase && styles.uppercase, titleStyle]}>{title}</Text>
        {ButtonIcon}
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: '100%', height: 45, borderRadius: 5, boxShadow: '0 6px 5px rgba(0, 148, 68, 0.1)' },
  dangerBox: { boxShadow: '0 6px 5px rgba(217, 4, 41, 0.1)' },
  body: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', borderRadius: 5 },
  pressed: { opacity: 0.85 },
  title: { ...Typography.bodyBiggerSemiBold, textAlign: 'center', marginHorizontal: 16, flexShrink: 1 },
  uppercase: { textTransform: 'uppercase' },
});
