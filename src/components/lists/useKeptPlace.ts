import { useLayoutEffect, useRef } from 'react';
import type { FlashListRef } from '@shopify/flash-list';
import { Platform, type NativeScrollEvent } from 'react-native';

/**
 * Brings a list back to where it was left when its screen is shown again. Only browsers need it: they take a covered screen out of the
 * page, and with its height a list loses its place.
 */
export function useKeptPlace<Row>(isOnScreen: boolean) {
  const list = useRef<FlashListRef<Row>>(null);
  const place = useRef(0);
  useLayoutEffect(() => {
    if (Platform.OS !== 'web' || !isOnScreen || place.current === 0) return undefined;
    const offset = place.current;
    const frame = requestAnimationFrame(() => list.current?.scrollToOffset({ offset, animated: false }));
    return () => cancelAnimationFrame(frame);
  }, [isOnScreen]);
  const keep = ({ contentOffset }: NativeScrollEvent) => { if (isOnScreen) place.current = contentOffset.y; };
  return { list, keep };
}
