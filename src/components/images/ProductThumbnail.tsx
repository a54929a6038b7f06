import { Icon } from '@/components/icons/Icon';
import { Colors } from '@/theme';
import { RemotePicture } from './RemotePicture';

interface ProductThumbnailProps {
  /** Its address; without one a box stands for the product. */
  uri?: string | null;
  size?: number;
  /** Of the box. */
  color?: string;
}

/** A product's picture in a row. */
export const ProductThumbnail = ({ uri, size = 40, color = Colors.grey1 }: ProductThumbnailProps) => (
  <RemotePicture
    uri={uri}
    sign={uri ? undefined : <Icon name="box" size={size / 2} color={color} strokeWidth={1.5} />}
    style={{ width: size, height: size, borderRadius: size < 40 ? 4 : 6 }}
  />
);
