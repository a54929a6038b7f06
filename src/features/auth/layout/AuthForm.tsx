import { useState, type ReactNode } from 'react';
import { Formik } from 'formik';
import { StyleSheet } from 'react-native';
import type { ObjectSchema } from 'yup';
import { FormWrapper } from '@/components/forms/FormWrapper';
import { banners } from '@/services/feedback';

interface AuthFormProps<Values extends object> {
  initialValues: Values;
  validationSchema: ObjectSchema<Values>;
  /** Gets the values as the schema reads them. The form stays busy until its work is done. */
  onSubmit: (values: Values) => Promise<void> | void;
  /** `submit` is for the button, and for the keyboard's action key in the last field. */
  children: (form: { isSubmitting: boolean; submit: () => Promise<void> }) => ReactNode;
}

/**
 * A form that speaks up only once it was sent: whoever passes over a field on the way to a link below is not stopped by a
 * message. From then on each change is judged at once.
 */
export function AuthForm<Values extends object>({ initialValues, validationSchema, onSubmit, children }: AuthFormProps<Values>) {
  const [wasSent, setSent] = useState(false);
  return (
    <Formik
      initialValues={initialValues}
      validationSchema={validationSchema}
      validateOnBlur={false}
      validateOnChange={wasSent}
      onSubmit={(values) => onSubmit(validationSchema.cast(values) as Values)}
    >
      {({ isSubmitting, submitForm }) => (
        <FormWrapper style={styles.fields}>
          {children({
            isSubmitting,
            submit: () => {
              setSent(true);
              // Why the last try was refused must not stand above the success of this one.
              banners.clear();
              return submitForm();
            },
          })}
        </FormWrapper>
      )}
    </Formik>
  );
}

const styles = StyleSheet.create({ fields: { gap: 16 } });
