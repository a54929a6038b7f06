/*
 * Lists the product's options with their values and offers two ways on: editing the options, which
 * the parent handles, and adding single variations in a modal that opens here. The modal stays
 * mounted while it is hidden and gets the options and variations as they are now. What it adds
 * goes straight to the parent as a complete list, so nothing of it is kept here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { steady } from '@/components/forms/useSteadyProps';
import { Text } from '@/components/text/Text';
import type { ProductOption } from '@/features/products/types';
import { Colors, Typography } from '@/theme';
import { listOf, textOf } from '@/utils/answer';
import type { VariationDraft } from '../../types';
import { SingleVariationModal } from './SingleVariationModal';

/**
 * The id alone decides where new variations go: with 12 the modal sends them to the server, with
 * undefined it only hands them to onAddVariationCompleted.
 */
interface ProductOptionListProps {
  options: ProductOption[];
  variations: VariationDraft[];
  /** Of a product that is stored: its new variations are saved at once. */
  id?: number;
  /**
   * Blocks both buttons, but doesn't close a modal that is already open.
   */
  disabled: boolean;
  onEditOptionPress: () => void;
  /** Gets all variations, the new ones among them. */
  onAddVariationCompleted: (variations: VariationDraft[]) => void;
}

/** The product's options with their values, and the ways to change them and to add single variations. */
export const ProductOptionList = steady(({ options, variations, id, disabled, onEditOptionPress, onAddVariationCompleted }: ProductOptionListProps) => {
  // Held here and not in the modal, so that it outlasts the new mount a changed number of options
  // causes.
  const [isAdding, setAdding] = useState(false);
  // Shared by both buttons, so they have the same look and are disabled together.
  const button = { mode: 'outlined', disabled, containerStyle: styles.button, titleStyle: styles.buttonTitle };
  return (
    <View role="group" aria-label="Product Options" style={styles.section}>
      <Text role="heading" style={Typography.bodyBigSemiBold}>
        Product Options
      </Text>
      <View style={styles.buttons}>
        <PrimaryButton {...button} title="Edit Options" handlePress={onEditOptionPress} />
        <PrimaryButton {...button} title="Add Variations" handlePress={() => setAdding(true)} />
      </View>
      {options.map(({ title, name, values }, place) => (
        <View key={place} style={styles.option}>
          <Text style={styles.name}>{textOf(title) || textOf(name)}</Text>
          <View style={styles.values}>
            {listOf(values).map((value, index) => (
              <View key={index} style={styles.cell}>
                <View style={styles.value}>
                  <Text numberOfLines={2} style={styles.valueText}>
                    {textOf(value)}
                  </Text>
                </View>
              </View>
            ))}
          </View>
        </View>
      ))}
      <SingleVariationModal
        // Its rows have a place for each option.
        key={options.length}
        options={options}
        variations={variations}
        visible={isAdding}
        onClose={() => setAdding(false)}
        id={id}
        donotSaveToAPI={id === undefined}
        onAddVariationCompleted={onAddVariationCompleted}
      />
    </View>
  );
});

/**
 * Each cell is a quarter wide with 4 of padding on both sides, and the margin of -4 takes back the
 * padding at the outer edges. In a width of 320 the row spans 328, a cell 82 and its box 74: four
 * boxes and three gaps of 8 make 320 again.
 */
const styles = StyleSheet.create({
  section: { gap: 12 },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1, width: 'auto', boxShadow: 'none' },
  buttonTitle: { ...Typography.bodyMediumSemiBold, color: Colors.primary },
  option: { gap: 8 },
  name: { ...Typography.bodyMediumMedium, color: Colors.textGrey },
  // Four in a row, 8 apart.
  values: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 16, marginHorizontal: -4 },
  cell: { width: '25%', paddingHorizontal: 4 },
  value: {
    flexGrow: 1,
    minHeight: 40,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 6,
    borderWidth: 1,
    borderColor: Colors.grey8,
    borderRadius: 4,
    backgroundColor: Colors.greyLighter,
  },
  valueText: { ...Typography.bodyMedium, textAlign: 'center' },
});
