import { Pressable, StyleSheet, View, type StyleProp, type TextProps, type TextStyle, type ViewStyle } from 'react-native';
import { touchArea } from '@/components/buttons/touchArea';
import { usePressOnce } from '@/components/buttons/usePressOnce';
import { Divider } from '@/components/display/Divider';
import { Colors, Typography } from '@/theme';
import { Text } from './Text';

export interface TextLinkProps {
  linkText?: string;
  handleLinkPress?: () => unknown;
  linkStyle?: StyleProp<TextStyle>;
  disabled?: boolean;
  underline?: boolean;
  underlineStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  ellipsizeMode?: TextProps['ellipsizeMode'];
}

/** A link of one line. */
export function TextLink({
  linkText = 'link', handleLinkPress, linkStyle, disabled = false, underline = false, underlineStyle, containerStyle, ellipsizeMode = 'tail',
}: TextLinkProps) {
  const press = usePressOnce(handleLinkPress);
  return (
    <View style={containerStyle}>
      <Pressable role="link" aria-disabled={disabled} onPress={disabled ? undefined : press} style={({ pressed }) => [styles.touch, pressed && styles.pressed]}>
        <Text numberOfLines={1} ellipsizeMode={ellipsizeMode} style={[styles.text, underline && styles.centred, linkStyle, disabled && styles.disabled]}>{linkText}</Text>
      </Pressable>
      {underline ? <Divider style={[styles.underline, underlineStyle]} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  touch: { ...touchArea(44, Typography.bodyBigSemiBold.lineHeight), minHeight: 44, justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  text: { ...Typography.bodyBigSemiBold, color: Colors.primary },
  centred: { textAlign: 'center' },
  disabled: { opacity: 0.3 },
  underline: { backgroundColor: Colors.green, height: 2, width: 140, alignSelf: 'center' },
});
