import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { TextLink } from '@/components/text/TextLink';
import { useIsOwner } from '@/features/auth/public';
import { navigateToRoute } from '@/navigation/core/navigate';
import { useAppSelector } from '@/state/rootState';
import { getStoreDetails } from '@/state/settings/selectors';
import { Colors, Typography } from '@/theme';
import { endsWithZavloDomain } from '../logic/addresses';

/** One that would just not fit into its line is written smaller: it has nowhere to break but within a word. */
const sizeFor = (address = '') => Math.min(Typography.bodyBig.fontSize, Math.max(Typography.bodySmall.fontSize, LINE / address.length));
const LINE = 480;

/** Where the shop's website is now. Only a free address is to be exchanged for a domain, by the owner. */
export function StoreAddress() {
  const { url_link: address } = useAppSelector(getStoreDetails);
  const isOwner = useIsOwner();
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Text style={styles.label}>Your Store URL</Text>
        {isOwner && endsWithZavloDomain(address) ? (
          <TextLink linkText="Edit Store URL" linkStyle={styles.link} handleLinkPress={() => navigateToRoute('DOMAIN_SETUP')} />
        ) : null}
      </View>
      <View style={styles.field}>
        <Icon name="globe" size={20} color={Colors.grey6} />
        <Text selectable style={[styles.address, { fontSize: sizeFor(address) }]}>
          {address}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { margin: 16, padding: 16, paddingTop: 8, borderRadius: 6, backgroundColor: Colors.greyLighter },
  head: { minHeight: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  // Long addresses have to be read to their end.
  field: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: Colors.grey,
    backgroundColor: Colors.white,
  },
  address: { flex: 1, minWidth: 0 },
  label: Typography.bodyMediumSemiBold,
  link: { ...Typography.bodyMediumMedium, color: Colors.green },
});
