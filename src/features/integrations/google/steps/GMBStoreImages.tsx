/*
 * Shows the step for the shop's picture, with a dotted box in the place of an input. The box is a
 * plain view that takes no presses and the page has no fields, so its form starts from an empty
 * object; "Next" leads out of the steps to the overview.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import { GMBStep } from './GMBStep';

/** Keeps the place of a picture that can't be taken yet. */
const GMBCustomImageUpload = () => (
  <View style={styles.box}>
    <Text style={styles.text}>Upload Store Logo</Text>
  </View>
);

export default function GMBStoreImages() {
  return (
    <GMBStep number={4} icon="image" title="Store Images" text="The picture customers know you by." initialValues={{}} next="GMB_OVERVIEW">
      <GMBCustomImageUpload />
    </GMBStep>
  );
}

const styles = StyleSheet.create({
  box: {
    height: 140,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderStyle: 'dotted',
    borderRadius: 8,
    borderColor: Colors.primary,
    backgroundColor: Colors.greenLighter,
  },
  text: { ...Typography.bodyMediumMedium, color: Colors.primary },
});
