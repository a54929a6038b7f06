/*
 * Draws the chosen certificate over the whole page, straight from the base64 text that it carries,
 * so nothing is fetched for it. It keeps no state: the caller owns both the picture and whether
 * the page is open, and hears of each tap through the two handlers.
 */
import { StatusBar } from 'expo-status-bar';
import { StyleSheet } from 'react-native';
import { BottomActions } from '@/components/buttons/BottomActions';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Header } from '@/components/headers/Header';
import { Screen } from '@/components/headers/Screen';
import { RemotePicture } from '@/components/images/RemotePicture';
import { FullPage } from '@/components/overlays/FullPage';
import type { Certificate } from '../types';

interface PreviewDocumentModalProps {
  isModalVisible: boolean;
  setModalVisible: (isVisible: boolean) => void;
  /**
   * While nothing is chosen this is undefined, and so is the `uri` made from it, so no half-built
   * data address reaches the picture.
   */
  selectedImage?: Certificate;
  handleUploadAgain: () => void;
}

const TITLE = 'Preview CAC Certificate';

/** Shows whether the photo of the certificate can be read. */
export function PreviewDocumentModal({ isModalVisible, setModalVisible, selectedImage, handleUploadAgain }: PreviewDocumentModalProps) {
  // Shared by the dismissal of the page and by "Cancel". "Update Again" calls `handleUploadAgain`
  // alone, so closing this page is then left to the caller.
  const hide = () => setModalVisible(false);
  return (
    <FullPage isVisible={isModalVisible} label={TITLE} handleDismiss={hide}>
      <Screen>
        <StatusBar style="dark" hidden={false} />
        <Header title={TITLE} showLeft={false} />
        {/* It is kept in no cache. */}
        <RemotePicture
          uri={selectedImage && `data:image/png;base64,${selectedImage.base64}`}
          label="Certificate"
          contentFit="contain"
          cachePolicy="none"
          style={styles.picture}
        />
        <BottomActions>
          <PrimaryButton title="Update Again" mode="outlined" handlePress={handleUploadAgain} containerStyle={[styles.half, styles.flat]} />
          <PrimaryButton title="Cancel" handlePress={hide} containerStyle={styles.half} />
        </BottomActions>
      </Screen>
    </FullPage>
  );
}

const styles = StyleSheet.create({
  picture: { flex: 1, backgroundColor: 'black' },
  half: { width: '49%' },
  flat: { boxShadow: 'none' },
});
