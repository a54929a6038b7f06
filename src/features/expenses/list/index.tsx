import { useState } from 'react';
import { Screen } from '@/components/headers/Screen';
import { TabHeader } from '@/components/headers/TabHeader';
import { plusFor } from '@/components/lists/SwipeList';
import { ExpenseCategories, expenseCategories } from './ExpenseCategories';
import { Expenses, expenses } from './Expenses';

const tabs = [
  { title: 'Expenses', searchBarPlaceholder: 'Search by expense name', cta: plusFor(expenses) },
  { title: 'Categories', searchBarPlaceholder: 'Search by categories', cta: plusFor(expenseCategories) },
];

/** What the business spends, and the categories under which it is filed. One search serves both. */
export default function ExpensesAndCategories() {
  const [tab, setTab] = useState(0);
  const [search, setSearch] = useState('');
  const { searchBarPlaceholder, cta } = tabs[tab]!;
  return (
    <Screen>
      <TabHeader
        left
        tabEntries={tabs}
        currentTabIndex={tab}
        handleTabChange={setTab}
        hasSearchBar
        searchBarPlaceholder={searchBarPlaceholder}
        searchQuery={search}
        setSearchQuery={setSearch}
        cta={cta}
      />
      {tab === 0 ? <Expenses searchQuery={search} /> : <ExpenseCategories searchQuery={search} />}
    </Screen>
  );
}
