/*
 * Shows the parts that lists and pickers are built from, on one set of sample taxes: a picker
 * screen, the heads and bars around a list, the items of a record and single rows. The components
 * here own the search, tab and selection state, as a variant itself is a plain function that the
 * gallery calls. One selection object is handed to several parts, through which a tick in one
 * place can reach the others. Nothing is saved or removed: such actions end in the log.
 */
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EmptyTaxes } from '@/assets/pictures/EmptyTaxes';
import { EmptyStateView } from '@/components/display/EmptyStateView';
import { DisclosureRow } from '@/components/lists/DisclosureRow';
import { ItemsButton } from '@/components/lists/ItemsButton';
import { ItemsHead } from '@/components/lists/ItemsHead';
import { LabelledRow } from '@/components/lists/LabelledRow';
import { AppliedFilters, ChosenRows, HeadLink, HeadRow, QuickTabs } from '@/components/lists/ListHead';
import { PickerScreen } from '@/components/lists/PickerScreen';
import { PressableRow } from '@/components/lists/PressableRow';
import { RemovableRow } from '@/components/lists/RemovableRow';
import { SelectionBar } from '@/components/lists/SelectionBar';
import { SelectableRow, Tick, TickRow } from '@/components/lists/TickRow';
import { useChosen, useSelection, type Selection } from '@/components/lists/useSelection';
import { QuestionDialog, useQuestion, type Question } from '@/components/overlays/QuestionDialog';
import { Text } from '@/components/text/Text';
import { Typography } from '@/theme';
import type { Examples, Log } from './examples';

interface Tax {
  id: number;
  name: string;
  percent: string;
}

/**
 * The index + 3 goes on from the two ids above it: index 0 gives id 3 and 'Levy 1', index 19 gives
 * id 22 and 'Levy 20', so there are 22 rows with no id twice.
 */
const taxes: Tax[] = [
  { id: 1, name: 'VAT', percent: '7.5' },
  { id: 2, name: 'Consumption tax of Lagos State for hotels, restaurants and event centres', percent: '5' },
  ...Array.from({ length: 20 }, (_, index) => ({ id: index + 3, name: `Levy ${index + 1}`, percent: '1' })),
];
const styles = StyleSheet.create({ name: { flex: 1 }, count: { paddingHorizontal: 16, paddingBottom: 8 } });
/**
 * The name takes the free width and is cut to one line, so the percentage keeps its place at the
 * end even beside the long name.
 */
const faceOf = ({ name, percent }: Tax) => (
  <>
    <Text numberOfLines={1} style={styles.name}>
      {name}
    </Text>
    <Text>{percent}%</Text>
  </>
);
const Count = ({ selection }: { selection: Selection<Tax> }) => (
  <Text style={[Typography.bodyMedium, styles.count]}>Selected: {useChosen(selection).length}</Text>
);
const nothing = <EmptyStateView Icon={<EmptyTaxes width={72} height={72} />} title="You have no tax types yet" hasPrimaryButton={false} />;

/**
 * found stands for what the server sent; an empty list is for the empty view. The search ignores
 * case and matches anywhere in the name: 'levy 1' leaves Levy 1 and Levy 10 to 19, eleven rows,
 * and an empty search leaves them all.
 */
function Picker({ log, isMany, found = taxes }: { log: Log; isMany: boolean; found?: Tax[] }) {
  const [search, setSearch] = useState('');
  // Starts from taxes and not from found, so VAT is handed in as chosen even where no row is
  // shown. Save reads selection.rows() when it is pressed, not when it is drawn, and logs the ids.
  const selection = useSelection(taxes.slice(0, 1));
  // Keeps its identity while the three dependencies do, so typing in the search does not by itself
  // give the list a new row renderer.
  const renderTax = useCallback(
    (tax: Tax) =>
      isMany ? (
        <SelectableRow selection={selection} row={tax}>
          {faceOf(tax)}
        </SelectableRow>
      ) : (
        <PressableRow handlePress={() => log('pick')(tax.id)}>{faceOf(tax)}</PressableRow>
      ),
    [isMany, selection, log],
  );
  return (
    <PickerScreen
      title={isMany ? 'Select Taxes' : 'Select Tax'}
      search={search}
      setSearch={setSearch}
      add={{ label: 'Add Tax', handlePress: log('add') }}
      summary={isMany ? <Count selection={selection} /> : undefined}
      name="tax types"
      list={{ rows: found.filter(({ name }) => name.toLowerCase().includes(search.toLowerCase())), isRefreshing: false, refresh: log('refresh') }}
      renderRow={renderTax}
      empty={nothing}
      done={isMany ? { title: 'Save', handlePress: () => log('save')(selection.rows().map(({ id }) => id)) } : undefined}
    />
  );
}

