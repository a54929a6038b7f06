import { StyleSheet, View } from 'react-native';
import { Colors } from '@/theme';

/** The ring of one of several choices. It takes no taps: whatever holds it does, and says whether it is chosen. */
export const RadioMark = ({ isChosen }: { isChosen: boolean }) => (
  <View style={[styles.ring, isChosen && styles.chosen]}>{isChosen ? <View style={styles.dot} /> : null}</View>
);

const styles = StyleSheet.create({
  ring: { width: 22, height: 22, borderRadius: 11, borderWidth: 1.5, borderColor: Colors.grey, alignItems: 'center', justifyContent: 'center' },
  chosen: { borderColor: Colors.primary },
  dot: { width: 12, height: 12, borderRadius: 6, backgroundColor: Colors.primary },
});
