import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { TagLabel } from '@/components/display/TagLabel';
import { PressableRow } from '@/components/lists/PressableRow';
import { Text } from '@/components/text/Text';
import { navigateToRoute } from '@/navigation/core/navigate';
import { useAppSelector } from '@/state/rootState';
import { getStoreDetails } from '@/state/settings/selectors';
import { Colors, Typography } from '@/theme';
import { readDomain, statusOf } from '../logic/domain';
import { statusLook } from '../logic/statusLook';
import type { Domain } from '../types';

/** A domain of the shop and how it stands; a tap opens it. */
export const DomainRow = memo(({ domain }: { domain: Domain }) => {
  const status = useAppSelector((state) => statusOf(domain, getStoreDetails(state).url_link));
  const { color, ground } = statusLook[status];
  return (
    <PressableRow leadsOn handlePress={() => navigateToRoute('DOMAIN_DETAIL', { domain })} style={styles.card}>
      <View style={styles.texts}>
        <Text numberOfLines={2} style={styles.name}>
          {readDomain(domain).name}
        </Text>
        <TagLabel dense text={status} color={color} backgroundColor={ground} containerStyle={styles.pill} />
      </View>
    </PressableRow>
  );
});

const styles = StyleSheet.create({
  card: { marginHorizontal: 16, marginTop: 12, borderWidth: 1, borderRadius: 6, borderColor: Colors.smokedGrey2 },
  texts: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10 },
  name: { ...Typography.bodyBigMedium, flexShrink: 1, minWidth: 0 },
  pill: { alignSelf: 'center', flexShrink: 0, borderRadius: 20 },
});
