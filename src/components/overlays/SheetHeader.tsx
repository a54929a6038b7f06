import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import { CloseButton } from './CloseButton';

interface SheetHeaderProps {
  title?: string;
  /** In place of the title. */
  titleComponent?: ReactNode;
  handleClose: () => void;
  isCloseDisabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A sheet's title and the cross that closes it. */
export const SheetHeader = ({ title, titleComponent, handleClose, isCloseDisabled, style }: SheetHeaderProps) => (
  <View style={[styles.header, style]}>
    {titleComponent ?? (
      <Text role="heading" numberOfLines={2} style={styles.title}>
        {title}
      </Text>
    )}
    <CloseButton color={Colors.arrowGrey} handlePress={handleClose} disabled={isCloseDisabled} style={styles.close} />
  </View>
);

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    gap: 16,
    paddingTop: 30,
    paddingBottom: 16,
    paddingHorizontal: 16,
    borderTopLeftRadius: 30,
    borderTopRightRadius: 30,
  },
  // As high while the title is still to come.
  title: { ...Typography.header1, minHeight: Typography.header1.lineHeight, flexShrink: 1 },
  // The cross ends where the content does.
  close: { right: -5 },
});
