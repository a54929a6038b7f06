import { StyleSheet } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Colors, Typography } from '@/theme';

interface PlainButtonProps {
  title: string;
  handlePress: () => unknown;
}

/** The way out of a page that has something better to offer. */
export const PlainButton = (props: PlainButtonProps) => <PrimaryButton {...props} color={Colors.white} containerStyle={styles.box} titleStyle={styles.title} />;

const styles = StyleSheet.create({
  box: { elevation: 0 },
  title: { ...Typography.bodyBigMedium, color: Colors.textGrey },
});
