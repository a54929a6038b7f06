import { StyleSheet, View } from 'react-native';
import { ActionButton } from '@/components/headers/ActionButton';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import { CloseButton } from './CloseButton';

interface SheetActionHeaderProps {
  title: string;
  /** The word that ends the work in the sheet, such as "Done". */
  actionTitle: string;
  handleAction: () => unknown;
  isActionDisabled?: boolean;
  handleClose: () => void;
}

/** The head of a sheet in which something is entered: the cross leaves it, the word at the other end takes what was entered. */
export const SheetActionHeader = ({ title, actionTitle, handleAction, isActionDisabled, handleClose }: SheetActionHeaderProps) => (
  <View style={styles.header}>
    <View style={styles.side}>
      <CloseButton color={Colors.greyDark} handlePress={handleClose} />
    </View>
    <Text role="heading" style={Typography.header1}>
      {title}
    </Text>
    <View style={[styles.side, styles.right]}>
      <ActionButton handlePress={handleAction} disabled={isActionDisabled} style={styles.touch}>
        <Text style={styles.action}>{actionTitle}</Text>
      </ActionButton>
    </View>
  </View>
);

const BORDER = '#c1c4c7';
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingTop: 30,
    paddingBottom: 16,
    paddingHorizontal: 16,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    borderBottomWidth: 1,
    borderBottomColor: BORDER,
  },
  side: { flex: 1, flexDirection: 'row' },
  right: { justifyContent: 'flex-end' },
  touch: { minHeight: 44 },
  action: { ...Typography.bodyMediumSemiBold, color: Colors.primary },
});
