import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Header } from '@/components/headers/Header';
import { Screen } from '@/components/headers/Screen';
import { Icon } from '@/components/icons/Icon';
import { PagedList } from '@/components/lists/PagedList';
import { Text } from '@/components/text/Text';
import { navigateToRoute } from '@/navigation/core/navigate';
import { showToast } from '@/services/feedback';
import { useChange } from '@/services/useChange';
import { listStateOf } from '@/services/useWholeList';
import { Colors, Layout, Typography } from '@/theme';
import { refreshNotificationNumbers } from '../../api/kept';
import { useCheckOutTerminal } from '../../api/queries';
import { removeNotificationNumbers } from '../../api/requests';
import { ALERT_NUMBERS_TEXT } from '../../constants';
import { readTerminal } from '../../logic/readTerminal';

/** The phone numbers that are told of payments to the terminal. */
export default function ManageWhatsAppNumber() {
  const query = useCheckOutTerminal();
  const { id: terminal_id = 0, whatsapp_phone_numbers } = readTerminal(query.data?.data);
  // A row that moves up while others go stays the same one. A number may be there twice.
  const rows = whatsapp_phone_numbers.map((number, index) => ({
    id: `${number} ${whatsapp_phone_numbers.slice(0, index).filter((other) => other === number).length}`,
    number,
  }));
  // One at a time, and none before the list has come: it might be for a number that is gone.
  const { run, isBusy } = useChange({
    send: (number: string) => removeNotificationNumbers({ terminal_id, whatsapp_numbers: [number] }),
    handleDone: () => {
      showToast('Whatsapp Number Deleted');
      return refreshNotificationNumbers();
    },
    failed: 'The number could not be removed',
    reload: refreshNotificationNumbers,
  });
  return (
    <Screen>
      <Header
        title="Manage WhatsApp Numbers"
        left
        rightComponent={<Icon name="plus" color={Colors.primary} />}
        rightLabel="Add WhatsApp number"
        handleRightPress={() => navigateToRoute('WHATSAPP_NUMBER_ACTION')}
      />
      <View style={Layout.screen}>
        <PagedList
          name="numbers"
          list={listStateOf(query, rows)}
          renderRow={({ number }) => <NumberRow number={number} isLocked={isBusy} remove={run} />}
          header={<Text style={styles.text}>{ALERT_NUMBERS_TEXT}</Text>}
          empty={<></>}
        />
      </View>
    </Screen>
  );
}

interface NumberRowProps {
  number: string;
  isLocked: boolean;
  remove: (number: string) => unknown;
}

const NumberRow = ({ number, isLocked, remove }: NumberRowProps) => (
  <View style={styles.row}>
    <Icon name="whatsapp" size={22} color={Colors.primary} />
    <Text numberOfLines={1} style={styles.number}>
      {number}
    </Text>
    <PrimaryButton
      title="Remove"
      label={`Remove ${number}`}
      mode="outlined"
      disabled={isLocked}
      handlePress={() => remove(number)}
      containerStyle={styles.remove}
      buttonStyle={styles.red}
      titleStyle={styles.redTitle}
    />
  </View>
);

const styles = StyleSheet.create({
  text: { ...Typography.bodyMedium, color: Colors.textGrey, padding: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 68, paddingHorizontal: 16 },
  number: { ...Typography.bodyBigMedium, flex: 1 },
  remove: { width: 'auto', boxShadow: 'none' },
  red: { borderColor: Colors.red, paddingHorizontal: 6 },
  redTitle: { ...Typography.bodyMediumMedium, color: Colors.red },
});
