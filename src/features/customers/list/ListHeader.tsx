import { Header } from '@/components/headers/Header';
import type { SearchProps } from '@/components/headers/SearchRow';
import { TabHeader } from '@/components/headers/TabHeader';
import { Icon } from '@/components/icons/Icon';
import { Colors } from '@/theme';
import type { Tab } from './tabs';

interface ListHeaderProps extends SearchProps {
  /** Only the search row, for a tab of another screen. */
  useTabHeader: boolean;
  tab: Tab;
  mayAdd: boolean;
}

const plus = <Icon name="plus" color={Colors.primary} />;

export function ListHeader({ useTabHeader, tab, mayAdd, ...search }: ListHeaderProps) {
  if (useTabHeader) {
    return (
      <TabHeader
        {...search}
        isEmbedded
        hasSearchBar
        searchBarPlaceholder="Search customers..."
        cta={mayAdd && { component: plus, action: tab.add, label: tab.addTitle }}
      />
    );
  }
  return <Header {...search} title="Customers" left right rightComponent={mayAdd && plus} rightLabel={tab.addTitle} handleRightPress={tab.add} hasSearchBar />;
}
