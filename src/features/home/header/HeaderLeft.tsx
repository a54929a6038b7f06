/*
 * Shows the avatar, the shop's address and the controls to copy, visit and share it. The address
 * and the gate come from the state, and the three website controls share one wrapper,
 * `unlessGated`, which decides at the press between the real action and the caller's maintenance
 * handler. The avatar leads to the profile whether the website is gated or not.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/account/Avatar';
import { touchArea } from '@/components/buttons/touchArea';
import { usePressOnce } from '@/components/buttons/usePressOnce';
import { ActionButton } from '@/components/headers/ActionButton';
import { Icon, type IconName } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { navigateToRoute } from '@/navigation/core/navigate';
import { openInApp } from '@/platform/browser';
import { useAppSelector } from '@/state/rootState';
import { getAccountDetails } from '@/state/settings/selectors';
import { Colors, Typography } from '@/theme';
import { getWebsiteAddress, isOnboarded, isWebsiteOnline } from '../logic/status';
import { copyWebsiteLink, generateSiteUrl, shareWebsiteLink } from '../logic/websiteLink';

/**
 * The outer Pressable carries the touch area and the inner View the visible border, so the button
 * can be easier to hit than it looks.
 */
function SmallButton({ title, icon, handlePress }: { title: string; icon: IconName; handlePress: () => unknown }) {
  const press = usePressOnce(handlePress);
  return (
    <Pressable role="button" onPress={press} style={({ pressed }) => [styles.touch, pressed && styles.pressed]}>
      <View style={styles.button}>
        <Icon name={icon} size={14} color={Colors.primary} />
        <Text numberOfLines={1} style={styles.buttonText}>
          {title}
        </Text>
      </View>
    </Pressable>
  );
}

/** The user and the shop's website. Until the website can be launched, its controls only tell what is missing. */
export function HeaderLeft({ handleMaintenanceModePress }: { handleMaintenanceModePress: () => void }) {
  const avatar = useAppSelector((state) => getAccountDetails(state).avatar);
  const address = useAppSelector(getWebsiteAddress);
  // Gated only when both are missing. A website that is online is free even with steps left to do,
  // and one that is offline is free once the onboarding is finished.
  const isGated = useAppSelector((state) => !isWebsiteOnline(state) && !isOnboarded(state));
  // Makes a press handler out of an action that takes the link. While the gate is closed the
  // action is not called at all, so nothing is copied, opened or shared. It passes on the whole
  // address, not the shortened one that generateSiteUrl puts on the screen.
  const unlessGated = (act: (link: string) => unknown) => () => (isGated ? handleMaintenanceModePress() : act(address));
  return (
    <View style={styles.row}>
      <ActionButton label="Profile" handlePress={() => navigateToRoute('PROFILE')}>
        <Avatar uri={avatar} size={24} />
      </ActionButton>
      <View style={styles.column}>
        <View style={styles.address}>
          <Text numberOfLines={1} ellipsizeMode="middle" style={styles.addressText}>
            {generateSiteUrl(address)}
          </Text>
          <ActionButton label="Copy website link" handlePress={unlessGated(copyWebsiteLink)} style={touchArea(16)}>
            <Icon name="copy" size={16} color={Colors.textGrey} />
          </ActionButton>
        </View>
        <View style={styles.buttons}>
          <SmallButton title="Visit store" icon="globe" handlePress={unlessGated(openInApp)} />
          <SmallButton title="Share link" icon="share" handlePress={unlessGated(shareWebsiteLink)} />
        </View>
      </View>
    </View>
  );
}

/**
 * Used for both the drawn button and its touch area. If the two differed, touchArea would be told
 * a height the button does not have.
 */
const HEIGHT = 30;

/**
 * `flexShrink` on the address makes a long one give way, so the copy icon beside it keeps its
 * place.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  // Far enough apart for a finger on the copy icon.
  column: { flex: 1, gap: 18 },
  address: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  addressText: { ...Typography.bodyMediumMedium, flexShrink: 1 },
  // On a narrow phone they reach below the icons beside the address.
  buttons: { flexDirection: 'row', gap: 8 },
  touch: touchArea(44, HEIGHT),
  pressed: { opacity: 0.6 },
  button: {
    height: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 10,
    borderRadius: 6,
    borderWidth: 1,
    borderColor: Colors.grey,
    backgroundColor: Colors.white,
  },
  buttonText: Typography.bodySmallMedium,
});
