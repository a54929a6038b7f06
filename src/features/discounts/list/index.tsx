import { useState } from 'react';
import { useIsFocused } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { View } from 'react-native';
import { Screen } from '@/components/headers/Screen';
import { TabHeader } from '@/components/headers/TabHeader';
import { useOwnersPage } from '@/features/auth/public';
import { Layout } from '@/theme';
import { OfferList } from './OfferList';

const tabs = [{ title: 'Discount' }, { title: 'Coupon' }];

/** The shop's discounts and, on a second tab, its coupons. */
export default function DiscountsAndCoupons() {
  useOwnersPage();
  const [tab, setTab] = useState(0);
  const kind = tab === 0 ? 'discount' : 'coupon';
  return (
    <Screen>
      {useIsFocused() ? <StatusBar style="dark" /> : null}
      <TabHeader left tabEntries={tabs} currentTabIndex={tab} handleTabChange={setTab} />
      <View style={Layout.screen}>
        <OfferList key={kind} kind={kind} />
      </View>
    </Screen>
  );
}
