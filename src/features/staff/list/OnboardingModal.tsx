/*
 * Draws a dimmed layer with a round plus badge near the top right corner and a card of text below
 * it. The parent owns the visibility: the back action of the overlay and the "Okay" link both just
 * call handleModalDismiss. usePresence turns that visibility into isPresent, which decides about
 * mounting, and progress, which drives the backdrop and the opacity of the hint.
 */
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon } from '@/components/icons/Icon';
import { Backdrop } from '@/components/overlays/Backdrop';
import { Overlay } from '@/components/overlays/Overlay';
import { usePresence } from '@/components/overlays/usePresence';
import { Text } from '@/components/text/Text';
import { TextLink } from '@/components/text/TextLink';
import { Colors, Typography } from '@/theme';

interface OnboardingModalProps {
  isModalVisible: boolean;
  handleModalDismiss: () => void;
}

/** Points at the button of the header that adds staff. */
export function OnboardingModal({ isModalVisible, handleModalDismiss }: OnboardingModalProps) {
  // The card takes 60% of the window, so 240 of a width of 400, and follows when the window
  // changes its size.
  const { width } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const { isPresent, progress } = usePresence(isModalVisible);
  // Has to stay below the hooks, since React needs the same hooks in the same order on each
  // render.
  if (!isPresent) return null;
  return (
    <Overlay isOpen={isModalVisible} onBack={handleModalDismiss}>
      <Backdrop progress={progress} color="#000000AA" />
      <Animated.View role="dialog" aria-modal aria-label="Add Staff" tabIndex={-1} style={[styles.hint, { top: top + 8, opacity: progress }]}>
        <View style={styles.badge}>
          <Icon name="plus" color={Colors.green} />
        </View>
        <View style={[styles.card, { width: width * 0.6 }]}>
          <Text role="heading" style={Typography.bodyBigSemiBold}>
            Add Staff
          </Text>
          <Text style={styles.text}>Click this button to add a new staff to your store.</Text>
          <TextLink linkText="Okay" handleLinkPress={handleModalDismiss} containerStyle={styles.link} />
        </View>
      </Animated.View>
    </Overlay>
  );
}

/**
 * Half of it is the radius, which makes a circle. With right: 6 and top + 8, the middle of the
 * badge lies 6 + 22 = 28 from the right and 8 + 22 = 30 below the inset; a change of the size
 * moves that point unless the offsets change too.
 */
const BADGE = 44;
const styles = StyleSheet.create({
  // The middle of the badge lies on that of the button.
  hint: { position: 'absolute', right: 6, alignItems: 'flex-end', gap: 10 },
  badge: { width: BADGE, height: BADGE, borderRadius: BADGE / 2, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.white },
  card: { marginRight: 14, padding: 16, gap: 6, borderRadius: 8, backgroundColor: Colors.white },
  text: { ...Typography.bodyMedium, color: Colors.textGrey },
  link: { alignSelf: 'flex-end', marginTop: 6 },
});
