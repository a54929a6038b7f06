/*
 * Tests how `bound` ties controls to a Formik form: which of them redraw, where the action key
 * sends the focus, and when a message shows or goes. The first two tests use a bare control that
 * writes to the logs `drawn` and `focused`; the others go through `FormInput` and a Yup schema.
 * Formik validates asynchronously, so the absence of a message is asserted only after something
 * else was awaited.
 */
import { useImperativeHandle, useState, type Ref } from 'react';
import { Text, TextInput } from 'react-native';
import { act, fireEvent, render, screen, waitFor, waitForElementToBeRemoved } from '@testing-library/react-native';
import { Formik, type FormikProps } from 'formik';
import * as Yup from 'yup';
import { Freeze } from '@/platform/Freeze';
import { bound } from './bound';
import { FormInput } from './FormInput';
import { FormWrapper } from './FormWrapper';
import type { Focusable, FormControlProps } from './types';

let drawn: string[] = [];
let focused: string[] = [];
// The logs are shared by the whole file, so entries left by one test would spoil the exact
// comparisons of the next.
beforeEach(() => {
  drawn = [];
  focused = [];
});

interface PlainProps extends FormControlProps<string> {
  ref?: Ref<Focusable>;
  label: string;
  onChangeText?: (text: string) => void;
  onSubmitEditing?: () => void;
  rightTextAffixAction?: () => void;
}

/** The least that a control can be; it tells when it is drawn and when it gets the focus. */
function Plain({ ref, label, value, onChangeText, onSubmitEditing }: PlainProps) {
  // Pushed during rendering, so a control whose memo holds adds nothing here.
  drawn.push(label);
  useImperativeHandle(
    ref,
    () => ({
      focus: () => {
        focused.push(label);
      },
    }),
    [label],
  );
  return <TextInput aria-label={label} value={value} onChangeText={onChangeText} onSubmitEditing={onSubmitEditing} />;
}
/**
 * `isText` makes the form listen to `onChangeText`; `isChained` supplies `onSubmitEditing` and the
 * `ref` that `Plain` answers with `focus`.
 */
const Field = bound(Plain, { isText: true, isChained: true });
const field = (label: string) => screen.getByLabelText(label);

// Each render of the form makes a new style object and new handlers for all twenty fields. A plain
// memo would see changed props every time, so this passes only while `useSteadyProps` evens them
// out.
test('a key press redraws one control of twenty, though the screen writes their props in place', async () => {
  const names = Array.from({ length: 20 }, (_, index) => `field ${index}`);
  const seen: string[] = [];
  render(
    <Formik initialValues={Object.fromEntries(names.map((name) => [name, 'a']))} onSubmit={() => {}}>
      {({ values }) =>
        names.map((name) => (
          <Field
            key={name}
            name={name}
            label={name}
            containerStyle={{ margin: 1 }}
            rightTextAffixAction={() => {}}
            onSubmitEditing={() => seen.push(values['field 3'] ?? '')}
          />
        ))
      }
    </Formik>,
  );
  // Forgets the twenty draws of the first render.
  drawn = [];
  fireEvent.changeText(field('field 3'), 'ab');
  await waitFor(() => expect(field('field 3')).toHaveProp('value', 'ab'));
  // A set, because the one control may well be drawn more than once; only which controls were
  // drawn matters.
  expect(new Set(drawn)).toEqual(new Set(['field 3']));
  // The handler of a control that was not redrawn still knows the newest values.
  fireEvent(field('field 7'), 'submitEditing');
  // A handler kept from the first render would have reported "a".
  expect(seen).toEqual(['ab']);
});

test('the action key leads on in the order of appearance, also to what appeared later; it submits nothing, and a covered form that comes back stays as it is', () => {
  const submit = jest.fn();
  function Fields() {
    const [isShown, setShown] = useState(false);
    return (
      <FormWrapper>
        <Field name="first" label="first" />
        {isShown ? <Field name="late" label="late" /> : null}
        <Field name="last" label="last" />
        <Text onPress={() => setShown(true)}>Add a field</Text>
      </FormWrapper>
    );
  }
  // The form itself stays outside `Freeze`; only its fields are covered.
  const draw = (isCovered: boolean) => (
    <Formik initialValues={{}} onSubmit={submit}>
      <Freeze freeze={isCovered}>
        <Fields />
      </Freeze>
    </Formik>
  );
  render(draw(false));
  const press = (label: string) => fireEvent(field(label), 'submitEditing');
  press('first');
  expect(focused).toEqual(['last']);
  fireEvent.press(screen.getByText('Add a field'));
  press('first');
  press('late');
  press('last');
  // The log runs on from the first press. "first" now leads to "late" and "late" to "last", while
  // "last" has nowhere to go and adds no entry.
  expect(focused).toEqual(['last', 'late', 'last']);
  expect(submit).not.toHaveBeenCalled();
  press('late');
  for (const isCovered of [true, false]) screen.rerender(draw(isCovered));
  // The press on "late" made the fourth entry. A fifth would mean that covering and uncovering the
  // fields had moved the focus.
  expect(focused).toHaveLength(4);
});

