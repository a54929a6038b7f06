/*
 * Closes the set-up with two ways on: "Done" goes back to the start, and "View Terminal" opens the
 * terminal page as one that is looked up. That page shows this part only for 'terminal_setup', so
 * with 'payment_method' the menu takes its place.
 */
import { StyleSheet, View } from 'react-native';
import { BottomActions } from '@/components/buttons/BottomActions';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Text } from '@/components/text/Text';
import { backToStart, navigateToRoute } from '@/navigation/core/navigate';
import { Colors, Typography } from '@/theme';

/** The end of the set-up. */
export const BottomFromTerminalSetup = () => (
  <BottomActions mainContainerStyle={styles.content}>
    <Text style={styles.text}>
      You can always view you terminal account details by going to more {'>'} payment methods {'>'} Zavlo Terminal
    </Text>
    <View style={styles.buttons}>
      <PrimaryButton title="Done" mode="outlined" handlePress={backToStart} containerStyle={styles.done} />
      <PrimaryButton title="View Terminal" handlePress={() => navigateToRoute('ZAVLO_TERMINAL', { from: 'payment_method' })} containerStyle={styles.half} />
    </View>
  </BottomActions>
);

/**
 * Two buttons of 49% leave a gap of 2% between them. The column direction puts the text above the
 * row of buttons.
 */
const styles = StyleSheet.create({
  content: { flexDirection: 'column', gap: 12 },
  text: { ...Typography.bodyMedium, color: Colors.textGrey, textAlign: 'center' },
  buttons: { flexDirection: 'row', justifyContent: 'space-between', alignSelf: 'stretch' },
  half: { width: '49%' },
  done: { width: '49%', boxShadow: 'none' },
});
