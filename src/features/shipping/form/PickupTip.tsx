/*
 * Shows a hint about shipping fees that opens a help article in the browser when pressed. The
 * whole box is one link; the word "here" is only styled like one and has no press of its own.
 */
import { Pressable, StyleSheet } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { openExternally } from '@/platform/browser';
import { env } from '@/platform/env';
import { handleError } from '@/services/rest';
import { Colors, Typography } from '@/theme';

/**
 * `openExternally` reports by its result whether the page was opened, so a falsy one is turned
 * into a message here.
 */
async function handleOpenLink() {
  if (!(await openExternally(`${env.WEBSITE_URL}/blog/how-to-add-shipping-fees-on-your-zavlo-app`))) handleError(undefined, 'Unable to open url');
}

/** For a merchant on the way to the shop's website. */
export const PickupTip = () => (
  <Pressable role="link" onPress={handleOpenLink} style={({ pressed }) => [styles.box, pressed && styles.pressed]}>
    <Icon name="info" size={20} color={Colors.primary} />
    <Text style={styles.text}>
      {'You can add PickUp at ₦0 &  add other locations later. Learn how to add shipping fees'}
      <Text style={styles.link}> here</Text>
    </Text>
  </Pressable>
);

/**
 * The text takes the width beside the icon, so it wraps inside the box.
 */
const styles = StyleSheet.create({
  box: { flexDirection: 'row', gap: 10, padding: 12, borderRadius: 6, backgroundColor: Colors.greenLighter },
  pressed: { opacity: 0.6 },
  text: { ...Typography.bodyMedium, flex: 1 },
  link: { ...Typography.bodyMediumSemiBold, color: Colors.primary },
});
