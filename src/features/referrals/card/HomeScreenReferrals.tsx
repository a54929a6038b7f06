/*
 * Draws the referral card from two values in the store: whether the shop has joined, and its
 * referral code. The first picks between a tall card with a community panel and a short one, and
 * is handed down so that the code shrinks to a chip. Tapping the code copies it, while both links
 * lead to the dashboard. The constants and styles at the bottom are read only while rendering, so
 * they may stand below the components.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { ReferralGift } from '@/assets/pictures/ReferralGift';
import { touchArea } from '@/components/buttons/touchArea';
import { usePressOnce } from '@/components/buttons/usePressOnce';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { TextLink } from '@/components/text/TextLink';
import { copyWebsiteLink } from '@/features/home/public';
import { navigateToRoute } from '@/navigation/core/navigate';
import { useAppSelector } from '@/state/rootState';
import { getStoreDetails } from '@/state/settings/selectors';
import { Colors, Layout, Typography } from '@/theme';
import { getReferralCode } from '../logic/referralCode';

/**
 * Kept outside the components, so it is the same function on each render. "View Earnings" wraps it
 * in `usePressOnce`; "Get started" passes it on as it is.
 */
const openDashboard = () => navigateToRoute('REFERRAL_DASHBOARD');

/** The code, copied by a tap. In the short card all of it stands in one line. */
function ReferralCode({ isShort }: { isShort: boolean }) {
  // Both hooks must stay above the early return: React needs the same hooks in the same order on
  // each render, and the code may arrive after the first one.
  const code = useAppSelector(getReferralCode);
  const copy = usePressOnce(() => copyWebsiteLink(code, 'Referral code copied successfully'));
  // Without a code there is nothing to copy. The foot then holds the earnings link alone, which
  // `space-between` puts at the left.
  if (!code) return null;
  // Later styles win, so `chip` must follow `code`: its `minHeight` of 0 lifts the 44 that would
  // otherwise keep the short card's row tall. The white face is drawn by the inner view, 32 high,
  // and `touchArea` is given both the 44 wanted and those 32.
  return (
    <Pressable
      role="button"
      aria-label="Copy referral code"
      onPress={copy}
      style={({ pressed }) => [styles.code, isShort && [styles.chip, touchArea(44, CHIP)], pressed && styles.pressed]}
    >
      <View style={isShort && styles.chipFace}>
        <Text numberOfLines={1} style={styles.codeLabel}>
          {isShort ? 'Referral Code: ' : 'Referral Code:'}
        </Text>
        <View style={styles.codeLine}>
          <Text numberOfLines={1} style={styles.codeText}>
            {code}
          </Text>
          <Icon name="copy" size={14} color={Colors.primary} />
        </View>
      </View>
    </Pressable>
  );
}

/**
 * Its style keeps it at least 44 high in both cards, though the text is a single small line, so
 * that it stays easy to hit.
 */
const Earnings = () => {
  const press = usePressOnce(openDashboard);
  return (
    <Pressable role="link" onPress={press} style={({ pressed }) => [styles.earnings, pressed && styles.pressed]}>
      <Text style={styles.earningsText}>View Earnings</Text>
      <Icon name="arrow-right" size={14} color={Colors.primary} />
    </Pressable>
  );
};

