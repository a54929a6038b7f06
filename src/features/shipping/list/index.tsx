import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Header } from '@/components/headers/Header';
import { Screen } from '@/components/headers/Screen';
import { plusFor, SwipeList } from '@/components/lists/SwipeList';
import { WebAppNote } from '@/components/text/WebAppNote';
import { isKnownEmpty } from '@/services/usePagedQuery';
import { dispatch } from '@/state/dispatch';
import { useShippingTypes } from '../api/queries';
import { fetchAllShippingTypes } from '../state/actions';
import { shippingTypes } from './kind';
import { SampleList } from './SampleList';

/** The ways in which the shop delivers, with their prices. */
export default function ShippingTypes() {
  const [search, setSearch] = useState('');
  const [removedSamples, setRemovedSamples] = useState<readonly number[]>([]);
  const removeSample = useCallback((id: number) => setRemovedSamples((ids) => [...ids, id]), []);
  const list = useShippingTypes();
  // Those that were never fetched are on their way already.
  const refresh = useEffectEvent(() => {
    if (!list.isLoading) dispatch(fetchAllShippingTypes());
  });
  useEffect(() => refresh(), []);
  return (
    <Screen>
      <Header title="Shipping Types" left rightComponents={[plusFor(shippingTypes)]} hasSearchBar searchQuery={search} setSearchQuery={setSearch} />
      <WebAppNote
        path="store/shipping-fees"
        text=" to set a minimum amount for Free Shipping for your customers on the Zavlo Web App."
        hasIcon
        style={styles.note}
      />
      {isKnownEmpty(list) ? (
        <SampleList list={list} removed={removedSamples} remove={removeSample} />
      ) : (
        <SwipeList kind={shippingTypes} list={list} search={search} />
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({ note: { paddingHorizontal: 16, paddingBottom: 8 } });
