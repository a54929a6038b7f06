import { StyleSheet, View } from 'react-native';
import { CustomButton } from '@/components/buttons/CustomButton';
import { Colors, Typography } from '@/theme';

export interface SectionAction {
  title: string;
  action: () => unknown;
  loading?: boolean;
  disabled?: boolean;
  /** Filled: the one that brings the order on. */
  isMain?: boolean;
}

/** What can be done about one section of an order: two buttons to a row, one that is left over across all of it. */
export const ActionButtons = ({ actions, isLocked = false }: { actions: readonly SectionAction[]; isLocked?: boolean }) => (
  <View style={styles.row}>
    {actions.map(({ title, action, loading, disabled = false, isMain = false }) => (
      <CustomButton
        key={title}
        text={title}
        variant={isMain ? 'primary' : undefined}
        onPress={action}
        loading={loading}
        disabled={disabled || isLocked}
        containerStyle={styles.button}
        buttonStyle={isMain ? undefined : styles.outlined}
        textStyle={isMain ? styles.mainText : styles.text}
      />
    ))}
  </View>
);

const text = { ...Typography.bodyMediumMedium, fontSize: 14, lineHeight: 18, marginHorizontal: 6 };
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 8 },
  button: { flexGrow: 1, flexBasis: '45%' },
  outlined: { backgroundColor: Colors.white, borderWidth: 1, borderColor: Colors.primary },
  text,
  mainText: { ...text, color: Colors.white },
});
