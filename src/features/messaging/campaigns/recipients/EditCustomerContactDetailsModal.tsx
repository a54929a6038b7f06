/*
 * Corrects one contact of one customer in a sheet: the email address or the phone number,
 * whichever the channel needs. The customer is the subject of the sheet; the form is filled from
 * it, checked by the schema for that contact and sent with changeCustomer. After a success the
 * saved customer is refreshed, and the work that was begun with the sending closes the sheet.
 * Failures go through tellFailure first.
 */
import { useRef } from 'react';
import { FormikProvider } from 'formik';
import { StyleSheet } from 'react-native';
import { object, string } from 'yup';
import { FormInput } from '@/components/forms/FormInput';
import { useRecordForm } from '@/components/forms/useRecordForm';
import { BottomModal } from '@/components/overlays/BottomModal';
import type { SheetFor, SheetWork } from '@/components/overlays/useSheetFor';
import { Text } from '@/components/text/Text';
import { changeCustomer, customerSubject, refreshSavedCustomer } from '@/features/customers/public';
import type { CustomerRecord } from '@/features/customers/types';
import { banners, showAlert } from '@/services/feedback';
import type { Problem } from '@/services/rest';
import { Colors, Typography } from '@/theme';
import { hasSucceeded, textOf } from '@/utils/answer';
import type { Channel } from '../../logic/campaignForm';
import { channels } from '../../logic/recipients';

const messages = { email: 'Please enter a valid email address', phone: 'Please enter a valid phone number' };
/**
 * Keyed by contact, like the messages, so that channels[mode].contact finds the right one. The
 * text is trimmed before it is checked. A phone number needs 11 characters, which need not be
 * digits: ten digits fail, while a plus sign and ten digits pass.
 */
const schemas = {
  email: object({ email: string().trim().required(messages.email).email(messages.email) }),
  phone: object({ phone: string().trim().required(messages.phone).min(11, messages.phone) }),
};

/**
 * Gives true when it has told the merchant of the failure. It gives false, and shows nothing, for
 * the kinds 'told' and 'aborted' and for problems that belong to fields. Of the rest, 'undone'
 * gets a banner, and others get an alert with the problem's own text if there is one.
 */
function tellFailure({ kind, text, fields }: Problem): boolean {
  if (kind === 'told' || kind === 'aborted' || Object.keys(fields).length > 0) return false;
  if (kind === 'undone') {
    banners.add({ type: 'danger', icon: 'danger', message: 'Action Failed', description: 'Updating customer failed. Please try again', duration: 5000 });
  } else showAlert(text ? { title: 'An error occured', desc: text } : { title: 'Oops...', desc: 'An unexpected error occured' });
  return true;
}

/** Corrects the address or number by which a campaign could not reach a customer. */
export function EditCustomerContactDetailsModal({ sheet, mode }: { sheet: SheetFor<CustomerRecord>; mode: Channel }) {
  const { contact } = channels[mode];
  const id = sheet.subject?.id;
  // Carries the work from send to handleDone. A ref does for that, since nothing on the screen
  // depends on it.
  const saving = useRef<SheetWork>(undefined);
  const form = useRecordForm<{ email?: string; phone?: string }, CustomerRecord, Awaited<ReturnType<typeof changeCustomer>>>({
    record: sheet.subject,
    subject: sheet.subject && customerSubject(sheet.subject),
    // The form holds just the contact of the channel. For a channel that needs the phone number it
    // is { phone: ... }, so the address is neither checked nor sent.
    valuesOf: (customer) => ({ [contact]: textOf(customer?.[contact]) }),
    schema: schemas[contact],
    send: (values) => {
      saving.current = sheet.begin();
      // Trimmed here as well, because the trim in the schema works on the value that yup checks
      // and not on what was typed. The exclamation marks rely on a customer being in the sheet and
      // on the schema having required the contact.
      return changeCustomer(id!, { [contact]: values[contact]!.trim() });
    },
    isDone: hasSucceeded,
    // The id goes along because the answer may lack the customer.
    handleDone: (answer) => {
      refreshSavedCustomer(id, answer?.customer);
      saving.current?.close();
    },
    staysOpen: true,
    handleProblem: tellFailure,
    reload: () => refreshSavedCustomer(id),
    savesUnchanged: true,
    losesChanges: true,
  });
  // Throws away what was typed once the sheet is closed, so that it doesn't stand there at the
  // next opening.
  const forget = () => {
    sheet.handleModalClose();
    form.resetForm();
  };
  return (
    <BottomModal
      ref={sheet.ref}
      title="Edit Information"
      hasAutoHeight
      primaryButtonTitle="Save Changes"
      handlePrimaryButtonPress={form.submit}
      loading={form.isLocked}
      handleModalClosing={sheet.handleModalClosing}
      handleModalClose={forget}
    >
      <Text style={styles.text}>Update customer’s information to be able to send campaign message</Text>
      <FormikProvider value={form}>
        {mode === 'email' ? (
          <FormInput name="email" label="Email Address" inputType="email" maxLength={255} />
        ) : (
          <FormInput name="phone" label="Phone Number" inputType="phone" maxLength={255} />
        )}
      </FormikProvider>
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  text: { ...Typography.bodyMedium, color: Colors.textGrey, marginBottom: 12 },
});
