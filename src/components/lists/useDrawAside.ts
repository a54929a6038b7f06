import { useContext, useEffect, useMemo, useState } from 'react';
import { Animated, PanResponder } from 'react-native';
import { useNativeDriver } from '@/components/overlays/usePresence';
import { OpenRowContext } from './openRow';

/** The row moves by half of what the finger does. */
const FRICTION = 2;
/** Let go after this much, it goes the rest of the way by itself. */
const FAR = 8;
/** Up to here the finger may as well mean a press, or scroll. */
const SLOP = 6;

/** Draws a row to the left by `width`, one row of its list at a time. */
export function useDrawAside(width: number) {
  const list = useContext(OpenRowContext);
  const [shift] = useState(() => new Animated.Value(0));
  const [isOpen, setOpen] = useState(false);

  const row = useMemo(() => {
    let isAside = false;
    let isDrawn = false;
    const settle = (willBeAside: boolean) => {
      isAside = willBeAside;
      setOpen(willBeAside);
      Animated.timing(shift, { toValue: willBeAside ? -width : 0, duration: 160, useNativeDriver }).start();
    };
    const close = () => {
      list.closed(close);
      settle(false);
    };
    const open = () => {
      list.opened(close);
      settle(true);
    };
    const { panHandlers } = PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) => width > 0 && Math.abs(dx) > SLOP && Math.abs(dx) > 1.5 * Math.abs(dy) && (dx < 0 || isAside),
      onPanResponderGrant: () => {
        isDrawn = true;
      },
      onPanResponderMove: (_, { dx }) => shift.setValue(Math.min(0, Math.max(-width, (isAside ? -width : 0) + dx / FRICTION))),
      onPanResponderTerminationRequest: () => false,
      onPanResponderEnd: (_, { dx }) => {
        const way = dx / FRICTION;
        if (isAside ? way <= FAR : way < -FAR) open();
        else close();
        setTimeout(() => {
          isDrawn = false;
        });
      },
      onPanResponderTerminate: () => {
        isDrawn = false;
        settle(isAside);
      },
    });
    return { open, close, panHandlers, wasDrawn: () => isDrawn };
  }, [list, shift, width]);

  useEffect(() => () => list.closed(row.close), [list, row]);
  return { ...row, shift, isOpen };
}
