/*
 * Draws one pressable row of the checklist, with two texts and a mark at its end. The press goes
 * through usePressOnce before it reaches the caller's handler. The row keeps no record of the step
 * itself: the caller says whether it is done and whether it can be pressed, and the checklist
 * passes the same value for both.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { StepDone } from '@/assets/pictures/StepDone';
import { usePressOnce } from '@/components/buttons/usePressOnce';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';

interface StepsTpActivateWebsiteCardProps {
  title: string;
  subtitle: string;
  onPress: () => void;
  /**
   * Stops the press and is told to screen readers, but changes nothing in the look of the row.
   */
  disabled: boolean;
  /**
   * Swaps the chevron for the picture and adds ", done" after the title in the spoken label. The
   * launch tests find a card by the start of that label, so its order matters.
   */
  completed: boolean;
}

/** A step of the checklist, which opens the screen that completes it. */
export function StepsTpActivateWebsiteCard({ title, subtitle, onPress, disabled, completed }: StepsTpActivateWebsiteCardProps) {
  const press = usePressOnce(onPress);
  return (
    <Pressable
      role="button"
      aria-label={`${title}${completed ? ', done' : ''}. ${subtitle}`}
      aria-disabled={disabled}
      disabled={disabled}
      onPress={press}
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    >
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.subtitle}>{subtitle}</Text>
      </View>
      {completed ? (
        <StepDone />
      ) : (
        <View style={styles.place}>
          <Icon name="chevron-right" size={12} strokeWidth={3} color={Colors.greyMedium} />
        </View>
      )}
    </Pressable>
  );
}

/**
 * The chevron is 12 wide in a place of 24, which leaves 6 on either side. The texts take the
 * remaining width and wrap there.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: Colors.borderGrey,
    backgroundColor: Colors.white,
  },
  pressed: { backgroundColor: Colors.grey3 },
  texts: { flex: 1, gap: 2 },
  title: { ...Typography.bodyBigMedium, lineHeight: 22 },
  subtitle: { ...Typography.bodyMedium, lineHeight: 20, color: Colors.textGrey },
  place: { width: 24, alignItems: 'center' },
});
