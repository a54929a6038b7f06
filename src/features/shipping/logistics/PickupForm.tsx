import { StyleSheet, View } from 'react-native';
import { object, string } from 'yup';
import { FormInput } from '@/components/forms/FormInput';
import { FormScreen } from '@/components/forms/FormScreen';
import { useRecordForm } from '@/components/forms/useRecordForm';
import { Icon } from '@/components/icons/Icon';
import { RemotePicture } from '@/components/images/RemotePicture';
import { Text } from '@/components/text/Text';
import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { useParams } from '@/navigation/core/useParams';
import { trackEvent } from '@/services/analytics';
import { showToast } from '@/services/feedback';
import { openPage } from '@/services/openPage';
import { alertProblem } from '@/services/rest';
import { Colors, Typography } from '@/theme';
import { flagOf, isGiven, isRecord } from '@/utils/answer';
import { getInternationalPhoneNumberFormat } from '@/utils/money';
import { sendPickupRequest } from '../api/requests';
import { readDeliveryCompany } from '../logic/readDeliveryCompany';
import type { DeliveryCompany } from '../types';

const schema = object({ pickup_address: string().required('Please enter a pickup address') });
const noValues = () => ({ pickup_address: '' });
/** A status of 400 or more in the answer is a refusal, whatever status came with it. */
const isOrdered = (answer: unknown) => isRecord(answer) && Boolean(answer.status) && !(Number(answer.status) >= 400);

/** What is known of a logistics company, the way to call it and to have it fetch a parcel. */
export function PickupForm({ company }: { company: DeliveryCompany }) {
  const { id: deliveryCompanyId = company.id } = useParams('DELIVERY_COMPANY');
  const { name, picture, phone, address, pickupLocations, serviceArea } = readDeliveryCompany(company);
  const form = useRecordForm({
    valuesOf: noValues,
    schema,
    send: async (values) => {
      const answer = await sendPickupRequest({ deliveryCompanyId, ...values });
      // A plain no may come as 0, which elsewhere is a record's state.
      return isRecord(answer) && isGiven(answer.status) && !flagOf(answer.status) ? { ...answer, status: false } : answer;
    },
    isDone: isOrdered,
    // A second one sends a second courier.
    isOnce: true,
    subject: { key: `delivery company ${company.id}`, name },
    deed: 'Pickup request',
    handleDone: () => {
      void trackEvent(AnalyticsConstants.ZAVLO_DISPATCH_REQUEST, { service: name });
      showToast('Pickup request successful');
    },
    failed: 'Requesting pickup failed',
    handleProblem: (problem) => alertProblem(problem, 'Requesting pickup failed'),
  });
  const call = {
    component: <Icon name="phone" color={Colors.primary} />,
    label: `Call ${name}`,
    action: () => openPage(`tel:${getInternationalPhoneNumberFormat('Nigeria', phone).replaceAll(/\s/g, '')}`),
  };
  return (
    <FormScreen title="Request Pickup" form={form} saveTitle="Send Pickup Request" hasHeaderSave={false} headerAction={phone ? call : undefined}>
      {picture ? <RemotePicture uri={picture} contentFit="contain" style={styles.picture} /> : null}
      <Known label="Address" text={address} />
      <Known label="Key Pickup Locations" text={pickupLocations} />
      <Known label="Service Areas" text={serviceArea} />
      <FormInput name="pickup_address" label="Pickup Address" inputType="textAddress" multiline maxLength={255} />
    </FormScreen>
  );
}

const Known = ({ label, text }: { label: string; text: string }) =>
  text ? (
    <View>
      <Text style={styles.label}>{label}</Text>
      <Text style={Typography.bodyBig}>{text}</Text>
    </View>
  ) : null;

const styles = StyleSheet.create({
  // From one edge of the screen to the other.
  picture: { height: 146, marginTop: -16, marginHorizontal: -16, marginBottom: 4 },
  label: { ...Typography.bodyMedium, color: Colors.textGrey },
});
