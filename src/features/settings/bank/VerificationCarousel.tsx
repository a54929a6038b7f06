/*
 * Draws a card that invites the owner to upgrade and opens the second tier when pressed. The whole
 * card is one button: the row with the arrow looks like a link but has no press handler of its
 * own. The component takes no props and doesn't check the tier, so whoever shows it decides for
 * whom it is right.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { BankAccount } from '@/assets/pictures/BankAccount';
import { usePressOnce } from '@/components/buttons/usePressOnce';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { openTier } from '@/features/kyc/public';
import { Colors, Typography } from '@/theme';

/** For an owner at the first tier: the second one allows an account of the business. */
export function VerificationCarousel() {
  // The tier is fixed here, in step with the card's texts, which name tier 2 as well.
  const open = usePressOnce(() => openTier(2));
  return (
    <Pressable role="button" onPress={open} style={({ pressed }) => [styles.card, pressed && styles.pressed]}>
      <View style={styles.texts}>
        <Text style={Typography.bodyBigSemiBold}>Add a business bank account</Text>
        <Text style={styles.text}>{'Did you know you can add a business \naccount by upgrading to tier 2?'}</Text>
        <View style={styles.action}>
          <Text style={styles.actionText}>Upgrade to tier 2</Text>
          <Icon name="arrow-right" size={14} color={Colors.primary} />
        </View>
      </View>
      <BankAccount width={76} height={56} />
    </Pressable>
  );
}

/**
 * `texts` takes the width that the picture leaves, so long lines wrap beside it.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 16, borderRadius: 8, backgroundColor: Colors.greyLight },
  pressed: { opacity: 0.7 },
  texts: { flex: 1 },
  text: { ...Typography.bodySmall, lineHeight: 18, color: Colors.textGrey },
  action: { flexDirection: 'row', alignItems: 'center', gap: 4, marginTop: 8 },
  actionText: { ...Typography.bodyMediumSemiBold, color: Colors.primary },
});
