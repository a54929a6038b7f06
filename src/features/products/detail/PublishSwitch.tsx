import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { usePressOnce } from '@/components/buttons/usePressOnce';
import { SwitchInputComponent } from '@/components/forms/SwitchInput';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import { useStatusChange } from '../api/useUpdateProduct';
import { PRODUCT_STATUS_PUBLISHED, PRODUCT_STATUS_UNPUBLISHED } from '../constants';
import { readProduct } from '../logic/readProduct';
import type { ProductRecord } from '../types';

/** Publishes a product, or takes it back. It moves once that is done. */
export function PublishSwitch({ product }: { product: ProductRecord }) {
  const { run, isBusy } = useStatusChange(product);
  const { published } = readProduct(product);
  // The second half of a double tap would take it back.
  const updateProductStatus = usePressOnce(() => run(published ? PRODUCT_STATUS_UNPUBLISHED : PRODUCT_STATUS_PUBLISHED));
  const label = published ? 'Unpublish' : 'Publish';
  return (
    <View style={styles.row}>
      <Text style={styles.label}>{label}</Text>
      <View style={styles.end}>
        {isBusy ? (
          <ActivityIndicator size="small" color={Colors.primary} />
        ) : (
          <SwitchInputComponent aria-label={label} value={published} handleValueChange={updateProductStatus} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  label: { ...Typography.bodyMedium, color: Colors.textGrey },
  // As large as the switch, which gives way to a spinner while something runs.
  end: { minWidth: 52, minHeight: 44, alignItems: 'flex-end', justifyContent: 'center' },
});
