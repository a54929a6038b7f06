import { StyleSheet } from 'react-native';
import { HelperText } from '@/components/text/HelperText';

/** Stands above the samples that a shop without shipping types is shown. */
export const SampleHint = () => (
  <HelperText text="These are sample shipping fees.  They are deleted when you create one by clicking the “+” button above." containerStyle={styles.hint} />
);

const styles = StyleSheet.create({ hint: { marginTop: 12, marginBottom: 4 } });
