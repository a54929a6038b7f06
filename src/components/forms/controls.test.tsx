/*
 * Tests the form controls as a user meets them: text, amount and password fields, the option
 * picker, the date field, the switch and the range chips. Controls are mostly mounted without a
 * form, with handlers made by `log`, so that `calls` shows both what was reported and in which
 * order. Formik is put around them where the outcome depends on the form, such as a message that
 * has to go or the focus moving on. `open` wraps the controls in an `OverlayHost`, where lists and
 * calendars can appear.
 */
import { useState, type ReactElement } from 'react';
import { act, fireEvent, render, screen, waitFor, within } from '@testing-library/react-native';
import { TextInput } from 'react-native';
import DateTimePicker from '@react-native-community/datetimepicker';
import { Formik } from 'formik';
import * as Yup from 'yup';
import { OverlayHost } from '@/components/overlays/Overlay';
import { Text } from '@/components/text/Text';
import { DateTimeInput, DateTimeInputComponent } from './DateTimeInput';
import { FormInput, FormInputComponent, MoneyInput, type FormInputProps } from './FormInput';
import { FormWrapper } from './FormWrapper';
import { RangeSelector } from './RangeSelector';
import { SelectInput, SelectInputComponent, type SelectOption } from './SelectInput';
import { SwitchInputComponent } from './SwitchInput';

let calls: unknown[][] = [];
/**
 * Keeps each argument it is given, so an entry that is only a name proves that the handler was
 * called with none.
 */
const log =
  (name: string) =>
  (...args: unknown[]) => {
    calls.push([name, ...args]);
  };
beforeEach(() => {
  calls = [];
});
/**
 * A later `rerender` replaces the whole tree, so it has to repeat the `OverlayHost`; otherwise
 * React would mount the control afresh and lose its state.
 */
const open = (controls: ReactElement) => render(<OverlayHost>{controls}</OverlayHost>);

