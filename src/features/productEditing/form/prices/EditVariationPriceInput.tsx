import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { steady } from '@/components/forms/useSteadyProps';
import type { SheetRef } from '@/components/overlays/Sheet';
import { TextLink } from '@/components/text/TextLink';
import { Colors, Typography } from '@/theme';
import { priceRangeText } from '../../logic/variationPrices';
import { PriceInput } from '../../PriceInput';
import { EditVariationPriceModal, type VariationPricesProps } from './EditVariationPriceModal';

/** What the variations cost, from the lowest price to the highest, and the way to change each. */
export const EditVariationPriceInput = steady(({ variations, disabled, onEditCompleted }: VariationPricesProps & { disabled: boolean }) => {
  const sheet = useRef<SheetRef>(null);
  return (
    <View style={styles.field}>
      <PriceInput label="Enter price" value={priceRangeText(variations)} disabled />
      <TextLink
        linkText="Edit Price"
        handleLinkPress={() => sheet.current?.open()}
        disabled={disabled}
        linkStyle={styles.linkText}
        containerStyle={styles.link}
      />
      <EditVariationPriceModal ref={sheet} variations={variations} onEditCompleted={onEditCompleted} />
    </View>
  );
});

const styles = StyleSheet.create({ field: { gap: 8 }, link: { alignSelf: 'flex-start' }, linkText: { ...Typography.bodyMediumMedium, color: Colors.primary } });
