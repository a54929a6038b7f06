/*
 * Shows the queued banners in a column and hides those whose words come again later in the queue.
 * Each banner leaves by its own timer or by a tap; both only start the exit, and the request is
 * taken from the queue when that has ended. Sameness is judged by `textsOf` in both places, on
 * showing and on removing, and the two have to agree.
 */
import { useEffect, useState } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon, type IconName } from '@/components/icons/Icon';
import { usePresence } from '@/components/overlays/usePresence';
import { Text } from '@/components/text/Text';
import { banners, type BannerRequest } from '@/services/feedback';
import { Colors, Fonts } from '@/theme';
import { textOf } from '@/utils/answer';
import { keyOf, useQueue } from './useQueue';

const looks: Record<NonNullable<BannerRequest['type']>, { backgroundColor: string; color: string }> = {
  success: { backgroundColor: Colors.greenDarker, color: Colors.white },
  warning: { backgroundColor: Colors.amberDark, color: Colors.black },
  danger: { backgroundColor: Colors.red, color: Colors.white },
  info: { backgroundColor: Colors.bluePrimary, color: Colors.white },
  default: { backgroundColor: Colors.black, color: Colors.white },
};
const icons: Record<NonNullable<BannerRequest['icon']>, IconName> = {
  success: 'check-circle',
  warning: 'alert-circle',
  danger: 'alert-circle',
  info: 'info',
};
/**
 * Shared by the icon and the empty box opposite it, which have to be equally wide.
 */
const ICON_SIZE = 24;

/**
 * Type, colours and icon don't count: the same words as a warning and as an error are one banner,
 * and the later look wins.
 */
const textsOf = ({ message, description }: BannerRequest) => `${textOf(message)}\n${textOf(description)}`;

function Banner({ banner }: { banner: BannerRequest }) {
  const { duration, type = 'default', icon } = banner;
  const [isVisible, setVisible] = useState(true);
  const { progress } = usePresence(isVisible, 200, (isThere) => {
    if (isThere) return;
    // Takes the hidden repeats along. If only this request went, an earlier one with the same
    // words would no longer be covered and would appear in its turn.
    for (const other of banners.items()) if (textsOf(other) === textsOf(banner)) banners.remove(other);
  });
  // The time counts from when this banner is first drawn, and starts anew if `duration` changes.
  // After a tap the timer may still fire, which changes nothing, as the banner is already on its
  // way out.
  useEffect(() => {
    const timer = setTimeout(() => setVisible(false), duration);
    return () => clearTimeout(timer);
  }, [duration]);

  // A type that the table doesn't know gets the default look. The request's own text colour and
  // background each override the look separately, so giving one keeps the other.
  const look = looks[type] ?? looks.default;
  const color = banner.color ?? look.color;
  // Trimmed before the check, so a text of nothing but spaces takes up no line.
  const message = textOf(banner.message).trim();
  const description = textOf(banner.description).trim();
  // Comes down from 24 above its place while it fades in, and goes back up the same way.
  const slide = progress.interpolate({ inputRange: [0, 1], outputRange: [-24, 0] });
  return (
    <Animated.View style={[styles.place, { opacity: progress, transform: [{ translateY: slide }] }]}>
      <Pressable
        role="alert"
        tabIndex={-1}
        onPress={() => setVisible(false)}
        style={[styles.banner, { backgroundColor: banner.backgroundColor ?? look.backgroundColor }]}
      >
        {icon ? <Icon name={icons[icon]} size={ICON_SIZE} color={color} /> : null}
        <View style={styles.texts}>
          {message ? <Text style={[styles.message, { color }]}>{message}</Text> : null}
          {description ? <Text style={[styles.description, { color }]}>{description}</Text> : null}
        </View>
        {icon ? <View style={styles.balance} /> : null}
      </Pressable>
    </Animated.View>
  );
}

/**
 * Draws the banners at the top of the screen, above everything else, one below the other: neither of two that come together may hide the other.
 * What is said again takes the place of what said it. A tap puts one away.
 */
export function BannerHost() {
  const { top } = useSafeAreaInsets();
  const waiting = useQueue(banners);
  // Keeps the last of each wording: from A, B, A the first A is dropped, and B and the second A
  // are drawn in that order.
  const shown = waiting.filter((banner, place) => !waiting.some((later, at) => at > place && textsOf(later) === textsOf(banner)));
  // The host spans the whole screen but takes no touches itself, so everything beside the banners
  // can still be tapped. The inset keeps them clear of the status bar or a notch.
  return (
    <View style={[styles.host, { paddingTop: top + 8 }]} pointerEvents="box-none">
      {shown.map((banner) => (
        <Banner key={keyOf(banner)} banner={banner} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  host: { ...(StyleSheet.absoluteFill as object), gap: 8, paddingHorizontal: 12 },
  place: { alignItems: 'center' },
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    width: '100%',
    maxWidth: 480,
    minHeight: 56,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: 12,
    boxShadow: '0 6px 20px rgba(13, 24, 33, 0.2)',
  },
  texts: { flex: 1 },
  message: { fontFamily: Fonts.CalibreBold, fontSize: 15, lineHeight: 24, textAlign: 'center' },
  description: { fontSize: 14, lineHeight: 20, textAlign: 'center' },
  /** Keeps the texts in the middle of the banner. */
  balance: { width: ICON_SIZE },
});
