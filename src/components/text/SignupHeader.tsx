/*
 * Stacks a screen title over an optional line of explanation and sets the space between and below
 * them. The title goes through `ScreenTitle`, which keeps its heading role, and the caller's
 * `titleStyle` comes after the size set here.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { ScreenTitle } from '@/components/text/ScreenTitle';
import { Text } from '@/components/text/Text';
import { Colors, Fonts } from '@/theme';

interface SignupHeaderProps {
  title: string;
  /**
   * An empty string counts as missing: no line is drawn, and no gap either.
   */
  subTitle?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
}

/** What a page on the way into the app is about. */
export const SignupHeader = ({ title, subTitle, containerStyle, titleStyle }: SignupHeaderProps) => (
  <View style={[styles.block, containerStyle]}>
    <ScreenTitle title={title} titleStyle={[styles.title, titleStyle]} />
    {subTitle ? <Text style={styles.subTitle}>{subTitle}</Text> : null}
  </View>
);

const styles = StyleSheet.create({
  block: { gap: 4, marginBottom: 24 },
  title: { fontFamily: Fonts.CalibreMedium, fontSize: 28, lineHeight: 34 },
  subTitle: { color: Colors.textGrey, textAlign: 'center' },
});
