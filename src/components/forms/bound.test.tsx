import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { Pressable, Text, TextInput, type TextInput as NativeTextInput } from 'react-native';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Formik } from 'formik';
import * as Yup from 'yup';
import { bound } from './bound';
import { FormWrapper } from './FormWrapper';
import type { Focusable, FormControlProps } from './types';

interface FieldProps extends FormControlProps<string> {
  label: string;
  ref?: Ref<Focusable>;
  onFocus?: () => void;
  onChangeText?: (text: string) => void;
  onBlur?: () => void;
  onSubmitEditing?: () => void;
}
let drawn: string[] = [];
beforeEach(() => { drawn = []; });

/** The least that a control can be. */
function Plain({ ref, label, value, error, touched, onFocus, ...handlers }: FieldProps) {
  const input = useRef<NativeTextInput>(null);
  useImperativeHandle(ref, () => ({ focus: () => onFocus?.() }), [onFocus]);
  drawn.push(label);
  return (
    <>
      <TextInput ref={input} aria-label={label} value={value} onChangeText={handlers.onChangeText} onBlur={handlers.onBlur} onSubmitEditing={handlers.onSubmitEditing} />
      {touched && error ? <Text>{`${label}: ${error}`}</Text> : null}
    </>
  );
}
const Field = bound(Plain, { isText: true, isChained: true });

test('a key press redraws one control of twenty, though the screen writes its props in place', async () => {
  const names = Array.from({ length: 20 }, (_, index) => `field${index}`);
  const seen: string[] = [];
  render(
    <Formik initialValues={Object.fromEntries(names.map((name) => [name, 'a']))} onSubmit={() => {}}>
      {({ values }) => names.map((name) => (
        <Field key={name} name={name} label={name} containerStyle={{ margin: 1 }} handleValueChange={() => seen.push(values.field3 ?? '')} />
      ))}
    </Formik>,
  );
  drawn = [];
  fireEvent.changeText(screen.getByLabelText('field3'), 'ab');
  await waitFor(() => expect(screen.getByLabelText('field3')).toHaveProp('value', 'ab'));
  expect(new Set(drawn)).toEqual(new Set(['field3']));
});
