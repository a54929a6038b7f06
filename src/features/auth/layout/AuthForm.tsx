import type { ReactNode } from 'react';
import { FormikProvider } from 'formik';
import { StyleSheet } from 'react-native';
import { FormWrapper } from '@/components/forms/FormWrapper';
import type { RecordForm } from '@/components/forms/useRecordForm';

/** For `useRecordForm`: what was typed here is no record that could have changes. */
export const noRecord = { savesUnchanged: true, staysOpen: true, losesChanges: true } as const;

const untouched = {};

/**
 * The fields of a form that speaks up only once it was sent: whoever passes over a field on the way to a link below is not stopped by a
 * message. From then on each change is judged at once.
 */
export const AuthForm = <Values extends object>({ form, children }: { form: RecordForm<Values>; children: ReactNode }) => (
  <FormikProvider value={{ ...form, touched: untouched }}>
    <FormWrapper style={styles.fields}>{children}</FormWrapper>
  </FormikProvider>
);

const styles = StyleSheet.create({ fields: { gap: 16 } });
