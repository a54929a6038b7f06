/*
 * Shows a centred title, announced as a heading, with an optional line of explanation below it.
 */
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';

interface SetupHeaderProps {
  title: string;
  /**
   * An empty text counts as none: no element is drawn, so the gap below the title goes too.
   */
  subTitle?: string;
  /**
   * Applied after the block's own style, so a caller can override its padding or gap.
   */
  containerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
}

/** What a step of the set-up is about. */
export const SetupHeader = ({ title, subTitle, containerStyle, titleStyle }: SetupHeaderProps) => (
  <View style={[styles.block, containerStyle]}>
    <Text role="heading" style={[styles.title, titleStyle]}>{title}</Text>
    {subTitle ? <Text style={styles.subTitle}>{subTitle}</Text> : null}
  </View>
);

const styles = StyleSheet.create({
  block: { paddingHorizontal: 16, gap: 4 },
  title: { ...Typography.header, textAlign: 'center' },
  subTitle: { color: Colors.textGrey, textAlign: 'center' },
});
