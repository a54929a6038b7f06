import { useImperativeHandle, useState, type ReactNode, type Ref } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { usePressOnce } from '@/components/buttons/usePressOnce';
import { bound } from '@/components/forms/bound';
import { FieldMessage } from '@/components/forms/FieldMessage';
import type { Focusable, FormControlProps } from '@/components/forms/types';
import { showToast } from '@/services/feedback';
import { launchImagePicker } from '@/services/images/ImageUtils';
import type { PickedImage } from '@/services/images/types';
import { Launcher } from './Launcher';
import { PictureFrame } from './PictureFrame';

/** Before a pick only `uri` is known, the address of the picture to show. */
type ImageRecord = Partial<PickedImage>;

interface FileInputProps extends FormControlProps<ImageRecord | null, PickedImage> {
  ref?: Ref<Focusable>;
  /** Stands in the frame; a tap on it picks, also where a picture shows. */
  launchButton?: ReactNode;
  launchButtonStyle?: StyleProp<ViewStyle>;
  /** Stands in the frame while there is no picture. */
  sign?: ReactNode;
  /** What a screen reader calls the picture, as in "Change logo". */
  noun?: string;
  type?: 'ripple';
  /** Of the frame. */
  mainContainerStyle?: StyleProp<ViewStyle>;
  /** Of the picture in it. */
  fileStyle?: StyleProp<ViewStyle>;
}

/** Picks the picture of a form's field. The value holds its content, for the screen to upload with the form. */
export function FileInputComponent({
  ref,
  value,
  launchButton,
  launchButtonStyle,
  noun = 'image',
  sign,
  type,
  disabled = false,
  error,
  touched,
  handleValueChange,
  setFieldValue,
  setFieldTouched,
  containerStyle,
  mainContainerStyle,
  fileStyle,
  errorContainerStyle,
  errorStyle,
}: FileInputProps) {
  const [uri, setUri] = useState(value?.uri);

  const pick = usePressOnce(async () => {
    // Whoever backs out leaves everything as it was, without a word.
    const image = await launchImagePicker({ freeStyleCropEnabled: true }).catch(() => undefined);
    if (!image) return;
    setFieldTouched?.();
    if (!image.uri) return;
    setUri(image.uri);
    handleValueChange?.(image);
    setFieldValue?.(image);
  });
  useImperativeHandle(ref, () => ({
    focus: () => {
      if (!disabled) pick();
    },
  }));

  return (
    <View style={containerStyle}>
      <PictureFrame
        uri={uri}
        label={uri ? `View ${noun}` : launchButton ? undefined : `Add ${noun}`}
        handlePress={
          uri
            ? () => {
                showToast('Opening image...');
              }
            : pick
        }
        disabled={disabled}
        hasRipple={type === 'ripple'}
        style={mainContainerStyle}
        pictureStyle={fileStyle}
      >
        {uri ? null : sign}
        {launchButton ? (
          <Launcher label={`${uri ? 'Change' : 'Add'} ${noun}`} handlePress={pick} disabled={disabled} style={launchButtonStyle}>
            {launchButton}
          </Launcher>
        ) : null}
      </PictureFrame>
      <FieldMessage text={touched ? error : undefined} containerStyle={errorContainerStyle} style={errorStyle} />
    </View>
  );
}

export const FileInput = bound(FileInputComponent, { isChained: true });
