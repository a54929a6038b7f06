import { useImperativeHandle, useState, type Ref } from 'react';
import { OptionList, type Option } from '@/components/overlays/OptionList';
import { Colors } from '@/theme';
import { bound } from './bound';
import { ChoiceField, type ChoiceFieldSettings } from './ChoiceField';
import type { Focusable, FormControlProps } from './types';

type SelectValue = string | number | boolean;

export interface SelectOption<Value extends SelectValue = SelectValue> {
  label: string;
  value: Value;
}

/** The empty text is what the first, empty entry reports. */
export interface SelectInputProps<Value extends SelectValue = SelectValue>
  extends ChoiceFieldSettings, Pick<FormControlProps<Value | '' | null, Value | ''>, 'value' | 'handleValueChange' | 'setFieldValue' | 'setFieldTouched'> {
  ref?: Ref<Focusable & { blur: () => void }>;
  options?: readonly SelectOption<Value>[] | null;
  /** Offers a first entry that empties the field. */
  hasPlaceholder?: boolean;
  handleSelect?: (value: Value | '') => void;
}

const nothing = () => {};

/** A value that the list doesn't know, such as a deleted collection, shows as it is and stays. */
function read(value: SelectValue | null | undefined, options: readonly SelectOption[]) {
  const chosen = options.find((option) => option.value === value);
  const isUnknown = Boolean(value) && !chosen;
  const isEmpty = value === undefined || value === null || value === '';
  if (isUnknown && typeof value === 'string') return { isUnknown, text: value.charAt(0).toUpperCase() + value.slice(1) };
  return { isUnknown, text: isEmpty ? '' : (chosen?.label ?? '') };
}

/** A field with a list to choose from, driven by its caller. */
export function SelectInputComponent<Value extends SelectValue = SelectValue>({
  ref,
  options: given,
  hasPlaceholder = true,
  value,
  disabled = false,
  handleSelect,
  handleValueChange,
  setFieldTouched,
  setFieldValue,
  ...settings
}: SelectInputProps<Value>) {
  const [isOpen, setOpen] = useState(false);
  // The focus may pass through; the list opens only by a press.
  useImperativeHandle(ref, () => ({ focus: nothing, blur: nothing }), []);
  const options = given ?? [];
  const { text, isUnknown } = read(value, options);
  const title = settings.label ?? settings.placeholder ?? '';
  const entries: Option<Value | ''>[] = hasPlaceholder ? [{ label: title, value: '', color: Colors.textGrey }, ...options] : [...options];
  const select = (picked: Value | '') => {
    setOpen(false);
    handleSelect?.(picked);
    handleValueChange?.(picked);
    setFieldTouched?.();
    setFieldValue?.(picked);
  };
  return (
    <ChoiceField {...settings} opens="listbox" text={text} isOpen={isOpen} disabled={disabled || isUnknown} handlePress={() => setOpen(true)}>
      <OptionList
        isVisible={isOpen}
        title={title}
        hasTitle={!hasPlaceholder}
        options={entries}
        value={value || value === 0 ? value : null}
        handleSelect={select}
        handleDismiss={() => setOpen(false)}
      />
    </ChoiceField>
  );
}

/** The option picker bound to the field `name` of its form; outside a form its caller drives it. */
export const SelectInput = bound(SelectInputComponent, { isChained: true });
