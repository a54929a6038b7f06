/*
 * Previews the shop from the details in the app state: a heading with a link to the page that
 * edits them, the logo, and the texts below it. It takes no props and keeps no copy, so a change
 * to those details shows here as soon as the state has it.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { RemotePicture } from '@/components/images/RemotePicture';
import { Text } from '@/components/text/Text';
import { TextLink } from '@/components/text/TextLink';
import { ZAVLO_BUSINESS_SECTORS } from '@/features/auth/constants';
import { navigateToRoute } from '@/navigation/core/navigate';
import { useAppSelector } from '@/state/rootState';
import { getStoreDetails } from '@/state/settings/selectors';
import { Colors, Layout, Typography } from '@/theme';

/** The shop as people who search will see it. */
export function StoreCard() {
  // Details may be missing. Without an address the optional chain gives undefined, which React
  // draws as nothing, so "Phone: " stands alone; without a logo the shop icon is handed over as
  // the sign.
  const { logo_url, name, url, description, address_formatted, address, meta } = useAppSelector(getStoreDetails);
  // The state holds the sector's value, while people read its label. No `meta`, or a value that
  // isn't in the list, gives undefined, and the line is then left out.
  const category = ZAVLO_BUSINESS_SECTORS.find(({ value }) => value === meta?.business_sector)?.label;
  return (
    <>
      <View style={styles.head}>
        <Text role="heading" style={Typography.bodyBigSemiBold}>
          Store Information
        </Text>
        <TextLink linkText="Edit" label="Edit Store Information" handleLinkPress={() => navigateToRoute('STORE_INFORMATION')} />
      </View>
      <RemotePicture uri={logo_url} sign={logo_url ? undefined : <Icon name="store" size={40} color={Colors.grey1} strokeWidth={1.5} />} style={styles.cover} />
      <View style={styles.texts}>
        <Text style={Typography.header2}>{name}</Text>
        {category ? <Text style={styles.grey}>{category}</Text> : null}
        <View style={styles.row}>
          <Icon name="globe" size={16} color={Colors.primary} />
          <Text numberOfLines={1} style={styles.url}>
            {url}
          </Text>
        </View>
        <Text style={Typography.bodyMedium}>{description}</Text>
        <Text style={styles.grey}>Location: {address_formatted}</Text>
        <Text style={styles.grey}>Phone: {address?.phone}</Text>
      </View>
    </>
  );
}

/**
 * `flexShrink` on `url` lets a long address give way beside the globe and be cut to one line;
 * React Native doesn't shrink a text in a row by itself.
 */
const styles = StyleSheet.create({
  head: { ...Layout.rowSpacedNoFlex, padding: 16 },
  cover: { width: '100%', height: 140 },
  texts: { gap: 6, padding: 16, borderBottomWidth: 1, borderColor: Colors.borderGrey },
  grey: { ...Typography.bodyMedium, color: Colors.textGrey },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  url: { ...Typography.bodyMedium, color: Colors.primary, flexShrink: 1 },
});
