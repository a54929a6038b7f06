import { FormInputComponent } from '@/components/forms/FormInput';

interface TitleFieldProps {
  value: string;
  handleChange: (title: string) => void;
  disabled: boolean;
}

export const TitleField = ({ value, handleChange, disabled }: TitleFieldProps) => (
  <FormInputComponent inputType="textUsername" value={value} handleValueChange={handleChange} textInputProps={{ label: 'Collection Title', disabled }} />
);
