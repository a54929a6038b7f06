/*
 * Stacks a main button over a plain "Dismiss" for the sheets that congratulate the merchant. It
 * holds no state and closes nothing by itself: both presses go straight to the handlers, so the
 * sheet that owns it must close itself in each of them.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';

interface CelebrationFooterProps {
  title: string;
  handlePress: () => void;
  handleDismiss: () => void;
}

/** What to do next, or to leave it at that. */
export const CelebrationFooter = ({ title, handlePress, handleDismiss }: CelebrationFooterProps) => (
  <View style={styles.column}>
    <PrimaryButton title={title} handlePress={handlePress} />
    <Pressable role="button" onPress={handleDismiss} style={({ pressed }) => [styles.dismiss, pressed && styles.pressed]}>
      <Text style={styles.text}>Dismiss</Text>
    </Pressable>
  </View>
);

/**
 * The height of 44 and the side padding give the bare word a larger area to press.
 */
const styles = StyleSheet.create({
  column: { flex: 1 },
  dismiss: { alignSelf: 'center', minHeight: 44, justifyContent: 'center', paddingHorizontal: 24 },
  pressed: { opacity: 0.6 },
  text: { ...Typography.bodyMediumMedium, color: Colors.textGrey },
});
