/*
 * Shows a waiting dialog that the merchant cannot close: it is not dismissable and has no close
 * button. Only `isVisible` takes it away, so an owner that sets it must also be sure to unset it,
 * as `GMBOverview` does when its timer ends.
 */
import { StyleSheet } from 'react-native';
import { DialogCard } from '@/components/overlays/DialogCard';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import { ZavloXGoogle } from './ZavloXGoogle';

/** Stands over the screen until its owner hides it. */
export const GMBConnectingModal = ({ isVisible }: { isVisible: boolean }) => (
  <DialogCard isVisible={isVisible} label="Connecting to Google" dismissable={false} hasCloseButton={false} margin={40} style={styles.card}>
    <ZavloXGoogle />
    <Text role="heading" style={styles.title}>
      Connecting to Google
    </Text>
    <Text style={styles.text}>This will take just a few seconds.</Text>
  </DialogCard>
);

const styles = StyleSheet.create({
  card: { paddingVertical: 32, paddingHorizontal: 24 },
  title: { ...Typography.header2, textAlign: 'center', marginTop: 20 },
  text: { color: Colors.textGrey, textAlign: 'center' },
});
