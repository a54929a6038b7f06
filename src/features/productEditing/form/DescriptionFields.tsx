/*
 * Draws the text part of the product form. The inputs are tied to the form by their names, and the
 * values that come as props serve the counter, the checkbox and the editor. The longer details are
 * drawn only while the checkbox is ticked.
 */
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomCheckbox } from '@/components/forms/CustomCheckbox';
import { FormInput } from '@/components/forms/FormInput';
import { RichTextEditor } from '@/components/forms/RichTextEditor';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import { Section } from './Section';
import type { ChangeDraft } from './useProductForm';

const LONGEST = 255;

interface DescriptionFieldsProps {
  description: string;
  /** HTML. */
  details: string;
  /**
   * Unticking changes only add_more_details in the draft and leaves the text itself alone.
   */
  hasDetails: boolean;
  changeDraft: ChangeDraft;
}

/** What the product is called, and what is said of it. */
export const DescriptionFields = memo(({ description, details, hasDetails, changeDraft }: DescriptionFieldsProps) => (
  <View style={styles.fields}>
    <FormInput name="title" label="Enter product name" inputType="textCapWords" maxLength={LONGEST} />
    <FormInput
      name="description"
      label="Enter product description"
      multiline
      maxLength={LONGEST}
      footerComponent={
        description ? (
          <Text style={styles.count}>
            {description.length}/{LONGEST}
          </Text>
        ) : null
      }
    />
    <CustomCheckbox
      label="Add more product details"
      isChecked={hasDetails}
      onToggle={() => changeDraft((draft) => ({ add_more_details: !draft.add_more_details }))}
      labelStyle={styles.label}
    />
    {hasDetails ? (
      <Section title="Product Details">
        <Details stored={details} />
      </Section>
    ) : null}
  </View>
));

/** The editor keeps its own text: a newer one, as after a reload, needs a new editor. */
function Details({ stored }: { stored: string }) {
  // What the editor last reported, or was built with. Typing has to change this and the form's
  // value together: if one lagged behind, the editor would be replaced while someone types.
  const [text, setText] = useState(stored);
  const [edition, setEdition] = useState(0);
  // Setting state during rendering makes React run the component again before the old editor is
  // drawn anew. With text "A", edition 0 and a stored "B", the first pass sets "B" and 1, and the
  // second finds them equal and stops.
  if (text !== stored) {
    setText(stored);
    setEdition(edition + 1);
  }
  return <RichTextEditor key={edition} name="details" textInputProps={{ placeholder: 'Enter product description', value: stored, onChange: setText }} />;
}

const styles = StyleSheet.create({
  fields: { gap: 12 },
  label: { ...Typography.bodyMedium, color: Colors.textGrey },
  count: { ...Typography.bodySmall, flex: 1, textAlign: 'right', color: Colors.textGrey },
});
