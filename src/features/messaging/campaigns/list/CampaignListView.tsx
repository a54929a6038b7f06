/*
 * Lists the campaigns that match a search, with the notice, the credits and the costs as the
 * header of the list. The campaigns come from useCampaigns, are narrowed by searchCampaigns and go
 * to PagedList with a refresh that fetches the shop's details too. The caller brings the search
 * and the wordings, and offers a first campaign by passing create.
 */
import { useMemo, type ReactNode } from 'react';
import { EmptyCampaigns } from '@/assets/pictures/EmptyCampaigns';
import { EmptySearch } from '@/assets/pictures/EmptySearch';
import { EmptyStateView } from '@/components/display/EmptyStateView';
import { PagedList } from '@/components/lists/PagedList';
import { dispatch } from '@/state/dispatch';
import { fetchStoreInfo } from '@/state/settings/actions';
import { useCampaigns } from '../../api/queries';
import { searchCampaigns } from '../../logic/campaigns';
import type { MessagingCampaign } from '../../types';
import { CampaignListItem } from './CampaignListItem';
import { CreditsBand } from './CreditsBand';

interface CampaignListViewProps {
  search: string;
  /** Stand above and below the credits. */
  notice?: ReactNode;
  costs?: ReactNode;
  /** Said while there are no campaigns, and when none matches the search. */
  none: string;
  noMatch: string;
  /** Offered while there are none. */
  create?: { title: string; handlePress: () => void };
}

/**
 * Stands outside the component, so that the list gets the same function at every render.
 */
const renderCampaign = (campaign: MessagingCampaign) => <CampaignListItem item={campaign} />;
const loadingText = { title: 'Loading campaigns...' };

/** The shop's campaigns below its messaging credits. */
export function CampaignListView({ search, notice, costs, none, noMatch, create }: CampaignListViewProps) {
  const campaigns = useCampaigns();
  // The search works on the rows that are loaded already; the memo spares that work until the
  // search or the rows change.
  const rows = useMemo(() => searchCampaigns(search, campaigns.rows), [search, campaigns.rows]);
  // The credits come from the shop's details and not from the campaigns, so both are fetched.
  // Without the first call the band would keep its old amounts.
  const refresh = () => {
    dispatch(fetchStoreInfo());
    campaigns.refresh();
  };
  // Counts the rows before the search. With 2 campaigns and a search that matches neither, the
  // list is empty but hasAny is true: noMatch is said, and no first campaign is offered.
  const hasAny = campaigns.rows.length > 0;
  const Picture = hasAny ? EmptySearch : EmptyCampaigns;
  // In the list, rows and refresh have to stand after the spread, or those of the query would
  // replace them.
  return (
    <PagedList
      name="campaigns"
      list={{ ...campaigns, rows, refresh }}
      search={search}
      renderRow={renderCampaign}
      loadingText={loadingText}
      header={
        <>
          {notice}
          <CreditsBand />
          {costs}
        </>
      }
      empty={
        <EmptyStateView
          Icon={<Picture width={72} height={72} />}
          title={hasAny ? noMatch : none}
          hasPrimaryButton={create !== undefined && !hasAny}
          primaryButtonTitle={create?.title}
          handlePrimaryButtonPress={create?.handlePress}
        />
      }
    />
  );
}
