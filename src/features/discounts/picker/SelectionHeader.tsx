import { HeadLink, HeadRow, QuickTabs } from '@/components/lists/ListHead';

const titles = ['Products', 'Collections'];

interface SelectionHeaderProps {
  activeTabIndex: number;
  setActiveTabIndex: (index: number) => void;
  selectAllProducts: boolean;
  /** Missing where not all products can be chosen at once. */
  toggleAll?: () => void;
}

/** Stands above the rows of the picker. */
export const SelectionHeader = ({ activeTabIndex, setActiveTabIndex, selectAllProducts, toggleAll }: SelectionHeaderProps) => (
  <HeadRow end={toggleAll ? <HeadLink title={selectAllProducts ? 'Deselect All' : 'Select All'} handlePress={toggleAll} /> : null}>
    <QuickTabs titles={titles} selected={activeTabIndex} select={setActiveTabIndex} />
  </HeadRow>
);
