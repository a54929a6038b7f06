/*
 * Shows the shop's logo, name and address above a menu that leads to its settings. The details
 * come from the state, and an address built from the storefront domain stands in for a missing
 * one. The owner also gets the maintenance switch. That switch, the overlay shown while sending
 * and the question all take their state from a single `useMaintenance` call, so they can't
 * disagree.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { Divider } from '@/components/display/Divider';
import { IconButton } from '@/components/buttons/IconButton';
import { Header } from '@/components/headers/Header';
import { Screen } from '@/components/headers/Screen';
import { Icon, type IconName } from '@/components/icons/Icon';
import { RemotePicture } from '@/components/images/RemotePicture';
import { PressableRow } from '@/components/lists/PressableRow';
import { ActivityIndicatorInternal } from '@/components/overlays/ActivityIndicatorInternal';
import { Text } from '@/components/text/Text';
import { useIsOwner } from '@/features/auth/public';
import { generateSiteUrl } from '@/features/home/public';
import { navigateToRoute } from '@/navigation/core/navigate';
import { env } from '@/platform/env';
import { copyToClipboard } from '@/services/sharing';
import { useAppSelector } from '@/state/rootState';
import { getStoreDetails } from '@/state/settings/selectors';
import { Colors, Layout, Typography } from '@/theme';
import { MaintenanceQuestion, MaintenanceSwitch } from '../maintenance/MaintenanceSwitch';
import { useMaintenance } from '../maintenance/useMaintenance';

/**
 * The entries appear in this order, and `text` is also the React key, so it must stay unique. An
 * entry without `open` is still listed, but pressing it does nothing.
 */
const menu: { text: string; icon: IconName; open?: () => void }[] = [
  { text: 'Store Information', icon: 'store', open: () => navigateToRoute('STORE_INFORMATION') },
  { text: 'Bank Details', icon: 'bank', open: () => navigateToRoute('BANK_INFORMATION') },
  { text: 'Domains', icon: 'globe', open: () => navigateToRoute('DOMAINS') },
  // The app has no screen for it.
  { text: 'Currency', icon: 'wallet' },
  { text: 'Shipping', icon: 'truck', open: () => navigateToRoute('SHIPPING') },
  { text: 'Taxes', icon: 'percent', open: () => navigateToRoute('TAX_TYPES') },
  { text: 'Expense Categories', icon: 'tag', open: () => navigateToRoute('EXPENSE_CATEGORIES') },
];

/** The shop at a glance, with the way to each of its settings; for links. */
export default function YourStore() {
  // `logo` decides whether there is a picture and `logo_url` where it is loaded from. Without
  // `logo` the address is withheld and the store icon is shown, even if `logo_url` is filled. A
  // missing name becomes "Your Store" in the header and a blank in the row, which keeps the height
  // of the line.
  const { name, logo, logo_url, url_link } = useAppSelector(getStoreDetails);
  // An empty `url_link` falls back as well, not only a missing one. The copy button takes this
  // address as it is, while the line on the screen shows what `generateSiteUrl` makes of it.
  const address = url_link || `https://${env.STOREFRONT_DOMAIN}`;
  // Called once here and handed down: a second call in the switch or the question could hold a
  // state of its own.
  const mode = useMaintenance();
  // Decides only whether the danger zone is drawn; the overlay and the question are mounted for
  // everybody and follow `mode`.
  const isOwner = useIsOwner();
  return (
    <Screen>
      <Header title={name || 'Your Store'} left />
      <ScrollView style={Layout.screen} contentContainerStyle={styles.content}>
        <View style={styles.store}>
          <RemotePicture uri={logo ? logo_url : undefined} sign={<Icon name="store" size={28} color={Colors.grey1} strokeWidth={1.5} />} style={styles.logo} />
          <View style={styles.texts}>
            <Text numberOfLines={2} style={Typography.bodyBiggerSemiBold}>
              {name || ' '}
            </Text>
            <Text numberOfLines={1} style={styles.address}>
              {generateSiteUrl(address)}
            </Text>
          </View>
          <IconButton icon="copy" label="Copy store link" handlePress={() => copyToClipboard(address, 'Store link copied successfully')} />
        </View>
        {menu.map(({ text, icon, open = () => {} }) => (
          <View key={text}>
            <Divider />
            <PressableRow leadsOn handlePress={open}>
              <Icon name={icon} size={24} color={Colors.primary} />
              <Text style={styles.entry}>{text}</Text>
            </PressableRow>
          </View>
        ))}
        {isOwner ? (
          <View style={styles.danger}>
            <MaintenanceSwitch
              title="DANGER ZONE"
              isOn={mode.isOn}
              isSwitchDisabled={!mode.isOn}
              isLocked={mode.isLocked}
              isBusy={mode.isReloading}
              retry={mode.retry}
              handlePress={mode.press}
            />
          </View>
        ) : null}
      </ScrollView>
      <ActivityIndicatorInternal isVisible={mode.isSending} />
      <MaintenanceQuestion {...mode.question} />
    </Screen>
  );
}

/**
 * The logo's radius is half its side, 35 of 70, which makes it a circle. `texts` takes the width
 * that is left between the logo and the copy button, so a long name wraps or is cut instead of
 * pushing the button off the row.
 */
const styles = StyleSheet.create({
  content: { paddingBottom: 32 },
  store: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  logo: { width: 70, height: 70, borderRadius: 35 },
  texts: { flex: 1 },
  address: { ...Typography.bodyMedium, color: Colors.textGrey },
  entry: { ...Typography.bodyBig, flex: 1 },
  danger: { paddingHorizontal: 16, paddingTop: 24 },
});