/** The referral programme on the home page: an invitation to join it, and once the shop has joined a short reminder. */
export const HomeScreenReferrals = memo(() => {
  // A missing flag counts as not joined, so the invitation shows until the store says otherwise.
  // The selector returns a plain boolean and `memo` has no props to compare, so other changes to
  // the shop's details don't render the card again.
  const hasJoined = useAppSelector((state) => Boolean(getStoreDetails(state).has_activated_referral));
  return (
    <View style={[styles.card, hasJoined && styles.shortCard]}>
      <View style={Layout.row}>
        <View style={styles.texts}>
          <Text role="heading" style={hasJoined ? Typography.bodyBigSemiBold : styles.title}>
            {hasJoined ? 'Referrals is now live' : 'Refer & Earn'}
          </Text>
          <Text style={hasJoined ? styles.smallText : styles.text}>
            {hasJoined ? 'Refer business owners and earn rewards.' : 'Help other business owners discover Zavlo & earn rewards!'}
          </Text>
        </View>
        <ReferralGift width={hasJoined ? 48 : 84} height={hasJoined ? 48 : 84} />
      </View>
      {hasJoined ? null : (
        <View style={styles.community}>
          <LinearGradient colors={[Colors.splash, Colors.primary]} start={left} end={right} style={styles.strip}>
            <Text numberOfLines={1} style={styles.stripText}>
              Join the Super Referrers Community
            </Text>
          </LinearGradient>
          <View style={styles.offer}>
            <Text style={Typography.bodyMediumSemiBold}>Need support for referrals?</Text>
            <Text style={styles.smallText}>Join our community of super referrers and get resources to increase your earnings.</Text>
            <TextLink
              underline
              linkText="Get started"
              handleLinkPress={openDashboard}
              containerStyle={styles.start}
              linkStyle={styles.startText}
              underlineStyle={styles.underline}
            />
          </View>
        </View>
      )}
      <View style={[styles.foot, hasJoined && styles.shortFoot]}>
        <ReferralCode isShort={hasJoined} />
        <Earnings />
      </View>
    </View>
  );
});

/**
 * Fractions of the strip's size: x runs from 0 to 1 while y stays at 0.5, so the colours change
 * from left to right only.
 */
const [left, right] = [
  { x: 0, y: 0.5 },
  { x: 1, y: 0.5 },
];
/**
 * The height of the chip's face, also told to `touchArea`; the two must agree, or the touch area
 * is worked out from a wrong size.
 */
const CHIP = 32;

/**
 * `texts` takes the width that the picture leaves, so long lines wrap instead of pushing it out.
 * `community` hides its overflow because the gradient strip has square corners of its own.
 */
const styles = StyleSheet.create({
  card: { gap: 16, padding: 16, borderRadius: 12, backgroundColor: Colors.lighterGreen },
  shortCard: { gap: 12, paddingVertical: 12 },
  texts: { flex: 1, gap: 2, paddingRight: 12 },
  title: Typography.bodyLargeSemiBold,
  text: { ...Typography.bodyMedium, color: Colors.textGrey },
  smallText: { ...Typography.bodySmall, lineHeight: 18, color: Colors.textGrey },
  community: { borderRadius: 8, overflow: 'hidden', backgroundColor: Colors.white },
  strip: { paddingHorizontal: 12, paddingVertical: 6 },
  stripText: { ...Typography.bodyMediumSemiBold, color: Colors.white },
  offer: { gap: 2, padding: 12 },
  start: { alignSelf: 'flex-start', marginTop: 6 },
  startText: { ...Typography.bodyMediumSemiBold, color: Colors.primary },
  underline: { width: '100%', height: 1 },
  // A long code takes a line of its own: cut short it is of no use to anybody.
  foot: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', columnGap: 16 },
  shortFoot: { columnGap: 8, rowGap: 6 },
  code: { maxWidth: '100%', minHeight: 44, justifyContent: 'center' },
  chip: { minHeight: 0 },
  chipFace: { flexDirection: 'row', alignItems: 'center', gap: 4, height: CHIP, paddingHorizontal: 8, borderRadius: 6, backgroundColor: Colors.white },
  codeLabel: { ...Typography.bodySmall, color: Colors.textGrey },
  codeLine: { flexDirection: 'row', alignItems: 'center', gap: 6, flexShrink: 1 },
  codeText: { ...Typography.bodyMediumSemiBold, flexShrink: 1 },
  earnings: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 44 },
  earningsText: { ...Typography.bodyMediumSemiBold, color: Colors.primary, textDecorationLine: 'underline' },
  pressed: { opacity: 0.6 },
});
