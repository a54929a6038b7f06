import { useCallback, useState } from 'react';
import { EmptyDiscounts } from '@/assets/pictures/EmptyDiscounts';
import { EmptySearch } from '@/assets/pictures/EmptySearch';
import { EmptyStateView } from '@/components/display/EmptyStateView';
import { TabHeader } from '@/components/headers/TabHeader';
import { Icon } from '@/components/icons/Icon';
import { HeadRow, QuickTabs } from '@/components/lists/ListHead';
import { PagedList } from '@/components/lists/PagedList';
import { useAppSelector } from '@/state/rootState';
import { getStoreDetails } from '@/state/settings/selectors';
import { Colors } from '@/theme';
import type { CouponRecord, DiscountRecord, OfferFilters, OfferKind } from '../types';
import { kinds } from './kinds';
import { OfferRow } from './OfferRow';

const statuses: ({ title: string } & Omit<OfferFilters, 'search'>)[] = [
  { title: 'Active', status: 'active', expired: '' },
  { title: 'Inactive', status: 'inactive', expired: '' },
  { title: 'Expired', expired: 1 },
];
const titles = statuses.map(({ title }) => title);
const plus = <Icon name="plus" color={Colors.primary} />;

/** All discounts, or all coupons, by whether they run, and what adds one. */
export function OfferList({ kind }: { kind: OfferKind }) {
  const { useOffers, name, loadingText, searchPlaceholder, none, addTitle, add } = kinds[kind];
  const { currency } = useAppSelector(getStoreDetails);
  const [search, setSearch] = useState('');
  const [selected, setSelected] = useState(0);
  const { title: status, ...filter } = statuses[selected]!;
  const offers = useOffers({ ...filter, search });

  const renderOffer = useCallback((offer: DiscountRecord | CouponRecord) => <OfferRow kind={kind} offer={offer} currency={currency} />, [kind, currency]);
  const [title, subtitle] = none(status);
  return (
    <>
      <TabHeader
        isEmbedded
        hasSearchBar
        searchBarPlaceholder={searchPlaceholder}
        searchQuery={search}
        setSearchQuery={setSearch}
        cta={{ component: plus, action: add, label: addTitle }}
      />
      <PagedList
        name={name}
        list={offers}
        renderRow={renderOffer}
        loadingText={loadingText}
        header={
          <HeadRow>
            <QuickTabs titles={titles} selected={selected} select={setSelected} />
          </HeadRow>
        }
        empty={
          search ? (
            <EmptyStateView Icon={<EmptySearch width={60} height={60} />} title={`No ${name} match your search terms`} hasPrimaryButton={false} />
          ) : (
            <EmptyStateView
              Icon={<EmptyDiscounts width={60} height={60} />}
              title={title}
              subtitle={subtitle}
              primaryButtonTitle={addTitle}
              handlePrimaryButtonPress={add}
            />
          )
        }
      />
    </>
  );
}
