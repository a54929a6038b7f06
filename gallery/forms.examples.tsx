/*
 * Shows form controls, alone and inside whole forms, in the states that a user can bring them to.
 * Controls that take a name stand inside a Formik form or a record form, which holds their values;
 * the variants ending in Component get value, touched and error as props and need no form around
 * them. Most handlers are made by log, so a press or an edit is written beside the example instead
 * of changing any data. The save of the expense form and the filter sheet need more set-up, a
 * navigator and a ref, and have small components of their own.
 */
import { useEffect, useRef, useState, type ReactNode } from 'react';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { Formik } from 'formik';
import { Pressable, ScrollView, View } from 'react-native';
import * as Yup from 'yup';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { CurrencySelectInput } from '@/components/forms/CurrencySelectInput';
import { CustomCheckbox } from '@/components/forms/CustomCheckbox';
import { CustomRichEditor } from '@/components/forms/CustomRichEditor';
import { DateTimeInput, DateTimeInputComponent } from '@/components/forms/DateTimeInput';
import { FeatureFilter, type FilterFieldSpec, type FilterValues } from '@/components/forms/FeatureFilter';
import { FormInput, FormInputComponent, MoneyInput } from '@/components/forms/FormInput';
import { FormScreen } from '@/components/forms/FormScreen';
import { FormWrapper } from '@/components/forms/FormWrapper';
import { RadioMark } from '@/components/forms/RadioMark';
import { RangeSelector } from '@/components/forms/RangeSelector';
import { RichTextEditor } from '@/components/forms/RichTextEditor';
import { SelectInput, SelectInputComponent } from '@/components/forms/SelectInput';
import { SwitchField } from '@/components/forms/SwitchField';
import { SwitchInput, SwitchInputComponent } from '@/components/forms/SwitchInput';
import { PasswordStrength } from '@/components/forms/PasswordStrength';
import { useRecordForm } from '@/components/forms/useRecordForm';
import type { SheetRef } from '@/components/overlays/Sheet';
import { Text } from '@/components/text/Text';
import { navigationRef } from '@/navigation/core/navigate';
import type { Examples, Log } from './examples';

/**
 * 72 characters without a line break. It is reused as label, value and option, and repeated where
 * several lines are wanted, so changing its length changes what many examples test.
 */
const long = 'A text that is far too long for the width of a phone, with more after it';
/**
 * Serves the selects, the filter fields and the radio buttons. Examples pick an entry by its
 * value, such as 'lagos' or 'long', so renaming a value here also means changing the examples that
 * name it.
 */
const cities = [
  { label: 'Lagos', value: 'lagos' },
  { label: 'Abuja', value: 'abuja' },
  { label: long, value: 'long' },
];
/**
 * Scrolls, because a list of states can be taller than the screen. The gap applies between direct
 * children, so each control has to be a child of its own and not be wrapped together with others.
 */
const Page = ({ children }: { children: ReactNode }) => <ScrollView contentContainerStyle={{ padding: 16, gap: 16 }}>{children}</ScrollView>;

/**
 * Covers four of the fields in WholeForm. Price, stock, currency and isOpen have no rule here, so
 * the schema can't hold back a submit because of them.
 */
const schema = Yup.object({
  name: Yup.string().required('Business name is required'),
  city: Yup.string().required('City is required'),
  opened: Yup.date().required('Opening date is required').nullable(),
  orders: Yup.string().required('Please choose a range'),
});

/**
 * Pressing Save makes Formik validate first, and onSubmit is logged only if the schema passes.
 * With the initial values it doesn't: name, city and orders are empty strings, which required()
 * refuses. Stock has no initial value, so its key is missing from the JSON at the bottom until the
 * field sets one. That JSON is drawn from the current values on every render, which makes it the
 * place to see the type that a control writes, such as a number or a string.
 */
