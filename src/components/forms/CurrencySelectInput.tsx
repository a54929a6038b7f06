import type { ComponentProps } from 'react';
import { getCurrenciesForSelect } from '@/utils/lookups';
import { SelectInput } from './SelectInput';

/** `currencies` is what older callers pass; the list is always the app's own. */
type CurrencySelectInputProps = Omit<ComponentProps<typeof SelectInput>, 'options'> & { currencies?: unknown };

export function CurrencySelectInput({ name = 'currency', label = 'Select Currency*', ...props }: CurrencySelectInputProps) {
  return <SelectInput {...props} name={name} label={label} options={getCurrenciesForSelect()} />;
}
