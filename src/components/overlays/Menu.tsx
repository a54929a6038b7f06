/*
 * Opens a list of entries next to an anchor, above a transparent backdrop that catches taps
 * outside. The entries are first laid out unseen, because their place depends on two measurements
 * that arrive separately: the anchor's frame in the window and the list's own size. Once both are
 * there, menuPlace gives the position. The owner holds the visibility and is asked to end it
 * through handleClose.
 */
import { useEffect, useLayoutEffect, useRef, useState, type RefObject } from 'react';
import { Animated, Pressable, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { walkByArrows } from '@/platform/focus';
import { Colors, Shadows } from '@/theme';
import { Backdrop } from './Backdrop';
import { menuPlace, type Frame } from './menuPlace';
import { Overlay } from './Overlay';
import { usePresence } from './usePresence';

export interface MenuItem {
  title: string;
  /**
   * Its result is ignored; a promise is not waited for before the menu closes.
   */
  action: () => unknown;
}

interface MenuProps {
  isVisible: boolean;
  /** What the menu drops down from. */
  anchor: RefObject<View | null>;
  items: readonly MenuItem[];
  /** After an entry's action, by a tap outside and by the back button. */
  handleClose: () => void;
}

/** The base of drop-down menus. */
export function Menu({ isVisible, anchor, items, handleClose }: MenuProps) {
  const { isPresent, progress } = usePresence(isVisible, 140);
  // Entries is unmounted with the rest once the menu is gone, so the next opening measures the
  // anchor afresh.
  if (!isPresent) return null;
  return (
    <Overlay isOpen={isVisible} onBack={handleClose}>
      <Backdrop progress={progress} color="transparent" handlePress={handleClose} />
      <Entries anchor={anchor} items={items} progress={progress} handleClose={handleClose} />
    </Overlay>
  );
}

function Entries({ anchor, items, progress, handleClose }: Omit<MenuProps, 'isVisible'> & { progress: Animated.Value }) {
  const window = useWindowDimensions();
  const list = useRef<View>(null);
  // Undefined until the anchor has been measured. The anchor must be mounted when the menu opens,
  // or the entries stay unseen.
  const [frame, setFrame] = useState<Frame>();
  const [size, setSize] = useState({ width: 0, height: 0 });
  useLayoutEffect(() => anchor.current?.measureInWindow((x, y, width, height) => setFrame({ x, y, width, height })), [anchor]);
  // Whatever walkByArrows returns serves as the effect's cleanup, so it must be a function or
  // undefined.
  useEffect(() => walkByArrows(list.current, 'menuitem'), []);
  // A height of 0 means that no layout has come in yet. As place is last in the style list, the
  // opacity of 0 in unplaced beats the fading one until then.
  const place = frame && size.height > 0 ? menuPlace(frame, size, window) : styles.unplaced;
  const choose = (item: MenuItem) => {
    item.action();
    handleClose();
  };
  // Both limits keep 16 points of the window free: a width of 400 allows a card of 384.
  return (
    <Animated.View
      onLayout={({ nativeEvent: { layout } }) => setSize({ width: layout.width, height: layout.height })}
      style={[styles.card, { maxWidth: window.width - 16, maxHeight: window.height - 16 }, { opacity: progress }, place]}
    >
      <View ref={list} role="menu" style={styles.list}>
        <ScrollView>
          {items.map((item, index) => (
            <Pressable key={index} role="menuitem" onPress={() => choose(item)} style={({ pressed }) => [styles.entry, pressed && styles.pressed]}>
              <Text>{item.title}</Text>
            </Pressable>
          ))}
        </ScrollView>
      </View>
    </Animated.View>
  );
}

/**
 * The shrinking list stays within the card's greatest height, so a long menu scrolls instead of
 * running out of it.
 */
const styles = StyleSheet.create({
  card: { position: 'absolute', minWidth: 160, borderRadius: 8, backgroundColor: Colors.white, boxShadow: Shadows.floating },
  unplaced: { opacity: 0 },
  list: { flexShrink: 1, paddingVertical: 6 },
  entry: { minHeight: 44, justifyContent: 'center', paddingVertical: 8, paddingHorizontal: 16 },
  pressed: { backgroundColor: Colors.greyLight },
});
