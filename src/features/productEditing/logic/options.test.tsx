/*
 * Two sets of pure helpers are exercised here: those that edit and check a product's options, and
 * those that turn chosen option values into named variations. Each helper takes the present state
 * and returns a new one, a warning or a flag, so the tests chain calls or compare results
 * directly. For single variations, a value is checked when it is chosen, and the finished rows are
 * checked again when they are turned into variations.
 */
import type { ProductOption } from '@/features/products/types';
import {
  addOption,
  addOptionValue,
  isOptionLocked,
  isValueLocked,
  mayAddOption,
  optionsProblem,
  removeOption,
  removeOptionValue,
  shouldDisableAddOption,
  shouldDisableAddOptionValueButton,
  startOptions,
  updateOptionTitle,
  updateOptionValue,
} from './optionRules';
import { addRow, chooseValue, variationsFrom, type ChosenValues } from './singleVariations';

const colour: ProductOption = { name: 'Colour', values: ['Red', 'Blue'] };
const size: ProductOption = { name: 'Size', values: ['S', 'M'] };

describe('the options of a product', () => {
  test('are edited without a change to what the editor was given', () => {
    const received = [{ ...colour, id: 4 }];
    // Reads from the inside out: a blank option is added at place 1, named, given an empty value,
    // and that value is then filled with 'S'.
    const options = updateOptionValue(addOptionValue(updateOptionTitle(addOption(startOptions(received)), 1, 'Size'), 1), 1, 0, 'S');
    expect(options).toEqual([
      { ...colour, id: 4 },
      { name: 'Size', values: ['S'] },
    ]);
    // A hyphen is refused because it separates the values in a variation's name; the options come
    // back with the same content.
    expect(updateOptionValue(options, 1, 0, 'S-M')).toEqual(options);
    expect(removeOption(removeOptionValue(options, 0, 0), 1)).toEqual([{ ...colour, id: 4, values: ['Blue'] }]);
    // The received records must survive every edit, since the locks compare against them.
    expect(received).toEqual([{ ...colour, id: 4 }]);
  });

  // Anything that yields no option records ends in one blank option, so the editor has a row to
  // show.
  test.each([[undefined], [[]], ['a text of a link']])('begin with an empty one for %j', (received) => {
    expect(startOptions(received)).toEqual([{ name: '', values: [] }]);
  });

  test('that were there before are locked, new ones are not', () => {
    // The third case has an empty name on both sides. Every text includes the empty one, so a
    // received name has to be non-empty before it can lock anything.
    expect([isOptionLocked([colour], 0, colour), isOptionLocked([colour], 1, size), isOptionLocked([], 0, { name: '', values: [] })]).toEqual([
      true,
      false,
      false,
    ]);
    // The back end may have called it by another field: then it still needs a name.
    expect(isOptionLocked([{ title: 'Colour', values: [] }], 0, { title: 'Colour', values: [] })).toBe(false);
    // Place 2 lies beyond the two received values, so a value added there stays open to change.
    expect([isValueLocked([colour], 0, 1, 'Blue'), isValueLocked([colour], 0, 2, ''), isValueLocked(null, 0, 0, 'Red')]).toEqual([true, false, false]);
  });

  test('two at most, and none beside saved variations', () => {
    // The second case is below the limit of two options, but its two existing variations rule out
    // another option.
    expect([mayAddOption([colour], 0), mayAddOption([colour], 2), mayAddOption([colour, size], 0)]).toEqual([true, false, false]);
  });

  const empty = 'One of the options or option values are empty, kindly fill or remove it.';
  const first = 'Kindly enter product option and option values to continue.';
  // The order of the checks shows in the messages: a missing first name wins over duplicates, and
  // duplicates win over empty fields. Values are compared trimmed and in lower case but reported
  // as typed, which is why 'M ' keeps its space before the comma. Two empty values are duplicates
  // of each other, so the list in that message is empty.
  test.each<[string, ProductOption[], string | undefined]>([
    ['complete', [colour, size], undefined],
    ['none', [], first],
    ['without the first name, whatever else is wrong', [{ name: ' ', values: ['S', 's'] }], first],
    ['with a value twice', [{ name: 'Size', values: ['S', 'M', 's', 'M '] }, colour], 'The values: s, M , are duplicated in the option: Size'],
    ['with one value in both', [colour, { name: 'Lining', values: ['Red'] }], undefined],
    ['with two empty values', [{ name: 'Size', values: ['S', '', ''] }], 'The values: , are duplicated in the option: Size'],
    ['with an empty value', [{ name: 'Size', values: ['', 'M'] }, colour], empty],
    ['without values', [{ name: 'Size', values: [] }], empty],
    ['without a second name', [colour, { name: '', values: ['S'] }], empty],
  ])('%s', (_, options, desc) => {
    expect(optionsProblem(options)?.desc).toBe(desc);
    // Duplicates alone don't disable the button, as it only looks for empty fields. The text 'M ,'
    // singles out the row where everything is filled in but repeated; the row with two empty
    // values still disables it.
    expect(shouldDisableAddOption(options)).toBe(desc !== undefined && !desc.includes('M ,'));
  });

  // Only the name and the last value count here, so an earlier empty value doesn't prevent a
  // further one.
  test.each<[ProductOption, boolean]>([
    [{ name: '', values: [] }, true],
    [{ name: 'Size', values: [] }, false],
    [{ name: 'Size', values: ['', 'M'] }, false],
    [{ name: 'Size', values: ['S', ''] }, true],
  ])('%j: no further value is %s', (option, isDisabled) => {
    expect(shouldDisableAddOptionValueButton(option)).toBe(isDisabled);
  });
});

