import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/components/buttons/IconButton';
import { FormInputComponent } from '@/components/forms/FormInput';
import { copyWebsiteLink, shareWebsiteLink } from '@/features/home/public';

interface ShareFieldProps {
  label: string;
  /** What a screen reader calls it, as in "Copy referral code". */
  name: string;
  /** Without one there is nothing to copy or to share. */
  value: string;
}

/** Something to pass on: it can be read, copied and shared, but not changed. */
export const ShareField = ({ label, name, value }: ShareFieldProps) => (
  <FormInputComponent
    value={value}
    textInputProps={{ label, editable: false }}
    hasCustomRightComponent
    rightComponent={
      <View style={styles.icons}>
        <IconButton icon="copy" label={`Copy ${name}`} disabled={!value} handlePress={() => copyWebsiteLink(value, 'Copied successfully')} />
        <IconButton icon="share" label={`Share ${name}`} disabled={!value} handlePress={() => shareWebsiteLink(value)} />
      </View>
    }
  />
);

const styles = StyleSheet.create({ icons: { flexDirection: 'row', marginVertical: -1, marginRight: -8 } });
