/*
 * Shows the message held in the global state as a dialog with a title, a picture, a text and one
 * button. The store alone decides whether it is open: a dispatch with `visible: true` opens it,
 * and the button, a dismissal and unmounting each put `closed` back.
 */
import { useEffect } from 'react';
import { Image, ScrollView, StyleSheet } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { DialogCard } from '@/components/overlays/DialogCard';
import { Text } from '@/components/text/Text';
import type { PushNotificationPayload } from '@/platform/outside/push';
import { dispatch } from '@/state/dispatch';
import { setShowNotificationPopupModal } from '@/state/global/actions';
import { getShowNotificationPopupModal } from '@/state/global/selectors';
import { useAppSelector } from '@/state/rootState';
import { Colors, Typography } from '@/theme';
import { handleDeeplinkNavigation } from '../core/links';

const closed = { visible: false, data: null };

/** Repeats a campaign's push that was tapped, above every screen. */
export function NotificationPopup() {
  const popup = useAppSelector(getShowNotificationPopupModal);
  // Unmounting closes it, so that it doesn't come back over another screen.
  useEffect(
    () => () => {
      dispatch(setShowNotificationPopupModal(closed));
    },
    [],
  );
  if (!popup) return null;

  // `closed` holds null for its data, and a message may lack either half; the empty object makes
  // the reads below give undefined instead of throwing.
  const { notification, data } = (popup.data ?? {}) as Partial<PushNotificationPayload>;
  // `||` rather than `??`, so that an empty image address also falls through to the one under
  // `CIO`.
  const picture = notification?.image || data?.CIO?.push?.image;
  const close = () => dispatch(setShowNotificationPopupModal(closed));
  const press = () => {
    // Data with a `route` but no `link` opens nothing from here: the button then reads "Okay" and
    // only closes.
    if (data?.link) handleDeeplinkNavigation({ link: data.link, link_type: data.link_type });
    close();
  };
  return (
    <DialogCard isVisible={popup.visible} label={notification?.title ?? ''} handleDismiss={close} margin={24} style={styles.card}>
      <Text role="heading" style={styles.title}>
        {notification?.title}
      </Text>
      {/* However long the text is, the button stays on the screen. */}
      <ScrollView style={styles.content}>
        {/* The app starts with this popup, and so without `expo-image`. */}
        {picture ? <Image source={{ uri: picture }} style={styles.picture} resizeMode="cover" /> : null}
        <Text style={styles.body}>{notification?.body}</Text>
      </ScrollView>
      <PrimaryButton title={data?.link ? 'Open Link' : 'Okay'} handlePress={press} />
    </DialogCard>
  );
}

/**
 * In `content`, no growing keeps the card as low as a short text allows, and shrinking makes a
 * long one scroll.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 12, padding: 24, alignItems: 'stretch' },
  title: { ...Typography.bodyBiggerSemiBold, marginRight: 24 },
  content: { flexGrow: 0, flexShrink: 1 },
  picture: { height: 120, width: '100%', borderRadius: 8, marginTop: 12 },
  body: { color: Colors.textGrey, marginTop: 12, marginBottom: 20 },
});
