/*
 * Draws a pressable text that is cut with an ellipsis when it doesn't fit, with an optional line
 * beneath it. The handler passes through `usePressOnce` before it reaches the `Pressable`. The
 * link's style does double work: it styles the text, and its line height goes into the size of the
 * touch area.
 */
import { Pressable, StyleSheet, View, type StyleProp, type TextProps, type TextStyle, type ViewStyle } from 'react-native';
import { touchArea } from '@/components/buttons/touchArea';
import { usePressOnce } from '@/components/buttons/usePressOnce';
import { Divider } from '@/components/display/Divider';
import { Colors, Typography } from '@/theme';
import { Text } from './Text';

export interface TextLinkProps {
  linkText?: string;
  /** What a screen reader calls it, where several links of a screen have the same text. */
  label?: string;
  handleLinkPress?: () => unknown;
  linkStyle?: StyleProp<TextStyle>;
  /**
   * Takes the press handler away, tells screen readers, and dims the text. The dimming stands
   * after `linkStyle`, so an opacity given there doesn't undo it.
   */
  disabled?: boolean;
  underline?: boolean;
  underlineStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  ellipsizeMode?: TextProps['ellipsizeMode'];
}

/** As wide as "Edit". */
const SHORTEST = 28;

/** A link of one line. */
export function TextLink({
  linkText = 'link',
  label,
  handleLinkPress,
  linkStyle,
  disabled = false,
  underline = false,
  underlineStyle,
  containerStyle,
  ellipsizeMode = 'tail',
}: TextLinkProps) {
  const press = usePressOnce(handleLinkPress);
  // The style may be nested, or missing, in which case flattening gives undefined and the empty
  // object steps in. A `linkStyle` with a line height of 20 passes 20 to `touchArea`; one without
  // passes the theme's.
  const { lineHeight = Typography.bodyBigSemiBold.lineHeight } = StyleSheet.flatten(linkStyle) ?? {};
  return (
    <View style={containerStyle}>
      <Pressable
        role="link"
        aria-label={label}
        aria-disabled={disabled}
        onPress={disabled ? undefined : press}
        style={({ pressed }) => [touchArea(SHORTEST, lineHeight), pressed && styles.pressed]}
      >
        <Text numberOfLines={1} ellipsizeMode={ellipsizeMode} style={[styles.text, underline && styles.centred, linkStyle, disabled && styles.disabled]}>
          {linkText}
        </Text>
      </Pressable>
      {underline ? <Divider style={[styles.underline, underlineStyle]} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  pressed: { opacity: 0.6 },
  text: { ...Typography.bodyBigSemiBold, color: Colors.primary },
  centred: { textAlign: 'center' },
  disabled: { opacity: 0.3 },
  underline: { backgroundColor: Colors.green, height: 2, width: 140, alignSelf: 'center' },
});
