import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { FormInputComponent } from '@/components/forms/FormInput';
import { Text } from '@/components/text/Text';
import type { Examples } from './examples';

const long = 'A text that is far too long for the width of a phone, with more after it';
const Page = ({ children }: { children: ReactNode }) => <ScrollView contentContainerStyle={{ padding: 16, gap: 16 }}>{children}</ScrollView>;

export const examples: Examples = {
  FormInput: {
    states: (log) => (
      <Page>
        <FormInputComponent textInputProps={{ label: 'Empty' }} handleValueChange={log('handleValueChange')} />
        <FormInputComponent textInputProps={{ label: 'Required', placeholder: 'A placeholder' }} required />
        <FormInputComponent textInputProps={{ label: 'Business name' }} value="Ada Stores" />
        <FormInputComponent textInputProps={{ label: long }} value={long} />
        <FormInputComponent textInputProps={{ label: 'Email' }} value="ada@" touched error="Enter a valid email address" />
        <FormInputComponent textInputProps={{ label: 'Disabled', disabled: true }} value="Cannot be changed" />
        <FormInputComponent textInputProps={{ label: 'Disabled and empty', disabled: true }} />
        <FormInputComponent textInputProps={{ placeholder: 'Without a label' }} />
        <FormInputComponent textInputProps={{ label: 'Details', multiline: true }} value={`${long}\n${long}`} />
        <FormInputComponent textInputProps={{ label: 'Details, empty', multiline: true }} />
      </Page>
    ),
    ends: (log) => (
      <Page>
        <FormInputComponent inputType="password" textInputProps={{ label: 'Password' }} value="" />
        <FormInputComponent inputType="password" textInputProps={{ label: 'Password' }} value="secret text" />
        <FormInputComponent leftTextAffix="₦" textInputProps={{ label: 'Price' }} value={1500} />
        <FormInputComponent leftTextAffix="₦" textInputProps={{ label: 'Price' }} />
        <FormInputComponent rightTextAffix=".example.com" textInputProps={{ label: 'Store address' }} value={long} />
        <FormInputComponent rightTextAffix="Generate code" rightTextAffixAction={log('rightTextAffixAction')} textInputProps={{ label: 'Coupon Code' }} />
        <FormInputComponent leftIcon="search" rightIcon="copy" onRightIconPress={log('onRightIconPress')} textInputProps={{ label: 'Link' }} value={long} />
        <FormInputComponent leftIcon="search" textInputProps={{ label: 'Link' }} />
        <FormInputComponent hasCustomRightComponent rightComponent={<Text>12/20</Text>} textInputProps={{ label: 'Title' }} value="Twelve signs" />
        <FormInputComponent textInputProps={{ label: 'With a footer' }} footerComponent={<Text>Something to know</Text>} hasCustomError customError="This name is taken" />
      </Page>
    ),
  },
};