describe('the text field', () => {
  // Mounts a field with four listeners for the same text, two in `textInputProps` and two on the
  // field itself, then types into it.
  const type = (props: FormInputProps, text: string) => {
    open(
      <FormInputComponent
        textInputProps={{ label: 'Field', handleTextChange: log('first'), onChangeText: log('second') }}
        {...props}
        handleValueChange={log('third')}
        onChangeText={log('last')}
      />,
    );
    fireEvent.changeText(screen.getByLabelText('Field'), text);
  };

  // With the filter on, "number" keeps digits alone and "numberDecimal" keeps the point as well;
  // with it off, the text goes out untouched.
  test.each([
    ['number', true, '1,2a3', '123'],
    ['numberDecimal', true, '1,234.50', '1234.50'],
    ['number', false, '1,2a3', '1,2a3'],
  ] as const)('%s with its filter %s reports %s as %s', (inputType, forceNumber, typed, reported) => {
    type({ inputType, forceNumber }, typed);
    expect(calls).toEqual([
      ['first', reported],
      ['second', reported],
      ['third', reported],
      ['last', reported],
    ]);
  });

  // The form may keep a number, and then "1,500." comes back as 1500, without comma or point. The
  // field must still show what was typed, or nobody could get as far as the decimals.
  test.each<[string, string, (read: string) => string | number]>([
    ['a text', '1500.5', (read) => read],
    ['a number', '1500.5', Number],
  ])('an amount stays as it was typed while its form keeps it as %s', (_, read, keep) => {
    function Price() {
      const [price, setPrice] = useState<string | number>('');
      return (
        <>
          <MoneyInput label="Price" value={price} handleValueChange={(text) => setPrice(keep(text))} />
          <Text onPress={() => setPrice('')}>{`= ${price}`}</Text>
        </>
      );
    }
    open(<Price />);
    for (const text of ['1', '1,', '1,500', '1,500.', '1,500.50']) {
      fireEvent.changeText(screen.getByLabelText('Price'), text);
      expect(screen.getByLabelText('Price')).toHaveProp('value', text);
    }
    // The pattern is open at its end, so it fits both "= 1500.50", kept as text, and "= 1500.5",
    // kept as a number. The press then empties the value from outside, which must win over the
    // remembered typing.
    fireEvent.press(screen.getByText(new RegExp(`^= ${read}`)));
    expect(screen.getByLabelText('Price')).toHaveProp('value', '');
  });

  // The "a" is typed after "12", at position 2. Once it is dropped, the cursor belongs at 2 again
  // and not at the end of "1234".
  test('a character refused in the middle of a number leaves the cursor there', async () => {
    const place = jest.spyOn((TextInput as unknown as { prototype: Pick<TextInput, 'setSelection'> }).prototype, 'setSelection');
    open(<FormInputComponent label="Stock" inputType="number" forceNumber value="1234" />);
    fireEvent.changeText(screen.getByLabelText('Stock'), '12a34');
    await waitFor(() => expect(place).toHaveBeenCalledWith(2, 2));
  });

  // 0 is a value and has to be readable; only null and undefined leave the field empty.
  test.each([
    [1500, '1500'],
    [0, '0'],
    [null, ''],
    [undefined, ''],
  ])('the value %s reads "%s"', (value, text) => {
    open(<FormInputComponent textInputProps={{ label: 'Field' }} value={value} />);
    expect(screen.getByLabelText('Field')).toHaveProp('value', text);
  });

  test('a password is masked until its word is pressed, which needs a text', () => {
    open(<FormInputComponent inputType="password" textInputProps={{ label: 'Password' }} value="" />);
    expect(screen.getByRole('button', { name: 'Show' })).toBeDisabled();
    // The same field now gets a text, which is what makes its button usable.
    screen.rerender(
      <OverlayHost>
        <FormInputComponent inputType="password" textInputProps={{ label: 'Password' }} value="secret" />
      </OverlayHost>,
    );
    expect(screen.getByLabelText('Password')).toHaveProp('secureTextEntry', true);
    fireEvent.press(screen.getByRole('button', { name: 'Show' }));
    expect(screen.getByLabelText('Password')).toHaveProp('secureTextEntry', false);
    expect(screen.getByRole('button', { name: 'Hide' })).toBeEnabled();
  });

  // No `value` is given here, so the field holds the text itself, starting from `defaultValue`.
  test('left to itself it keeps what is typed, and its affix can be a button', () => {
    open(<FormInputComponent textInputProps={{ label: 'Code', defaultValue: 'A' }} rightTextAffix="Generate code" rightTextAffixAction={log('generate')} />);
    fireEvent.changeText(screen.getByLabelText('Code'), 'AB');
    expect(screen.getByLabelText('Code')).toHaveProp('value', 'AB');
    fireEvent.press(screen.getByRole('button', { name: 'Generate code' }));
    // The affix handler is called without the press event.
    expect(calls).toEqual([['generate']]);
  });

  // Neither render passes `touched`.
  test("a custom message needs no touch and gives way to the form's", () => {
    open(<FormInputComponent hasCustomError customError="Taken" />);
    expect(screen.getByText('Taken')).toBeTruthy();
    screen.rerender(
      <OverlayHost>
        <FormInputComponent hasCustomError customError="Taken" error="Too short" />
      </OverlayHost>,
    );
    expect(screen.getByText('Too short')).toBeTruthy();
    expect(screen.queryByText('Taken')).toBeNull();
  });
});

