import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { RemotePicture } from '@/components/images/RemotePicture';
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
    {picture === undefined ? null : (
      <RemotePicture uri={picture} sign={picture ? undefined : <Icon name="box" size={22} color={Colors.grey1} strokeWidth={1.5} />} style={styles.picture} />
    )}
    <View style={styles.texts}>
      <Text numberOfLines={2} style={styles.name}>{name || 'Item'}</Text>
      {about ? <Text style={styles.about}>{about}</Text> : null}
    </View>
    {price ? <Text style={Typography.bodyMediumMedium}>{price}</Text> : null}
  </>
);

const styles = StyleSheet.create({
  picture: { width: 40, height: 40, borderRadius: 4 },
  texts: { flex: 1 },
  name: { ...Typography.bodyBigMedium, textTransform: 'capitalize' },
  about: { ...Typography.bodyMedium, color: Colors.textGrey },
});
