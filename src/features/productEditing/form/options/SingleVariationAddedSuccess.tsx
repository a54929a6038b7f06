/*
 * Shows the result after variations were added: a message with their count, then a row for each
 * with its variant. It keeps no state and saves nothing. The caller decides when it is shown and
 * is told through one callback when the merchant is done.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { StatusSuccess } from '@/assets/pictures/StatusSuccess';
import { BottomActions } from '@/components/buttons/BottomActions';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Header } from '@/components/headers/Header';
import { Screen } from '@/components/headers/Screen';
import { StatusMessage } from '@/components/results/StatusMessage';
import { Text } from '@/components/text/Text';
import { Colors, Layout, Typography } from '@/theme';
import type { VariationDraft } from '../../types';

interface SingleVariationAddedSuccessProps {
  /**
   * Only the fresh ones, not the product's whole list. The variant is the React key of its row, so
   * no two may share one.
   */
  new_variations: VariationDraft[];
  /**
   * Called by both the header's "Done" and the button at the bottom, so the two can't differ in
   * effect.
   */
  onDonePressed: () => void;
}

export const SingleVariationAddedSuccess = ({ new_variations, onDonePressed }: SingleVariationAddedSuccessProps) => (
  <Screen style={styles.page}>
    <Header right rightComponent={<Text style={styles.done}>Done</Text>} handleRightPress={onDonePressed} containerStyle={styles.page} />
    <ScrollView style={Layout.screen} contentContainerStyle={styles.content}>
      <StatusMessage icon={<StatusSuccess />} title="New Variations Added" information={`You've successfully added ${new_variations.length} new variations.`} />
      <View role="list" style={styles.list}>
        {new_variations.map(({ variant }) => (
          <View key={variant} role="listitem" style={styles.variation}>
            <Text style={Typography.bodyBigMedium}>{variant}</Text>
          </View>
        ))}
      </View>
    </ScrollView>
    <BottomActions>
      <PrimaryButton title="Done" handlePress={onDonePressed} />
    </BottomActions>
  </Screen>
);

/**
 * The hidden overflow cuts the grey rows off at the list's rounded corners.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: Colors.white },
  done: { ...Typography.bodyBigMedium, color: Colors.primary },
  content: { padding: 16, gap: 16 },
  list: { borderWidth: 1, borderColor: Colors.grey8, borderRadius: 8, overflow: 'hidden' },
  variation: { paddingHorizontal: 16, paddingVertical: 12, backgroundColor: Colors.greyLighter },
});
