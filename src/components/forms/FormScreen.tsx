import { StyleSheet } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Header, type HeaderProps } from '@/components/headers/Header';
import { Screen } from '@/components/headers/Screen';
import type { HeaderAction } from '@/components/headers/types';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import { FormBody, type FormBodyProps } from './FormBody';

interface FormScreenProps<Values extends object> extends Omit<FormBodyProps<Values>, 'footerStyle'>, Pick<HeaderProps, 'left' | 'handleLeftPress'> {
  /** Without one the header blends with the page, which then brings a title of its own. */
  title?: string;
  /** Of the button at the bottom. */
  saveTitle?: string;
  hasHeaderSave?: boolean;
  /** In the header, in place of its "Save". It can be pressed while the form is saved, too. */
  headerAction?: HeaderAction;
  /** Without the tinted header: for a form among the steps of a guided set-up. */
  isPlain?: boolean;
  /** While something is missing that the form's own rules don't know of. */
  isSaveDisabled?: boolean;
}

/**
 * The page of a form: a header with "Save", the fields and the button that stays above the keyboard.
 *
 *     <FormScreen title="Edit Tax" form={form}><FormInput name="title" label="Title" /></FormScreen>
 *
 * Its fields are locked while it is saved. After a save that was stopped it scrolls to the first field that says why. A `footer` takes the
 * place of the button at the bottom: for one that has rules of its own, or asks first; null is for one that stands among the fields.
 */
export function FormScreen<Values extends object>({
  title,
  left = true,
  handleLeftPress,
  form,
  saveTitle = 'Save',
  hasHeaderSave = true,
  headerAction,
  isPlain = !title,
  isSaveDisabled = false,
  footer = <PrimaryButton title={saveTitle} handlePress={form.submit} loading={form.isLocked} disabled={isSaveDisabled} />,
  ...body
}: FormScreenProps<Values>) {
  const isDisabled = form.isLocked || isSaveDisabled;
  return (
    <Screen style={isPlain && styles.plain}>
      <Header
        title={title}
        containerStyle={isPlain && styles.plain}
        left={left}
        right
        handleLeftPress={handleLeftPress}
        rightComponents={headerAction && [headerAction]}
        rightComponent={hasHeaderSave ? <Text style={styles.save}>Save</Text> : undefined}
        handleRightPress={form.submit}
        isRightDisabled={isDisabled && !headerAction}
      />
      <FormBody {...body} form={form} footer={footer} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  plain: { backgroundColor: Colors.white },
  save: { ...Typography.bodyBigMedium, color: Colors.primary },
});
