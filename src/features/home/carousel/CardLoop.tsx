import { useIsFocused } from '@react-navigation/native';
import { useLayoutEffect, useMemo, useState, type ReactElement } from 'react';
import { Animated, Easing, PanResponder, Platform, StyleSheet, View } from 'react-native';
import { useNativeDriver } from '@/components/overlays/usePresence';
import { useInterval } from '@/utils/hooks';

interface CardLoopProps {
  /** Two or more, each with a key. */
  cards: readonly ReactElement[];
  cardWidth: number;
  height: number;
  /** Counted from 0. */
  current: number;
  /** When a card has come to rest in front. */
  setCurrent: (index: number) => void;
}

const REST_MS = 5000;
/** Up to here a finger may as well mean a press, or scroll the page. */
const SLOP = 6;
/** Let go after this share of a card, or this fast, it goes on to the next. */
const FAR = 0.25;
const FAST = 0.4;
/** This much of the next card shows beside the one in front. */
const GLIMPSE = 20;

const within = (place: number, count: number) => ((place % count) + count) % count;

/** Cards side by side that take turns by themselves or by a finger; the first follows the last. */
export function CardLoop({ cards, cardWidth, height, current, setCurrent }: CardLoopProps) {
  const count = cards.length;
  const isShown = useIsFocused();
  const [isHeld, setHeld] = useState(false);
  /** How many cards have gone by. */
  const [place] = useState(() => new Animated.Value(current));

  const { go, panHandlers } = useMemo(() => {
    const moveTo = (target: number) =>
      Animated.timing(place, { toValue: target, duration: 350, easing: Easing.out(Easing.cubic), useNativeDriver }).start(({ finished }) => {
        if (!finished) return;
        // The same cards stand there a round earlier.
        place.setValue(within(target, count));
        setCurrent(within(target, count));
      });
    /** Where the finger took hold: perhaps of a card that was still moving. */
    let start = current;
    const letGo = (dx: number, vx: number) => {
      const isMeant = Math.abs(dx) > FAR * cardWidth || (Math.abs(vx) > FAST && vx * dx > 0);
      moveTo(Math.round(start) - (isMeant ? Math.sign(dx) : 0));
      // A browser takes the end of a drag for a press as well.
      setTimeout(() => setHeld(false));
    };
    const responder = PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dx) > SLOP && Math.abs(dx) > Math.abs(dy),
      onPanResponderGrant: () => {
        place.stopAnimation((value) => {
          start = value;
        });
        setHeld(true);
      },
      onPanResponderMove: (_, { dx }) => place.setValue(start - dx / cardWidth),
      onPanResponderTerminationRequest: () => false,
      onPanResponderRelease: (_, { dx, vx }) => letGo(dx, vx),
      onPanResponderTerminate: () => letGo(0, 0),
    });
    return { go: moveTo, panHandlers: responder.panHandlers };
  }, [place, count, current, setCurrent, cardWidth]);

  // Before it is drawn: the card in front stays there when others come before it.
  useLayoutEffect(() => {
    place.setValue(current);
  }, [place, current, count]);
  useInterval(() => go(current + 1), isShown && !isHeld ? REST_MS : null, [current]);

  // Of two cards the other one has to stand on both sides: it changes sides while nearly nothing of it shows.
  const before = count > 2 ? 1 : 1 - GLIMPSE / cardWidth;
  return (
    <View {...panHandlers} style={[styles.row, { height }]}>
      {cards.map((card, index) => {
        const turn = Animated.modulo(Animated.subtract(index + before, place), count);
        const translateX = Animated.multiply(Animated.subtract(turn, before), cardWidth);
        return (
          <Animated.View
            key={card.key}
            // The keyboard reaches a card that is out of sight.
            onFocus={() => go(index)}
            pointerEvents={isHeld ? 'none' : 'auto'}
            style={[styles.card, { width: cardWidth, transform: [{ translateX }] }]}
          >
            {card}
          </Animated.View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  // "hidden" would let a browser scroll to the card that has the focus.
  row: { overflow: Platform.OS === 'web' ? ('clip' as 'hidden') : 'hidden' },
  card: { position: 'absolute', top: 0, bottom: 0, paddingLeft: 4 },
});