describe('the option picker', () => {
  // Chosen to catch loose comparisons: 0 is falsy yet a real choice, and the number 1 and the text
  // "1" are different options.
  const options: SelectOption[] = [
    { label: 'None', value: 0 },
    { label: 'One', value: 1 },
    { label: 'Text one', value: '1' },
  ];
  const field = () => screen.getByRole('combobox', { name: 'Amount' });

  // An empty text or null is simply no choice, and the list opens. "pending" and 7 are unknown to
  // the list, which locks the field; the text is shown with a capital, while the number shows
  // nothing.
  test.each([
    [0, 'None', true],
    ['1', 'Text one', true],
    ['', '', true],
    [null, '', true],
    ['pending', 'Pending', false],
    [7, '', false],
  ])('the value %j reads "%s"', (value, text, isOpenable) => {
    open(<SelectInputComponent label="Amount" options={options} value={value} />);
    // Collects the texts inside the field except its label. The pattern needs at least one
    // character, so an empty field gives an empty list, which joins to "".
    const shown = within(field())
      .queryAllByText(/./)
      .map(({ props }) => props.children as unknown)
      .filter((part) => part !== 'Amount');
    expect(shown.join()).toBe(text);
    fireEvent.press(field());
    // The options have the role "radio" and are drawn only while the list is open, so finding any
    // means that the press worked.
    expect(screen.queryAllByRole('radio').length > 0).toBe(isOpenable);
  });

  test('a pick goes to everyone in order; the first entry empties the field', () => {
    open(
      <SelectInputComponent
        label="Amount"
        options={options}
        value={1}
        handleSelect={log('handleSelect')}
        handleValueChange={log('handleValueChange')}
        setFieldTouched={log('setFieldTouched')}
        setFieldValue={log('setFieldValue')}
      />,
    );
    fireEvent.press(field());
    expect(screen.getByRole('radio', { name: 'One' })).toBeChecked();
    // The first entry borrows the field's label as its text and carries the value "".
    fireEvent.press(screen.getByRole('radio', { name: 'Amount' }));
    expect(calls).toEqual([['handleSelect', ''], ['handleValueChange', ''], ['setFieldTouched'], ['setFieldValue', '']]);
  });

  test('a screen reader hears of a field that is required and wrong, and of its value', () => {
    open(<SelectInputComponent label="Amount" options={options} value={1} required touched error="Too few" />);
    expect(field()).toHaveAccessibilityValue({ text: 'One' });
    expect(field()).toHaveProp('accessibilityHint', 'Required, Invalid');
  });

  // The field starts touched and validated, so its message is there from the beginning. A pick
  // calls `setFieldTouched` before `setFieldValue`; if the first validated, it would judge the old
  // empty value, and its late result could bring the message back.
  test('a value just picked never keeps the message that asked for it', async () => {
    open(
      <Formik
        initialValues={{ amount: '' }}
        initialTouched={{ amount: true }}
        validateOnMount
        validationSchema={Yup.object({ amount: Yup.string().required('Needed') })}
        onSubmit={() => {}}
      >
        <SelectInput name="amount" label="Amount" options={options} />
      </Formik>,
    );
    expect(await screen.findByText('Needed')).toBeTruthy();
    fireEvent.press(field());
    fireEvent.press(screen.getByRole('radio', { name: 'One' }));
    // Gives the validation started by the pick time to finish. Yup casts the number 1 to "1",
    // which satisfies the rule.
    await act(async () => {});
    expect(screen.queryByText('Needed')).toBeNull();
    expect(field()).toHaveAccessibilityValue({ text: 'One' });
  });
});

