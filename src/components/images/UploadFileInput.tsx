import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { Colors, Shadows } from '@/theme';
import { FileInput } from './FileInput';
import { UploadFace } from './UploadFace';

interface UploadFileInputProps extends ComponentProps<typeof FileInput> {
  label?: string;
}

const uploadIcon = <Icon name="upload" size={48} color={Colors.primary} strokeWidth={1.5} />;

/** A wide area in a form that asks for a picture. No screen uses it so far. */
export const UploadFileInput = ({ name = 'logo', label = 'Upload File', containerStyle, mainContainerStyle, fileStyle, ...props }: UploadFileInputProps) => (
  <FileInput
    name={name}
    type="ripple"
    launchButton={
      <View style={styles.card}>
        <UploadFace icon={uploadIcon} title={label} />
      </View>
    }
    containerStyle={[styles.space, containerStyle]}
    mainContainerStyle={[styles.frame, mainContainerStyle]}
    fileStyle={[styles.picture, fileStyle]}
    {...props}
  />
);

const styles = StyleSheet.create({
  space: { marginBottom: 20 },
  frame: {
    width: '100%',
    height: 146,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 3,
    borderColor: Colors.primary,
    backgroundColor: 'rgba(194, 197, 229, 0.1)',
  },
  picture: { borderRadius: 3 },
  /** The frame's tint on white, so that the card can be read on any picture. */
  card: {
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 8,
    backgroundColor: '#F9F9FC',
    boxShadow: Shadows.low,
  },
});
