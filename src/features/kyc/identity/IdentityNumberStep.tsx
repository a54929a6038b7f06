/*
 * Shows the form for one identity number and the result of its check. `kind` picks an entry of
 * `identityNumbers`, which supplies the texts, the schema, the request and the analytics events.
 * `useVerificationForm` takes these and returns the form for the fields and the result for the
 * status modal. The parent adds only what is said and done on success, so both numbers run through
 * the same steps.
 */
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { FormBody } from '@/components/forms/FormBody';
import { FormInput } from '@/components/forms/FormInput';
import { Text } from '@/components/text/Text';
import { TextLink } from '@/components/text/TextLink';
import { reloadAccount } from '@/features/settings/public';
import { goBack, resetToMainTabs } from '@/navigation/core/navigate';
import { Colors, Typography } from '@/theme';
import { StepTitle } from '../status/StepTitle';
import { useVerificationForm } from '../status/useVerificationForm';
import { VerificationStatusModal, type VerificationStatusModalProps } from '../status/VerificationStatusModal';
import { identityNumbers } from './numbers';

/**
 * Taken from the modal's own props, because these are passed on to it unchanged.
 */
type Success = Pick<VerificationStatusModalProps, 'successMessageTitle' | 'successMessageDescription' | 'successPrimaryBtnTitle' | 'handleSuccessBtnPress'>;

/**
 * One object for the life of the module, so every call of `valuesOf` gives the same reference and
 * not a new empty value.
 */
const noNumber = { number: '' };

/** Asks for one of the owner's two numbers and has it checked. */
export function IdentityNumberStep({ kind, handleVerified, ...success }: Success & { kind: keyof typeof identityNumbers; handleVerified?: () => void }) {
  const { title, subtitle, code, help, label, schema, verify, failure, events } = identityNumbers[kind];
  const { form, result } = useVerificationForm({
    name: title,
    valuesOf: () => noNumber,
    schema,
    // Unwraps the form's values, since `verify` takes the bare digits.
    send: ({ number }) => verify(number),
    failure,
    events,
    handleVerified,
    reload: reloadAccount,
  });
  // One flag drives the whole footer: while the form is locked the button reads "Verifying" and
  // Cancel is disabled, so the link can't take the owner away during the check. Otherwise the
  // button is disabled only for an empty number; a number of five digits can be submitted and is
  // left to the schema to refuse.
  const isSending = form.isLocked;
  return (
    <>
      <FormBody
        form={form}
        style={styles.fields}
        footerStyle={styles.footer}
        footer={
          <>
            <PrimaryButton title={isSending ? 'Verifying' : 'Verify'} handlePress={form.submit} loading={isSending} disabled={form.values.number === ''} />
            <TextLink linkText="Cancel" handleLinkPress={() => goBack(resetToMainTabs)} disabled={isSending} linkStyle={styles.cancel} />
          </>
        }
      >
        <StepTitle title={title} text={subtitle} />
        <View style={styles.help}>
          <Text style={styles.helpText}>
            Dial <Text style={styles.code}>{code}</Text> {help}
          </Text>
        </View>
        <FormInput name="number" label={label} inputType="secretNumber" maxLength={11} />
      </FormBody>
      <VerificationStatusModal {...success} {...result} />
    </>
  );
}

const styles = StyleSheet.create({
  fields: { paddingTop: 50, gap: 20 },
  help: { padding: 12, borderRadius: 6, backgroundColor: Colors.greyLight },
  helpText: { ...Typography.bodySmall, textAlign: 'center' },
  code: { ...Typography.bodySmallSemiBold, color: Colors.primary },
  footer: { flexDirection: 'column', gap: 16 },
  cancel: { color: Colors.textGrey },
});
