import { useCallback, useMemo } from 'react';
import { View } from 'react-native';
import { PagedList } from '@/components/lists/PagedList';
import { editAndDelete, NoRows, RowFace } from '@/components/lists/SwipeList';
import { SwipeableRow } from '@/components/lists/SwipeableRow';
import { navigateToRoute } from '@/navigation/core/navigate';
import type { ListState } from '@/services/usePagedQuery';
import { Layout } from '@/theme';
import { sampleShippingTypes, SCREEN_EDIT_SAMPLE_SHIPPING_TYPE } from '../constants';
import { shippingTypeTexts } from './shippingTypeTexts';
import type { ShippingTypeRecord } from '../types';
import { shippingTypes } from './kind';
import { SampleHint } from './SampleHint';

interface SampleListProps {
  /** The shop's own, of which there are none. */
  list: ListState<ShippingTypeRecord>;
  /** The ids of the samples that the merchant doesn't want to see. */
  removed: readonly number[];
  remove: (id: number) => void;
}

/** What a shop without shipping types could offer: each becomes one in its form. */
export function SampleList({ list, removed, remove }: SampleListProps) {
  const rows = useMemo(() => sampleShippingTypes.filter(({ id }) => !removed.includes(id)), [removed]);
  const renderSample = useCallback(
    (sample: ShippingTypeRecord) => {
      const edit = () => navigateToRoute('SHIPPING_TYPE', { action: SCREEN_EDIT_SAMPLE_SHIPPING_TYPE, id: sample.id });
      return (
        <SwipeableRow id={sample.id} actions={editAndDelete(edit, () => remove(sample.id))} handlePress={edit} alwaysOpens>
          <RowFace {...shippingTypeTexts(sample)} />
        </SwipeableRow>
      );
    },
    [remove],
  );
  return (
    <View style={Layout.screen}>
      <PagedList name={shippingTypes.name} list={{ ...list, rows }} renderRow={renderSample} header={<SampleHint />} empty={<NoRows kind={shippingTypes} />} />
    </View>
  );
}
