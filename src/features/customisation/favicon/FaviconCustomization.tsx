/*
 * Draws the full page on which a merchant picks a favicon, sees it and saves it with the rest of
 * the website. It keeps neither the favicon nor the progress of an upload: both come in as props
 * from the owner of the page. A press on the box or on "Change Image" runs `pick`, which stores
 * the picture at once, and the page shows the preview as soon as `faviconData` says that there is
 * one. "Save" waits for a running upload, closes the page and leaves the saving to the owner.
 */
import { useState } from 'react';
import { StatusBar } from 'expo-status-bar';
import { ActivityIndicator, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { BottomActions } from '@/components/buttons/BottomActions';
import { CustomButton } from '@/components/buttons/CustomButton';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { usePressOnce } from '@/components/buttons/usePressOnce';
import { Header } from '@/components/headers/Header';
import { Screen } from '@/components/headers/Screen';
import { Icon } from '@/components/icons/Icon';
import { RemotePicture } from '@/components/images/RemotePicture';
import { FullPage } from '@/components/overlays/FullPage';
import { Text } from '@/components/text/Text';
import { Colors, Layout, Typography } from '@/theme';
import type { CustomizationConfig } from '../types';
import type { useFaviconUpload } from './useFaviconUpload';

interface FaviconCustomizationProps {
  visible: boolean;
  setVisible: (isVisible: boolean) => void;
  faviconData: CustomizationConfig['favicon'];
  /**
   * The owner calls the hook and hands over its result, so an upload outlives this page: it goes
   * on after the page is closed, and the owner can hold back its own save button meanwhile.
   */
  upload: ReturnType<typeof useFaviconUpload>;
  /** Saves the whole website. */
  onSavePressed: () => void;
}

/**
 * Stands in for the preview while the website has no favicon. It is disabled during an upload, so
 * no second picture can be picked from here before the first is answered.
 */
function UploadBox({ pick, isUploading }: FaviconCustomizationProps['upload']) {
  const press = usePressOnce(pick);
  return (
    <Pressable
      role="button"
      aria-label="Upload Favicon"
      aria-busy={isUploading}
      disabled={isUploading}
      onPress={press}
      style={({ pressed }) => [styles.upload, pressed && styles.pressed]}
    >
      {isUploading ? <ActivityIndicator color={Colors.primary} /> : <Icon name="upload" size={32} color={Colors.primary} strokeWidth={1.5} />}
      <Text style={styles.uploadTitle}>{isUploading ? 'Uploading favicon...' : 'Upload Favicon'}</Text>
      {isUploading ? null : (
        <>
          <Text style={styles.hint}>Image Dimension: Square e.g 100px x 100px</Text>
          <Text style={styles.hint}>Max Size: 150kb</Text>
        </>
      )}
    </Pressable>
  );
}

/** The new picture may lie at the address of the old one, which the phone still has. */
function Picture({ url }: { url?: string }) {
  // A number from 0 to 999, taken once when the component mounts. Later renders keep it, so the
  // address stays the same and the picture isn't asked for again each time.
  const [time] = useState(() => new Date().getMilliseconds());
  return <RemotePicture uri={`${url}?time=${time}`} label="Favicon" style={styles.picture} />;
}

/**
 * The spinner replaces `Picture` during an upload, so `Picture` mounts anew afterwards and takes a
 * new number, even where the address is the same as before. The key does that for an address that
 * changes without an upload.
 */
const Preview = ({ url, pick, isUploading }: { url?: string } & FaviconCustomizationProps['upload']) => (
  <View style={styles.preview}>
    {isUploading ? (
      <View style={[styles.picture, styles.dashed]}>
        <ActivityIndicator color={Colors.primary} />
      </View>
    ) : (
      <Picture key={url} url={url} />
    )}
    <Text style={styles.name}>favicon.png</Text>
    <CustomButton text="Change Image" onPress={pick} disabled={isUploading} />
  </View>
);

/** The picture that browsers show in the tab of the shop's website. */
export function FaviconCustomization({ visible, setVisible, faviconData, upload, onSavePressed }: FaviconCustomizationProps) {
  // Only asks the owner to hide the page. It neither stops an upload nor takes back a favicon that
  // was already stored.
  const close = () => setVisible(false);
  const save = () => {
    close();
    onSavePressed();
  };
  // Goes by the status and not by the address: a favicon with `status: false` and an address still
  // gets the upload box, as does a missing one. It relies on the layout having been read by
  // `configOf`, which makes a real false of "0"; as a text, that would count as true here.
  const isPresent = Boolean(faviconData?.status);
  return (
    <FullPage isVisible={visible} handleDismiss={close} label="Favicon">
      <Screen>
        <StatusBar style="dark" />
        <Header title="Favicon" left handleLeftPress={close} />
        <ScrollView style={Layout.screen} contentContainerStyle={styles.content}>
          <Text style={styles.about}>
            Favicon is a small image or icon that represents your website. It is visible in the browser&apos;s tabs when your customers visit your website
          </Text>
          <Text role="heading" style={styles.title}>
            {isPresent ? 'Preview Favicon' : 'Upload Favicon'}
          </Text>
          {isPresent ? <Preview url={faviconData?.url} {...upload} /> : <UploadBox {...upload} />}
        </ScrollView>
        <BottomActions>
          <PrimaryButton title="Save" handlePress={save} disabled={upload.isUploading} />
        </BottomActions>
      </Screen>
    </FullPage>
  );
}

/**
 * `picture` also sizes the frame around the spinner, 64 by 64, so the row keeps its shape while an
 * upload runs.
 */
const styles = StyleSheet.create({
  content: { padding: 16 },
  about: { ...Typography.bodyMedium, padding: 14, borderRadius: 6, backgroundColor: Colors.lighterGreen },
  title: { ...Typography.bodyBigSemiBold, marginTop: 24, marginBottom: 12 },
  upload: {
    minHeight: 160,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    padding: 20,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 8,
    borderColor: Colors.primary,
    backgroundColor: Colors.greyLighter,
  },
  pressed: { opacity: 0.6 },
  uploadTitle: { ...Typography.bodyBigMedium, color: Colors.primary, marginTop: 4 },
  hint: { ...Typography.bodySmall, color: Colors.textGrey },
  preview: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: 64, height: 64, borderRadius: 8 },
  dashed: { alignItems: 'center', justifyContent: 'center', borderWidth: 1, borderStyle: 'dashed', borderColor: Colors.primary },
  name: { ...Typography.bodyMediumMedium, flex: 1 },
});
