import type { ReactNode } from 'react';
import { FormikProvider } from 'formik';
import { KeyboardAvoidingView, ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { BottomActions } from '@/components/buttons/BottomActions';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { PullToRefresh } from '@/components/display/PullToRefresh';
import { Header } from '@/components/headers/Header';
import { Screen } from '@/components/headers/Screen';
import type { HeaderAction } from '@/components/headers/types';
import { Text } from '@/components/text/Text';
import { besideKeyboard } from '@/platform/keyboard';
import { Colors, Layout, Typography } from '@/theme';
import { useScrollToWrongField, WrongFieldSearch } from './firstWrongField';
import { FormWrapper } from './FormWrapper';
import type { RecordForm } from './useRecordForm';

interface FormScreenProps<Values extends object> {
  /** Without one the header blends with the page, which then brings a title of its own. */
  title?: string;
  /** Of `useRecordForm`. */
  form: RecordForm<Values>;
  /** Of the button at the bottom. */
  saveTitle?: string;
  hasHeaderSave?: boolean;
  /** In the header, in place of its "Save". It can be pressed while the form is saved, too. */
  headerAction?: HeaderAction;
  /** Without the tinted header: for a form among the steps of a guided set-up. */
  isPlain?: boolean;
  /** While something is missing that the form's own rules don't know. */
  isSaveDisabled?: boolean;
  /** In place of the button at the bottom: for one that has rules of its own, or asks first. */
  footer?: ReactNode;
  /** Loads the record again when the fields are pulled down. */
  refresh?: () => void;
  /** Of the fields' box. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * The page of a form: a header with "Save", the fields and the button that stays above the keyboard.
 *
 *     <FormScreen title="Edit Tax" form={form}><FormInput name="title" label="Title" /></FormScreen>
 *
 * Its fields are locked while it is saved. After a save that was stopped it scrolls to the first field that says why.
 */
export function FormScreen<Values extends object>({
  title, form, saveTitle = 'Save', hasHeaderSave = true, headerAction, isPlain = !title, isSaveDisabled = false, footer, refresh, style, children,
}: FormScreenProps<Values>) {
  const { search, scroller, scrolling, content } = useScrollToWrongField(form.stop);
  const isDisabled = form.isLocked || isSaveDisabled;
  return (
    <Screen style={isPlain && styles.plain}>
      <Header
        title={title}
        containerStyle={isPlain && styles.plain}
        left
        rightComponents={headerAction && [headerAction]}
        rightComponent={hasHeaderSave ? <Text style={styles.save}>Save</Text> : undefined}
        handleRightPress={form.submit}
        isRightDisabled={isDisabled && !headerAction}
      />
      <FormikProvider value={form}>
        <KeyboardAvoidingView behavior="padding" style={Layout.screen}>
          <ScrollView
            ref={scroller}
            {...scrolling}
            {...besideKeyboard}
            refreshControl={refresh && <PullToRefresh refreshing={false} onRefresh={refresh} />}
            style={Layout.screen}
          >
            <View ref={content}>
              <WrongFieldSearch value={search}><FormWrapper style={[styles.fields, style]}>{children}</FormWrapper></WrongFieldSearch>
            </View>
          </ScrollView>
          <BottomActions>
            {footer ?? <PrimaryButton title={saveTitle} handlePress={form.submit} loading={form.isLocked} disabled={isSaveDisabled} />}
          </BottomActions>
        </KeyboardAvoidingView>
      </FormikProvider>
    </Screen>
  );
}

const styles = StyleSheet.create({
  plain: { backgroundColor: Colors.white },
  save: { ...Typography.bodyBigMedium, color: Colors.primary },
  fields: { padding: 16, gap: 12 },
});
