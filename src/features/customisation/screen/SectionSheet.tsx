/*
 * Shows the sheet for one section at a time: the colours, the listing orders, or text inputs with
 * a note, depending on what the section opens. Each of them writes straight into the page's form,
 * under `colour`, `config.product_listing` or the input's own name. Closing the sheet therefore
 * loses nothing, and sending is left to the page's own button.
 */
import { FormikProvider } from 'formik';
import { StyleSheet, View } from 'react-native';
import { FormInput } from '@/components/forms/FormInput';
import { FormWrapper } from '@/components/forms/FormWrapper';
import type { RecordForm } from '@/components/forms/useRecordForm';
import { BottomModal } from '@/components/overlays/BottomModal';
import type { SheetFor } from '@/components/overlays/useSheetFor';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import { useKeyboard } from '@/utils/hooks';
import type { Website } from '../logic/website';
import type { ThemeColor } from '../types';
import { ColourChoice } from './ColourChoice';
import { ListingChoice } from './ListingChoice';
import type { Section } from './sections';

interface SectionSheetProps {
  sheet: SheetFor<Section>;
  form: RecordForm<Website>;
  colours: ThemeColor[];
}

/**
 * The keys are the values of `opens` that have no texts of their own. The favicon isn't among
 * them, as the page opens it elsewhere.
 */
const subtitles = {
  colour: 'Choose your preferred store theme colour',
  listing: 'In what order do you want your products displayed?',
};

/** What can be changed of one part of the website. All of it counts at once; the button only closes the sheet. */
export function SectionSheet({ sheet, form, colours }: SectionSheetProps) {
  // With the keyboard up, the sheet no longer takes its height from its content.
  const [isKeyboardShown] = useKeyboard();
  // Before a section has been opened there is no subject: the title is then empty and no body is
  // drawn.
  const { title = '', opens } = sheet.subject ?? {};
  const texts = typeof opens === 'object' ? opens : undefined;
  // A section with texts brings its own heading: the row "Return Policy" opens "Return Policy
  // Section". The others reuse the title of their row.
  const shownTitle = texts?.title ?? title;
  const { config, colour } = form.values;
  return (
    <BottomModal
      ref={sheet.ref}
      label={shownTitle}
      titleComponent={
        <View style={styles.head}>
          <Text role="heading" style={styles.title}>
            {shownTitle}
          </Text>
          {opens === 'colour' || opens === 'listing' ? <Text style={styles.note}>{subtitles[opens]}</Text> : null}
        </View>
      }
      hasAutoHeight={!isKeyboardShown}
      handleModalClosing={sheet.handleModalClosing}
      handleModalClose={sheet.handleModalClose}
      primaryButtonTitle={opens === 'colour' ? 'Apply' : 'Save'}
      handlePrimaryButtonPress={() => sheet.ref.current?.close()}
    >
      {opens === 'colour' ? <ColourChoice colours={colours} chosen={colour} choose={(next) => form.setFieldValue('colour', next)} /> : null}
      {opens === 'listing' ? <ListingChoice chosen={config.product_listing} choose={(next) => form.setFieldValue('config.product_listing', next)} /> : null}
      {texts ? (
        <FormikProvider value={form}>
          <FormWrapper style={styles.fields}>
            {texts.fields.map((field) => (
              <FormInput key={field.name} {...field} placeholder={field.label} autoCorrect={false} />
            ))}
          </FormWrapper>
          <Text style={styles.note}>{texts.note}</Text>
        </FormikProvider>
      ) : null}
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  head: { flexShrink: 1, gap: 4 },
  title: Typography.header1,
  fields: { gap: 12, marginBottom: 12 },
  note: { ...Typography.bodyMedium, color: Colors.textGrey },
});
