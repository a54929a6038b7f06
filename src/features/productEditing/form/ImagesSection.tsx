import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImagePicker } from '@/components/images/ImagePicker';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import { recordsOf } from '@/utils/answer';
import type { UploadedImage } from '@/services/images/types';
import type { ProductValues } from '../types';
import { Section } from './Section';
import type { ChangeDraft } from './useProductForm';

interface ImagesSectionProps {
  images: ProductValues['images'];
  isNew: boolean;
  isPlain: boolean;
  disabled: boolean;
  changeDraft: ChangeDraft;
  setUploading: (isUploading: boolean) => void;
  setRemoving: (isRemoving: boolean) => void;
}

const picturesOf = (images: ProductValues['images']) => recordsOf(images) as unknown as UploadedImage[];

/** The pictures in the order in which the shop shows them. */
export const ImagesSection = memo(({ images, isNew, isPlain, disabled, changeDraft, setUploading, setRemoving }: ImagesSectionProps) => (
  <Section title="Add Product Images" isPlain={isPlain}>
    <View style={styles.tiles}>
      {picturesOf(images).map((image, place) => (
        <ImagePicker
          key={image.name}
          mode="view"
          image={image}
          // A stored product still shows the file until it is saved without it.
          deleteLocally={!isNew}
          removeImage={() => changeDraft((draft) => ({ images: picturesOf(draft.images).filter((_, other) => other !== place) }))}
          setRemovingStatus={setRemoving}
          disabled={disabled}
          containerStyle={styles.picture}
        />
      ))}
      <ImagePicker
        mode="pick"
        label="Add Image(s)"
        multiple
        cropWidth={930}
        cropHeight={1163}
        setResult={(added) => changeDraft((draft) => ({ images: [...picturesOf(draft.images), ...added] }))}
        setUploadingStatus={setUploading}
        disabled={disabled}
        containerStyle={styles.tile}
      />
    </View>
    <Text style={styles.hint}>(Recommended Dimension: 930 x 1163)</Text>
  </Section>
));

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  // The shape in which they are cut.
  tile: { width: 88, height: 110, borderRadius: 6 },
  picture: { width: 88, height: 110, borderRadius: 6, borderStyle: 'solid', borderColor: Colors.grey8 },
  hint: { ...Typography.bodySmall, color: Colors.textGrey },
});
