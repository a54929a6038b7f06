/*
 * Draws one tier as a pressable card with its settlement terms and the documents it takes, looked
 * up by number in a fixed table. Whether the card is chosen or completed comes from the parent as
 * props. The ground colour and the press feedback are set here, while the border and the corner
 * badge are left to `TierFrame`.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { usePressOnce } from '@/components/buttons/usePressOnce';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import { TierFrame } from './TierFrame';

interface TierChoiceProps {
  tier: 1 | 2;
  isChosen: boolean;
  /**
   * Blocks the press and shows the "Completed" badge. It is independent of `isChosen`, so a card
   * can be marked and completed at once.
   */
  isDone: boolean;
  handlePress: () => void;
}

/**
 * The keys match the union of the `tier` prop, so a new tier has to be added in both places.
 * Document names double as React keys and must differ within one tier.
 */
const tiers = {
  1: { account: 'Personal', documents: ['BVN', 'NIN'] },
  2: { account: 'Business/Personal', documents: ['BVN', 'NIN', 'CAC'] },
};

/** What a tier gives and what it takes. */
export function TierChoice({ tier, isChosen, isDone, handlePress }: TierChoiceProps) {
  const press = usePressOnce(handlePress);
  const { account, documents } = tiers[tier];
  return (
    <Pressable
      role="button"
      aria-label={`Tier ${tier}`}
      aria-pressed={isChosen}
      aria-disabled={isDone}
      disabled={isDone}
      onPress={press}
      style={({ pressed }) => [styles.ground, isChosen && styles.chosen, pressed && styles.pressed]}
    >
      <TierFrame isMarked={isChosen} badge={isDone ? 'Completed' : undefined}>
        <View style={styles.title}>
          <Text style={Typography.bodyBiggerSemiBold}>Tier {tier}</Text>
          <Icon name="shield" size={20} color={Colors.weatheredStone} />
        </View>
        <Text style={styles.line}>
          Daily settlement limit is <Text style={styles.bold}>Unlimited</Text>
        </Text>
        <Text style={styles.line}>
          Receive settlement in <Text style={styles.bold}>{account}</Text> bank account
        </Text>
        <Text style={styles.needed}>Documents required</Text>
        {documents.map((name) => (
          <View key={name} style={styles.document}>
            <Icon name="document" size={20} color={Colors.primary} />
            <Text style={Typography.bodyMedium}>{name}</Text>
          </View>
        ))}
      </TierFrame>
    </Pressable>
  );
}

/**
 * In the card's style array a later entry wins, so `chosen` replaces the white of `ground`. The
 * radius of 8 equals that of the card in `TierFrame`, which keeps the coloured ground from showing
 * beyond its rounded corners.
 */
const styles = StyleSheet.create({
  ground: { borderRadius: 8, backgroundColor: Colors.white },
  chosen: { backgroundColor: Colors.fadedGreen },
  pressed: { opacity: 0.7 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 6, marginBottom: 4 },
  line: { ...Typography.bodyMedium, color: Colors.textGrey },
  bold: { ...Typography.bodyMediumSemiBold, color: Colors.black },
  needed: { ...Typography.bodyMediumMedium, marginTop: 12, marginBottom: 2 },
  document: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 4 },
});
