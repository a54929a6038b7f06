import { StyleSheet, View } from 'react-native';
import { Divider } from '@/components/display/Divider';
import { PressableRow } from '@/components/lists/PressableRow';
import { Text } from '@/components/text/Text';
import { navigateToRoute } from '@/navigation/core/navigate';
import { Colors, Typography } from '@/theme';
import { readRanking } from '../logic/readDataset';
import { ChartFrame } from './ChartFrame';

const routes = { product: 'PRODUCT_DETAILS', customer: 'CUSTOMER_DETAILS' } as const;
type Feature = keyof typeof routes;
/** Where a row leads. */
export const getRouteForFeatureType = (feature: Feature) => routes[feature];

/** The first or the last of the products or customers, in the back end's order. */
export function PerformanceListCard({ feature, data }: { feature: Feature; data: unknown }) {
  const { title, rows } = readRanking(data);
  if (rows.length === 0) return null;
  return (
    <ChartFrame>
      <View style={styles.head}>
        <Text role="heading" style={Typography.bodyBigSemiBold}>
          {title}
        </Text>
      </View>
      <Divider />
      {rows.map(({ id, label, value }, place) => (
        <PressableRow
          key={place}
          handlePress={() => {
            if (id !== undefined) navigateToRoute(getRouteForFeatureType(feature), { id });
          }}
          style={styles.row}
        >
          <Text style={styles.label}>{label || `Unnamed ${feature}`}</Text>
          <Text style={Typography.bodyMediumSemiBold}>{value}</Text>
        </PressableRow>
      ))}
    </ChartFrame>
  );
}

const styles = StyleSheet.create({
  head: { paddingHorizontal: 12, paddingVertical: 10, backgroundColor: Colors.greyLighter },
  row: { minHeight: 48, alignItems: 'center', paddingHorizontal: 12 },
  label: { ...Typography.bodyMedium, flex: 1 },
});
