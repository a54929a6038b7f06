/*
 * Shows the short description of a product, and opens its HTML version in a modal. The button
 * calls open on the modal through a ref, so no state is kept here and opening it renders nothing
 * anew. The editor is used only to display the HTML: it is disabled and has no toolbox.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Divider } from '@/components/display/Divider';
import { CustomRichEditor } from '@/components/forms/CustomRichEditor';
import { BottomModal } from '@/components/overlays/BottomModal';
import type { SheetRef } from '@/components/overlays/Sheet';
import { Text } from '@/components/text/Text';
import { Typography } from '@/theme';

interface DescriptionSectionProps {
  /**
   * An empty one hides the whole section, even when there are details.
   */
  description: string;
  /** The full one, as HTML. */
  details: string;
}

/** What a product is, in short, and in full on a sheet. */
export function DescriptionSection({ description, details }: DescriptionSectionProps) {
  // It stands before the early return because hooks must run in the same order on each render,
  // also when a refresh brings a first description or takes the last one away.
  const sheet = useRef<SheetRef>(null);
  if (!description) return null;
  return (
    <View style={styles.section}>
      <Text role="heading" style={Typography.bodyBigSemiBold}>
        Product Description
      </Text>
      <Text style={Typography.bodyMedium}>{description}</Text>
      {details ? (
        <PrimaryButton mode="outlined" title="View Full Description" handlePress={() => sheet.current?.open()} containerStyle={styles.button} />
      ) : null}
      <Divider />
      <BottomModal ref={sheet} title="Full Description" hasCustomHeight customHeight={1 / 1.2} hasFooter={false} modalMainContainerStyle={styles.sheet}>
        <Divider />
        <CustomRichEditor initialContentHTML={details} disabled showToolbox={false} containerStyle={styles.text} />
      </BottomModal>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 8, paddingHorizontal: 16 },
  button: { marginVertical: 8 },
  sheet: { paddingHorizontal: 0, paddingTop: 0 },
  text: { borderWidth: 0, minHeight: 0, padding: 6 },
});
