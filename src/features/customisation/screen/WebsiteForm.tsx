/*
 * Puts the banner picture, a row for each section and the Save button on one form. A press on a
 * row opens the shared sheet with that section as its subject; the favicon has a dialog of its
 * own. Sheet, dialog, switches and banner all change the same form values, and `form.submit` sends
 * them together.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { FormBody } from '@/components/forms/FormBody';
import { AttachmentReceipt } from '@/components/images/AttachmentReceipt';
import { useSheetFor } from '@/components/overlays/useSheetFor';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import { FaviconCustomization } from '../favicon/FaviconCustomization';
import { useFaviconUpload } from '../favicon/useFaviconUpload';
import { PageTitle } from './PageTitle';
import { SectionRow } from './SectionRow';
import { sections, type Section } from './sections';
import { SectionSheet } from './SectionSheet';
import { useWebsiteForm, type WebsiteFormOptions } from './useWebsiteForm';

export function WebsiteForm(options: WebsiteFormOptions) {
  const form = useWebsiteForm(options);
  // One sheet serves all the sections that use it; `sheet.open(section)` decides which one it
  // shows.
  const sheet = useSheetFor<Section>();
  const [isFaviconShown, showFavicon] = useState(false);
  // `banner` is either the address of a stored picture or one just picked. Only a picked one is
  // uploaded when the form is sent.
  const { config, banner } = form.values;
  // Once the favicon is uploaded, its address is merged into the part, whose other values stay,
  // and the part is turned on. Until then the Save button shows as loading, because the form
  // doesn't hold the new address yet.
  const favicon = useFaviconUpload((url) => {
    void form.setFieldValue('config.favicon', { ...config.favicon, status: true, url });
  });
  return (
    <>
      <FormBody
        form={form}
        style={styles.page}
        footer={<PrimaryButton title="Save" handlePress={form.submit} loading={form.isLocked || favicon.isUploading} />}
      >
        <PageTitle />
        <Text style={styles.label}>
          Upload Store Banner <Text style={styles.size}>(1440 x 350)</Text>
        </Text>
        <AttachmentReceipt
          imageUrl={banner}
          noun="banner"
          onSelectResult={(picked) => form.setFieldValue('banner', picked)}
          disabled={form.isLocked}
          multiple={false}
          width={1440}
          height={350}
          containerStyle={styles.banner}
        />
        {sections.map((section) => (
          <SectionRow
            key={section.title}
            section={section}
            disabled={form.isLocked}
            open={() => (section.opens === 'favicon' ? showFavicon(true) : sheet.open(section))}
          />
        ))}
      </FormBody>
      <SectionSheet sheet={sheet} form={form} colours={options.colours} />
      <FaviconCustomization visible={isFaviconShown} setVisible={showFavicon} faviconData={config.favicon} upload={favicon} onSavePressed={form.submit} />
    </>
  );
}

const styles = StyleSheet.create({
  page: { gap: 0 },
  label: { ...Typography.bodyBigMedium, marginBottom: 8 },
  size: { ...Typography.bodyMedium, color: Colors.textGrey },
  banner: { height: 110, marginBottom: 8 },
});
