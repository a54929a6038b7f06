import {
  memo,
  useContext,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
  type ComponentType,
  type ReactNode,
  type Ref,
} from 'react';
import { FormikContext, getIn, type FormikContextType } from 'formik';
import { useFocusChain } from './FormWrapper';
import type { Focusable } from './types';
import { useSteadyProps } from './useSteadyProps';

/** `useRecordForm` locks its fields while it saves them. */
type Form = FormikContextType<object> & { isLocked?: boolean };
type Props = Record<string, unknown>;

interface Binding {
  /** For a control that reports by `onChangeText` and `onBlur`. */
  isText?: boolean;
  /** For a control that takes `ref` (with `focus`) and `onSubmitEditing`, and so has a place in the order of the form. */
  isChained?: boolean;
}

/**
 * Whether the form was submitted since the control appeared: then its field counts as touched. The form itself marks only the
 * fields that it holds values for. One added after a failed attempt starts afresh.
 */
function useWasSubmitted(submitCount = 0): boolean {
  const [before, setBefore] = useState(submitCount);
  if (submitCount < before) setBefore(submitCount);
  return submitCount > before;
}

/** What the form around a control knows of its field; nothing for a control without a name, or outside a form. */
function useField(name: string | undefined, isText: boolean): Props {
  const form = useContext(FormikContext) as Form | undefined;
  const wasSubmitted = useWasSubmitted(form?.submitCount);
  const newest = useRef(form);
  useLayoutEffect(() => {
    newest.current = form;
  });
  const handlers = useMemo(() => {
    if (name === undefined) return {};
    const setFieldValue = (value: unknown) => {
      void newest.current?.setFieldValue(name, value);
    };
    return {
      setFieldValue,
      // Without validation: it would judge the value as last drawn and leave "required" under a field just filled.
      setFieldTouched: () => {
        void newest.current?.setFieldTouched(name, true, false);
      },
      ...(isText && {
        onChangeText: setFieldValue,
        onBlur: () => {
          // A field left before was judged at its last change. Judging it again would only wipe out what the back end said of it.
          const isJudged = newest.current?.validateOnChange && getIn(newest.current.touched, name);
          void newest.current?.setFieldTouched(name, true, isJudged ? false : undefined);
        },
      }),
    };
  }, [name, isText]);
  const { registerField, unregisterField } = form ?? {};
  useEffect(() => {
    if (name === undefined) return undefined;
    registerField?.(name, {});
    return () => unregisterField?.(name);
  }, [name, registerField, unregisterField]);
  if (!form || name === undefined) return {};
  const error: unknown = getIn(form.errors, name);
  return {
    ...handlers,
    value: getIn(form.values, name) as unknown,
    error: typeof error === 'string' ? error : undefined,
    touched: wasSubmitted || Boolean(getIn(form.touched, name)),
    isLocked: form.isLocked,
  };
}

/** The caller's own props win, but one that is undefined was not given: `error={isTaken ? text : undefined}` leaves the form's. */
const layOver = (below: Props, above: Props): Props => ({ ...below, ...Object.fromEntries(Object.entries(above).filter(([, value]) => value !== undefined)) });

/**
 * Binds a control to the field `name` of the form around it; a name may lead into records and lists: "addresses[0].street".
 * Without a name, or outside a form, the control stays as its caller drives it. The form redraws itself at every key press,
 * the control only when its own value, error or props say something new.
 */
export function bound<ControlProps extends object>(Control: (props: ControlProps) => ReactNode, { isText = false, isChained = false }: Binding = {}) {
  const Still = memo(Control as ComponentType<ControlProps>) as unknown as ComponentType<Props>;

  function Chained({ ref, ...props }: Props) {
    const control = useRef<Focusable>(null);
    useImperativeHandle(ref as Ref<Focusable>, () => control.current as Focusable, []);
    return <Still {...layOver({ onSubmitEditing: useFocusChain(control) }, props)} ref={control} />;
  }

  return function Bound({ name, ...own }: ControlProps & { name?: string }) {
    const { isLocked, ...field } = useField(name, isText);
    const props = layOver(field, useSteadyProps(own as Props));
    if (isLocked) props.disabled = true;
    return isChained ? <Chained {...props} /> : <Still {...props} />;
  };
}
