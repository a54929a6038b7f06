import { Icon } from '@/components/icons/Icon';
import { RemotePicture } from '@/components/images/RemotePicture';
import { Colors } from '@/theme';

/** A user's round picture; a person icon where there is none. */
export const Avatar = ({ uri, size }: { uri?: string | null; size: number }) => (
  <RemotePicture
    uri={uri}
    sign={<Icon name="user" size={size * 0.6} color={Colors.greyDark} />}
    style={{ width: size, height: size, borderRadius: size / 2, backgroundColor: Colors.smokedGrey2 }}
  />
);
