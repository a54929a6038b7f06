/*
 * Asks a yes-or-no question over the whole page and sends the merchant to one of two routes. The
 * owner holds the visibility; each answer is tracked, navigates and then calls hide, so the
 * question is not still open when the merchant returns to the page beneath.
 */
import { StyleSheet, View } from 'react-native';
import { TerminalSign } from '@/assets/pictures/TerminalSign';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { FullPage } from '@/components/overlays/FullPage';
import { Text } from '@/components/text/Text';
import { navigateToRoute } from '@/navigation/core/navigate';
import { Colors, Typography } from '@/theme';
import { trackTerminal } from '../track';

/**
 * Given to FullPage as its dismiss handler, so an attempt to dismiss the question leaves isVisible
 * as it is.
 */
const nothing = () => {};

/** Whether the merchant has a terminal account already. Only an answer leads on. */
export function AccountQuestion({ isVisible, hide }: { isVisible: boolean; hide: () => void }) {
  // The answer "No": a new account starts with the WhatsApp numbers.
  const create = () => {
    trackTerminal('ZAVLO_GET_TERMINAL_ACTION');
    navigateToRoute('ADD_WHATSAPP_NUMBERS');
    hide();
  };
  // The answer "Yes": an existing account is linked by its number.
  const link = () => {
    trackTerminal('ZAVLO_LINK_TERMINAL_ACTION');
    navigateToRoute('LINK_TERMINAL_ACCOUNT_NUMBER');
    hide();
  };
  return (
    <FullPage isVisible={isVisible} fades label="Do you have a Zavlo Terminal Account?" handleDismiss={nothing} style={styles.page}>
      <TerminalSign width={100} height={100} />
      <Text role="heading" style={styles.title}>
        {'Do you have a Zavlo \nTerminal Account?'}
      </Text>
      <Text style={styles.text}>{' If you already use Zavlo Terminal, \nchoose yes. If not, choose no.'}</Text>
      <View style={styles.answers}>
        <PrimaryButton title="No" mode="outlined" handlePress={create} containerStyle={styles.no} />
        <PrimaryButton title="Yes" handlePress={link} containerStyle={styles.answer} />
      </View>
    </FullPage>
  );
}

/**
 * Two buttons of 47% leave 6% of the row, which space-between puts between them.
 */
const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center', padding: 16 },
  title: { ...Typography.header1, textAlign: 'center', marginTop: 20 },
  text: { color: Colors.textGrey, textAlign: 'center', marginTop: 8, marginBottom: 28 },
  answers: { flexDirection: 'row', justifyContent: 'space-between', alignSelf: 'stretch' },
  answer: { width: '47%' },
  no: { width: '47%', boxShadow: 'none' },
});
