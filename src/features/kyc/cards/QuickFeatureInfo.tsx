/*
 * Draws a notice with an icon whose whole area is one button. It does not hide itself on a tap:
 * the parent must stop rendering it, as `ProviderNotice` does by keeping its own closed state.
 */
import { Pressable, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';

interface QuickFeatureInfoProps {
  contentDesc: string;
  handlePress: () => void;
  /**
   * Undefined gives the yellow default, so a parent can pass a colour for one case and undefined
   * for the other.
   */
  infoIconColor?: string;
  /**
   * Applied last, so it can replace the border, the background and the margins, and also the
   * pressed opacity.
   */
  wrapperStyle?: StyleProp<ViewStyle>;
}

/** A notice that takes a tap anywhere. */
export const QuickFeatureInfo = ({ contentDesc, handlePress, infoIconColor = Colors.yellow, wrapperStyle }: QuickFeatureInfoProps) => (
  <Pressable role="button" onPress={handlePress} style={({ pressed }) => [styles.notice, pressed && styles.pressed, wrapperStyle]}>
    <Icon name="info" size={21} color={infoIconColor} />
    <Text style={styles.text}>{contentDesc}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  notice: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 10,
    marginHorizontal: 16,
    marginBottom: 20,
    padding: 12,
    borderRadius: 8,
    borderWidth: 1.5,
    borderColor: Colors.yellow1,
    backgroundColor: Colors.lightOrange,
  },
  pressed: { opacity: 0.7 },
  text: { ...Typography.bodyMedium, flex: 1 },
});
