import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Divider } from '@/components/display/Divider';
import { FormInput } from '@/components/forms/FormInput';
import { FormScreen } from '@/components/forms/FormScreen';
import { SelectInput } from '@/components/forms/SelectInput';
import { Text } from '@/components/text/Text';
import { resetToMainTabs } from '@/navigation/core/navigate';
import { useParams } from '@/navigation/core/useParams';
import { openInApp } from '@/platform/browser';
import { env } from '@/platform/env';
import { Colors, Typography } from '@/theme';
import type { Channel } from '../../logic/campaignForm';
import { Notice } from '../Notice';
import { BannerField } from './BannerField';
import { EmailContent, SmsContent } from './ContentField';
import { PreviewCampaignModal } from './PreviewCampaignModal';
import { CustomersField, GroupsField } from './RecipientFields';
import { useCampaignForm } from './useCampaignForm';

const channels: { label: string; value: Channel }[] = [
  { label: 'Email', value: 'email' },
  { label: 'SMS', value: 'sms' },
];
const openGuide = () => {
  void openInApp(`${env.WEBSITE_URL}/blog/sending-bulk-sms-to-your-customers-is-now-better-on-zavlo`);
};

/** Writes an SMS or an e-mail to many customers at once. */
export default function Campaign() {
  const { isFirstSignIn } = useParams('CAMPAIGN');
  // A link can only bring a text.
  const isFirst = String(isFirstSignIn) === 'true';
  const { form, preview, lacksCustomers, clearLack } = useCampaignForm(isFirst);
  const [isBannerBusy, setBannerBusy] = useState(false);
  const { type, customers, groups, banner } = form.values;
  const isEmail = type === 'email';
  const set =
    <Name extends keyof typeof form.values>(name: Name) =>
    (value: (typeof form.values)[Name]) => {
      clearLack();
      void form.setFieldValue(name, value);
    };

  return (
    <>
      <FormScreen
        title="Create new campaign"
        left={isFirstSignIn === undefined || isFirst}
        handleLeftPress={isFirst ? () => resetToMainTabs() : undefined}
        form={form}
        hasHeaderSave={false}
        saveTitle="Preview & Send Campaign"
        isSaveDisabled={isBannerBusy}
      >
        {isEmail ? null : (
          <Notice>
            For better sms deliverability, it is recommended you send your sms campaigns within the hours of 8:00am - 8:00pm.{' '}
            <Text role="link" onPress={openGuide} style={styles.link}>
              Learn More
            </Text>
          </Notice>
        )}
        <SelectInput
          name="type"
          label="Select Messaging channel"
          options={channels}
          hasPlaceholder={false}
          handleSelect={(channel) => {
            if (channel !== type) void form.setFieldValue('customers', []);
          }}
        />
        <CustomersField channel={type} customers={customers} isMissing={lacksCustomers} disabled={form.isLocked} choose={set('customers')} />
        <GroupsField channel={type} count={groups.length} disabled={form.isLocked} choose={set('groups')} />
        <Divider />
        <FormInput name="name" label="Campaign name e.g. Black Friday Promotion" inputType="textCapWords" maxLength={255} />
        {isEmail ? <FormInput name="subject" label="Campaign Subject" inputType="textCapWords" maxLength={255} /> : null}
        {isEmail ? <EmailContent /> : <SmsContent />}
        {isEmail ? <BannerField banner={banner} setBanner={set('banner')} isBusy={isBannerBusy} setBusy={setBannerBusy} disabled={form.isLocked} /> : null}
      </FormScreen>
      <PreviewCampaignModal preview={preview} />
    </>
  );
}

const styles = StyleSheet.create({ link: { ...Typography.bodyMediumSemiBold, color: Colors.primary, textDecorationLine: 'underline' } });
