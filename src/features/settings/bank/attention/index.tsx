/*
 * Shows a full page that warns about the shop's bank account, with an animated sign, the message
 * from the route's parameters and two ways on. One button leads to the bank form, the link back to
 * the start. The sign runs its motion once when it appears and shares nothing with the rest of the
 * page.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, ScrollView, StyleSheet } from 'react-native';
import { BankAttention } from '@/assets/pictures/BankAttention';
import { BottomActions } from '@/components/buttons/BottomActions';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Screen } from '@/components/headers/Screen';
import { useNativeDriver } from '@/components/overlays/usePresence';
import { Text } from '@/components/text/Text';
import { TextLink } from '@/components/text/TextLink';
import { backToStart, endAt } from '@/navigation/core/navigate';
import { useParams } from '@/navigation/core/useParams';
import { Colors, Typography } from '@/theme';
import { textOf } from '@/utils/answer';

/** Springs up and sways until it hangs still. */
function Sign() {
  // Kept in state so that every render uses the same value; a new one each time would lose the
  // running motion.
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const motion = Animated.timing(progress, { toValue: 1, duration: 1400, easing: Easing.out(Easing.quad), useNativeDriver });
    motion.start();
    // Ends the motion if the page is left before its 1400 ms are over.
    return () => motion.stop();
  }, [progress]);
  // Grows past its size to 1.06 and settles at 1 when progress reaches 0.3. As the easing starts
  // fast, that is after about 230 ms, not 420.
  const scale = progress.interpolate({ inputRange: [0, 0.2, 0.3, 1], outputRange: [0.6, 1.06, 1, 1] });
  // The sway waits until the size has settled at 0.3; each swing is smaller than the one before,
  // from 7 degrees down to none.
  const rotate = progress.interpolate({
    inputRange: [0, 0.3, 0.45, 0.6, 0.75, 0.9, 1],
    outputRange: ['0deg', '0deg', '-7deg', '6deg', '-4deg', '2deg', '0deg'],
  });
  return (
    <Animated.View style={{ transform: [{ scale }, { rotate }] }}>
      <BankAttention width={230} height={230} />
    </Animated.View>
  );
}

/** The shop's money can't be paid out to its bank account; the back end says why. */
export default function BankAccountAttention() {
  // An empty message leaves out its paragraph, and the heading stands alone.
  const message = textOf(useParams('BANK_ACCOUNT_ATTENTION').message);
  return (
    <Screen style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <Sign />
        <Text role="heading" style={styles.title}>
          {'Attention!!! \nUpdate your bank account'}
        </Text>
        {message ? <Text style={styles.text}>{message}</Text> : null}
      </ScrollView>
      <BottomActions mainContainerStyle={styles.footer}>
        {/* A form that is open already comes back: of two, the lower one would later offer an older account. */}
        <PrimaryButton title="Update Bank Details" handlePress={() => endAt('BANK_INFORMATION')} />
        <TextLink linkText="I’ll do this later" handleLinkPress={backToStart} linkStyle={styles.later} />
      </BottomActions>
    </Screen>
  );
}

/**
 * `flexGrow` lets short content fill the page and stand in its middle, while a long message can
 * still scroll.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: Colors.white },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 24, gap: 12 },
  title: { ...Typography.header1, textAlign: 'center' },
  text: { color: Colors.textGrey, textAlign: 'center' },
  footer: { flexDirection: 'column', gap: 16 },
  later: { color: Colors.textGrey },
});
