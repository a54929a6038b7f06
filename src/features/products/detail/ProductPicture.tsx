import { StyleSheet } from 'react-native';
import { ImagePicker } from '@/components/images/ImagePicker';
import type { UploadedImage } from '@/services/images/types';
import { Colors } from '@/theme';

/** A picture of a product, in the shape in which it was cut. A press shows it over the whole screen. */
export const ProductPicture = ({ image }: { image: UploadedImage }) => (
  <ImagePicker mode="view" image={image} showRemove={false} containerStyle={styles.tile} />
);

const styles = StyleSheet.create({
  tile: { width: 96, height: 120, borderStyle: 'solid', borderColor: Colors.borderGrey, borderRadius: 8, overflow: 'hidden' },
});
