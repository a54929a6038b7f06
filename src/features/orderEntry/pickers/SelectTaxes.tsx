import { useCallback, useMemo, useState } from 'react';
import { EmptyTaxes } from '@/assets/pictures/EmptyTaxes';
import { EmptyStateView } from '@/components/display/EmptyStateView';
import { PickerScreen } from '@/components/lists/PickerScreen';
import { RowTexts } from '@/components/lists/RowTexts';
import { SelectableRow } from '@/components/lists/TickRow';
import { useSelection } from '@/components/lists/useSelection';
import { SCREEN_ADD_TAX_TYPE } from '@/features/taxes/constants';
import { readTaxType, resolveTaxTypesFromApi, taxTypeTexts, useTaxTypes } from '@/features/taxes/public';
import type { TaxType } from '@/features/taxes/types';
import { navigateToRoute, returnTo } from '@/navigation/core/navigate';
import { useParams } from '@/navigation/core/useParams';
import { isRecord } from '@/utils/answer';
import { holdsText } from '@/utils/text';

const empty = <EmptyStateView Icon={<EmptyTaxes width={60} height={60} />} title="You have no tax types yet" hasPrimaryButton={false} />;

/** Ticks the taxes of a sale. */
export default function SelectTaxes() {
  const { taxes } = useParams('SELECT_TAXES');
  const [first] = useState<TaxType[]>(isRecord(taxes) ? Object.values(taxes) : []);
  const selection = useSelection(first);
  const [search, setSearch] = useState('');
  const taxTypes = useTaxTypes();
  const rows = useMemo(() => taxTypes.rows.filter((taxType) => holdsText(search, ...readTaxType(taxType).searched)), [taxTypes.rows, search]);

  const renderTaxType = useCallback(
    (taxType: TaxType) => (
      <SelectableRow selection={selection} row={taxType}>
        <RowTexts {...taxTypeTexts(taxType)} />
      </SelectableRow>
    ),
    [selection],
  );
  const save = () => {
    // What was ticked here counts as it is listed by now.
    const data = selection.rows().map((tax) => (first.includes(tax) ? tax : (taxTypes.rows.find(({ id }) => id === tax.id) ?? tax)));
    returnTo('ORDER', { orderAction: { type: 'set_taxes', data: resolveTaxTypesFromApi(data) } });
  };
  return (
    <PickerScreen
      title="Select Taxes"
      search={search}
      setSearch={setSearch}
      add={{ label: 'Add Tax', handlePress: () => navigateToRoute('TAX_TYPE', { action: SCREEN_ADD_TAX_TYPE }) }}
      name="tax types"
      list={{ ...taxTypes, rows }}
      renderRow={renderTaxType}
      empty={empty}
      done={{ title: 'Save', handlePress: save }}
    />
  );
}
