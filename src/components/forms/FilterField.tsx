import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { DateTimeInputComponent, type DateTimeInputProps } from './DateTimeInput';
import { FormInputComponent, type FormInputProps } from './FormInput';
import { SelectInputComponent, type SelectInputProps } from './SelectInput';

export type FilterValue = string | number | boolean | Date | null;
export type FilterValues = Record<string, FilterValue | undefined>;

interface FieldBase {
  /** The key of the filter among the values. */
  name: string;
  /** Two fields of half the width share a row. */
  width?: 'half' | 'full';
}

/** One filter of the sheet. "minmax" is one end of a range, "idInArrayList" a choice that the list applies in its own way. */
export type FilterFieldSpec = FieldBase &
  (
    | { type: 'text' | 'minmax'; props?: FormInputProps }
    | { type: 'select' | 'idInArrayList'; props?: SelectInputProps }
    | { type: 'date'; props?: DateTimeInputProps }
  );

interface FilterFieldProps {
  field: FilterFieldSpec;
  value: FilterValue | undefined;
  handleChange: (name: string, value: FilterValue) => void;
}

/** Typing in one field redraws it alone. */
export const FilterField = memo(({ field, value, handleChange }: FilterFieldProps) => {
  const own = {
    containerStyle: [styles.field, field.width === 'half' && styles.half],
    handleValueChange: (next: FilterValue) => handleChange(field.name, next),
  };
  switch (field.type) {
    case 'text':
    case 'minmax':
      return <FormInputComponent forceNumber={field.type === 'minmax'} {...field.props} {...own} value={value as string | number | null} />;
    case 'select':
    case 'idInArrayList':
      return <SelectInputComponent {...field.props} {...own} value={value as string | number | null} />;
    case 'date':
      return <DateTimeInputComponent {...field.props} {...own} value={value as Date | string | null} />;
    default:
      return null;
  }
});

const styles = StyleSheet.create({ field: { width: '100%', marginBottom: 20 }, half: { width: '49%' } });
