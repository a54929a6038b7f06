import { StyleSheet, View } from 'react-native';
import { CustomButton } from '@/components/buttons/CustomButton';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { copyToClipboard, shareText } from '@/services/sharing';
import { getCurrentLocation } from '@/state/global/selectors';
import { useAppSelector } from '@/state/rootState';
import { getStoreDetails } from '@/state/settings/selectors';
import { Colors, Layout, Typography } from '@/theme';
import { getCollectionLink } from '../../logic/links';
import { readCollection } from '../../logic/readProduct';
import type { Collection } from '../../types';

interface CollectionHeadProps {
  collection: Collection;
  /** Missing for who may not. */
  handleDelete?: () => void;
  isLocked: boolean;
}

/** What a collection is called, and where its buyers find it. */
export function CollectionHead({ collection, handleDelete, isLocked }: CollectionHeadProps) {
  const store = useAppSelector(getStoreDetails);
  const locationId = useAppSelector(getCurrentLocation)?.id;
  const link = getCollectionLink(collection, store, locationId);
  const { tag, url, products: { length } } = readCollection(collection);
  return (
    <View style={styles.head}>
      <View style={styles.title}>
        <Text numberOfLines={1} style={styles.name}>{tag}</Text>
        <CustomButton text="Share" ButtonIcon={<Icon name="share" size={16} color={Colors.primary} />} onPress={() => shareText(url)} />
        {handleDelete ? (
          <CustomButton
            text="Delete"
            ButtonIcon={<Icon name="delete" size={16} color={Colors.red} />}
            onPress={handleDelete}
            disabled={isLocked}
            buttonStyle={styles.delete}
            textStyle={styles.deleteText}
          />
        ) : null}
      </View>
      <View style={styles.link}>
        <Text selectable style={styles.address}>{link}</Text>
        <CustomButton text="Copy" variant="primary" onPress={() => copyToClipboard(link, 'Collection link copied successfully')} />
      </View>
      <View style={Layout.rowSpacedNoFlex}>
        <Text role="heading" style={Typography.bodyBigSemiBold}>Products</Text>
        <Text style={styles.count}>{length} Item{length > 1 ? 's' : ''}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  head: { gap: 16, padding: 16, paddingBottom: 12 },
  // The buttons move below a long name.
  title: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  name: { ...Typography.header1, flexGrow: 1, maxWidth: '100%' },
  delete: { backgroundColor: Colors.redLight },
  deleteText: { color: Colors.red },
  link: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12, borderRadius: 8, backgroundColor: Colors.whitishGrey },
  address: { ...Typography.bodyMedium, flex: 1, minWidth: 0, color: Colors.textGrey },
  count: { ...Typography.bodyMedium, color: Colors.textGrey },
});
