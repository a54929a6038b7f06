import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Header } from '@/components/headers/Header';
import { Screen } from '@/components/headers/Screen';
import { TabHeader } from '@/components/headers/TabHeader';
import { Layout } from '@/theme';
import { StoreNotifications } from './store/StoreNotifications';
import { Articles } from './updates/Articles';

const tabs = [{ title: 'Store' }, { title: 'Updates' }];

/** What has happened in the shop, and what its maker has to tell. The tab that is not shown doesn't exist. */
export default function Notifications() {
  const [tab, setTab] = useState(0);
  return (
    <Screen>
      <Header title="Notifications" left />
      <TabHeader tabEntries={tabs} currentTabIndex={tab} handleTabChange={setTab} containerStyle={styles.tabs} />
      <View style={Layout.screen}>{tab === 0 ? <StoreNotifications /> : <Articles />}</View>
    </Screen>
  );
}

const styles = StyleSheet.create({ tabs: { paddingTop: 0 } });
