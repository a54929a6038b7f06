import { useCallback, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EmptyCollections } from '@/assets/pictures/EmptyCollections';
import { EmptyStateView } from '@/components/display/EmptyStateView';
import { PickerScreen } from '@/components/lists/PickerScreen';
import { SelectableRow } from '@/components/lists/TickRow';
import { useSelection } from '@/components/lists/useSelection';
import type { SheetRef } from '@/components/overlays/Sheet';
import { Text } from '@/components/text/Text';
import { returnTo } from '@/navigation/core/navigate';
import { useParams } from '@/navigation/core/useParams';
import { Colors, Typography } from '@/theme';
import { recordsOf } from '@/utils/answer';
import { readCollection } from '../../logic/readProduct';
import { resolveTagsFromApi } from '../../state/selectors';
import type { Collection } from '../../types';
import { AddCollection } from '../AddCollection';
import { useCollections } from '../useCollections';

function CollectionName({ collection }: { collection: Collection }) {
  const { tag, products_count } = readCollection(collection);
  return (
    <View style={styles.texts}>
      <Text numberOfLines={1} style={Typography.bodyBigMedium}>
        {tag}
      </Text>
      <Text numberOfLines={1} style={styles.count}>
        {products_count} Products
      </Text>
    </View>
  );
}

/** Chooses the collections of the product in the form, which saves them with the product. */
export default function SelectTags() {
  const { productTags } = useParams('SELECT_TAGS');
  const [search, setSearch] = useState('');
  const collections = useCollections(search);
  const selection = useSelection(recordsOf(Object.values(productTags ?? {})) as unknown as Collection[]);
  const addSheet = useRef<SheetRef>(null);
  const add = () => addSheet.current?.open();

  const renderCollection = useCallback(
    (collection: Collection) => (
      <SelectableRow selection={selection} row={collection}>
        <CollectionName collection={collection} />
      </SelectableRow>
    ),
    [selection],
  );
  const save = () => returnTo('PRODUCT', { productAction: { type: 'set_product_tags', data: resolveTagsFromApi([...selection.rows()]) } });
  return (
    <>
      <PickerScreen
        title="Select Product Collections"
        search={search}
        setSearch={setSearch}
        add={{ label: 'Add Collection', handlePress: add }}
        name="collections"
        list={collections}
        renderRow={renderCollection}
        empty={
          <EmptyStateView
            Icon={<EmptyCollections width={60} height={60} />}
            title="You have no collections yet"
            subtitle="Create your first collection"
            primaryButtonTitle="Add Collection"
            handlePrimaryButtonPress={add}
          />
        }
        done={{ title: 'Save', handlePress: save }}
      />
      <AddCollection
        sheet={addSheet}
        title="Add Collection"
        buttonTitle="Add New Collection"
        handleAdded={(added) => {
          if (!selection.has(added.id)) selection.toggle(added);
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({ texts: { flex: 1 }, count: { ...Typography.bodyMedium, color: Colors.textGrey } });
