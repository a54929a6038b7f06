import { useCallback, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { useFormik, type FormikErrors } from 'formik';
import type { AnySchema } from 'yup';
import { fillUntouched, follow, isSame, type PartOf } from './newerVersion';

export interface DraftOptions<Values extends object, Stored> {
  /** What is edited; nothing for a new one. Fields that nobody touched follow its newer versions. */
  record?: Stored;
  /** What the form holds for a record, or for a new one. Lists, switches and picked files without an input of their own belong to it too. */
  valuesOf: (record: Stored | undefined) => Values;
  schema?: AnySchema;
  /** The part of the values that counts as a change, where not all of them do. */
  comparable?: (values: Values) => unknown;
  /** Fields that make sense only beside each other, such as a country and its state: when one was touched, none of them follows the record. */
  together?: readonly (readonly (keyof Values)[])[];
}

/** Gives a draft new parts, made of what it is at that moment: a second tap, a picture or another screen's result may come before the first was drawn. */
export type DraftChange<Values> = (change: (draft: Values) => Partial<Values>) => void;

interface DraftRules<Values> {
  validate: (values: Values) => FormikErrors<Values>;
  onSubmit: (values: Values) => Promise<void>;
}

/** What was typed into a form, beside what the back end holds as far as the form knows. */
export function useDraft<Values extends object, Stored>(
  { record, valuesOf, schema, comparable = (values) => values, together }: DraftOptions<Values, Stored>,
  rules: DraftRules<Values>,
) {
  const [opened] = useState(() => valuesOf(record));
  // What is stored lies in the form's own status, so that it changes in one step with the values.
  const formik = useFormik<Values>({ ...rules, initialValues: opened, initialStatus: opened, validationSchema: schema });
  const stored = formik.status as Values;
  const compareWith = (next: (now: Values, before: Values) => Values) =>
    formik.setFormikState((state) => {
      const before = state.status as Values;
      const status = next(state.values, before);
      return { ...state, values: follow(state.values, before, status, together), status };
    });

  const { setFormikState } = formik;
  const changeDraft: DraftChange<Values> = useCallback(
    (change) => setFormikState((state) => ({ ...state, values: { ...state.values, ...change(state.values) } })),
    [setFormikState],
  );

  const shownRecord = useRef(record);
  const takeNewerVersion = useEffectEvent(() => {
    shownRecord.current = record;
    compareWith(() => valuesOf(record));
  });
  useLayoutEffect(() => {
    if (shownRecord.current !== record) takeNewerVersion();
  }, [record]);
  // A field that was empty may have its value now.
  const judgeAgain = useEffectEvent(() => {
    if (!formik.isValid) void formik.validateForm();
  });
  useEffect(() => judgeAgain(), [stored]);

  return {
    ...formik,
    stored,
    hasChanges: () => !isSame(comparable(formik.values), comparable(stored)),
    changeDraft,
    /** Fills in what the merchant has not typed. It counts as no change. */
    fill: (parts: PartOf<Values>) => compareWith((now, before) => fillUntouched(before, now, parts)),
    /** For what was stored, by the form's save or by a request beside it: it is no longer a change. */
    markStored: (parts: Partial<Values>) => compareWith((_now, before) => ({ ...before, ...parts })),
  };
}
