import type { ImageProps } from 'expo-image';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { usePressOnce } from '@/components/buttons/usePressOnce';
import { Icon } from '@/components/icons/Icon';
import type { PickedImage } from '@/services/images/types';
import { UseImageCropPicker } from '@/services/images/UseImageCropPicker';
import { Colors } from '@/theme';
import { GlyphDisc } from './GlyphDisc';
import { ImageViewer } from './ImageViewer';
import { Launcher } from './Launcher';
import { PictureFrame } from './PictureFrame';
import { UploadFace } from './UploadFace';

interface AttachmentReceiptProps {
  /** The address of the form's picture, or the picked record that the form keeps. */
  imageUrl?: string | { uri: string } | null;
  onSelectResult?: (image: PickedImage) => void;
  /** What a screen reader calls the picture, as in "Change receipt". */
  noun?: string;
  disabled?: boolean;
  multiple?: boolean;
  /** Of the crop frame. */
  width?: number;
  height?: number;
  freeStyleCropEnabled?: boolean;
  /** An upload icon with two lines of text in place of the plus. */
  hasUploadTheme?: boolean;
  uploadThemeTitle?: string;
  uploadThemeSubtitle?: string;
  cacheStrategy?: ImageProps['cachePolicy'];
  containerStyle?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ViewStyle>;
}

const uploadIcon = <Icon name="upload" size={50} color={Colors.primary} strokeWidth={1.5} />;

/** A box in a form that holds one picture. The form gets what is picked and stores it with its own request. */
export function AttachmentReceipt({
  imageUrl,
  onSelectResult,
  noun = 'image',
  disabled = false,
  multiple = true,
  width,
  height,
  freeStyleCropEnabled = false,
  hasUploadTheme = false,
  uploadThemeTitle,
  uploadThemeSubtitle,
  cacheStrategy,
  containerStyle,
  imageStyle,
}: AttachmentReceiptProps) {
  const [picked, setPicked] = useState<string>();
  const [settled, setSettled] = useState<string>();
  const [hasViewer, setViewer] = useState(false);
  const given = (typeof imageUrl === 'string' ? imageUrl : imageUrl?.uri) || undefined;
  const uri = picked ?? given;

  const pick = usePressOnce(async () => {
    // The picker has said by itself why there is nothing.
    const [image] =
      (await UseImageCropPicker({ multiple, width, height, freeStyleCropEnabled })
        .launchImagePicker()
        .catch(() => undefined)) ?? [];
    if (!image) return;
    setPicked(image.uri);
    onSelectResult?.(image);
  });

  return (
    <>
      <PictureFrame
        uri={uri}
        label={given && `View ${noun}`}
        handlePress={given ? () => setViewer(true) : pick}
        disabled={disabled}
        hasRipple
        cachePolicy={cacheStrategy}
        handleSettled={() => setSettled(uri)}
        style={[styles.box, containerStyle]}
        pictureStyle={imageStyle}
      >
        {uri && settled !== uri ? (
          <ActivityIndicator color={Colors.primary} style={styles.spinner} />
        ) : (
          <Launcher label={`${uri ? 'Change' : 'Add'} ${noun}`} handlePress={pick} disabled={disabled}>
            {hasUploadTheme ? (
              <UploadFace icon={uploadIcon} title={uploadThemeTitle} subtitle={uploadThemeSubtitle} isOnPicture={Boolean(uri)} />
            ) : (
              <GlyphDisc name="plus" size={48} color={Colors.primary} />
            )}
          </Launcher>
        )}
      </PictureFrame>
      <ImageViewer isVisible={hasViewer} uri={uri} handleClose={() => setViewer(false)} />
    </>
  );
}

const styles = StyleSheet.create({
  spinner: { pointerEvents: 'none' },
  box: {
    height: 163,
    marginBottom: 20,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 3,
    borderColor: Colors.primary,
    backgroundColor: 'rgba(194, 197, 229, 0.1)',
  },
});
