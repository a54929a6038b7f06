/*
 * Collects the phone numbers and the links to the shop's social pages as the third step. `Fields`
 * is a component of its own because `useFormikContext` works only below the form that `GMBStep`
 * sets up. The links are read from that form and written back to it, while the phone input keeps
 * its own numbers and only reports them.
 */
import { useFormikContext } from 'formik';
import { SalesChannelLogo } from '@/assets/pictures/salesChannels';
import { Icon } from '@/components/icons/Icon';
import { Colors } from '@/theme';
import { GMBCustomInput } from './GMBCustomInput';
import { GMBCustomPhoneInput } from './GMBCustomPhoneInput';
import { GMBStep } from './GMBStep';

const links = [
  { name: 'instagram', placeholder: 'Enter Instagram Link' },
  { name: 'whatsapp', placeholder: 'Enter Whatsapp Link' },
  { name: 'facebook', placeholder: 'Enter Facebook Link' },
  { name: 'twitter', placeholder: 'Enter Twitter Link' },
] as const;
/**
 * Each name in `links` needs a key here, so that its input starts with a text and not with
 * undefined.
 */
const nothing = { phone_number: '', instagram: '', whatsapp: '', facebook: '', twitter: '' };
/**
 * The phone number begins as a text and turns into a list once there is a second one: '' becomes
 * ['', '0803'].
 */
type Values = Omit<typeof nothing, 'phone_number'> & { phone_number: string | string[] };

function Fields() {
  const { values, setFieldValue } = useFormikContext<Values>();
  return (
    <>
      <GMBCustomPhoneInput
        addMore
        active
        onChange={(numbers) => {
          void setFieldValue('phone_number', numbers);
        }}
      />
      {links.map(({ name, placeholder }) => (
        <GMBCustomInput
          key={name}
          left={<SalesChannelLogo origin={name} size={24} />}
          right={<Icon name="link" size={18} color={Colors.grey1} />}
          value={values[name]}
          onChangeText={(text) => {
            void setFieldValue(name, text);
          }}
          placeholder={placeholder}
        />
      ))}
    </>
  );
}

export default function GMBContactInformation() {
  return (
    <GMBStep number={3} icon="phone" title="Contact Information" text="How customers reach you." initialValues={nothing} next="GMB_STORE_IMAGES">
      <Fields />
    </GMBStep>
  );
}
