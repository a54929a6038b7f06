import { useEffect, useRef, type ReactElement } from 'react';
import { FlashList } from '@shopify/flash-list';
import { StyleSheet, View, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { useIsOnScreen } from '@/components/overlays/useIsOnScreen';
import { besideKeyboard } from '@/platform/keyboard';
import { useCoveredList } from './useCoveredList';

export interface LatestListProps<Row> {
  /** The newest last. */
  rows: Row[];
  keyOf: (row: Row) => string;
  /** The same function as long as the rows look the same. */
  renderRow: (row: Row) => ReactElement;
  /** A row to bring into view at once, however far up the list is: each time that another one is named. */
  wanted?: string;
}

const atTheEnd = { startRenderingFromBottom: true, autoscrollToBottomThreshold: 0.2 };
/** A finger that means the end may stop this far from it. */
const NEAR = 60;

export default function LatestRows<Row>({ rows, keyOf, renderRow, wanted }: LatestListProps<Row>) {
  const { list, Cell, keepPlace } = useCoveredList<Row>(useIsOnScreen());
  const isAtEnd = useRef(true);
  useEffect(() => {
    if (wanted) list.current?.scrollToEnd({ animated: false });
  }, [wanted, list]);
  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    isAtEnd.current = contentSize.height - contentOffset.y - layoutMeasurement.height < NEAR;
    keepPlace(nativeEvent);
  };
  // The keyboard takes from its room.
  const keepEnd = () => {
    if (isAtEnd.current) list.current?.scrollToEnd({ animated: false });
  };
  return (
    <View onLayout={keepEnd} style={styles.list}>
      <FlashList
        ref={list}
        data={rows}
        renderItem={({ item }) => renderRow(item)}
        keyExtractor={keyOf}
        CellRendererComponent={Cell}
        maintainVisibleContentPosition={atTheEnd}
        onScroll={follow}
        // A row may grow once it is there, as a link that becomes a card.
        onContentSizeChange={keepEnd}
        {...besideKeyboard}
        contentContainerStyle={styles.content}
      />
    </View>
  );
}

const styles = StyleSheet.create({ list: { flex: 1 }, content: { paddingHorizontal: 16, paddingVertical: 8 } });
