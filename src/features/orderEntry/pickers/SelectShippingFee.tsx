import { useMemo, useState } from 'react';
import { EmptyShipping } from '@/assets/pictures/EmptyShipping';
import { EmptyStateView } from '@/components/display/EmptyStateView';
import { PickerScreen } from '@/components/lists/PickerScreen';
import { PressableRow } from '@/components/lists/PressableRow';
import { RowTexts } from '@/components/lists/RowTexts';
import { sampleShippingTypes, SCREEN_ADD_SHIPPING_TYPE, SCREEN_EDIT_SAMPLE_SHIPPING_TYPE } from '@/features/shipping/constants';
import { readShippingType, SampleHint, shippingTypeTexts, useShippingTypes } from '@/features/shipping/public';
import type { ShippingTypeRecord } from '@/features/shipping/types';
import { navigateToRoute, returnTo } from '@/navigation/core/navigate';
import { isKnownEmpty } from '@/services/usePagedQuery';
import { holdsText } from '@/utils/text';

const empty = (
  <EmptyStateView
    Icon={<EmptyShipping width={60} height={60} />}
    title="You have no shipping options yet"
    subtitle="Add a shipping option by clicking the + button above"
    hasPrimaryButton={false}
  />
);

/** A sample is not a shipping type yet: it becomes one in its form. */
function pick(shippingType: ShippingTypeRecord) {
  if (shippingType.isSample) navigateToRoute('SHIPPING_TYPE', { action: SCREEN_EDIT_SAMPLE_SHIPPING_TYPE, id: shippingType.id });
  else returnTo('ORDER', { orderAction: { type: 'set_shipping_option', data: shippingType } });
}

const renderShippingType = (shippingType: ShippingTypeRecord) => (
  <PressableRow handlePress={() => pick(shippingType)}>
    <RowTexts {...shippingTypeTexts(shippingType)} />
  </PressableRow>
);

/** Picks how a sale is delivered. A shop without shipping types is shown what they could be. */
export default function SelectShippingFee() {
  const [search, setSearch] = useState('');
  const shippingTypes = useShippingTypes();
  const isEmpty = isKnownEmpty(shippingTypes);
  const rows = useMemo(
    () => (isEmpty ? [...sampleShippingTypes] : shippingTypes.rows.filter((shippingType) => holdsText(search, ...readShippingType(shippingType).searched))),
    [isEmpty, shippingTypes.rows, search],
  );
  return (
    <PickerScreen
      title="Select Shipping Type"
      search={search}
      setSearch={setSearch}
      add={{ label: 'Add Shipping Type', handlePress: () => navigateToRoute('SHIPPING_TYPE', { action: SCREEN_ADD_SHIPPING_TYPE }) }}
      summary={isEmpty ? <SampleHint /> : undefined}
      name="shipping types"
      list={{ ...shippingTypes, rows }}
      renderRow={renderShippingType}
      empty={empty}
    />
  );
}
