/*
 * Puts the inbox and the campaigns under one header with two tabs and a search bar. The tab index
 * and the search text live here and are handed to the header and to the tab that shows. Only the
 * chosen tab is mounted, so whatever the other one kept in its own state is gone when the merchant
 * switches.
 */
import { StatusBar } from 'expo-status-bar';
import { useState } from 'react';
import { WhatsNewModal } from '@/components/account/WhatsNewModal';
import { Screen } from '@/components/headers/Screen';
import { TabHeader } from '@/components/headers/TabHeader';
import { useFreshCampaigns } from '../api/queries';
import { CampaignsTab, useNewCampaign } from '../campaigns/list/CampaignsTab';
import { Inbox } from './Inbox';

/**
 * The order counts: below, 0 stands for the messages and 1 for the campaigns.
 */
const tabs = [{ title: 'Messages' }, { title: 'Campaigns' }];
const news = [
  {
    title: 'Messaging Credits are Available & Cheaper on the App',
    description: 'Purchase messaging credits directly on the app & get them cheaper the more you buy.',
  },
  { title: 'Better SMS Reporting', description: 'Get real time reports on SMS with the View Reports tab after sending a campaign.' },
  { title: 'Email Campaigns Update', description: 'Email campaigns now cost two messaging credits & new email templates are coming soon on the app.' },
  {
    title: 'SMS Delivery',
    description: 'For better delivery rates, it is recommended to send SMS campaigns between 8am - 8pm & refrain from using special characters like #, *, etc.',
  },
];

/** The tab of a shop that is connected with Instagram: its conversations there, and its campaigns. */
export function Messages() {
  const [tab, setTab] = useState(0);
  // One text serves both tabs, so a search typed in one still applies after a switch to the other.
  const [search, setSearch] = useState('');
  // Called on both tabs, as a hook may not depend on a condition; the button itself goes to the
  // header on the second tab only.
  const newCampaign = useNewCampaign();
  useFreshCampaigns();
  return (
    <Screen>
      <StatusBar style="dark" />
      <TabHeader
        tabEntries={tabs}
        currentTabIndex={tab}
        handleTabChange={setTab}
        hasSearchBar
        searchBarPlaceholder={`Search by ${tab === 0 ? 'name, handle, last message...' : 'campaigns'}`}
        searchQuery={search}
        setSearchQuery={setSearch}
        cta={tab === 1 && newCampaign}
      />
      {tab === 0 ? <Inbox search={search} /> : <CampaignsTab search={search} />}
      <WhatsNewModal key_name="campaign_messaging_page" title="Introducing the latest updates on Campaigns" data={news} />
    </Screen>
  );
}
