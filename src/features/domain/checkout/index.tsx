import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/components/buttons/IconButton';
import { FormInput } from '@/components/forms/FormInput';
import { FormScreen } from '@/components/forms/FormScreen';
import { SelectInput } from '@/components/forms/SelectInput';
import { Icon } from '@/components/icons/Icon';
import { CenterModal } from '@/components/overlays/CenterModal';
import { Text } from '@/components/text/Text';
import { useLeaveWhen } from '@/navigation/core/useLeaveWhen';
import { useParams } from '@/navigation/core/useParams';
import { Colors, Typography } from '@/theme';
import { isRecord, textOf } from '@/utils/answer';
import { getCountriesForSelect } from '@/utils/lookups';
import { formatTotalOrderPrice, hasAmount } from '@/utils/money';
import { DomainBanner } from '../components/DomainBanner';
import { Fact } from '../components/Fact';
import { DEFAULT_DOMAIN_SPAN } from '../constants';
import { isFree, wholePrice } from '../logic/domain';
import { good } from '../logic/statusLook';
import type { DomainSearchResult } from '../types';
import { useCheckout } from './useCheckout';

const countries = getCountriesForSelect();

function Checkout({ domain }: { domain: DomainSearchResult }) {
  const { domainName, price } = domain;
  const form = useCheckout(domain);
  const [isExplaining, setExplaining] = useState(false);
  return (
    <FormScreen title="Checkout" form={form} saveTitle={isFree(price) ? 'Claim, Free Domain' : 'Make Payment'} hasHeaderSave={false}>
      <DomainBanner name={domainName} look={good} />
      <View style={styles.facts}>
        <Fact label="Amount" value={wholePrice(price)} />
        <Fact label="Duration" value={DEFAULT_DOMAIN_SPAN} />
        <Fact label="Billing Period" value="Yearly" end={<IconButton icon="info" size={16} label="About billing" handlePress={() => setExplaining(true)} />} />
      </View>
      <Text role="heading" style={styles.title}>
        Personal Information
      </Text>
      <FormInput name="first_name" label="First Name" inputType="textCapWords" maxLength={255} />
      <FormInput name="last_name" label="Last Name" inputType="textCapWords" maxLength={255} />
      <FormInput name="email" label="Email Address" inputType="email" maxLength={255} disabled textInputStyle={styles.fixed} />
      <Text role="heading" style={styles.title}>
        Billing Address
      </Text>
      <SelectInput name="country" label="Select Country" options={countries} />
      <FormInput name="address" label="Address" inputType="textAddress" maxLength={255} />
      <FormInput name="state" label="State" inputType="textCapWords" maxLength={255} />
      <FormInput name="city" label="City" inputType="textCapWords" maxLength={255} />
      <FormInput name="zip" label="Zip Code (optional)" inputType="zip" maxLength={6} />
      <CenterModal
        isModalVisible={isExplaining}
        handleModalDismiss={() => setExplaining(false)}
        hasDismissButton={false}
        ModalIcon={<Icon name="info" size={40} color={Colors.primary} />}
        modalBody={`You will be billed ${hasAmount(price) ? `N${formatTotalOrderPrice(price)} ` : ''}once every year`}
      />
    </FormScreen>
  );
}

/** Buys the domain that was chosen. */
export default function DomainCheckout() {
  const { domain } = useParams('DOMAIN_CHECKOUT');
  const isKnown = isRecord(domain) && textOf(domain.domainName) !== '';
  useLeaveWhen(!isKnown);
  return isKnown ? <Checkout domain={domain} /> : null;
}

const styles = StyleSheet.create({
  facts: { flexDirection: 'row', gap: 8 },
  fixed: { backgroundColor: Colors.greyLight },
  title: { ...Typography.bodyBiggerSemiBold, marginTop: 12 },
});
