/*
 * Shows the discount field as it is while it is open for editing. Locked, it wraps the field in a
 * dimmed button, and a press opens an alert whose content depends on whether the user is the
 * owner.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useIsOwner } from '@/features/auth/public';
import { navigateToRoute } from '@/navigation/core/navigate';
import { showAlert } from '@/services/feedback';

const title = 'Action disabled';
const reason = 'You cannot edit the discount price as one of the variations has a discount.';

const explain = () => showAlert({ title, desc: reason });
const explainToOwner = () =>
  showAlert({
    title,
    desc: `${reason} To add a discount to this variation, please do so in the Discounts & Coupons section.`,
    showCancel: true,
    cancelText: 'Stay on this page',
    okText: 'Go to Discount & Coupons',
    okPress: () => navigateToRoute('DISCOUNTS'),
  });

/** Holds the field for the discount price; locked, a tap on it tells why. */
export function DiscountInputContainer({ isLocked, children }: { isLocked: boolean; children: ReactNode }) {
  const isOwner = useIsOwner();
  // The inner view takes no pointer events, so a tap on the field reaches the Pressable. Locking
  // or unlocking changes the element at this place and mounts the children anew.
  return isLocked ? (
    <Pressable role="button" aria-label="Discount price, locked" onPress={isOwner ? explainToOwner : explain} style={styles.locked}>
      <View style={styles.untouched}>{children}</View>
    </Pressable>
  ) : (
    children
  );
}

const styles = StyleSheet.create({ locked: { opacity: 0.3 }, untouched: { pointerEvents: 'none' } });
