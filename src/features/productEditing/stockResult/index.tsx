import { ScrollView, StyleSheet, View } from 'react-native';
import { StatusSuccess } from '@/assets/pictures/StatusSuccess';
import { BottomActions } from '@/components/buttons/BottomActions';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Header } from '@/components/headers/Header';
import { Screen } from '@/components/headers/Screen';
import { LabelledRow } from '@/components/lists/LabelledRow';
import { StatusMessage } from '@/components/results/StatusMessage';
import { Text } from '@/components/text/Text';
import { goBack, resetToMainTabs } from '@/navigation/core/navigate';
import { useLeaveWhen } from '@/navigation/core/useLeaveWhen';
import { useParams } from '@/navigation/core/useParams';
import { Colors, Layout, Typography } from '@/theme';
import { readStockResult } from '../logic/stockResult';

const finish = () => goBack(resetToMainTabs);

/** Confirms what was added to a product's stock, or taken from it. */
export default function ProductStockChangeSuccess() {
  const result = readStockResult(useParams('PRODUCT_STOCK_CHANGE_SUCCESS'));
  useLeaveWhen(result === undefined);
  if (!result) return null;
  const { isAdded, changes, total } = result;
  return (
    <Screen>
      <Header right rightComponent={<Text style={styles.done}>Done</Text>} handleRightPress={finish} />
      <ScrollView style={Layout.screen} contentContainerStyle={styles.content} scrollEnabled={changes.length > 0}>
        <StatusMessage icon={<StatusSuccess width={150} height={150} />} title={`Products ${isAdded ? 'Added' : 'Removed'}`} />
        <Text style={styles.text}>
          You&apos;ve successfully {isAdded ? 'added' : 'removed'} {total} items {isAdded ? 'to' : 'from'} the{'\n'}product inventory
        </Text>
        <View style={styles.changes}>
          {changes.map(({ variant, quantity }, index) => (
            <LabelledRow key={index} label={variant} value={String(quantity)} />
          ))}
        </View>
      </ScrollView>
      <BottomActions>
        <PrimaryButton title="Done" handlePress={finish} />
      </BottomActions>
    </Screen>
  );
}

const styles = StyleSheet.create({
  done: { ...Typography.bodyBigMedium, color: Colors.primary },
  content: { flexGrow: 1, paddingVertical: 32 },
  text: { ...Typography.bodyMedium, color: Colors.textGrey, textAlign: 'center', paddingHorizontal: 16 },
  changes: { marginTop: 16 },
});
