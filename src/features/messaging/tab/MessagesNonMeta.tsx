import { StatusBar } from 'expo-status-bar';
import { useState } from 'react';
import { BeingBuilt } from '@/components/display/BeingBuilt';
import { Screen } from '@/components/headers/Screen';
import { TabHeader } from '@/components/headers/TabHeader';
import { CustomerList } from '@/features/customers/public';

const tabs = [{ title: 'Customers' }, { title: 'Campaigns' }];

/** The tab of a shop whose messages are not connected: its customers, and the campaigns that are sent to them. */
export function MessagesNonMeta() {
  const [tabIndex, setTabIndex] = useState(0);
  return (
    <Screen>
      <StatusBar style="dark" />
      <TabHeader tabEntries={tabs} currentTabIndex={tabIndex} handleTabChange={setTabIndex} />
      {tabIndex === 0 ? <CustomerList /> : <BeingBuilt title="Campaigns" />}
    </Screen>
  );
}
