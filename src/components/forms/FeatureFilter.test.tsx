/*
 * Takes a filter sheet through three rounds: edit and close, edit and apply, then clear. `List`
 * plays the page that owns the filters: it records what the sheet reports and hands it back as the
 * new `filters`, so each opening shows what the round before left behind.
 */
import { useState } from 'react';
import { Text } from 'react-native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { OverlayHost } from '@/components/overlays/Overlay';
import type { SheetRef } from '@/components/overlays/Sheet';
import { FeatureFilter, type FilterFieldSpec, type FilterValues } from './FeatureFilter';

/**
 * The `value` among the props of `least` must lose to the one from `filters`: the test expects
 * "3", not "overridden".
 */
const fields: FilterFieldSpec[] = [
  { name: 'least', type: 'minmax', width: 'half', props: { textInputProps: { label: 'Least' }, value: 'overridden' } },
  { name: 'city', type: 'select', props: { label: 'City', options: [{ label: 'Lagos', value: 1 }] } },
];
let reported: FilterValues[] = [];
beforeEach(() => {
  jest.useFakeTimers();
  reported = [];
});
afterEach(() => jest.useRealTimers());

function List({ sheet }: { sheet: { current: SheetRef | null } }) {
  // `kept` has no field, to show what becomes of such keys.
  const [filters, setFilters] = useState<FilterValues>({ least: '3', kept: 'as it is' });
  const apply = (next: FilterValues) => {
    reported.push(next);
    setFilters(next);
  };
  return (
    <OverlayHost>
      <Text onPress={() => sheet.current?.open()}>Filter</Text>
      <FeatureFilter ref={sheet} filters={filters} filterFields={fields} handleApplyFilters={apply} />
    </OverlayHost>
  );
}

test('reports all values or none, forgets what was not applied, and keeps the keys that it has no field for', () => {
  render(<List sheet={{ current: null }} />);
  const open = () => {
    fireEvent.press(screen.getByText('Filter'));
    act(() => {
      jest.advanceTimersByTime(1000);
    });
  };
  const press = (name: string) => {
    // Several buttons may share a name; the last in the tree is taken.
    fireEvent.press(screen.getAllByRole('button', { name }).at(-1)!);
    act(() => {
      jest.advanceTimersByTime(1000);
    });
  };
  const least = () => screen.getByLabelText('Least');

  open();
  expect(least()).toHaveProp('value', '3');
  fireEvent.changeText(least(), '8');
  press('Close');
  expect(reported).toEqual([]);

  open();
  // The "8" typed before closing is gone, and the applied "3" is back.
  expect(least()).toHaveProp('value', '3');
  fireEvent.changeText(least(), '5');
  fireEvent.press(screen.getByRole('combobox', { name: 'City' }));
  fireEvent.press(screen.getByRole('radio', { name: 'Lagos' }));
  press('Apply');
  // The edits are merged over the old filters, and `city` stays the number 1 of its option.
  expect(reported).toEqual([{ least: '5', city: 1, kept: 'as it is' }]);

  open();
  press('Clear');
  // Clearing drops `kept` as well, unlike applying.
  expect(reported.at(-1)).toEqual({});
  open();
  expect(least()).toHaveProp('value', '');
});
