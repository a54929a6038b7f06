import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { Colors, Shadows } from '@/theme';
import { FileInput } from './FileInput';

/** A round picture in a form, of a person or a shop. */
export const UploadPhotoInput = ({ name = 'logo', containerStyle, mainContainerStyle, fileStyle, ...props }: ComponentProps<typeof FileInput>) => (
  <FileInput
    name={name}
    sign={
      <View style={styles.sign}>
        <Icon name="user" size={36} color={Colors.grey1} strokeWidth={1.5} />
      </View>
    }
    launchButton={
      <View style={styles.badge}>
        <Icon name="camera" color={Colors.primary} />
      </View>
    }
    launchButtonStyle={styles.corner}
    containerStyle={[styles.space, containerStyle]}
    mainContainerStyle={[styles.frame, mainContainerStyle]}
    fileStyle={[styles.picture, fileStyle]}
    {...props}
  />
);

const styles = StyleSheet.create({
  space: { marginBottom: 20 },
  frame: { width: 86, height: 86, borderRadius: 43, borderWidth: 0.5, borderColor: Colors.grey, backgroundColor: Colors.borderGrey },
  picture: { borderRadius: 43 },
  sign: { pointerEvents: 'none' },
  badge: {
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
    boxShadow: Shadows.low,
  },
  /** The badge, 6 within its touch area, reaches 8 beyond the frame. */
  corner: { position: 'absolute', right: -14, bottom: -14 },
});
