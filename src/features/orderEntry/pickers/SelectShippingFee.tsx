import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EmptyShipping } from '@/assets/pictures/EmptyShipping';
import { EmptyStateView } from '@/components/display/EmptyStateView';
import { TagLabel } from '@/components/display/TagLabel';
import { PickerScreen } from '@/components/lists/PickerScreen';
import { PressableRow } from '@/components/lists/PressableRow';
import { HelperText } from '@/components/text/HelperText';
import { Text } from '@/components/text/Text';
import { sampleShippingTypes, SCREEN_ADD_SHIPPING_TYPE, SCREEN_EDIT_SAMPLE_SHIPPING_TYPE } from '@/features/shipping/constants';
import { readShippingType, useShippingTypes } from '@/features/shipping/public';
import type { ShippingTypeRecord } from '@/features/shipping/types';
import { navigateToRoute, returnTo } from '@/navigation/core/navigate';
import { Colors, Typography } from '@/theme';
import { holdsText } from '@/utils/text';

const empty = (
  <EmptyStateView
    Icon={<EmptyShipping width={60} height={60} />}
    title="You have no shipping options yet"
    subtitle="Add a shipping option by clicking the + button above"
    hasPrimaryButton={false}
  />
);

/** A sample is no shipping type yet: it becomes one in its form. */
function pick(shippingType: ShippingTypeRecord) {
  if (shippingType.isSample) navigateToRoute('SHIPPING_TYPE', { action: SCREEN_EDIT_SAMPLE_SHIPPING_TYPE, id: shippingType.id });
  else returnTo('ORDER', { orderAction: { type: 'set_shipping_option', data: shippingType } });
}

function renderShippingType(shippingType: ShippingTypeRecord) {
  const { name, description, priceText, isSample } = readShippingType(shippingType);
  return (
    <PressableRow handlePress={() => pick(shippingType)}>
      <View style={styles.texts}>
        <View style={styles.line}>
          <Text numberOfLines={1} style={styles.name}>{name}</Text>
          <Text style={Typography.bodyBigMedium}>{priceText}</Text>
        </View>
        <View style={styles.line}>
          <Text numberOfLines={3} style={styles.description}>{description}</Text>
          {isSample ? <TagLabel text="sample" color={Colors.amberDark} backgroundColor={Colors.taintedYellow} dense /> : null}
        </View>
      </View>
    </PressableRow>
  );
}

/** Picks how a sale is delivered. A shop without shipping types is shown what they could be. */
export default function SelectShippingFee() {
  const [search, setSearch] = useState('');
  const shippingTypes = useShippingTypes();
  const hasNone = shippingTypes.rows.length === 0 && !shippingTypes.isLoading && shippingTypes.failed !== 'load';
  const rows = useMemo(() => (hasNone ? [...sampleShippingTypes] : shippingTypes.rows.filter((shippingType) => {
    const { name, description } = readShippingType(shippingType);
    return holdsText(search, name, description);
  })), [hasNone, shippingTypes.rows, search]);
  return (
    <PickerScreen
      title="Select Shipping Type"
      search={search}
      setSearch={setSearch}
      add={{ label: 'Add Shipping Type', handlePress: () => navigateToRoute('SHIPPING_TYPE', { action: SCREEN_ADD_SHIPPING_TYPE }) }}
      summary={hasNone ? (
        <HelperText text="These are sample shipping fees.  They are deleted when you create one by clicking the “+” button above." containerStyle={styles.hint} />
      ) : undefined}
      name="shipping types"
      list={{ ...shippingTypes, rows }}
      renderRow={renderShippingType}
      empty={empty}
    />
  );
}

const styles = StyleSheet.create({
  hint: { marginTop: 12, marginBottom: 4 },
  texts: { flex: 1, gap: 4 },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  name: { ...Typography.bodyBigMedium, flex: 1 },
  description: { ...Typography.bodyMedium, color: Colors.textGrey, flex: 1 },
});
