import { Pressable, StyleSheet, View } from 'react-native';
import { usePressOnce } from '@/components/buttons/usePressOnce';
import { Text } from '@/components/text/Text';
import { useIsOwner } from '@/features/auth/public';
import { navigateToRoute, replaceRoute } from '@/navigation/core/navigate';
import { useAppSelector } from '@/state/rootState';
import { getStoreDetails } from '@/state/settings/selectors';
import { Colors, Typography } from '@/theme';
import { isOnboarded, isWebsiteOnline } from '../logic/status';

const launch = () => replaceRoute('CUSTOMIZATION', { launch_website_task: true });
const openMaintenance = () => navigateToRoute('STORE_MAINTENANCE');

/** Tells that customers can't visit the website, and leads the owner to what changes that. */
export function WebsiteBar({ handleMaintenanceModePress }: { handleMaintenanceModePress: () => void }) {
  const isOnline = useAppSelector(isWebsiteOnline);
  const isReady = useAppSelector(isOnboarded);
  const hasCustomized = useAppSelector((state) => Boolean(getStoreDetails(state).meta?.has_customized));
  const isOwner = useIsOwner();
  const canLaunch = isOwner && isReady && !hasCustomized;
  const press = usePressOnce(canLaunch ? launch : isReady ? openMaintenance : handleMaintenanceModePress);
  if (isOnline) return null;
  const text = (
    <Text numberOfLines={1} style={styles.text}>
      {canLaunch ? 'Click here to launch your website' : 'Your website is in maintenance mode'}
    </Text>
  );
  return isOwner ? (
    <Pressable role="button" onPress={press} style={({ pressed }) => [styles.bar, pressed && styles.pressed]}>
      {text}
    </Pressable>
  ) : (
    <View style={styles.bar}>{text}</View>
  );
}

const styles = StyleSheet.create({
  bar: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 16, backgroundColor: Colors.black },
  pressed: { opacity: 0.85 },
  text: { ...Typography.bodyMediumMedium, color: Colors.white, textAlign: 'center' },
});
