/*
 * Draws a row that can be pressed as a whole: an info icon, a heading with its description, and an
 * arrow. It knows nothing of the verification's state; the texts, the look and the press come from
 * the parent.
 */
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';

/**
 * Everything may be left out. The two texts then fall back to a general invitation, while a
 * missing `onpress` leaves a card that does nothing when tapped.
 */
interface KycVerificationCardProps {
  headerText?: string;
  description?: string;
  cardStyle?: StyleProp<ViewStyle>;
  onpress?: () => void;
}

/** Invites the owner to the next step of the verification. */
export function KycVerificationCard({
  headerText = 'Verify your identity to get paid',
  description = "We're are required to verify your identity in order to pay all your pending settlement",
  cardStyle,
  onpress,
}: KycVerificationCardProps) {
  // `cardStyle` comes last and so wins over the pressed look: a background given there also hides
  // the change of colour on a press.
  return (
    <Pressable
      role="button"
      onPress={onpress}
      android_ripple={{ color: Colors.grey8 }}
      style={({ pressed }) => [styles.card, pressed && styles.pressed, cardStyle]}
    >
      <Icon name="info" size={24} color={Colors.primary} />
      <View style={styles.texts}>
        <Text style={Typography.bodyBigSemiBold}>{headerText}</Text>
        <Text style={styles.description}>{description}</Text>
      </View>
      <Icon name="chevron-right" size={20} color={Colors.arrowGrey} />
    </Pressable>
  );
}

/**
 * `overflow: 'hidden'` keeps the ripple within the rounded corners. `flex: 1` on the texts gives
 * them the room between the icons, so a long description wraps and does not push the arrow out.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    marginBottom: 16,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: Colors.borderGrey,
    backgroundColor: Colors.white,
    overflow: 'hidden',
  },
  pressed: { backgroundColor: Colors.greyLight },
  texts: { flex: 1 },
  description: { ...Typography.bodyMedium, color: Colors.textGrey },
});
