import { StyleSheet } from 'react-native';
import { Terminal } from '@/assets/pictures/Terminal';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { DialogCard } from '@/components/overlays/DialogCard';
import { DialogTextAction } from '@/components/overlays/DialogTextAction';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';

interface TerminalCardProps {
  isVisible: boolean;
  title: string;
  text: string;
  learnMore: () => unknown;
  cancel: () => void;
  /** Whether a tap outside and the back button close it too. */
  dismissable?: boolean;
}

/** Presents the payment terminal to a shop that has none. */
export const TerminalCard = ({ isVisible, title, text, learnMore, cancel, dismissable = true }: TerminalCardProps) => (
  <DialogCard isVisible={isVisible} label={title} handleDismiss={cancel} dismissable={dismissable} hasCloseButton={false} margin={16} style={styles.card}>
    <Terminal width="100%" height={180} />
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
    <Text style={styles.text}>{text}</Text>
    <PrimaryButton title="Learn more" handlePress={learnMore} />
    <DialogTextAction text="Cancel" handlePress={cancel} style={styles.cancel} />
  </DialogCard>
);

const styles = StyleSheet.create({
  card: { padding: 16, gap: 12, borderRadius: 12 },
  title: { ...Typography.header1, textAlign: 'center' },
  text: { ...Typography.bodyBig, color: Colors.textGrey, textAlign: 'center' },
  cancel: { color: Colors.textGrey },
});
