import { Divider } from '@/components/display/Divider';
import { AppliedFilters, ChosenRows, HeadLink, HeadRow, QuickTabs } from '@/components/lists/ListHead';
import type { Selection } from '@/components/lists/useSelection';
import { quickTabs, type QuickTab } from '../logic/productFilters';
import type { ProductRecord } from '../types';

interface ListHeaderProps {
  chips: string[];
  clearFilter: () => void;
  tab: QuickTab;
  setTab: (tab: QuickTab) => void;
  isChoosing: boolean;
  choose: () => void;
  endChoosing: () => void;
  selection: Selection<ProductRecord>;
  shown: ProductRecord[];
}

/** Stands above the products: what they are narrowed to, or what is chosen of them. */
export function ListHeader({ chips, clearFilter, tab, setTab, isChoosing, choose, endChoosing, selection, shown }: ListHeaderProps) {
  let content = (
    <HeadRow end={shown.length > 0 ? <HeadLink title="Select" handlePress={choose} /> : null}>
      <QuickTabs titles={quickTabs.map(({ name }) => name)} selected={quickTabs.indexOf(tab)} select={(index) => setTab(quickTabs[index]!)} />
    </HeadRow>
  );
  if (chips.length > 0) content = <AppliedFilters names={chips} clear={clearFilter} />;
  else if (isChoosing) content = <ChosenRows selection={selection} rows={shown} endSelection={endChoosing} />;
  return <>{content}<Divider /></>;
}
