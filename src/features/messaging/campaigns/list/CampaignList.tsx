import { useState } from 'react';
import { OrdersAttention } from '@/assets/pictures/OrdersAttention';
import { TabHeader } from '@/components/headers/TabHeader';
import { useFreshCampaigns } from '../../api/queries';
import { Notice } from '../Notice';
import { CampaignListView } from './CampaignListView';

const notice = (
  <Notice picture={<OrdersAttention width={40} height={40} />} style={{ margin: 16, marginTop: 4 }}>
    Sending campaigns are currently disabled due to ongoing checks. Please revisit later
  </Notice>
);

/** The campaigns of a shop that is not connected with Instagram: they can be read here, and none can be made. */
export function CampaignList() {
  const [search, setSearch] = useState('');
  useFreshCampaigns();
  return (
    <>
      <TabHeader isEmbedded hasSearchBar searchBarPlaceholder="Search by campaigns..." searchQuery={search} setSearchQuery={setSearch} />
      <CampaignListView search={search} notice={notice} none="There are no campaigns at the moment" noMatch="No campaigns match your search terms" />
    </>
  );
}
