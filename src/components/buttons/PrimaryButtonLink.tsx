/*
 * Lays a plain text and a TextLink in one centred row that wraps, so a link without room moves to
 * the next line. An empty or missing text is not drawn at all, which leaves the link alone in the
 * middle.
 */
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Text } from '@/components/text/Text';
import { TextLink } from '@/components/text/TextLink';
import { Colors, Typography } from '@/theme';

interface PrimaryButtonLinkProps {
  text?: string;
  linkText?: string;
  handleLinkPress?: () => unknown;
  disabled?: boolean;
  /** Of both texts. */
  textStyle?: StyleProp<TextStyle>;
  /**
   * Comes after textStyle, so it wins for the link: a colour in textStyle replaces the link's own
   * too, unless this sets it again.
   */
  linkStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

/** "Already have an account? Sign in": a text with a link after it, or the link alone. */
export function PrimaryButtonLink({ text, linkText, handleLinkPress, disabled, textStyle, linkStyle, containerStyle }: PrimaryButtonLinkProps) {
  return (
    <View style={[styles.row, containerStyle]}>
      {text ? <Text style={[styles.text, textStyle]}>{text}</Text> : null}
      <TextLink linkText={linkText} handleLinkPress={handleLinkPress} disabled={disabled} linkStyle={[styles.link, textStyle, linkStyle]} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', columnGap: 4 },
  text: { ...Typography.bodyBigSemiBold, color: Colors.accentDark, opacity: 0.7 },
  link: { color: Colors.primary, opacity: 1 },
});
