import { HeadLink, HeadRow, QuickTabs } from '@/components/lists/ListHead';

const titles = ['Products', 'Collections'];

interface SelectionHeaderProps {
  tab: number;
  setTab: (tab: number) => void;
  isAll: boolean;
  /** Missing where not all products can be chosen at once. */
  toggleAll?: () => void;
}

/** Stands above the rows of the picker. */
export const SelectionHeader = ({ tab, setTab, isAll, toggleAll }: SelectionHeaderProps) => (
  <HeadRow end={toggleAll ? <HeadLink title={isAll ? 'Deselect All' : 'Select All'} handlePress={toggleAll} /> : null}>
    <QuickTabs titles={titles} selected={tab} select={setTab} />
  </HeadRow>
);
