/*
 * Draws an outlined red "Remove" button at just under half the width of its bar. It asks for no
 * confirmation itself: a press goes straight to `handlePress`, and the parent decides when it is
 * disabled.
 */
import { StyleSheet } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Colors } from '@/theme';

/** Stands beside "Save" in the bar of somebody's form. */
export const RemoveButton = ({ handlePress, disabled }: { handlePress: () => void; disabled: boolean }) => (
  <PrimaryButton
    mode="outlined"
    title="Remove"
    handlePress={handlePress}
    disabled={disabled}
    containerStyle={styles.box}
    buttonStyle={styles.body}
    titleStyle={styles.title}
  />
);

const styles = StyleSheet.create({ box: { width: '49%' }, body: { borderColor: Colors.red }, title: { color: Colors.red } });
