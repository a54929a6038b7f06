import { createContext, useContext, useLayoutEffect, useMemo, useRef } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent, ScrollView, View } from 'react-native';

interface Search {
  /** What stopped a save; every message of the form answers to a new one. */
  stop: object | undefined;
  answer: (stop: object, message: View | null) => void;
}

export const WrongFieldSearch = createContext<Search | undefined>(undefined);

/** What is to be seen above the message: its field with its label. */
const FIELD_ROOM = 100;

/**
 * Scrolls to the first field with a message each time a save was stopped, unless it is in view. Gives what `WrongFieldSearch` provides,
 * the props of the scroller and the reference of the view in it that holds the fields.
 */
export function useScrollToWrongField(stop: object | undefined) {
  const scroller = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  const view = useRef({ top: 0, height: 0 });
  const first = useRef<{ stop: object; message: View | null }>(undefined);
  const answered = useRef<object>(undefined);
  // The messages' effects run before this one, in the order in which they stand on the screen.
  useLayoutEffect(() => {
    // All of them run again when a screen that was covered is shown again.
    if (!stop || stop === answered.current) return;
    answered.current = stop;
    const message = first.current?.stop === stop ? first.current.message : undefined;
    if (content.current) {
      message?.measureLayout(content.current, (_left, top, _width, height) => {
        const isInView = top - FIELD_ROOM >= view.current.top && top + height <= view.current.top + view.current.height;
        if (!isInView) scroller.current?.scrollTo({ y: Math.max(0, top - FIELD_ROOM) });
      });
    }
  }, [stop]);
  const search = useMemo<Search>(
    () => ({
      stop,
      answer: (to, message) => {
        if (first.current?.stop !== to) first.current = { stop: to, message };
      },
    }),
    [stop],
  );
  const scrolling = {
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      view.current.top = nativeEvent.contentOffset.y;
    },
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      view.current.height = nativeEvent.layout.height;
    },
    scrollEventThrottle: 16,
  };
  return { search, scroller, scrolling, content };
}

/** Makes a message under a field known to the search. */
export function useWrongFieldMessage(isShown: boolean) {
  const message = useRef<View>(null);
  const { stop, answer } = useContext(WrongFieldSearch) ?? {};
  useLayoutEffect(() => {
    if (stop && isShown) answer?.(stop, message.current);
  }, [stop, answer, isShown]);
  return message;
}
