import { Image, type ImageProps } from 'expo-image';
import { useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { Colors } from '@/theme';
import { textOf } from '@/utils/answer';

interface RemotePictureProps {
  uri?: string | null;
  /** What the picture shows, for those who can't see it. Without it the picture is decoration. */
  label?: string;
  contentFit?: 'cover' | 'contain';
  /** What is seen of a picture too tall for its room. */
  contentPosition?: 'top' | 'center';
  cachePolicy?: ImageProps['cachePolicy'];
  /** The picture shows, or can't be loaded. */
  handleSettled?: (isShown: boolean) => void;
  /** Until the picture is there, and in the place of a missing one. */
  sign?: ReactNode;
  /** Gives it its room, which is there before the picture and stays without it. */
  style?: StyleProp<ViewStyle>;
}

/** A picture from anywhere, in a room of its own: quietly tinted until it is there, with an icon where there is none. */
export function RemotePicture({ uri: given, label, contentFit = 'cover', contentPosition, cachePolicy, handleSettled, sign, style }: RemotePictureProps) {
  const uri = textOf(given);
  const [missing, setMissing] = useState<string>();
  const isShown = uri !== '' && uri !== missing;
  const settle = (isLoaded: boolean) => {
    if (!isLoaded) setMissing(uri);
    handleSettled?.(isLoaded);
  };
  return (
    <View accessible={Boolean(label)} role={label ? 'img' : undefined} aria-label={label} style={[styles.room, style]}>
      {sign ?? (isShown ? null : <Icon name={uri ? 'image-off' : 'image'} color={Colors.grey1} strokeWidth={1.5} />)}
      {isShown ? (
        <Image
          source={{ uri }}
          // A list reuses a row's parts for the next row: the last picture must not stay there until the new one has come.
          recyclingKey={uri}
          accessibilityLabel=""
          contentFit={contentFit}
          contentPosition={contentPosition}
          cachePolicy={cachePolicy}
          transition={150}
          onLoad={() => settle(true)}
          onError={() => settle(false)}
          style={StyleSheet.absoluteFill}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  room: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden', backgroundColor: Colors.borderGrey },
});
