import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import type { ImageProps } from 'expo-image';
import { Colors } from '@/theme';
import { RemotePicture } from './RemotePicture';

interface PictureFrameProps {
  uri?: string;
  /** Names what a tap on the frame does. Without it the frame only widens a control in it that does the same and has the name. */
  label?: string;
  handlePress?: () => void;
  disabled?: boolean;
  hasRipple?: boolean;
  cachePolicy?: ImageProps['cachePolicy'];
  contentPosition?: 'top' | 'center';
  handleSettled?: (isShown: boolean) => void;
  style?: StyleProp<ViewStyle>;
  pictureStyle?: StyleProp<ViewStyle>;
  /** The controls over the picture. They stand beside the frame's own touch area, not in it, so that each can be reached. */
  children?: ReactNode;
}

/** A box for one picture, which covers it up to its edge. */
export function PictureFrame({
  uri,
  label,
  handlePress,
  disabled = false,
  hasRipple = false,
  cachePolicy,
  contentPosition,
  handleSettled,
  style,
  pictureStyle,
  children,
}: PictureFrameProps) {
  const { borderWidth = 0, borderRadius } = StyleSheet.flatten(style) ?? {};
  const edge = -borderWidth;
  const whole = { position: 'absolute', top: edge, right: edge, bottom: edge, left: edge, borderRadius } as const;
  return (
    <View style={[styles.frame, style]}>
      {uri ? (
        <RemotePicture uri={uri} cachePolicy={cachePolicy} contentPosition={contentPosition} handleSettled={handleSettled} style={[whole, pictureStyle]} />
      ) : null}
      {handlePress ? (
        <Pressable
          role="button"
          aria-label={label}
          aria-hidden={!label}
          tabIndex={label ? 0 : -1}
          aria-disabled={disabled}
          disabled={disabled}
          onPress={handlePress}
          android_ripple={hasRipple ? { color: Colors.grey } : undefined}
          style={({ pressed }) => [whole, styles.touch, pressed && styles.pressed]}
        />
      ) : null}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center' },
  touch: { overflow: 'hidden' },
  pressed: { backgroundColor: 'rgba(255, 255, 255, 0.35)' },
});
