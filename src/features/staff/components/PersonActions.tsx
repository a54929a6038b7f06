/*
 * Puts an outlined red "Remove" beside "Save", each just under half the width so that a gap
 * remains between them.
 */
import { StyleSheet } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Colors } from '@/theme';

interface PersonActionsProps {
  /**
   * While `isLocked` is set, "Save" shows that it is loading and "Remove" is disabled, so a
   * removal can't be started during a save.
   */
  form: { submit: () => unknown; isLocked: boolean };
  remove: () => void;
}

/** The bar of the form that changes somebody, or takes them out. */
export const PersonActions = ({ form: { submit, isLocked }, remove }: PersonActionsProps) => (
  <>
    <PrimaryButton
      mode="outlined"
      title="Remove"
      handlePress={remove}
      disabled={isLocked}
      containerStyle={styles.half}
      buttonStyle={styles.remove}
      titleStyle={styles.removeTitle}
    />
    <PrimaryButton title="Save" handlePress={submit} loading={isLocked} containerStyle={styles.half} />
  </>
);

const styles = StyleSheet.create({ half: { width: '49%' }, remove: { borderColor: Colors.red }, removeTitle: { color: Colors.red } });
