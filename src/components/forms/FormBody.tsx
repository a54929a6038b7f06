import type { ReactNode } from 'react';
import { FormikProvider } from 'formik';
import { KeyboardAvoidingView, ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { BottomActions } from '@/components/buttons/BottomActions';
import { PullToRefresh } from '@/components/display/PullToRefresh';
import { besideKeyboard } from '@/platform/keyboard';
import { Layout } from '@/theme';
import { useIsDrawn } from '@/utils/hooks';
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
  /** Of the page behind them, where it isn't white. */
  pageStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** They fill the upper half of a phone's screen, or more. */
const FIRST_PARTS = 3;

/** The form's first parts show at once, and those below them right after: a form drawn as a whole shows later. */
function useParts(children: ReactNode): ReactNode {
  const isWhole = useIsDrawn();
  return isWhole || !Array.isArray(children) ? children : children.map((part: ReactNode, index) => (index < FIRST_PARTS ? part : null));
}

/**
 * The fields of a form and its buttons, below whatever header their screen has: for a step that shares its page with others. Every other form
 * takes `FormScreen`. After a save that was stopped it scrolls to the first field that says why.
 */
export function FormBody<Values extends object>({ form, footer, footerStyle, refresh, style, pageStyle, children }: FormBodyProps<Values>) {
  const { search, scroller, scrolling, content } = useScrollToWrongField(form.stop);
  const parts = useParts(children);
  return (
    <FormikProvider value={form}>
      <KeyboardAvoidingView behavior="padding" style={Layout.screen}>
        <ScrollView
          ref={scroller}
          {...scrolling}
          {...besideKeyboard}
          refreshControl={refresh && <PullToRefresh refreshing={false} onRefresh={refresh} />}
          style={[Layout.screen, pageStyle]}
        >
          <View ref={content}>
            <WrongFieldSearch value={search}>
              <FormWrapper style={[styles.fields, style]}>{parts}</FormWrapper>
            </WrongFieldSearch>
          </View>
        </ScrollView>
        {footer ? <BottomActions mainContainerStyle={footerStyle}>{footer}</BottomActions> : null}
      </KeyboardAvoidingView>
    </FormikProvider>
  );
}

const styles = StyleSheet.create({ fields: { padding: 16, gap: 12 } });
