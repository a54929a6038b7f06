import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { useFormik } from 'formik';
import type { AnySchema } from 'yup';
import { usePressOnce } from '@/components/buttons/usePressOnce';
import { goBack, resetToMainTabs } from '@/navigation/core/navigate';
import { useLeaveGuard } from '@/navigation/core/useLeaveGuard';
import { useWhenShown } from '@/navigation/core/useWhenShown';
import { tellProblem, type Problem } from '@/services/rest';
import { useChange, type ChangeOptions } from '@/services/useChange';
import { fillUntouched, follow, isSame, type PartOf } from './newerVersion';
import { useFieldRefusals } from './useFieldRefusals';

/** For a save of several requests: the next try sends only what is missing. */
interface Known<Values> {
  /** What the back end holds, as far as the form knows. */
  stored: Values;
  /** Says that these parts are stored, whatever becomes of the rest. */
  markStored: (parts: Partial<Values>) => void;
}

export interface RecordFormOptions<Values extends object, Stored, Answer> extends Omit<ChangeOptions<Values, Answer>, 'send'> {
  /** What is edited; nothing for a new one. Fields that nobody touched follow its newer versions. */
  record?: Stored;
  /** What the form holds for a record, or for a new one. Lists, switches and picked files without an input of their own belong to it too. */
  valuesOf: (record: Stored | undefined) => Values;
  schema?: AnySchema;
  send: (values: Values, known: Known<Values>) => Promise<Answer>;
  /** Asked once all fields are right. False, for want of something else or after a question, sends nothing: it says itself why. */
  isReady?: (values: Values) => boolean | Promise<boolean>;
  /** Gets the top fields that stopped a save: they may lie in a closed section, which is to open. */
  handleInvalid?: (fields: string[]) => void;
  /** Where to go after the save; without it, back. It waits until the form is on the screen. */
  leave?: (answer?: Answer) => void;
  /** For a form that goes on after its save, with what was saved. */
  staysOpen?: boolean;
  /** For a form that is sent as it opened, too; others then close without a request. */
  savesUnchanged?: boolean;
  /** For a form that may be left without a question. */
  losesChanges?: boolean;
  /** What of the values counts as a change, where that is not all of them as they stand. */
  comparable?: (values: Values) => unknown;
}

/**
 * The state of a form that adds or edits a record, for `FormScreen`:
 *
 *     const form = useRecordForm({ record: tax, valuesOf, schema, send: (values) => saveTax(taxRequest(values)), failed: 'The tax could not be saved' });
 *
 * It saves once however often and wherever "Save" is pressed, keeps what was typed when that failed, shows at each field what the back end
 * says of it, asks before changes are lost and closes the screen when it is done.
 */
export function useRecordForm<Values extends object, Stored = unknown, Answer = unknown>({
  record, valuesOf, schema, send, isReady = () => true, handleInvalid, leave = () => goBack(resetToMainTabs), staysOpen = false, savesUnchanged = false,
  losesChanges = false, comparable = (values) => values, handleDone, handleProblem, ...change
}: RecordFormOptions<Values, Stored, Answer>) {
  const [opened] = useState(() => valuesOf(record));
  const refusals = useFieldRefusals<Values>();
  const formik = useFormik<Values>({
    initialValues: opened,
    // What the form is compared with. It lies beside the values, so that both change in one step.
    initialStatus: opened,
    validationSchema: schema,
    validate: refusals.validate,
    onSubmit: save,
  });
  const { values, setFormikState } = formik;
  const stored = formik.status as Values;
  const hasChanges = () => !isSame(comparable(values), comparable(stored));
  const letGo = useLeaveGuard(hasChanges, !losesChanges);

  const compareWith = (next: (now: Values, before: Values) => Values) => setFormikState((state) => {
    const before = state.status as Values;
    const status = next(state.values, before);
    return { ...state, values: follow(state.values, before, status), status };
  });
  const markStored = (parts: Partial<Values>) => setFormikState((state) => ({ ...state, status: { ...state.status as Values, ...parts } }));
  const shownRecord = useRef(record);
  const takeNewerVersion = useEffectEvent(() => {
    shownRecord.current = record;
    compareWith(() => valuesOf(record));
  });
  useLayoutEffect(() => { if (shownRecord.current !== record) takeNewerVersion(); }, [record]);
  // A field that was empty may have its value now.
  const judgeAgain = useEffectEvent(() => { if (!formik.isValid) void formik.validateForm(); });
  useEffect(() => judgeAgain(), [stored]);

  const [end, setEnd] = useState<{ answer?: Answer }>();
  const seenEnd = useWhenShown(end);
  const close = useEffectEvent((answer?: Answer) => leave(answer));
  useEffect(() => { if (seenEnd) close(seenEnd.answer); }, [seenEnd]);

  const [stop, setStop] = useState<{ problem?: Problem }>();
  const tellHidden = useEffectEvent((problem: Problem) => {
    const fields = refusals.takeHidden();
    if (Object.keys(fields).length === 0) return;
    tellProblem({ ...problem, fields }, change.failed);
    void formik.validateForm();
  });
  // By now the section with a refused field has opened.
  useEffect(() => { if (stop?.problem) tellHidden(stop.problem); }, [stop]);

  const { run, isBusy } = useChange<Values, Answer>({
    ...change,
    send: (sent) => send(sent, { stored, markStored }),
    handleDone: async (answer, sent) => {
      compareWith(() => sent);
      await handleDone?.(answer, sent);
      if (staysOpen) return;
      letGo();
      setEnd({ answer });
    },
    handleProblem: (problem, sent) => {
      if (handleProblem?.(problem, sent)) return true;
      const names = Object.keys(problem.fields);
      if (names.length === 0) return false;
      refusals.set(problem.fields, sent);
      formik.setErrors(refusals.validate(sent));
      handleInvalid?.(names.map((name) => name.split('.')[0]!));
      setStop({ problem });
      return true;
    },
  });
  async function save(sent: Values) {
    if (!savesUnchanged && !hasChanges()) setEnd(staysOpen ? undefined : {});
    else if (await isReady(sent)) await run(sent);
  }
  const submit = usePressOnce(async () => {
    // The back end judges anew.
    refusals.set({}, values);
    const wrong = Object.keys(await formik.validateForm());
    await formik.submitForm();
    if (wrong.length === 0) return;
    handleInvalid?.(wrong);
    setStop({});
  });

  return {
    ...formik,
    ...refusals.inputs,
    /** For every control that saves the form: they share one lock. */
    submit,
    /** While it is saved, and from then until it has closed. */
    isLocked: isBusy || end !== undefined,
    /** What stopped the last save: a new object each time. */
    stop,
    hasChanges,
    /** Fills in what the merchant has not typed. It counts as no change. */
    fill: (parts: PartOf<Values>) => compareWith((now, before) => fillUntouched(before, now, parts)),
    /** For what a request outside the form's own save has stored: it is no change any more. */
    markStored,
  };
}

export type RecordForm<Values extends object> = ReturnType<typeof useRecordForm<Values>>;
