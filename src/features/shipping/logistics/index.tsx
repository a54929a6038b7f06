import { useMemo, useState } from 'react';
import { View } from 'react-native';
import { EmptyShipping } from '@/assets/pictures/EmptyShipping';
import { EmptyStateView } from '@/components/display/EmptyStateView';
import { Header } from '@/components/headers/Header';
import { Screen } from '@/components/headers/Screen';
import { PagedList } from '@/components/lists/PagedList';
import { Layout } from '@/theme';
import { holdsText } from '@/utils/text';
import { useDeliveryCompanies } from '../api/queries';
import { readDeliveryCompany } from '../logic/readDeliveryCompany';
import type { DeliveryCompany } from '../types';
import { CompanyRow } from './CompanyRow';

const empty = <EmptyStateView Icon={<EmptyShipping width={60} height={60} />} title="No delivery companies available" hasPrimaryButton={false} />;
const renderCompany = (company: DeliveryCompany) => <CompanyRow company={company} />;

/** The companies that can be asked to fetch parcels. */
export default function DeliveryCompanies() {
  const [search, setSearch] = useState('');
  const list = useDeliveryCompanies();
  const rows = useMemo(() => list.rows.filter((company) => holdsText(search, ...readDeliveryCompany(company).searched)), [list.rows, search]);
  return (
    <Screen>
      <Header title="Logistics Services" left hasSearchBar searchQuery={search} setSearchQuery={setSearch} />
      <View style={Layout.screen}>
        <PagedList name="delivery companies" list={{ ...list, rows }} search={search} renderRow={renderCompany} empty={empty} />
      </View>
    </Screen>
  );
}
