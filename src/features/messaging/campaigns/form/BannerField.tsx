import { StyleSheet, View } from 'react-native';
import { steady } from '@/components/forms/useSteadyProps';
import { ImagePicker } from '@/components/images/ImagePicker';
import { Text } from '@/components/text/Text';
import type { UploadedImage } from '@/services/images/types';
import { Typography } from '@/theme';

interface BannerFieldProps {
  banner: UploadedImage | undefined;
  setBanner: (banner: UploadedImage | undefined) => void;
  /** It is being stored or deleted. */
  isBusy: boolean;
  setBusy: (isBusy: boolean) => void;
  disabled: boolean;
}

/** A picture above the text of an e-mail. */
export const BannerField = steady(({ banner, setBanner, isBusy, setBusy, disabled }: BannerFieldProps) => (
  <View style={styles.field}>
    <Text role="heading" style={Typography.bodyBigMedium}>
      Add Image ( optional )
    </Text>
    {banner ? (
      <ImagePicker
        mode="view"
        image={banner}
        removeImage={() => setBanner(undefined)}
        setRemovingStatus={setBusy}
        disabled={disabled || isBusy}
        containerStyle={styles.banner}
      />
    ) : (
      <ImagePicker
        mode="pick"
        label="Add Image"
        freeStyleCropEnabled
        setResult={([stored]) => setBanner(stored)}
        setUploadingStatus={setBusy}
        disabled={disabled || isBusy}
        containerStyle={styles.tile}
      />
    )}
  </View>
));

const styles = StyleSheet.create({
  field: { gap: 8 },
  tile: { width: '100%', height: 90 },
  banner: { width: '100%', height: 160 },
});
