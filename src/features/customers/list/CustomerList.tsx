import { useCallback, useRef, useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { WhatsNewModal } from '@/components/account/WhatsNewModal';
import { FeatureFilter } from '@/components/forms/FeatureFilter';
import { UnderlinedTabs } from '@/components/headers/UnderlinedTabs';
import { PagedList } from '@/components/lists/PagedList';
import type { SheetRef } from '@/components/overlays/Sheet';
import { useSheetFor } from '@/components/overlays/useSheetFor';
import { mayManage } from '@/features/auth/public';
import { setCustomerFilters } from '@/features/messaging/public';
import { dispatch } from '@/state/dispatch';
import { useAppSelector } from '@/state/rootState';
import { useCustomers, useInifinteCustomerGroups } from '../api/queries';
import { InvalidContactNotice } from '../contacts/InvalidContactNotice';
import type { InvalidContact } from '../logic/contacts';
import { filterFields, validityAskedBy } from '../logic/validityFilter';
import { MoreCustomerOptionsModal } from '../options/MoreCustomerOptionsModal';
import type { CustomerGroup, CustomerRecord } from '../types';
import { CustomerRow } from './CustomerRow';
import { renderEmptyListForCustomers } from './EmptyList';
import { GroupRow } from './GroupRow';
import { ListHeader } from './ListHeader';
import { tabs } from './tabs';

interface CustomerListProps {
  /** False: the list is a screen of its own, with its title and the way back. */
  useTabHeader?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

const renderCustomerGroupList = (group: CustomerGroup) => <GroupRow group={group} />;
const news = [
  {
    title: 'Customer Filters',
    description: 'You can now view customers with correct and incorrect phone numbers or email addresses for easy correction.',
  },
];

/** The shop's customers and, on a second tab, its groups of them. */
export default function CustomerList({ useTabHeader = true, containerStyle }: CustomerListProps) {
  const isManager = useAppSelector(mayManage('messaging'));
  const filters = useAppSelector(({ messaging }) => messaging.filters);
  const [tabIndex, setTabIndex] = useState(0);
  const [search, setSearch] = useState('');
  const [invalidContact, setInvalidContact] = useState<InvalidContact>();
  const filterSheet = useRef<SheetRef>(null);
  const options = useSheetFor<CustomerRecord>();

  const showsCustomers = tabIndex === 0;
  const tab = tabs[showsCustomers ? 0 : 1];
  const customers = useCustomers({ search, ...validityAskedBy(filters.validation) }, showsCustomers);
  const groups = useInifinteCustomerGroups({ search }, !showsCustomers);

  const showOptions = isManager ? options.open : undefined;
  const renderCustomersList = useCallback(
    (customer: CustomerRecord) => <CustomerRow customer={customer} explainInvalid={setInvalidContact} showOptions={showOptions} />,
    [showOptions],
  );
  const applyFilters = (values: object) => dispatch(setCustomerFilters(values));

  const states = {
    hasPictures: showsCustomers,
    name: tab.name,
    empty: renderEmptyListForCustomers({ tab, isSearching: search !== '', mayAdd: isManager }),
    loadingText: { title: 'Loading...', body: `Please wait while your ${tab.name} are loaded from your store` },
  };
  return (
    <View style={[styles.container, containerStyle]}>
      <ListHeader
        useTabHeader={useTabHeader}
        tab={tab}
        mayAdd={isManager}
        searchQuery={search}
        setSearchQuery={setSearch}
        hasFilter={showsCustomers}
        filterCount={Object.keys(filters).length}
        handleFilterPress={() => filterSheet.current?.open()}
        handleFilterLongPress={() => applyFilters({})}
      />
      <UnderlinedTabs titles={tabs.map(({ title }) => title)} selected={tabIndex} select={setTabIndex} />
      {showsCustomers ? (
        <PagedList key="customers" {...states} list={customers} renderRow={renderCustomersList} />
      ) : (
        <PagedList key="groups" {...states} list={groups} renderRow={renderCustomerGroupList} />
      )}

      <InvalidContactNotice title="Invalid Information" kind={invalidContact} handleDismiss={() => setInvalidContact(undefined)} />
      <FeatureFilter ref={filterSheet} filters={filters} filterFields={filterFields} handleApplyFilters={applyFilters} />
      <MoreCustomerOptionsModal sheet={options} />
      <WhatsNewModal key_name="customer_messaging_page" title="Introducing the latest updates on Customers" data={news} />
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1 },
});
