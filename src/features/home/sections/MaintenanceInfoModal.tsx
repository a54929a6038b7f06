import { Pressable, StyleSheet, useWindowDimensions } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { DialogCard } from '@/components/overlays/DialogCard';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';

interface MaintenanceInfoModalProps {
  isModalVisible: boolean;
  /** For the cross and a tap anywhere. Its owner then hides it. */
  handleModalDismiss: () => void;
  desc?: string;
}

const TITLE = 'Maintenance Mode';

/** Says that the shop's website is not open, and what would open it. */
export function MaintenanceInfoModal({
  isModalVisible,
  handleModalDismiss,
  desc = 'Complete the onboarding steps to launch your website.',
}: MaintenanceInfoModalProps) {
  const { width } = useWindowDimensions();
  return (
    <DialogCard
      isVisible={isModalVisible}
      label={TITLE}
      handleDismiss={handleModalDismiss}
      margin={width * 0.175}
      backdropColor={`${Colors.black}aa`}
      style={styles.card}
    >
      <Pressable onPress={handleModalDismiss} tabIndex={-1} style={styles.content}>
        <Icon name="wrench" size={24} color={Colors.primary} />
        <Text role="heading" style={styles.title}>
          {TITLE}
        </Text>
        <Text style={styles.text}>{desc}</Text>
      </Pressable>
    </DialogCard>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 8 },
  content: { alignItems: 'center', paddingHorizontal: 20, paddingTop: 40, paddingBottom: 24 },
  title: { ...Typography.bodyBigSemiBold, textAlign: 'center', marginTop: 8, marginBottom: 4 },
  text: { ...Typography.bodyMedium, color: Colors.textGrey, textAlign: 'center' },
});
