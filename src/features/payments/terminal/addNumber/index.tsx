/*
 * Asks for one WhatsApp number and adds it to those of the shop's terminal. The form checks the
 * input, submitNotificationNumbers finds the terminal and posts the number, and on success the
 * kept numbers are fetched anew and a toast appears.
 */
import { StyleSheet } from 'react-native';
import { object } from 'yup';
import { FormScreen } from '@/components/forms/FormScreen';
import { useRecordForm } from '@/components/forms/useRecordForm';
import { Text } from '@/components/text/Text';
import { showToast } from '@/services/feedback';
import { Colors } from '@/theme';
import { acceptedAnswer } from '@/utils/answer';
import { keptTerminalId, refreshNotificationNumbers } from '../../api/kept';
import { addNotificationNumbers, getCheckOutTerminal } from '../../api/requests';
import { areSamePhones, noPhoneNumber, phoneNumberSchema, type PhoneNumber } from '../../logic/phoneNumber';
import { readTerminal } from '../../logic/readTerminal';
import { FormPhoneInputComponent } from '../phone/FormPhoneInput';

const schema = object({ phone: phoneNumberSchema });

/**
 * The kept id spares a request; the server is asked only when there is none.
 */
async function submitNotificationNumbers({ phone }: { phone: PhoneNumber }) {
  // Opened by a link, nobody knows yet whose numbers these are.
  const terminal_id = keptTerminalId() ?? readTerminal((await getCheckOutTerminal())?.data).id;
  // Stops before anything is posted, since the number would belong to no terminal.
  if (terminal_id === undefined) throw new Error('There is no terminal');
  return addNotificationNumbers({ terminal_id, whatsapp_numbers: [phone.number] });
}

/** Adds a phone number to those that are told of payments to the terminal. */
export default function WhatsappNumberAction() {
  const form = useRecordForm({
    valuesOf: () => ({ phone: noPhoneNumber }),
    // The number itself identifies the entry.
    nameOf: ({ phone }) => phone.number,
    schema,
    send: submitNotificationNumbers,
    // Looks on the server whether the number is there already. The answer is true or undefined,
    // never false, and a refused answer is not taken for an empty list.
    findMade: async ({ phone }) => {
      const { whatsapp_phone_numbers } = readTerminal(acceptedAnswer(await getCheckOutTerminal()).data);
      return whatsapp_phone_numbers.some((number) => areSamePhones([number], [phone.number])) || undefined;
    },
    // The refresh is not awaited, so the toast comes at once.
    handleDone: () => {
      void refreshNotificationNumbers();
      showToast('Whatsapp Number Added');
    },
    failed: 'The number could not be added',
    reload: refreshNotificationNumbers,
  });
  return (
    <FormScreen title="Add WhatsApp Numbers" form={form} hasHeaderSave={false}>
      <Text style={styles.text}>Enter a new WhatsApp number.</Text>
      <FormPhoneInputComponent name="phone" label="WhatsApp number" />
    </FormScreen>
  );
}

const styles = StyleSheet.create({ text: { color: Colors.textGrey } });