describe('the date field', () => {
  const calendar = () => screen.UNSAFE_getByType(DateTimePicker);
  // The calendar's handler takes an event first and the date second; the empty object fills the
  // place of the event.
  const pick = (date: Date) => fireEvent(calendar(), 'valueChange', {}, date);

  // Days and hours are padded to two digits, and the time is shown only on request. A text that is
  // no date reads like an empty field.
  test.each([
    ['2024-01-05 14:30:00', false, '05/01/2024'],
    ['2024-01-05 14:30:00', true, '05/01/2024 14:30'],
    [new Date(2024, 0, 5, 9, 5), true, '05/01/2024 09:05'],
    ['no date at all', false, undefined],
    [null, false, undefined],
  ])('shows %s (with its time: %s) as %s', (value, timeMode, text) => {
    open(<DateTimeInputComponent label="From" value={value} timeMode={timeMode} />);
    expect(screen.getByRole('combobox', { name: 'From' }).props.accessibilityValue?.text).toBe(text);
  });

  test('reports the confirmed date, kept within its bounds, and nothing after a cancel', () => {
    const earliest = new Date(2024, 0, 5, 12);
    open(
      <DateTimeInputComponent
        label="From"
        timeMode
        value="2024-01-09 10:00:00"
        minimumDate={earliest}
        handleValueChange={log('handleValueChange')}
        setFieldValue={log('setFieldValue')}
        setFieldTouched={log('setFieldTouched')}
      />,
    );
    fireEvent.press(screen.getByRole('combobox', { name: 'From' }));
    expect(calendar().props.value).toEqual(new Date(2024, 0, 9, 10));
    // This choice is only a draft: the cancel after it must leave `calls` empty.
    pick(new Date(2024, 0, 10));
    fireEvent.press(screen.getByRole('button', { name: 'Cancel' }));
    expect(calls).toEqual([]);
    fireEvent.press(screen.getByRole('combobox', { name: 'From' }));
    // Eight o'clock lies on the earliest day but before its limit at noon, so confirming reports
    // noon.
    pick(new Date(2024, 0, 5, 8));
    fireEvent.press(screen.getByRole('button', { name: 'Confirm' }));
    expect(calls).toEqual([['handleValueChange', earliest], ['setFieldValue', earliest], ['setFieldTouched']]);
  });

  test('opens when the focus reaches it, but not while it is disabled, nor later for that', () => {
    const draw = (disabled: boolean) => (
      <OverlayHost>
        <Formik initialValues={{}} onSubmit={() => {}}>
          <FormWrapper>
            <FormInput name="title" textInputProps={{ label: 'Title' }} />
            <DateTimeInput name="from" label="From" disabled={disabled} />
          </FormWrapper>
        </Formik>
      </OverlayHost>
    );
    render(draw(true));
    const moveOn = () => fireEvent(screen.getByLabelText('Title'), 'submitEditing');
    moveOn();
    // The focus arrived while the field was disabled. Enabling it afterwards must not make up for
    // that; only the next arrival opens the calendar.
    screen.rerender(draw(false));
    expect(screen.queryByRole('button', { name: 'Confirm' })).toBeNull();
    moveOn();
    expect(screen.getByRole('button', { name: 'Confirm' })).toBeTruthy();
  });
});

test('a switch tells that it was flipped before it tells the new value', () => {
  open(
    <SwitchInputComponent
      aria-label="Open"
      value={false}
      handleValueChange={log('handleValueChange')}
      setFieldValue={log('setFieldValue')}
      setFieldTouched={log('setFieldTouched')}
    />,
  );
  fireEvent(screen.getByRole('switch', { name: 'Open' }), 'valueChange', true);
  // The first entry has no argument. The new value is the opposite of the `value` prop, here true.
  expect(calls).toEqual([['handleValueChange'], ['setFieldValue', true], ['setFieldTouched']]);
});

// The starting value matches the chip "1-10" exactly, so an unchecked row shows that the highlight
// comes from taps alone.
test('a range reports its text, "None" as "0"; the form\'s first value is not shown as chosen', async () => {
  open(
    <Formik initialValues={{ orders: '1-10' }} onSubmit={() => {}}>
      {({ values }) => (
        <>
          <RangeSelector name="orders" title="Orders" ranges={['None', '1-10']} onChange={log('onChange')} />
          <Text>{`holds ${values.orders}`}</Text>
        </>
      )}
    </Formik>,
  );
  expect(screen.queryByRole('radio', { checked: true })).toBeNull();
  fireEvent.press(screen.getByRole('radio', { name: 'None' }));
  expect(screen.getByRole('radio', { name: 'None' })).toBeChecked();
  expect(calls).toEqual([['onChange', '0']]);
  // The chip stays checked as "None" while the form holds "0".
  expect(await screen.findByText('holds 0')).toBeTruthy();
});
