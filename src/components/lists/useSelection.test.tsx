import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from '@/components/text/Text';
import { SelectableRow } from './TickRow';
import { areAllChosen, createSelection, useChosen, useOnlyListed, type Selection } from './useSelection';

interface Tax {
  id: number;
  name: string;
}
const [vat, levy, duty] = ['VAT', 'Levy', 'Duty'].map((name, index) => ({ id: index + 1, name })) as [Tax, Tax, Tax];
const names = (selection: Selection<Tax>) => selection.rows().map(({ name }) => name);

test('"select all" means the rows that are there, and leaves the others as they are', () => {
  const selection = createSelection([duty]);
  const found = [vat, levy];
  selection.toggle(levy);
  expect(areAllChosen(selection, found)).toBe(false);
  selection.toggleAll(found);
  expect([names(selection), areAllChosen(selection, found), areAllChosen(selection, [])]).toEqual([['Duty', 'Levy', 'VAT'], true, false]);
  selection.toggleAll(found);
  expect(names(selection)).toEqual(['Duty']);
});

test.each<[string, Tax[], boolean, string, string[]]>([
  ['one has left a whole list', [vat], false, '', ['VAT']],
  ['one above another has left a page', [duty], true, '', ['Duty']],
  ['the last ones may be on the next page', [vat], true, '', ['VAT', 'Levy', 'Duty']],
  ['a search hides them', [vat], false, 'vat', ['VAT', 'Levy', 'Duty']],
])('of those that are ticked, when %s', async (_, rows, hasMore, of, left) => {
  const selection = createSelection([vat, levy, duty]);
  const List = (list: { rows: Tax[]; of: string; loadMore?: () => void }) => {
    useOnlyListed(selection, list);
    return null;
  };
  render(<List rows={[vat, levy, duty]} of="" />);
  screen.rerender(<List rows={rows} of={of} loadMore={hasMore ? () => {} : undefined} />);
  expect(names(selection)).toEqual(left);
});

test('a tick redraws its own row, and whoever counts', () => {
  const drawn: string[] = [];
  const selection = createSelection<Tax>();
  const Name = ({ name }: { name: string }) => {
    drawn.push(name);
    return <Text>{name}</Text>;
  };
  const Count = () => <Text>{useChosen(selection).length} chosen</Text>;
  const face = [vat, levy, duty].map((tax) => (
    <SelectableRow key={tax.id} selection={selection} row={tax}>
      <Name name={tax.name} />
    </SelectableRow>
  ));
  render(
    <>
      {face}
      <Count />
    </>,
  );
  drawn.length = 0;
  fireEvent.press(screen.getByRole('checkbox', { name: 'Levy' }));
  expect(screen.getByRole('checkbox', { name: 'Levy', checked: true })).toBeTruthy();
  expect(screen.getByText('1 chosen')).toBeTruthy();
  expect(drawn.filter((name) => name !== 'Levy')).toEqual([]);
  act(() => selection.set([vat, duty]));
  expect(screen.getAllByRole('checkbox', { checked: true })).toHaveLength(2);
});