const WholeForm = ({ log }: { log: Log }) => (
  <Formik
    initialValues={{ name: '', price: 1500, city: '', currency: 'NGN', opened: null, isOpen: true, orders: '' }}
    validationSchema={schema}
    onSubmit={log('onSubmit')}
  >
    {({ values, handleSubmit }) => (
      <Page>
        <FormWrapper style={{ gap: 12 }}>
          <FormInput name="name" required textInputProps={{ label: 'Business name' }} />
          <MoneyInput name="price" leftTextAffix="₦" label="Price" />
          <FormInput name="stock" inputType="number" forceNumber label="Stock" />
          <SelectInput name="city" label="City" options={cities} />
          <CurrencySelectInput />
          <DateTimeInput name="opened" label="Opened on" />
          <RangeSelector name="orders" title="How many orders a week?" ranges={['None', '1-10', '11-50', '51-100', 'Over 100']} />
          <View style={{ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' }}>
            <Text>Open for orders</Text>
            <SwitchInput name="isOpen" aria-label="Open for orders" />
          </View>
        </FormWrapper>
        <PrimaryButton title="Save" handlePress={() => handleSubmit()} />
        <Text>{JSON.stringify(values)}</Text>
      </Page>
    )}
  </Formik>
);

/**
 * Created once at module level. Created inside a component, the navigator would be a new component
 * type on every render, and React would unmount the screen and lose what was typed.
 */
const Stack = createNativeStackNavigator();
/** Its save is refused for one field that it shows and one that it doesn't. */
function ExpensePage() {
  // The result is handed whole to FormScreen, and the inputs below find their values by name, so
  // the names have to match the keys that valuesOf returns.
  const form = useRecordForm({
    valuesOf: () => ({ name: 'Diesel', amount: '12500', note: '' }),
    // Rejects inside the function, so the promise is made when a save is tried. A promise rejected
    // in advance would be reported as unhandled before anyone pressed Save. The errors name
    // amount, which has an input below, and category, which has none, so both ways of telling the
    // user are needed at once.
    send: () => Promise.reject({ status: 422, data: { errors: { amount: 'The amount is too high.', category: 'Unknown.' } }, headers: {} }),
    savesUnchanged: true,
    failed: 'The expense could not be saved',
  });
  return (
    <FormScreen title="Add Expense" form={form}>
      <FormInput name="name" label="Name" required />
      <MoneyInput name="amount" label="Amount" leftTextAffix="₦" required />
      <FormInput name="note" label="Note" multiline />
    </FormScreen>
  );
}
/**
 * Attaches the app's shared navigationRef to this container, so code that navigates through that
 * ref acts on this navigator while the example is mounted. The stack has a single route, which is
 * therefore the initial one and has nothing below it to go back to.
 */
const ExpenseScreen = () => (
  <NavigationContainer ref={navigationRef}>
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="EXPENSE_FORM" component={ExpensePage} />
    </Stack.Navigator>
  </NavigationContainer>
);

/**
 * The names are the keys under which filter values are kept, so they have to agree with the
 * filters passed in the 'filled' example. The label sits directly in props for select, date and
 * idInArrayList, but inside textInputProps for minmax. The half-width fields come in neighbouring
 * pairs: from with to, and least with most.
 */
const filterFields: FilterFieldSpec[] = [
  { name: 'status', type: 'select', props: { label: 'Order status', options: cities } },
  { name: 'from', type: 'date', width: 'half', props: { label: 'From' } },
  { name: 'to', type: 'date', width: 'half', props: { label: 'To' } },
  { name: 'least', type: 'minmax', width: 'half', props: { inputType: 'number', textInputProps: { label: 'Minimum stock' } } },
  { name: 'most', type: 'minmax', width: 'half', props: { inputType: 'number', textInputProps: { label: 'Maximum stock' } } },
  { name: 'collection', type: 'idInArrayList', props: { label: 'Collection', options: cities } },
];

/**
 * Opens the sheet without a press, so that the example shows its content at once.
 */
function OpenFilter({ log, filters, fields }: { log: Log; filters?: FilterValues; fields?: FilterFieldSpec[] }) {
  const sheet = useRef<SheetRef>(null);
  // Refs are attached before effects run, so sheet.current can be used here, while during the
  // render it would still be null. The empty dependency list opens the sheet once; after the user
  // closes it, a re-render doesn't open it again.
  useEffect(() => sheet.current?.open(), []);
  return <FeatureFilter ref={sheet} filters={filters} filterFields={fields} handleApplyFilters={log('handleApplyFilters')} />;
}

/**
 * Keeps one chosen value for the whole group, so choosing a row releases the previous one without
 * further code. For example, pressing Abuja sets 'abuja', and the comparison is then true for that
 * row alone. The role and the checked state are on the Pressable, which makes the whole row the
 * radio button, while RadioMark just gets isChosen.
 */
function Radios() {
  const [chosen, choose] = useState('lagos');
  return (
    <View role="radiogroup" aria-label="City">
      {cities.map(({ label, value }) => (
        <Pressable
          key={value}
          role="radio"
          aria-checked={value === chosen}
          onPress={() => choose(value)}
          style={{ flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 }}
        >
          <RadioMark isChosen={value === chosen} />
          <Text style={{ flex: 1 }}>{label}</Text>
        </Pressable>
      ))}
    </View>
  );
}

/**
 * Mixes ordinary formatting with a table that has a data attribute and with an o:p element, to see
 * what the editor does with markup beyond headings, bold, links and lists. The line break between
 * the list and the table is part of the string.
 */
const stored = `<h2>Adire bag</h2><p>Hand-dyed in <b>Abeokuta</b>, from <i>₦4,500</i>. <a href="https://example.com">More</a></p><ul><li>Cotton</li><li>Three sizes</li></ul>
<table data-kept="yes"><tr><td>Small</td><td>20 cm</td></tr></table><o:p>Kept as it was</o:p>`;

/**
 * Entries that take log make their callbacks anew on each render; those without it have nothing to
 * report. The 'in a form' example of RichTextEditor prints the stored HTML as plain text below the
 * editor, so an edit can be followed tag by tag.
 */
export const examples: Examples = {
  Form: { 'all controls': (log) => <WholeForm log={log} /> },
  FormScreen: { 'refused when it is saved': () => <ExpenseScreen /> },
  FormInput: {
    // The values are constants and no state is kept here, so an edit reaches the log, from the
    // first input alone, but never comes back as a new value prop. Touched and error are given
    // together for the email, as a form would do after the user left the field.
    states: (log) => (
      <Page>
        <FormInputComponent textInputProps={{ label: 'Empty' }} handleValueChange={log('handleValueChange')} />
        <FormInputComponent textInputProps={{ label: 'Required', placeholder: 'A placeholder' }} required />
        <FormInputComponent textInputProps={{ label: 'Business name' }} value="Ada Stores" />
        <FormInputComponent textInputProps={{ label: long }} value={long} />
        <FormInputComponent textInputProps={{ label: 'Email' }} value="ada@" touched error="Enter a valid email address" />
        <FormInputComponent textInputProps={{ label: 'Disabled', disabled: true }} value="Cannot be changed" />
        <FormInputComponent textInputProps={{ label: 'Disabled and empty', disabled: true }} />
        <FormInputComponent textInputProps={{ placeholder: 'Without a label' }} />
        <FormInputComponent textInputProps={{ label: 'Details', multiline: true }} value={`${long}\n${long}`} />
        <FormInputComponent textInputProps={{ label: 'Details, empty', multiline: true }} />
      </Page>
    ),
    'what stands in the field': (log) => (
      <Page>
        <FormInputComponent inputType="password" textInputProps={{ label: 'Password' }} value="" />
        <FormInputComponent inputType="password" textInputProps={{ label: 'Password' }} value="secret text" />
        <FormInputComponent leftTextAffix="₦" textInputProps={{ label: 'Price' }} value={1500} />
        <FormInputComponent rightTextAffix=".example.com" textInputProps={{ label: 'Store address' }} value={long} />
        <FormInputComponent rightTextAffix="Generate code" rightTextAffixAction={log('rightTextAffixAction')} textInputProps={{ label: 'Coupon Code' }} />
        <FormInputComponent leftIcon="search" rightIcon="copy" onRightIconPress={log('onRightIconPress')} textInputProps={{ label: 'Link' }} value={long} />
        <FormInputComponent leftIcon="search" textInputProps={{ label: 'Link' }} />
        <FormInputComponent hasCustomRightComponent rightComponent={<Text>12/20</Text>} textInputProps={{ label: 'Title' }} value="Twelve signs" />
        <FormInputComponent
          textInputProps={{ label: 'With a footer' }}
          footerComponent={<Text>Something to know</Text>}
          hasCustomError
          customError="This name is taken"
        />
      </Page>
    ),
  },
  SelectInput: {
    // 'long' picks the option whose label is too wide for the field. 'pending' matches no option,
    // which is the case of a stored value that the list no longer offers.
    states: (log) => (
      <Page>
        <SelectInputComponent label="City" options={cities} handleSelect={log('handleSelect')} handleValueChange={log('handleValueChange')} />
        <SelectInputComponent label="City" required options={cities} value="lagos" />
        <SelectInputComponent label="City" options={cities} value="long" />
        <SelectInputComponent label="Not among the options" options={cities} value="pending" />
        <SelectInputComponent label="City" options={cities} disabled />
        <SelectInputComponent label="City" options={cities} value="" touched error="City is required" />
        <SelectInputComponent placeholder="Without a label" options={cities} />
      </Page>
    ),
  },
  CurrencySelectInput: {
    'empty and filled': () => (
      <Formik initialValues={{ currency: '', second: 'USD' }} onSubmit={() => {}}>
        <Page>
          <CurrencySelectInput />
          <CurrencySelectInput name="second" disabled />
        </Page>
      </Formik>
    ),
  },
  RangeSelector: {
    'empty, and with an error': (log) => (
      <Formik initialValues={{}} initialErrors={{ staff: 'Please choose a range' }} initialTouched={{ staff: true }} onSubmit={() => {}}>
        <Page>
          <RangeSelector name="orders" title="How many orders a week?" ranges={['None', '1-10', '11-50', '51-100']} onChange={log('onChange')} />
          <RangeSelector
            name="staff"
            title="How many people work in your business, not counting those who only help out at weekends?"
            ranges={['Only me', '2 to 5, all of them full time', 'More']}
          />
        </Page>
      </Formik>
    ),
  },
  DateTimeInput: {
    // Values come both as a string and as Date objects, since both forms have to be accepted.
    // Months count from 0 in the Date constructor, so new Date(2024, 0, 5, 14, 30) is 5 January
    // 2024 at 14:30 in local time. The field with timeMode gets a time that isn't midnight, so a
    // dropped time would be noticed.
    states: (log) => (
      <Page>
        <DateTimeInputComponent label="Date of birth" handleValueChange={log('handleValueChange')} />
        <DateTimeInputComponent label="Date of birth" value="1990-04-01 00:00:00" />
        <DateTimeInputComponent label="Valid from" timeMode value={new Date(2024, 0, 5, 14, 30)} handleValueChange={log('handleValueChange')} />
        <DateTimeInputComponent label="Valid to" disabled value={new Date(2024, 0, 5)} />
        <DateTimeInputComponent label="Valid to" touched error="Valid to is required" />
      </Page>
    ),
  },
  SwitchInput: {
    // A bare value attribute means true. The switches have no visible label, so aria-label is what
    // names them to a screen reader.
    states: (log) => (
      <Page>
        <SwitchInputComponent aria-label="Off" value={false} handleValueChange={log('handleValueChange')} setFieldValue={log('setFieldValue')} />
        <SwitchInputComponent aria-label="On" value />
        <SwitchInputComponent aria-label="Disabled" value disabled />
        <SwitchInputComponent aria-label="Disabled and off" value={false} disabled />
      </Page>
    ),
  },
  SwitchField: {
    'on, off, disabled, long': () => (
      <Formik initialValues={{ on: true, off: false, long: true }} onSubmit={() => {}}>
        <Page>
          <SwitchField name="on" label="Compound Tax" />
          <SwitchField name="off" label="Compound Tax" />
          <SwitchField name="on" label="Compound Tax" disabled />
          <SwitchField name="long" label={`${long}. `.repeat(2)} />
        </Page>
      </Formik>
    ),
  },
  RadioMark: { 'one of three': () => <Radios /> },
  CustomCheckbox: {
    // isChecked is fixed by the example, so a press is logged without a new value coming back. The
    // last label is 8 times 74 characters, 592 in all, to see how the box stands beside many
    // lines.
    states: (log) => (
      <Page>
        <CustomCheckbox label="Remember me" isChecked={false} onToggle={log('onToggle')} />
        <CustomCheckbox label="Remember me" isChecked onToggle={log('onToggle')} />
        <CustomCheckbox label={`${long}. `.repeat(8)} isChecked onToggle={log('onToggle')} />
      </Page>
    ),
  },
  PasswordStrength: {
    // The passwords add one thing at a time: five letters, eight signs, eight lower-case letters,
    // then a digit, then a capital as well. The text doubles as the React key, so no password may
    // appear twice.
    scores: () => (
      <Page>
        {['short', '!!!!!!!!', 'abcdefgh', 'abcdefg1', 'Abcdefg1'].map((password) => (
          <PasswordStrength key={password} password={password} />
        ))}
      </Page>
    ),
  },
  RichTextEditor: {
    // Both onChange and setFieldValue are logged, so the log shows which of them an edit calls and
    // in what order.
    empty: (log) => (
      <Page>
        <CustomRichEditor textInputProps={{ placeholder: 'Enter product description', onChange: log('onChange') }} setFieldValue={log('setFieldValue')} />
      </Page>
    ),
    // The column-reverse style turns round the order of the children in the container that
    // receives it.
    filled: (log) => (
      <Page>
        <CustomRichEditor textInputProps={{ value: stored, onChange: log('onChange') }} containerStyle={{ flexDirection: 'column-reverse' }} />
      </Page>
    ),
    'only to read': () => (
      <Page>
        <CustomRichEditor initialContentHTML={stored} disabled showToolbox={false} containerStyle={{ borderWidth: 0, minHeight: 0 }} />
      </Page>
    ),
    'in a form': () => (
      <Formik initialValues={{ details: '' }} onSubmit={() => {}}>
        {({ values }) => (
          <Page>
            <RichTextEditor name="details" textInputProps={{ placeholder: 'Enter product description' }} />
            <Text>{values.details}</Text>
          </Page>
        )}
      </Formik>
    ),
  },
  FeatureFilter: {
    // The value of least is the string '3' although its field has number input. The key kept
    // belongs to no entry of filterFields, so the log of handleApplyFilters shows whether a filter
    // without a field survives. To, most and collection are left unset.
    filled: (log) => <OpenFilter log={log} fields={filterFields} filters={{ status: 'abuja', from: new Date(2024, 0, 5), least: '3', kept: 1 }} />,
    // Fields and filters are both undefined here, not empty lists, so this tries the sheet with
    // neither prop given.
    empty: (log) => <OpenFilter log={log} />,
  },
};
