/*
 * Shows the picked photos on a full page, one large and all as thumbnails, and lets them be
 * cropped, dropped, discarded or uploaded. The parent owns the list: each change goes up as a new
 * array and comes back as `photos`, while the page keeps only the chosen position and whether a
 * crop is running. Discarding and uploading pass through `ask`, which acts at once for one photo
 * and opens a question for several. While photos are being stored, those actions are blocked, but
 * looking through the thumbnails still works.
 */
import { useState } from 'react';
import { ActivityIndicator, Pressable, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { usePressOnce } from '@/components/buttons/usePressOnce';
import { Icon, type IconName } from '@/components/icons/Icon';
import { CenterModal } from '@/components/overlays/CenterModal';
import { FullPage } from '@/components/overlays/FullPage';
import type { PickedImage } from '@/services/images/types';
import { Colors, StyleConstants } from '@/theme';
import { GlyphDisc } from './GlyphDisc';
import { RemotePicture } from './RemotePicture';

interface PreviewProps {
  photos: PickedImage[];
  /** While the photos are being stored. */
  isBusy: boolean;
  /**
   * Resolves to the photo that takes the old one's place. A rejection means that the old one
   * stays.
   */
  crop: (photo: PickedImage) => Promise<PickedImage>;
  /**
   * Gets the whole new list, which still holds a photo: dropping the last one goes to
   * `handleDiscard` instead.
   */
  handleChange: (photos: PickedImage[]) => void;
  handleDiscard: () => void;
  handleUpload: () => void;
}

/**
 * The button shows only an icon, so `label` is its sole name for a screen reader.
 */
function Tool({ name, label, disabled, handlePress }: { name: IconName; label: string; disabled: boolean; handlePress: () => void }) {
  return (
    <Pressable
      role="button"
      aria-label={label}
      aria-disabled={disabled}
      disabled={disabled}
      onPress={handlePress}
      style={[styles.tool, disabled && styles.disabled]}
    >
      <Icon name={name} color={Colors.white} />
    </Pressable>
  );
}

/** What is chosen here ends with the page: each selection begins with its first photo. */
function Page({ photos, isBusy, crop, handleChange, handleDiscard, handleCancel, handleUpload }: PreviewProps & { handleCancel: () => void }) {
  // A position and not a photo, so it stays valid when a crop puts another object in the same
  // place.
  const [chosen, setChosen] = useState(0);
  const [isCropping, setCropping] = useState(false);
  const { height } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  // Keeps the position within a list that has shrunk: with position 2 chosen of three photos,
  // dropping the last gives min(2, 1) = 1. An empty list gives -1 and so no photo, which the code
  // below has to bear.
  const index = Math.min(chosen, photos.length - 1);
  const photo = photos[index];

  const cropChosen = usePressOnce(async () => {
    if (!photo) return;
    // Puts a spinner in place of the large picture until the cropper has answered.
    setCropping(true);
    // Whoever backs out of the cropper keeps the photo as it was.
    const cropped = await crop(photo).catch(() => photo);
    // Finds the photo by identity and keeps its place in the order. After backing out, `cropped`
    // is the same object and the list has the same content as before.
    handleChange(photos.map((other) => (other === photo ? cropped : other)));
    setCropping(false);
  });
  const drop = (dropped: PickedImage) => {
    // Dropping the only photo closes the preview rather than leaving an empty page. It goes
    // straight to `handleDiscard`, so no question is asked.
    if (photos.length === 1) handleDiscard();
    else handleChange(photos.filter((other) => other !== dropped));
  };

  // The large picture takes a third of the window's height and the thumbnails at most a fifth,
  // beyond which they scroll. The insets are added as padding, since the page also lies under the
  // system bars.
  return (
    <View style={[styles.content, { paddingTop: top, paddingBottom: bottom + 16 }]}>
      <View style={styles.tools}>
        <Tool name="close" label="Cancel" disabled={isBusy} handlePress={handleCancel} />
        <Tool name="crop" label="Crop" disabled={isBusy} handlePress={cropChosen} />
      </View>
      <View style={styles.stage}>
        <View style={[styles.room, { height: height / 3 }]}>
          {isCropping ? (
            <ActivityIndicator size="large" color={Colors.white} />
          ) : (
            <RemotePicture
              uri={photo?.uri}
              label={`Image ${index + 1} of ${photos.length}`}
              contentFit="contain"
              style={[StyleSheet.absoluteFill, styles.photo]}
            />
          )}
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
      <PrimaryButton title="Upload Image" loading={isBusy} disabled={isBusy} handlePress={handleUpload} containerStyle={styles.button} />
    </View>
  );
}

/** The picked photos over the whole screen: each can be cropped or dropped before all are stored. */
export function SelectionPreview({ isVisible, ...preview }: PreviewProps & { isVisible: boolean }) {
  const { photos, isBusy, handleDiscard, handleUpload } = preview;
  // One state for both questions, so they can't be open together; undefined means neither is.
  const [question, setQuestion] = useState<'discard' | 'upload'>();
  const closeQuestion = () => setQuestion(undefined);
  /** Several photos are a choice that took its time: nothing is done with them by one tap. */
  const ask = (about: 'discard' | 'upload', act: () => void) => () => {
    // The page's own dismissal comes through here as well as the Cancel button, so neither can
    // close the preview in the middle of an upload.
    if (isBusy) return;
    // With three photos this opens the question and `act` waits for the answer; with one it runs
    // right away.
    if (photos.length > 1) setQuestion(about);
    else act();
  };
  // Closes the question before acting. This component stays mounted when the preview hides, so a
  // question left set would still be there afterwards.
  const answer = (act: () => void) => () => {
    closeQuestion();
    act();
  };
  // What both questions share: dismissing one or pressing its second button only closes it and
  // leaves the selection alone.
  const answers = { handleModalDismiss: closeQuestion, hasSecondaryButton: true, secondaryButtonTitle: 'Cancel', handleSecondaryButtonPress: closeQuestion };
  // Used for the page's dismissal and for its Cancel button, so both ways out follow the same
  // rule.
  const cancel = ask('discard', handleDiscard);
  return (
    <>
      <FullPage isVisible={isVisible} fades handleDismiss={cancel} label="Selected images" style={styles.page}>
        <Page {...preview} handleCancel={cancel} handleUpload={ask('upload', handleUpload)} />
      </FullPage>
      <CenterModal
        {...answers}
        isModalVisible={question === 'discard'}
        modalTitle="Discard Selection?"
        modalBody="Are you sure you want to discard image selections?"
        modalButtonTitle="Discard Changes"
        modalButtonConfig={StyleConstants.PRIMARY_BUTTON_CONFIG_DANGER}
        handleModalButtonPress={answer(handleDiscard)}
      />
      <CenterModal
        {...answers}
        isModalVisible={question === 'upload'}
        modalTitle={`Upload all ${photos.length} images?`}
        modalBody={`Are you sure you want to upload all ${photos.length} images selected?`}
        modalButtonTitle="Upload Images"
        modalButtonConfig={StyleConstants.PRIMARY_BUTTON_CONFIG_DEFAULT}
        handleModalButtonPress={answer(handleUpload)}
      />
    </>
  );
}

/**
 * The grid's 336 is six times 48 plus 8 of margin, the last margin included; a change to the
 * thumbnail has to be carried over to it. The drop control is 16 of glyph with 5 of padding,
 * placed so that the glyph stands out 4 beyond the thumbnail's top and right edges. The grid's top
 * padding of 8 gives the first row room for that, as the scroll view would cut it off.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: Colors.black },
  content: { flex: 1 },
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
