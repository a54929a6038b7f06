import { useState } from 'react';
import { useIsFocused } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { View } from 'react-native';
import { Screen } from '@/components/headers/Screen';
import { TabHeader } from '@/components/headers/TabHeader';
import { Layout } from '@/theme';
import { CollectionList } from '../collections/list/CollectionList';
import { ProductList } from './ProductList';

const tabs = [{ title: 'Products' }, { title: 'Collections' }];

/** What the shop sells: its products and, on a second tab, its collections of them. */
export default function Products() {
  const [tab, setTab] = useState(0);
  return (
    <Screen>
      {useIsFocused() ? <StatusBar style="dark" /> : null}
      <TabHeader tabEntries={tabs} currentTabIndex={tab} handleTabChange={setTab} />
      <View style={Layout.screen}>{tab === 0 ? <ProductList /> : <CollectionList />}</View>
    </Screen>
  );
}