describe('a form of the app', () => {
  const schema = Yup.object({
    email: Yup.string().required('Email is required').email('Enter a valid email'),
    rows: Yup.array().of(Yup.object({ street: Yup.string().required('Street is required') })),
  });
  // Gives the tests a hold on the form's own state and setters, filled through `innerRef`.
  const form: { current: FormikProps<object> | null } = { current: null };
  const draw = (initialValues: object, error?: string) => (
    <Formik innerRef={form as never} enableReinitialize initialValues={initialValues} validationSchema={schema} onSubmit={() => {}}>
      {({ handleSubmit }) => (
        <FormWrapper>
          <FormInput name="email" textInputProps={{ label: 'Email' }} error={error} />
          <FormInput name="rows[0].street" textInputProps={{ label: 'Street' }} />
          <Text onPress={() => handleSubmit()}>Save</Text>
        </FormWrapper>
      )}
    </Formik>
  );

  test('a message shows once its field was left, and the first rule that fails gives it', async () => {
    render(draw({ email: '', rows: [{ street: 'Marina' }] }));
    fireEvent.changeText(field('Street'), '');
    fireEvent(field('Email'), 'blur');
    expect(await screen.findByText('Email is required')).toBeTruthy();
    // The street was emptied but never left, so its error exists without being shown.
    expect(screen.queryByText('Street is required')).toBeNull();
    fireEvent.changeText(field('Email'), 'ada@');
    expect(await screen.findByText('Enter a valid email')).toBeTruthy();
  });

  // Formik has no value to mark as touched for either field. The messages show because
  // `submitCount` rose from 0 to 1 after the controls appeared.
  test('an attempt to submit shows every message, also of fields without a starting value', async () => {
    render(draw({ rows: [{}] }));
    fireEvent.press(screen.getByText('Save'));
    expect(await screen.findByText('Email is required')).toBeTruthy();
    expect(screen.getByText('Street is required')).toBeTruthy();
  });

  test("the back end's message stays until something is typed, and new values start the form afresh", async () => {
    render(draw({ email: 'ada@example.com', rows: [{ street: 'Marina' }] }));
    fireEvent.press(screen.getByText('Save'));
    await waitFor(() => expect(form.current?.isSubmitting).toBe(true));
    // Stands in for an answer of the back end. The address is valid by the schema, so any
    // validation that ran now would remove this message.
    act(() => form.current?.setErrors({ email: 'This email is taken' } as object));
    fireEvent(field('Email'), 'blur');
    // Lets pending promises finish, so that a validation started by the blur would have had its
    // effect before the check.
    await act(async () => {});
    expect(screen.getByText('This email is taken')).toBeTruthy();
    fireEvent.changeText(field('Email'), 'obi@example.com');
    await waitForElementToBeRemoved(() => screen.queryByText('This email is taken'));

    fireEvent.changeText(field('Street'), '');
    expect(await screen.findByText('Street is required')).toBeTruthy();
    // `enableReinitialize` resets the form because these values differ from the former ones. The
    // new street is empty too, yet no message may show: touched marks and submit count are back at
    // their start.
    screen.rerender(draw({ email: 'chi@example.com', rows: [{ street: '' }] }));
    await waitFor(() => expect(field('Email')).toHaveProp('value', 'chi@example.com'));
    expect(screen.queryByText('Street is required')).toBeNull();
  });

  test("a caller's own message stands in place of the form's; one that is undefined was not given", async () => {
    render(draw({ email: '' }, 'Checked by the server'));
    fireEvent(field('Email'), 'blur');
    expect(await screen.findByText('Checked by the server')).toBeTruthy();
    // The starting values are a new object with equal content, so the form isn't reset and the
    // email still counts as left.
    screen.rerender(draw({ email: '' }, undefined));
    expect(await screen.findByText('Email is required')).toBeTruthy();
  });
});
