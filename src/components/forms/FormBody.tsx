import type { ReactNode } from 'react';
import { FormikProvider } from 'formik';
import { KeyboardAvoidingView, ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { BottomActions } from '@/components/buttons/BottomActions';
import { PullToRefresh } from '@/components/display/PullToRefresh';
import { besideKeyboard } from '@/platform/keyboard';
import { Layout } from '@/theme';
import { useScrollToWrongField, WrongFieldSearch } from './firstWrongField';
import { FormWrapper } from './FormWrapper';
import type { RecordForm } from './useRecordForm';

export interface FormBodyProps<Values extends object> {
  /** Of `useRecordForm`. */
  form: RecordForm<Values>;
  /** The buttons, in a bar that stays above the keyboard; without any there is no bar. */
  footer?: ReactNode;
  footerStyle?: StyleProp<ViewStyle>;
  /** Loads the record again when the fields are pulled down. */
  refresh?: () => void;
  /** Of the fields' box. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * The fields of a form and its buttons, below whatever header their screen has: for a step that shares its page with others. Every other form
 * takes `FormScreen`. After a save that was stopped it scrolls to the first field that says why.
 */
export function FormBody<Values extends object>({ form, footer, footerStyle, refresh, style, children }: FormBodyProps<Values>) {
  const { search, scroller, scrolling, content } = useScrollToWrongField(form.stop);
  return (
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
        {footer ? <BottomActions mainContainerStyle={footerStyle}>{footer}</BottomActions> : null}
      </KeyboardAvoidingView>
    </FormikProvider>
  );
}

const styles = StyleSheet.create({ fields: { padding: 16, gap: 12 } });
