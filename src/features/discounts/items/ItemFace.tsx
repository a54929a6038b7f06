import { StyleSheet, View } from 'react-native';
import { ProductThumbnail } from '@/components/images/ProductThumbnail';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';

interface ItemFaceProps {
  name: string;
  /** Below the name. */
  about?: string;
  price?: string;
  /** Its address, empty for an item that has none. A kind of item that never has any leaves it out. */
  picture?: string;
}

/** What the rows of products, variations and collections show beside their tick. */
export const ItemFace = ({ name, about, price, picture }: ItemFaceProps) => (
  <>
    {picture === undefined ? null : <ProductThumbnail uri={picture} />}
    <View style={styles.texts}>
      <Text numberOfLines={2} style={styles.name}>
        {name || 'Item'}
      </Text>
      {about ? <Text style={styles.about}>{about}</Text> : null}
    </View>
    {price ? <Text style={Typography.bodyMediumMedium}>{price}</Text> : null}
  </>
);

const styles = StyleSheet.create({
  texts: { flex: 1 },
  name: { ...Typography.bodyBigMedium, textTransform: 'capitalize' },
  about: { ...Typography.bodyMedium, color: Colors.textGrey },
});
