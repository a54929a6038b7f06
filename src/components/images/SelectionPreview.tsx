import { useState } from 'react';
import { ActivityIndicator, Animated, Pressable, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { usePressOnce } from '@/components/buttons/usePressOnce';
import { Icon, type IconName } from '@/components/icons/Icon';
import { CenterModal } from '@/components/overlays/CenterModal';
import { Overlay } from '@/components/overlays/Overlay';
import { usePresence } from '@/components/overlays/usePresence';
import type { PickedImage } from '@/services/images/types';
import { Colors, StyleConstants } from '@/theme';
import { GlyphDisc } from './GlyphDisc';
import { RemotePicture } from './RemotePicture';

interface PreviewProps {
  photos: PickedImage[];
  /** While the photos are being stored. */
  isBusy: boolean;
  crop: (photo: PickedImage) => Promise<PickedImage>;
  handleChange: (photos: PickedImage[]) => void;
  handleDiscard: () => void;
  handleUpload: () => void;
}

function Tool({ name, label, disabled, handlePress }: { name: IconName; label: string; disabled: boolean; handlePress: () => void }) {
  return (
    <Pressable role="button" aria-label={label} aria-disabled={disabled} disabled={disabled} onPress={handlePress} style={[styles.tool, disabled && styles.disabled]}>
      <Icon name={name} color={Colors.white} />
    </Pressable>
  );
}

interface PageProps extends PreviewProps { isVisible: boolean; progress: Animated.Value }

/** What is chosen and asked here ends with the page: each selection begins with its first photo. */
function Page({ isVisible, progress, photos, isBusy, crop, handleChange, handleDiscard, handleUpload }: PageProps) {
  const [chosen, setChosen] = useState(0);
  const [isCropping, setCropping] = useState(false);
  const [question, setQuestion] = useState<'discard' | 'upload'>();
  const { height } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const index = Math.min(chosen, photos.length - 1);
  const photo = photos[index];
  const closeQuestion = () => setQuestion(undefined);
  const discard = () => {
    closeQuestion();
    handleDiscard();
  };
  const upload = () => {
    closeQuestion();
    handleUpload();
  };

  const cropChosen = usePressOnce(async () => {
    if (!photo) return;
    setCropping(true);
    // Whoever backs out of the cropper keeps the photo as it was.
    const cropped = await crop(photo).catch(() => photo);
    handleChange(photos.map((other) => (other === photo ? cropped : other)));
    setCropping(false);
  });
  const drop = (dropped: PickedImage) => {
    if (photos.length === 1) handleDiscard();
    else handleChange(photos.filter((other) => other !== dropped));
  };
  const cancel = () => {
    if (isBusy) return;
    if (photos.length > 1) setQuestion('discard');
    else handleDiscard();
  };

  return (
    <>
      <Overlay isOpen={isVisible} onBack={cancel}>
        <Animated.View role="dialog" aria-modal tabIndex={-1} aria-label="Selected images" style={[StyleSheet.absoluteFill, styles.page, { opacity: progress, paddingTop: top, paddingBottom: bottom + 16 }]}>
          <View style={styles.tools}>
            <Tool name="close" label="Cancel" disabled={isBusy} handlePress={cancel} />
            <Tool name="crop" label="Crop" disabled={isBusy} handlePress={cropChosen} />
          </View>
          <View style={styles.stage}>
            <View style={[styles.room, { height: height / 3 }]}>
              {isCropping
                ? <ActivityIndicator size="large" color={Colors.white} />
                : <RemotePicture uri={photo?.uri} label={`Image ${index + 1} of ${photos.length}`} contentFit="contain" style={[StyleSheet.absoluteFill, styles.photo]} />}
            </View>
          </View>
          <ScrollView persistentScrollbar indicatorStyle="white" style={[styles.thumbnails, { maxHeight: height / 5 }]} contentContainerStyle={styles.grid}>
            {photos.map((other, place) => (
              <View key={other.uri}>
                <Pressable role="button" aria-label={`Show image ${place + 1}`} aria-selected={place === index} onPress={() => setChosen(place)}>
                  <RemotePicture uri={other.uri} style={[styles.thumbnail, place === index && styles.chosen]} />
                </Pressable>
                <Pressable role="button" aria-label={`Remove image ${place + 1}`} disabled={isBusy} onPress={() => drop(other)} style={styles.drop}>
                  <GlyphDisc name="close" size={16} color={Colors.grey6} />
                </Pressable>
              </View>
            ))}
          </ScrollView>
          <PrimaryButton title="Upload Image" loading={isBusy} disabled={isBusy} handlePress={photos.length > 1 ? () => setQuestion('upload') : upload} containerStyle={styles.button} />
        </Animated.View>
      </Overlay>
      <CenterModal
        isModalVisible={question === 'discard'}
        handleModalDismiss={closeQuestion}
        modalTitle="Discard Selection?"
        modalBody="Are you sure you want to discard image selections?"
        modalButtonTitle="Discard Changes"
        modalButtonConfig={StyleConstants.PRIMARY_BUTTON_CONFIG_DANGER}
        handleModalButtonPress={discard}
        hasSecondaryButton
        secondaryButtonTitle="Cancel"
        handleSecondaryButtonPress={closeQuestion}
      />
      <CenterModal
        isModalVisible={question === 'upload'}
        handleModalDismiss={closeQuestion}
        modalTitle={`Upload all ${photos.length} images?`}
        modalBody={`Are you sure you want to upload all ${photos.length} images selected?`}
        modalButtonTitle="Upload Images"
        modalButtonConfig={StyleConstants.PRIMARY_BUTTON_CONFIG_DEFAULT}
        handleModalButtonPress={upload}
        hasSecondaryButton
        secondaryButtonTitle="Cancel"
        handleSecondaryButtonPress={closeQuestion}
      />
    </>
  );
}

/** The picked photos over the whole screen: each can be cropped or dropped before all are stored. */
export function SelectionPreview({ isVisible, ...props }: PreviewProps & { isVisible: boolean }) {
  const { isPresent, progress } = usePresence(isVisible);
  return isPresent ? <Page isVisible={isVisible} progress={progress} {...props} /> : null;
}

const styles = StyleSheet.create({
  page: { backgroundColor: Colors.black, outlineStyle: 'solid', outlineWidth: 0 },
  tools: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 6, paddingTop: 4 },
  tool: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  disabled: { opacity: 0.4 },
  stage: { flex: 1, justifyContent: 'center' },
  room: { alignItems: 'center', justifyContent: 'center', marginHorizontal: 16 },
  photo: { backgroundColor: 'transparent' },
  thumbnails: { flexGrow: 0, marginBottom: 16 },
  /** Six of 48 with 8 between them. */
  grid: { width: 336, flexDirection: 'row', flexWrap: 'wrap', alignSelf: 'center', paddingTop: 8 },
  thumbnail: { width: 48, height: 48, borderRadius: 4, marginRight: 8, marginBottom: 8 },
  chosen: { borderWidth: 2, borderColor: Colors.primary },
  drop: { position: 'absolute', top: -9, right: -1, padding: 5 },
  button: { marginHorizontal: 16, width: 'auto' },
});
