/*
 * Lays out a highlighted strip with a picture on the left and text that fills the remaining width.
 * The children all end up inside one Text, so they have to be something a Text can hold.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';

interface NoticeProps {
  /**
   * A default applies to undefined alone, so null here means no picture.
   */
  picture?: ReactNode;
  /**
   * Comes after the box's own style and therefore wins where both set the same property.
   */
  style?: StyleProp<ViewStyle>;
  /** Text, with links in it where there are any. */
  children: ReactNode;
}

/** Something to know before a campaign is sent. */
export const Notice = ({ picture = <Icon name="info" size={20} color={Colors.amberDark} />, style, children }: NoticeProps) => (
  <View role="note" style={[styles.box, style]}>
    {picture}
    <Text style={styles.text}>{children}</Text>
  </View>
);

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.amber,
    backgroundColor: Colors.lightOrange,
  },
  text: { ...Typography.bodyMedium, flex: 1 },
});
