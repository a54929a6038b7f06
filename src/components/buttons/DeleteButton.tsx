/*
 * Draws PrimaryButton outlined in red under a fixed title. The fixed props follow the spread, so
 * they win over whatever a caller passes in.
 */
import { StyleSheet } from 'react-native';
import { Colors } from '@/theme';
import { PrimaryButton } from './PrimaryButton';

interface DeleteButtonProps {
  handlePress: () => unknown;
  loading?: boolean;
  disabled?: boolean;
}

/** Stands beside the main button of a page's bottom bar. */
export const DeleteButton = (props: DeleteButtonProps) => (
  <PrimaryButton
    {...props}
    mode="outlined"
    title="Delete"
    loadingIndicatorColor={Colors.red}
    containerStyle={styles.box}
    buttonStyle={styles.body}
    titleStyle={styles.title}
  />
);

/**
 * Two boxes of 49% share a row and leave 2% between them.
 */
const styles = StyleSheet.create({
  box: { width: '49%' },
  body: { borderColor: Colors.red },
  title: { color: Colors.red },
});
