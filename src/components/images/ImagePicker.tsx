/*
 * Draws a tile whose `mode` decides whether it picks photos, shows an image, or does both. A
 * single pick is uploaded at once; with `multiple` it first goes to a preview, whose upload button
 * leads to the same `upload`. Uploads run one after the other through a promise chain, and the
 * outcome goes to the parent by `setResult`, while failed photos return to the preview. The busy
 * state is shared by uploading and removing, and swaps the tile's controls for a spinner.
 */
import { useEffect, useRef, useState, type ReactNode } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { usePressOnce } from '@/components/buttons/usePressOnce';
import { Icon } from '@/components/icons/Icon';
import { env } from '@/platform/env';
import { deleteImage, uploadImage } from '@/services/images/media';
import type { PickedImage, UploadedImage } from '@/services/images/types';
import { UseImageCropPicker } from '@/services/images/UseImageCropPicker';
import { Colors } from '@/theme';
import { GlyphDisc } from './GlyphDisc';
import { ImageViewer } from './ImageViewer';
import { Launcher } from './Launcher';
import { PictureFrame } from './PictureFrame';
import { SelectionPreview } from './SelectionPreview';
import { UploadFace } from './UploadFace';

export interface ImagePickerProps {
  mode?: 'pick' | 'view' | 'all';
  image?: UploadedImage;
  /** After each upload: the photos that were stored, in the order of the selection. */
  setResult?: (images: UploadedImage[]) => void;
  removeImage?: () => void;
  /** Removing only calls `removeImage`; the stored file stays. */
  deleteLocally?: boolean;
  showRemove?: boolean;
  multiple?: boolean;
  cropWidth?: number;
  cropHeight?: number;
  freeStyleCropEnabled?: boolean;
  launchButtonType?: 'default' | 'plus';
  label?: string;
  icon?: ReactNode;
  disabled?: boolean;
  /** Around each single request: true, then false. */
  setUploadingStatus?: (isUploading: boolean) => void;
  setRemovingStatus?: (isRemoving: boolean) => void;
  containerStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  fileStyle?: StyleProp<ViewStyle>;
}

const PLUS_COLOR = '#C2C5E5';
/**
 * Joins the two without adding a slash, so one of them has to bring it. A null or empty path gives
 * undefined rather than the bare bucket address.
 */
const inBucket = (path?: string | null) => (path ? env.AWS_S3_BUCKET_URL + path : undefined);

