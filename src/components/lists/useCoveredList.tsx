import { createRef, useCallback, useImperativeHandle, useLayoutEffect, useRef, useState, type Ref } from 'react';
import type { FlashListRef } from '@shopify/flash-list';
import { Platform, View, type LayoutChangeEvent, type NativeScrollEvent, type ViewProps } from 'react-native';

const isBrowser = Platform.OS === 'web';
type CellProps = ViewProps & { ref?: Ref<View>; index: number };

function createList<Row>() {
  const list = createRef<FlashListRef<Row>>();
  /** Tells the list of a row's size, unless the row was deleted and is only still to be taken away: its place is gone already. */
  function Cell({ ref, index, onLayout, ...props }: CellProps) {
    const row = useRef<View & HTMLElement>(null);
    // What the list measures. A covered row keeps its height: by rows without one the list would judge how many of the next ones to draw, and may draw none.
    useImperativeHandle(
      ref,
      () =>
        ({
          get clientWidth() {
            return row.current?.clientWidth;
          },
          get clientHeight() {
            return row.current?.clientWidth ? row.current.clientHeight : (list.current?.getLayout(index)?.height ?? 0);
          },
        }) as unknown as View,
      [index],
    );
    const tell = (event: LayoutChangeEvent) => {
      if (index < (list.current?.props.data?.length ?? 0)) onLayout?.(event);
    };
    return <View {...props} ref={row} onLayout={tell} />;
  }
  return { list, Cell: isBrowser ? Cell : undefined };
}

/**
 * Brings a list back as it was left when its screen is shown again. Only browsers need it: they take a covered screen out of the page, and
 * with its height a list loses its place, and all its rows their sizes.
 */
export function useCoveredList<Row>(isOnScreen: boolean) {
  const [{ list, Cell }] = useState(createList<Row>);
  const place = useRef(0);
  const isOnWayBack = useRef(false);
  useLayoutEffect(() => {
    if (!isBrowser || !isOnScreen || place.current === 0) return undefined;
    // The browser is about to tell of a list that stands at its top.
    isOnWayBack.current = true;
    const frame = requestAnimationFrame(() => {
      isOnWayBack.current = false;
      list.current?.scrollToOffset({ offset: place.current, animated: false });
    });
    return () => cancelAnimationFrame(frame);
  }, [isOnScreen, list]);
  /** Gives whether it was the merchant who scrolled. */
  const keepPlace = ({ contentOffset }: NativeScrollEvent) => {
    if (!isOnScreen || isOnWayBack.current) return false;
    place.current = contentOffset.y;
    return true;
  };
  const goToTop = useCallback(() => {
    place.current = 0;
    list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [list]);
  return { list, Cell, keepPlace, goToTop };
}
