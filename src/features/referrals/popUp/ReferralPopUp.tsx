/*
 * Shows a dialog about the referral programme in one of two wordings, with a message that scrolls
 * above a button that stays put. It keeps no state: its owner decides when it is visible and what
 * the button does. The mode picks the texts, and whether the steps or a hint on where to find the
 * referrals follows them.
 */
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { ReferralFriends } from '@/assets/pictures/ReferralFriends';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Icon } from '@/components/icons/Icon';
import { DialogCard } from '@/components/overlays/DialogCard';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';

/**
 * The type of the mode prop is taken from these keys, so a new entry becomes a permitted mode at
 * once. It needs the same three fields, and gets the closing hint instead of the steps, since only
 * "detail" shows those.
 */
const texts = {
  simple: {
    title: 'Zavlo Referral Is Now Live',
    description: 'You can now refer fellow business owners and earn amazing rewards.',
    button: 'View Referrals',
  },
  detail: {
    title: 'Refer and Earn!',
    description: 'Introduce Zavlo to business owners like you, and earn whenever they pay for a plan.',
    button: 'Join now',
  },
};

/**
 * Each text also serves as the React key of its row, so no two may be the same.
 */
const steps = ['Share your referral code or link with them', 'Encourage them to become paying merchants', 'Earn 10% of what each of them pays'];

/**
 * The question at its end leads over to the join button, which stands below the scrolling part.
 */
const Steps = () => (
  <View style={styles.steps}>
    <Text style={styles.lead}>It’s simple and easy!</Text>
    {steps.map((step) => (
      <View key={step} style={styles.step}>
        <Icon name="check-circle" size={20} color={Colors.primary} />
        <Text style={styles.stepText}>{step}</Text>
      </View>
    ))}
    <Text style={[styles.lead, styles.ready]}>Ready to get started?</Text>
  </View>
);

/**
 * The owner has to act on both handlers, as the component can't hide itself.
 */
interface ReferralPopUpProps {
  isModalVisible: boolean;
  /**
   * Runs for a tap on the message as well as when the dialog asks to be dismissed. It isn't held
   * back while the button is loading, so it may come in the middle of a join.
   */
  handleModalDismiss: () => void;
  /** It stays open until its owner hides it. */
  handleModalButtonPress: () => unknown;
  /**
   * The owner keeps it true for as long as the request runs.
   */
  primaryBtnLoading?: boolean;
  /** "simple" announces the referral programme, "detail" explains it to those who may join. */
  mode?: keyof typeof texts;
}

/** A tap anywhere but on its button puts it away. */
export function ReferralPopUp({ isModalVisible, handleModalDismiss, handleModalButtonPress, primaryBtnLoading = false, mode = 'simple' }: ReferralPopUpProps) {
  const { title, description, button } = texts[mode];
  // The Pressable lies inside the ScrollView, so a tap on the message dismisses while a drag still
  // scrolls; tabIndex -1 keeps it out of the keyboard's focus order. The button stands outside
  // both, so it remains in view and pressing it doesn't dismiss. The "aa" added to the six-digit
  // colour is its opacity, 170 of 255 or about two thirds.
  return (
    <DialogCard isVisible={isModalVisible} label={title} handleDismiss={handleModalDismiss} margin={24} backdropColor={`${Colors.black}aa`} style={styles.card}>
      <ScrollView style={styles.message} showsVerticalScrollIndicator={false}>
        <Pressable onPress={handleModalDismiss} tabIndex={-1}>
          <View style={styles.band}>
            <ReferralFriends width={218} height={118} />
          </View>
          <View style={styles.texts}>
            <Text role="heading" style={styles.title}>
              {title}
            </Text>
            <Text style={styles.description}>{description}</Text>
            {mode === 'detail' ? <Steps /> : <Text style={styles.description}>You can access your referrals from the homepage or the more screen.</Text>}
          </View>
        </Pressable>
      </ScrollView>
      <View style={styles.foot}>
        <PrimaryButton title={button} handlePress={handleModalButtonPress} loading={primaryBtnLoading} />
      </View>
    </DialogCard>
  );
}

/**
 * flexGrow 0 stops the ScrollView from stretching beyond its content, so a short message makes a
 * short card. overflow clips the band at the top to the card's rounded corners.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 12, overflow: 'hidden' },
  message: { flexGrow: 0 },
  band: { alignItems: 'center', justifyContent: 'flex-end', height: 140, backgroundColor: Colors.lighterGreen },
  texts: { gap: 8, paddingHorizontal: 20, paddingTop: 20 },
  title: Typography.header1,
  description: { ...Typography.bodyMedium, color: Colors.textGrey },
  steps: { gap: 8, marginTop: 4 },
  lead: Typography.bodyBigSemiBold,
  step: { flexDirection: 'row', gap: 8 },
  stepText: { ...Typography.bodyMedium, flex: 1 },
  ready: { marginTop: 4, opacity: 0.7 },
  foot: { padding: 20 },
});
