import { FormInputComponent } from '@/components/forms/FormInput';

interface TitleFieldProps {
  value: string;
  handleChange: (title: string) => void;
  handleLeaving?: () => void;
  disabled: boolean;
}

export const TitleField = ({ value, handleChange, handleLeaving, disabled }: TitleFieldProps) => (
  <FormInputComponent
    inputType="textUsername"
    value={value}
    handleValueChange={handleChange}
    textInputProps={{ label: 'Collection Title', onBlur: handleLeaving, disabled }}
  />
);
