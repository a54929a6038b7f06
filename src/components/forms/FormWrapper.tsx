import { createContext, useCallback, useContext, useLayoutEffect, useMemo, useRef, useState, type ReactNode, type RefObject } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import type { Focusable } from './types';

type Member = RefObject<Focusable | null>;

interface FocusChain {
  /** A new one for each roll call: every control of the form answers it. */
  call: object | null;
  answer: (member: Member) => void;
  moveOn: (from: Member) => void;
}

const FocusChainContext = createContext<FocusChain | null>(null);

/**
 * Holds the controls of a form. The keyboard's action key leads from each one to the next; after the last nothing follows,
 * and the form is never submitted by it.
 */
export function FormWrapper({ style, children }: { style?: StyleProp<ViewStyle>; children?: ReactNode }) {
  const [call, setCall] = useState<{ from: Member } | null>(null);
  const present = useRef<Member[]>([]);
  const answer = useCallback((member: Member) => {
    present.current.push(member);
  }, []);
  const moveOn = useCallback((from: Member) => {
    present.current = [];
    setCall({ from });
  }, []);

  const answered = useRef<object>(undefined);
  // The controls' effects run before this one, in the order in which they stand on the screen, whenever they appeared.
  useLayoutEffect(() => {
    // All of them run again when a screen that was covered is shown again.
    if (!call || call === answered.current) return;
    answered.current = call;
    const place = present.current.indexOf(call.from);
    if (place >= 0) present.current[place + 1]?.current?.focus();
  }, [call]);

  const chain = useMemo(() => ({ call, answer, moveOn }), [call, answer, moveOn]);
  return (
    <FocusChainContext.Provider value={chain}>
      <View style={style}>{children}</View>
    </FocusChainContext.Provider>
  );
}

/** Makes the control behind `member` part of the chain. Gives what to do at its action key, if there is a chain. */
export function useFocusChain(member: Member): (() => void) | undefined {
  const { call, answer, moveOn } = useContext(FocusChainContext) ?? {};
  useLayoutEffect(() => {
    if (call) answer?.(member);
  }, [call, answer, member]);
  return useMemo(() => moveOn && (() => moveOn(member)), [moveOn, member]);
}
