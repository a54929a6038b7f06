import { EmptyCustomers } from '@/assets/pictures/EmptyCustomers';
import { EmptySearch } from '@/assets/pictures/EmptySearch';
import { EmptyStateView } from '@/components/display/EmptyStateView';
import type { Tab } from './tabs';

interface EmptyListProps {
  tab: Tab;
  isSearching: boolean;
  mayAdd: boolean;
}

/** Nobody there yet, or nobody who matches. */
export function renderEmptyListForCustomers({ tab, isSearching, mayAdd }: EmptyListProps) {
  const Picture = isSearching ? EmptySearch : EmptyCustomers;
  const [title, subtitle] = isSearching ? tab.noMatch : tab.none;
  return (
    <EmptyStateView
      Icon={<Picture width={60} height={60} />}
      title={title}
      subtitle={subtitle}
      hasPrimaryButton={mayAdd}
      primaryButtonTitle={tab.addTitle}
      handlePrimaryButtonPress={tab.add}
    />
  );
}
