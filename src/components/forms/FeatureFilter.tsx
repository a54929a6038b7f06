/*
 * Edits a draft of filter values in a sheet and hands it to the caller as one whole set. Opening
 * through the ref copies `filters` into the draft, each field then replaces its own key in it, and
 * either button reports a set and closes the sheet. A change of `filters` while the sheet is open
 * doesn't reach the fields until the next opening.
 */
import { useCallback, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { ScrollView, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BottomActions } from '@/components/buttons/BottomActions';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { usePressOnce } from '@/components/buttons/usePressOnce';
import { Sheet, type SheetRef } from '@/components/overlays/Sheet';
import { SheetActionHeader } from '@/components/overlays/SheetActionHeader';
import { besideKeyboard } from '@/platform/keyboard';
import { Colors, Shadows } from '@/theme';
import { AlikeLabels } from './FieldFrame';
import { FilterField, type FilterFieldSpec, type FilterValue, type FilterValues } from './FilterField';

export type { FilterFieldSpec, FilterValues };

interface FeatureFilterProps {
  ref?: Ref<SheetRef>;
  filters?: FilterValues | null;
  /**
   * With null or nothing the sheet has no fields, but its buttons still work.
   */
  filterFields?: readonly FilterFieldSpec[] | null;
  /** Gets the whole new set of values; an empty one when the filters were cleared. */
  handleApplyFilters: (filters: FilterValues) => void;
  footerStyle?: StyleProp<ViewStyle>;
}

/** The sheet that narrows a list. It knows nothing of what its filters mean. */
export function FeatureFilter({ ref, filters, filterFields, handleApplyFilters, footerStyle }: FeatureFilterProps) {
  const sheet = useRef<SheetRef>(null);
  const [values, setValues] = useState<FilterValues>({});
  // An inset of 34 leaves 34 below the buttons, an inset of 0 leaves 30.
  const { bottom } = useSafeAreaInsets();
  useImperativeHandle(
    ref,
    () => ({
      open: () => {
        // What was edited and not applied is gone.
        setValues(filters ?? {});
        sheet.current?.open();
      },
      close: () => sheet.current?.close(),
      dismiss: () => sheet.current?.dismiss(),
    }),
    [filters],
  );

  // Builds on the latest draft, so it needs no dependencies: { a: 1 } changed at b to 2 becomes {
  // a: 1, b: 2 }. Its identity must stay the same, or the memo of `FilterField` would redraw every
  // field at each key typed.
  const change = useCallback((name: string, value: FilterValue) => setValues((before) => ({ ...before, [name]: value })), []);
  // Clear passes {} here and leaves the draft alone, since the next opening refills it from
  // `filters`.
  const report = (next: FilterValues) => {
    handleApplyFilters(next);
    sheet.current?.close();
  };
  const apply = usePressOnce(() => report(values));

  const header = (close: () => void) => <SheetActionHeader title="Filters" actionTitle="Apply" handleAction={apply} handleClose={close} />;
  return (
    <Sheet ref={sheet} label="Filters" header={header} style={styles.sheet}>
      <ScrollView style={styles.body} contentContainerStyle={styles.fields} showsVerticalScrollIndicator={false} {...besideKeyboard}>
        <AlikeLabels>
          {filterFields?.map((field) => (
            <FilterField key={field.name} field={field} value={values[field.name]} handleChange={change} />
          ))}
        </AlikeLabels>
      </ScrollView>
      <BottomActions containerStyle={[{ paddingBottom: Math.max(bottom, BELOW) }, footerStyle]}>
        <PrimaryButton title="Clear" color={Colors.redDark} containerStyle={[styles.button, styles.clear]} handlePress={() => report({})} />
        <PrimaryButton title="Apply" containerStyle={styles.button} handlePress={apply} />
      </BottomActions>
    </Sheet>
  );
}

/** Free below the buttons, and more where the phone's own bar is higher. */
const BELOW = 30;
/**
 * The body is as high as its fields and shrinks to scroll when the sheet has less room, which
 * keeps the buttons in view.
 */
const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: 12, borderTopRightRadius: 12 },
  body: { flexGrow: 0, flexShrink: 1 },
  fields: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', padding: 16 },
  button: { width: '49%' },
  clear: { boxShadow: Shadows.dangerButton },
});
