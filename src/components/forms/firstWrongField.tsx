import { createContext, useContext, useLayoutEffect, useMemo, useRef, type RefObject } from 'react';
import type { ScrollView, View } from 'react-native';

interface Search {
  /** What stopped a save; every message of the form answers to a new one. */
  stop: object | undefined;
  answer: (stop: object, message: View | null) => void;
}

export const WrongFieldSearch = createContext<Search | undefined>(undefined);

/** What stays in view above the message: its field with its label. */
const FIELD_ROOM = 100;

/** Scrolls to the first field with a message each time a save was stopped. Gives what `WrongFieldSearch` provides. */
export function useScrollToWrongField(stop: object | undefined, scroller: RefObject<ScrollView | null>, content: RefObject<View | null>): Search {
  const first = useRef<{ stop: object; message: View | null }>(undefined);
  // The messages' effects run before this one, in the order in which they stand on the screen.
  useLayoutEffect(() => {
    const message = stop && first.current?.stop === stop ? first.current.message : undefined;
    if (content.current) message?.measureLayout(content.current, (_left, top) => scroller.current?.scrollTo({ y: Math.max(0, top - FIELD_ROOM) }));
  }, [stop, scroller, content]);
  return useMemo(() => ({
    stop,
    answer: (to, message) => { if (first.current?.stop !== to) first.current = { stop: to, message }; },
  }), [stop]);
}

/** Makes a message under a field known to the search. */
export function useWrongFieldMessage(isShown: boolean) {
  const message = useRef<View>(null);
  const { stop, answer } = useContext(WrongFieldSearch) ?? {};
  useLayoutEffect(() => { if (stop && isShown) answer?.(stop, message.current); }, [stop, answer, isShown]);
  return message;
}
