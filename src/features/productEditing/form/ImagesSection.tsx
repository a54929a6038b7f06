/*
 * Shows the product's pictures as tiles, followed by a tile that adds more. Additions and removals
 * are given to changeDraft as functions of the draft at that moment, not of the images last drawn,
 * so an upload that ends late does not undo a change made meanwhile. The pickers report their
 * progress to the form, which allows no saving until both uploading and removing are over.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImagePicker } from '@/components/images/ImagePicker';
import { Text } from '@/components/text/Text';
import type { UploadedImage } from '@/services/images/types';
import { Colors, Typography } from '@/theme';
import { recordsOf } from '@/utils/answer';
import type { ProductValues } from '../types';
import { Section } from './Section';
import type { ChangeDraft } from './useProductForm';

interface ImagesSectionProps {
  /**
   * A picture's name is its identity: the key of its tile and what a removal filters by. Names
   * must therefore differ within a product.
   */
  images: ProductValues['images'];
  isNew: boolean;
  isPlain: boolean;
  disabled: boolean;
  changeDraft: ChangeDraft;
  setUploading: (isUploading: boolean) => void;
  setRemoving: (isRemoving: boolean) => void;
}

/** In which they are cut. */
const [WIDTH, HEIGHT] = [930, 1163];
/**
 * The cast checks no fields of a picture. With a, b and c in the draft, removing b leaves a and c,
 * and adding d and e then gives a, c, d, e.
 */
const picturesOf = (images: ProductValues['images']) => recordsOf(images) as unknown as UploadedImage[];

/** The pictures in the order in which the shop shows them. */
export const ImagesSection = memo(({ images, isNew, isPlain, disabled, changeDraft, setUploading, setRemoving }: ImagesSectionProps) => (
  <Section title="Add Product Images" isPlain={isPlain}>
    <View style={styles.tiles}>
      {picturesOf(images).map((image) => (
        <View key={image.name} style={styles.cell}>
          <ImagePicker
            mode="view"
            image={image}
            // A stored product still shows the file until it is saved without it.
            deleteLocally={!isNew}
            removeImage={() => changeDraft((draft) => ({ images: picturesOf(draft.images).filter(({ name }) => name !== image.name) }))}
            setRemovingStatus={setRemoving}
            disabled={disabled}
            containerStyle={[styles.tile, styles.picture]}
          />
        </View>
      ))}
      <View style={styles.cell}>
        <ImagePicker
          mode="pick"
          label="Add Image(s)"
          multiple
          cropWidth={WIDTH}
          cropHeight={HEIGHT}
          setResult={(added) => changeDraft((draft) => ({ images: [...picturesOf(draft.images), ...added] }))}
          setUploadingStatus={setUploading}
          disabled={disabled}
          containerStyle={styles.tile}
        />
      </View>
    </View>
    <Text style={styles.hint}>
      (Recommended Dimension: {WIDTH} x {HEIGHT})
    </Text>
  </Section>
));

/**
 * In a space 340 wide the negative margin makes 350, so a cell is 87.5 and its tile 77.5 wide:
 * four tiles and three gaps fill the 340 again. Such a tile is about 97 high.
 */
const styles = StyleSheet.create({
  // Four in a row, 10 apart.
  tiles: { flexDirection: 'row', flexWrap: 'wrap', margin: -5 },
  cell: { width: '25%', padding: 5 },
  tile: { width: '100%', height: 'auto', aspectRatio: WIDTH / HEIGHT, borderRadius: 6 },
  picture: { borderStyle: 'solid', borderColor: Colors.grey8 },
  hint: { ...Typography.bodySmall, color: Colors.textGrey },
});
