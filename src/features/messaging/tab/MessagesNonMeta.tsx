import { StatusBar } from 'expo-status-bar';
import { useState } from 'react';
import { Screen } from '@/components/headers/Screen';
import { TabHeader } from '@/components/headers/TabHeader';
import { CustomerList } from '@/features/customers/public';
import { CampaignList } from '../campaigns/list/CampaignList';

const tabs = [{ title: 'Customers' }, { title: 'Campaigns' }];

/** The tab of a shop whose messages are not connected: its customers, and the campaigns that are sent to them. */
export function MessagesNonMeta() {
  const [tabIndex, setTabIndex] = useState(0);
  return (
    <Screen>
      <StatusBar style="dark" />
      <TabHeader tabEntries={tabs} currentTabIndex={tabIndex} handleTabChange={setTabIndex} />
      {tabIndex === 0 ? <CustomerList /> : <CampaignList />}
    </Screen>
  );
}
