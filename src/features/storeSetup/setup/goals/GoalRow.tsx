/*
 * Draws one goal as a checkbox row whose colours and mark show whether it is chosen. It keeps no
 * state: a press calls the parent, which must pass a new `isChosen` for the row to change.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { StepDone } from '@/assets/pictures/StepDone';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import type { StoreSetupGoal } from './goals';

interface GoalRowProps {
  goal: StoreSetupGoal;
  isChosen: boolean;
  /**
   * Gets no argument, so the parent has to bind it to the goal of this row.
   */
  handlePress: () => void;
}

export const GoalRow = ({ goal, isChosen, handlePress }: GoalRowProps) => (
  <Pressable
    role="checkbox"
    aria-checked={isChosen}
    aria-label={goal.text}
    onPress={handlePress}
    style={({ pressed }) => [styles.row, isChosen && styles.chosen, pressed && styles.pressed]}
  >
    <Icon name={goal.icon} color={isChosen ? Colors.primary : Colors.accentDark} />
    <Text style={styles.text}>{goal.text}</Text>
    {isChosen ? <StepDone /> : <View style={styles.circle} />}
  </Pressable>
);

/**
 * An unchosen row has a border in its background's colour. Choosing it changes colours alone, so
 * the border takes no extra room.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: Colors.grey3,
    backgroundColor: Colors.grey3,
  },
  chosen: { borderColor: Colors.primary, backgroundColor: Colors.lighterGreen },
  pressed: { opacity: 0.8 },
  text: { ...Typography.bodyBig, lineHeight: 21, flex: 1 },
  circle: { width: 24, height: 24, borderRadius: 12, borderWidth: 1.5, borderColor: Colors.grey },
});
