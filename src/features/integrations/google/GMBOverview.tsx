/*
 * Previews the profile from the shop's details and some of its products, and lets the merchant
 * change the products and submit. Submitting asks Google for permission; if that is given, a
 * dialog covers the screen for a fixed time, then the status becomes pending and the next screen
 * opens. The selection lives here and is shared with `GMBProductModal`, which changes it. Once the
 * status is pending, editing and submitting are gone.
 */
import { Fragment, useEffect, useMemo, useRef, useState } from 'react';
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BottomActions } from '@/components/buttons/BottomActions';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { CenteredDivider } from '@/components/display/CenteredDivider';
import { Header } from '@/components/headers/Header';
import { Screen } from '@/components/headers/Screen';
import type { SheetRef } from '@/components/overlays/Sheet';
import { Text } from '@/components/text/Text';
import { TextLink } from '@/components/text/TextLink';
import { getFormattedProducts } from '@/features/products/public';
import type { ProductRecord } from '@/features/products/types';
import { navigateToRoute } from '@/navigation/core/navigate';
import { dispatch } from '@/state/dispatch';
import { useAppSelector } from '@/state/rootState';
import { Colors, Layout, Typography } from '@/theme';
import { listOf } from '@/utils/answer';
import { MOST_PRODUCTS } from '../logic/gmbProducts';
import { setGMBConnectionStatus } from '../state/actions';
import { getGMBStatus } from '../state/selectors';
import { GMBConnectingModal } from './GMBConnectingModal';
import { GMBProductModal } from './GMBProductModal';
import { ProductFace } from './ProductFace';
import { StoreCard } from './StoreCard';
import { useGoogleAuthorisation } from './useGoogleAuthorisation';

/**
 * How long the connecting dialog stays up.
 */
const CONNECTING_MS = 5000;

/** What the profile would show, and the way to ask Google for it. */
export default function GMBOverview() {
  const isFocused = useIsFocused();
  const navigation = useNavigation();
  const status = useAppSelector(getGMBStatus);
  const kept = useAppSelector(getFormattedProducts);
  // The same array must be kept between renders, because `GMBProductModal` starts its list afresh
  // when it is handed another one.
  const products = useMemo(() => listOf(kept), [kept]);
  // The newest ones when the screen opens; later ones join only by a tick.
  const [selected, setSelected] = useState<readonly ProductRecord[]>(() => products.slice(0, MOST_PRODUCTS));
  const sheet = useRef<SheetRef>(null);
  const { isReady, ask } = useGoogleAuthorisation();
  const [isConnecting, setConnecting] = useState(false);
  // Null counts as not yet connected. Under any other status the Edit link and the Submit button
  // are left out.
  const isOpen = status === null || status === 'disconnected';

  useEffect(() => {
    // The effect runs again when the flag is set back, and then has nothing to start.
    if (!isConnecting) return undefined;
    const timer = setTimeout(() => {
      setConnecting(false);
      dispatch(setGMBConnectionStatus('pending'));
      // The status is stored wherever the merchant is by now, but the next screen opens only if
      // this one is still in front.
      if (navigation.isFocused()) navigateToRoute('GMB_PENDING_VERIFICATION');
    }, CONNECTING_MS);
    // Stops the timer from acting for a screen that has been removed.
    return () => clearTimeout(timer);
  }, [isConnecting, navigation]);
  const submit = async () => {
    // A refusal or a broken-off request leaves the screen as it was, ready for another try.
    if (await ask()) setConnecting(true);
  };
  return (
    <Screen>
      {isFocused ? <StatusBar hidden /> : null}
      <Header title="Google My Business" left />
      <ScrollView style={Layout.screen} contentContainerStyle={styles.page}>
        <View style={styles.card}>
          <StoreCard />
          <View style={styles.head}>
            <Text role="heading" style={Typography.bodyBigSemiBold}>
              Product
            </Text>
            {isOpen ? <TextLink linkText="Edit" label="Edit Product" handleLinkPress={() => sheet.current?.open()} /> : null}
          </View>
          {selected.map(productItem)}
        </View>
      </ScrollView>
      {isOpen ? (
        <BottomActions>
          <PrimaryButton title="Submit" disabled={!isReady} handlePress={submit} />
        </BottomActions>
      ) : null}
      <GMBConnectingModal isVisible={isConnecting} />
      <GMBProductModal ref={sheet} products={products} selectedProducts={selected} onSelectProduct={setSelected} />
    </Screen>
  );
}

/**
 * The divider goes above each product but the first, so three products get two dividers and none
 * trails at the end.
 */
const productItem = (product: ProductRecord, index: number) => (
  <Fragment key={product.id}>
    {index > 0 ? <CenteredDivider /> : null}
    <View style={styles.product}>
      <ProductFace product={product} />
    </View>
  </Fragment>
);

const styles = StyleSheet.create({
  page: { padding: 16 },
  card: { borderWidth: 1, borderRadius: 8, borderColor: Colors.borderGrey, overflow: 'hidden' },
  head: { ...Layout.rowSpacedNoFlex, padding: 16 },
  product: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 10 },
});