describe('single variations', () => {
  const taken = 'The selected option value is already taken.';
  const exists = 'The variation exists in the saved variations.';
  // The pair is row and option, both from zero, and a text as the result stands for a warning.
  // Choosing the same value again must return before the search for taken values, or 'M' would be
  // found in its own row. An emptied cell returns early too, as the other row already holds an
  // empty text.
  test.each<[string, ChosenValues[], [number, number], string, ChosenValues[] | string]>([
    ['a first value is taken as it is', [['', '']], [0, 0], 'Red', [['Red', '']]],
    ['a last value that makes a new variation', [['Red', '']], [0, 1], 'M', [['Red', 'M']]],
    [
      'a last value that stands in another row',
      [
        ['Red', 'M'],
        ['Blue', ''],
      ],
      [1, 1],
      'M',
      taken,
    ],
    ['a last value that makes a known variation, in any case', [['Red', '']], [0, 1], 'S', exists],
    ['the same value again', [['Red', 'M']], [0, 1], 'M', [['Red', 'M']]],
    [
      'an emptied cell',
      [
        ['Red', 'M'],
        ['Blue', ''],
      ],
      [0, 1],
      '',
      [
        ['Red', ''],
        ['Blue', ''],
      ],
    ],
    ['the only option is the last one, too', [['S'], ['']], [1, 0], 'S', taken],
  ])('%s', (_, rows, cell, value, result) => {
    // The known name is in lower case on purpose: choosing 'S' beside 'Red' makes 'Red-S', which
    // has to match 'red-s'.
    const chosen = chooseValue(rows, cell, value, [{ variant: 'red-s' }]);
    expect('warning' in chosen ? chosen.warning.desc : chosen.rows).toEqual(result);
  });

  test('another row follows only a full one', () => {
    // The new row gets one empty value for each option, hence two here.
    expect(addRow([['Red', 'M']], [colour, size])).toEqual({
      rows: [
        ['Red', 'M'],
        ['', ''],
      ],
    });
    expect(addRow([['Red', '']], [colour, size])).toEqual({ warning: { title: 'Invalid action', desc: 'Please fill all fields before adding more fields.' } });
  });

  const unfilled = 'Please fill all fields before submitting.';
  // An empty last row is dropped only when another row stands before it; a lone empty row stays
  // and fails as unfilled. 'Red-S' is caught here because choosing a first option's value is not
  // checked against the known variations. In 'Red ' the space is trimmed before the hyphen is
  // added.
  test.each<[string, ChosenValues[], string[] | string]>([
    [
      'a last row without values is left out',
      [
        ['Red', 'M'],
        ['Blue', 'S'],
        ['', ''],
      ],
      ['Red-M', 'Blue-S'],
    ],
    [
      'a last row with one value is not',
      [
        ['Red', 'M'],
        ['Blue', ''],
      ],
      unfilled,
    ],
    ['nothing at all', [['', '']], unfilled],
    ['a first value that was changed into a known variation', [['Red', 'S']], exists],
    ['named as all variations are', [['Red ', 'M']], ['Red-M']],
  ])('saved: %s', (_, rows, result) => {
    const made = variationsFrom(rows, [{ variant: 'red-s' }]);
    // New variations start with zero stock and zero prices.
    expect('warning' in made ? made.warning.desc : made.added).toEqual(
      typeof result === 'string' ? result : result.map((variant) => ({ variant, quantity: 0, price: 0, cost: 0 })),
    );
  });
});