/** A tile that picks and stores pictures, or shows a stored one and can remove it, or both. */
export function ImagePicker({
  mode = 'all',
  image,
  setResult,
  removeImage,
  deleteLocally = false,
  showRemove = true,
  multiple = false,
  cropWidth,
  cropHeight,
  freeStyleCropEnabled = false,
  launchButtonType = 'default',
  label,
  icon,
  disabled = false,
  setUploadingStatus,
  setRemovingStatus,
  containerStyle,
  labelStyle,
  fileStyle,
}: ImagePickerProps) {
  const [isBusy, setBusy] = useState(false);
  // The address of the picture on this device, which goes before the stored one. It is read from
  // `image` on mount only; after that an upload in mode "all" sets it and a removal clears it.
  const [local, setLocal] = useState(image?.local);
  const [selection, setSelection] = useState<PickedImage[]>([]);
  const [hasPreview, setPreview] = useState(false);
  const [hasViewer, setViewer] = useState(false);
  // The tail of the upload queue. Kept in a ref because adding to it must not draw the tile again.
  const uploads = useRef(Promise.resolve());
  // Holds the callback of the latest render. `uploadAll` may finish many renders after it began,
  // and its own closure would still have the old one.
  const report = useRef(setResult);
  // An upload takes its time: the screen that hears of it is the one of then.
  useEffect(() => {
    report.current = setResult;
  });

  const photos = UseImageCropPicker({ width: cropWidth, height: cropHeight, freeStyleCropEnabled, multiple });
  const hasPicture = mode !== 'pick' && Boolean(local || image?.path);
  // The small tile prefers the thumbnail; the viewer below is given the full picture.
  const uri = hasPicture ? local || inBucket(image?.thumbnail_path || image?.path) : undefined;

  async function uploadAll(picked: PickedImage[]) {
    const stored: UploadedImage[] = [];
    const failed: PickedImage[] = [];
    // Awaits each photo before the next, so `stored` keeps the order of the selection and a
    // failure doesn't stop the rest.
    for (const photo of picked) {
      setBusy(true);
      setUploadingStatus?.(true);
      // Failure is expected as a falsy result. A rejection would leave the tile busy and break the
      // queue, as the uploads chained after it would be skipped.
      const result = await uploadImage(photo);
      if (result) stored.push(result);
      else failed.push(photo);
      // Shows the photo from the device at once, without waiting for the parent to pass a new
      // `image`. With several photos the last stored one stays.
      if (result && mode === 'all') setLocal(photo.uri);
      setBusy(false);
      // The parent hears false between two photos as well, so it can't take that for the end of
      // the selection; `setResult` marks the end.
      setUploadingStatus?.(false);
    }
    // Those that failed wait there for another try.
    setSelection(failed);
    // Of three photos with the second refused, the preview stays open with that one; with none
    // refused it closes. A single pick has no preview, so its failed photo has to be picked again.
    setPreview(multiple && failed.length > 0);
    // Called even with an empty list, when no photo was stored.
    report.current?.(stored);
  }
  // A busy tile still takes a pick; its photos wait for the ones before.
  const upload = (picked: PickedImage[]) => {
    // Appends to the tail and returns at once, so the press that started it doesn't wait for the
    // requests.
    uploads.current = uploads.current.then(() => uploadAll(picked));
  };

  const pick = usePressOnce(async () => {
    // The picker has said by itself why there is nothing.
    const picked = await photos.launchImagePicker(!multiple).catch(() => undefined);
    // Covers both a picker that failed and one that gave an empty list; selection and preview stay
    // untouched.
    if (!picked?.length) return;
    if (!multiple) return upload(picked);
    setSelection(picked);
    setPreview(true);
  });

  const remove = usePressOnce(async () => {
    if (!image) return;
    // Leaves before the busy state is set: there is no request to wait for, and
    // `setRemovingStatus` isn't called.
    if (deleteLocally && removeImage) return removeImage();
    setBusy(true);
    setRemovingStatus?.(true);
    // Only a confirmed deletion clears the picture and tells the parent. After a failure the tile
    // still shows what is still stored.
    if (await deleteImage(image)) {
      setLocal(undefined);
      removeImage?.();
    }
    setBusy(false);
    setRemovingStatus?.(false);
  });

  const pickLabel = label ?? 'Add image';
  // In mode "pick" the whole tile starts the picker, otherwise it opens the viewer if there is an
  // `image`; without one the frame gets no touch area. The launcher normally carries the spoken
  // name, but it is gone while the tile is busy, so the frame takes the name over for that time.
  const openFrame = mode === 'pick' ? pick : image && (() => setViewer(true));
  return (
    <>
      <PictureFrame
        uri={uri}
        label={mode === 'pick' ? (isBusy ? pickLabel : undefined) : 'View image'}
        handlePress={openFrame}
        disabled={disabled}
        style={[styles.tile, containerStyle]}
        pictureStyle={fileStyle}
      >
        {isBusy ? <ActivityIndicator color={Colors.primary} style={styles.sign} /> : null}
        {mode === 'view' && !isBusy && !uri ? (
          <View style={styles.sign}>
            <Icon name="image" color={Colors.grey1} strokeWidth={1.5} />
          </View>
        ) : null}
        {!isBusy && mode !== 'view' ? (
          <Launcher label={pickLabel} handlePress={pick} disabled={disabled}>
            {launchButtonType === 'plus' ? (
              <Icon name="plus" color={PLUS_COLOR} />
            ) : (
              <UploadFace
                icon={icon ?? <Icon name="upload" color={Colors.primary} />}
                title={label}
                isOnPicture={hasPicture}
                titleStyle={[styles.label, labelStyle]}
              />
            )}
          </Launcher>
        ) : null}
        {!isBusy && mode !== 'pick' && image && showRemove ? (
          <Pressable
            role="button"
            aria-label="Remove image"
            aria-disabled={disabled}
            disabled={disabled}
            onPress={remove}
            style={[styles.remove, disabled && styles.disabled]}
          >
            <GlyphDisc name="minus" size={24} color={Colors.red} />
          </Pressable>
        ) : null}
      </PictureFrame>
      {mode === 'pick' ? null : <ImageViewer isVisible={hasViewer} uri={local || inBucket(image?.path)} handleClose={() => setViewer(false)} />}
      {multiple ? (
        <SelectionPreview
          isVisible={hasPreview}
          photos={selection}
          isBusy={isBusy}
          crop={photos.launchImageCropper}
          handleChange={setSelection}
          handleDiscard={() => setPreview(false)}
          handleUpload={() => upload(selection)}
        />
      ) : null}
    </>
  );
}

/**
 * The removal control is 24 of glyph plus 10 of padding on each side, 44 in all. Shifted out by 8
 * it covers about 36 of the tile's 80, which leaves the centre at 40 to the frame.
 */
const styles = StyleSheet.create({
  tile: { width: 80, height: 80, borderWidth: 1, borderStyle: 'dashed', borderRadius: 3, borderColor: Colors.primary, backgroundColor: Colors.borderGrey },
  label: { marginTop: 8 },
  disabled: { opacity: 0.4 },
  /** A tap goes through it to the tile. */
  sign: { pointerEvents: 'none' },
  /** Reaches beyond the tile, for a finger; the glyph stands 2 from its corner. The tile's middle stays free to open the picture. */
  remove: { position: 'absolute', top: -8, right: -8, padding: 10 },
});
