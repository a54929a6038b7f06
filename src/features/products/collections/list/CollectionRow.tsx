import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { usePressOnce } from '@/components/buttons/usePressOnce';
import { Icon } from '@/components/icons/Icon';
import { SwipeableRow, type RowAction } from '@/components/lists/SwipeableRow';
import { Text } from '@/components/text/Text';
import { navigateToRoute } from '@/navigation/core/navigate';
import { Colors, Typography } from '@/theme';
import { readCollection } from '../../logic/readProduct';
import type { Collection } from '../../types';

interface CollectionRowProps {
  collection: Collection;
  actionsFor: (collection: Collection) => RowAction[];
  share: (collection: Collection) => Promise<void>;
  isBusy: boolean;
}

export const CollectionRow = memo(({ collection, actionsFor, share, isBusy }: CollectionRowProps) => {
  const { id, tag, products_count } = readCollection(collection);
  const shareLink = usePressOnce(() => share(collection));
  const chip = (
    <View pointerEvents="box-none" style={styles.control}>
      <Pressable role="button" disabled={isBusy} onPress={shareLink} style={({ pressed }) => [styles.touch, pressed && styles.pressed]}>
        <View style={styles.chip}>
          <Text style={styles.chipText}>Share Link</Text>
        </View>
      </Pressable>
    </View>
  );
  return (
    <SwipeableRow id={id} actions={actionsFor(collection)} isBusy={isBusy} handlePress={() => navigateToRoute('COLLECTION_DETAILS', { id })} control={chip}>
      <View style={styles.row}>
        <View style={styles.texts}>
          <Text numberOfLines={1} style={Typography.bodyBigMedium}>
            {tag}
          </Text>
          <Text numberOfLines={1} style={styles.count}>
            {products_count} Products
          </Text>
        </View>
        <Icon name="chevron-right" size={20} color={Colors.arrowGrey} />
      </View>
    </SwipeableRow>
  );
});

const CHIP_WIDTH = 88;
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: CHIP_WIDTH + 20, minHeight: 68, paddingHorizontal: 16, paddingVertical: 10 },
  texts: { flex: 1 },
  count: { ...Typography.bodyMedium, color: Colors.textGrey },
  // Between the texts and the chevron.
  control: { position: 'absolute', top: 0, bottom: 0, right: 46, justifyContent: 'center' },
  touch: { width: CHIP_WIDTH, height: 44, justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  chip: { alignItems: 'center', paddingVertical: 4, borderWidth: 1, borderRadius: 6, borderColor: Colors.primary, backgroundColor: Colors.white },
  chipText: { ...Typography.bodySmallMedium, color: Colors.primary },
});