/** Above and below a list, one row at a time. */
function Heads({ log }: { log: Log }) {
  // Both tab rows share this index though they have three and four titles: 'All' in the wide row
  // is index 3, which matches none of the narrow ones.
  const [tab, setTab] = useState(0);
  // Shared by the filters, the chosen rows, the ticks and the bar. Cancel in the bar empties it,
  // while that of ChosenRows is just logged.
  const selection = useSelection(taxes.slice(0, 1));
  const tabs = <QuickTabs titles={['All', 'Published', 'Unpublished']} selected={tab} select={setTab} />;
  return (
    <View>
      <HeadRow end={<HeadLink title="Select" handlePress={log('select')} />}>{tabs}</HeadRow>
      <View style={{ paddingHorizontal: 16 }}>
        <QuickTabs areWide titles={['Paid', 'Unpaid', 'Pending', 'All']} selected={tab} select={setTab} />
      </View>
      <AppliedFilters names={['Channel', 'Date from', 'Payment Status', 'Status']} clear={log('clear')} selection={selection} />
      <ChosenRows selection={selection} rows={taxes.slice(0, 2)} endSelection={log('cancel')} />
      {taxes.slice(0, 2).map((tax) => (
        <View key={tax.id} style={{ padding: 16 }}>
          <Tick selection={selection} row={tax} label={tax.name} />
        </View>
      ))}
      <SelectionBar selection={selection} cancelTitle="Cancel" endSelection={() => selection.set([])} showOptions={log('menu')} />
    </View>
  );
}

/** A record with what it holds. */
function Items({ log }: { log: Log }) {
  const selection = useSelection<Tax>();
  const question = useQuestion<Question>();
  // Just asks. A row passes 1 and the button below the rows passes the number chosen, so two
  // ticked rows give 'Remove 2'. Confirming is logged and the list stays as it was.
  const remove = (count: number) => question.ask({ title: 'Are you sure you want to remove this from the invoice?', button: `Remove ${count}` });
  return (
    <View>
      <ItemsHead
        name="Taxes of every invoice"
        handleShare={log('share')}
        handleDelete={log('delete')}
        code="https://shop.example/taxes"
        copiedText="Link copied"
        itemsTitle="Taxes"
        count={taxes.length}
      />
      {taxes.slice(0, 3).map((tax, index) => (
        <RemovableRow key={tax.id} selection={selection} row={tax} label={tax.name} handleRemove={() => remove(1)} isLocked={false} isKept={index === 2}>
          {faceOf(tax)}
        </RemovableRow>
      ))}
      <ItemsButton selection={selection} add={log('add')} remove={({ length }) => remove(length)} disabled={false} loading={false} />
      <QuestionDialog question={question} confirm={log('confirm')} />
    </View>
  );
}

function Disclosure() {
  const [isOpen, setOpen] = useState(false);
  return <DisclosureRow title="More Details" isOpen={isOpen} handlePress={() => setOpen(!isOpen)} />;
}

/**
 * A key need not be a component's name: 'rows' gathers several, under the address
 * 'choosing/rows/every kind'.
 */
export const examples: Examples = {
  PickerScreen: {
    'ticks many': (log) => <Picker log={log} isMany />,
    'picks one': (log) => <Picker log={log} isMany={false} />,
    'nothing to choose': (log) => <Picker log={log} isMany found={[]} />,
  },
  ListHead: { 'every kind': (log) => <Heads log={log} /> },
  Items: { 'of a record': (log) => <Items log={log} /> },
  rows: {
    'every kind': (log) => (
      <View>
        <PressableRow leadsOn handlePress={log('open')}>
          {faceOf(taxes[1]!)}
        </PressableRow>
        <PressableRow disabled handlePress={log('open')}>
          {faceOf(taxes[0]!)}
        </PressableRow>
        <TickRow isTicked handlePress={log('tick')}>
          {faceOf(taxes[1]!)}
        </TickRow>
        <TickRow disabled isTicked={false} handlePress={log('tick')}>
          {faceOf(taxes[0]!)}
        </TickRow>
        <LabelledRow label="Phone Number" value="0803 123 4567" />
        <LabelledRow label="Email Address" value="oluwaseun.adebayo-williams.and.daughters@balogun-market-traders.example.com" />
        <LabelledRow isTall label="Notes" value={'Pays on Fridays.\nWants her parcels wrapped.'} />
        <View style={{ paddingHorizontal: 16 }}>
          <Disclosure />
        </View>
      </View>
    ),
  },
};
