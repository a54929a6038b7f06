/*
 * Lists the names on offer with their yearly price and a button that takes the whole offer to the
 * checkout. The list slides up when it first has something to show. The order is the caller's, and
 * without offers nothing is drawn.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { CustomButton } from '@/components/buttons/CustomButton';
import { CenteredDivider } from '@/components/display/CenteredDivider';
import { useNativeDriver } from '@/components/overlays/usePresence';
import { Text } from '@/components/text/Text';
import { navigateToRoute } from '@/navigation/core/navigate';
import { Colors, Typography } from '@/theme';
import { wholePrice } from '../logic/domain';
import type { DomainSearchResult } from '../types';

/** The names that can be bought. They come up from below when there are some for the first time. */
export function Offers({ offers }: { offers: DomainSearchResult[] }) {
  // Created once and kept across renders. It starts 1000 below the list's place, so the first
  // frame doesn't flash the list where it will end.
  const [distance] = useState(() => new Animated.Value(1000));
  const hasOffers = offers.length > 0;
  // Depends on whether there are offers, not on how many: going from two to five doesn't start the
  // slide again. Once it has reached 0, a list that empties and fills again appears in place.
  useEffect(() => {
    if (hasOffers) Animated.timing(distance, { toValue: 0, duration: 1000, useNativeDriver }).start();
  }, [hasOffers, distance]);
  // Has to stay below the hooks, which React needs in the same order on every render.
  if (!hasOffers) return null;
  return (
    <Animated.View style={{ transform: [{ translateY: distance }] }}>
      <Text role="heading" style={styles.title}>
        Available Domains
      </Text>
      {offers.map((offer) => (
        <View key={offer.domainName}>
          <View style={styles.row}>
            <View style={styles.texts}>
              <Text style={Typography.bodyBigSemiBold}>{offer.domainName}</Text>
              {wholePrice(offer.price) ? <Text style={styles.price}>{wholePrice(offer.price)}/year</Text> : null}
            </View>
            <CustomButton text="Buy" variant="primary" onPress={() => navigateToRoute('DOMAIN_CHECKOUT', { domain: offer })} buttonStyle={styles.buy} />
          </View>
          <CenteredDivider />
        </View>
      ))}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  title: { ...Typography.header2, paddingHorizontal: 16, paddingTop: 24, paddingBottom: 4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 12 },
  texts: { flex: 1 },
  price: { ...Typography.bodyMedium, color: Colors.textGrey },
  buy: { height: 44, minWidth: 72, borderRadius: 22 },
});
