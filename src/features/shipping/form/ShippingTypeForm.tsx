/*
 * Draws the form for a shipping type, with its name, price, description and visibility on the web
 * checkout. The values, the checks and the saving come from `useShippingTypeForm`, and the inputs
 * find their values by `name`. The same form serves for adding and editing; the record it is given
 * decides which.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { FormInput, MoneyInput } from '@/components/forms/FormInput';
import { FormScreen } from '@/components/forms/FormScreen';
import { SwitchField } from '@/components/forms/SwitchField';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { useParams } from '@/navigation/core/useParams';
import { dispatch } from '@/state/dispatch';
import { useAppSelector } from '@/state/rootState';
import { getCurrencySymbol } from '@/state/settings/selectors';
import { Colors, Typography } from '@/theme';
import { fetchAllDeliveryCompanies, fetchAllShippingTypes } from '../state/actions';
import type { ShippingTypeRecord } from '../types';
import { PickupTip } from './PickupTip';
import { useShippingTypeForm } from './useShippingTypeForm';

/**
 * Stands outside the component, so it is the same function on every render. It serves both the
 * first load and the refresh of the screen.
 */
function refresh() {
  dispatch(fetchAllShippingTypes());
  dispatch(fetchAllDeliveryCompanies());
}

/** Without a record it adds a shipping type; a sample is where a new one starts. */
export function ShippingTypeForm({ record }: { record?: ShippingTypeRecord }) {
  const { onboarding_completion_task } = useParams('SHIPPING_TYPE');
  const symbol = useAppSelector(getCurrencySymbol);
  const form = useShippingTypeForm(record);
  // Once per mount; the empty list of dependencies keeps later renders from fetching again.
  useEffect(refresh, []);
  // A sample counts as new, so its form is titled "Add" although it opens filled in. The hook
  // draws the same line when it chooses between adding and updating.
  const isNew = !record || record.isSample;
  return (
    <FormScreen title={`${isNew ? 'Add' : 'Edit'} Shipping Type`} form={form} hasHeaderSave={false} isSaveDisabled={!form.isValid} refresh={refresh}>
      {onboarding_completion_task ? <PickupTip /> : null}
      <FormInput name="name" label="Location name" inputType="textCapWords" maxLength={255} />
      <MoneyInput
        name="price"
        label="Price"
        leftTextAffix={symbol}
        maxLength={12}
        footerComponent={
          <>
            <Icon name="info" size={18} color={Colors.primary} />
            <Text style={styles.hint}>Leave blank to make shipping fee “FREE”</Text>
          </>
        }
      />
      <FormInput name="description" label="Description" multiline maxLength={255} />
      <SwitchField name="visible" label="Visible on web checkout" />
    </FormScreen>
  );
}

const styles = StyleSheet.create({ hint: { ...Typography.bodySmall, flex: 1, marginLeft: 6, color: Colors.textGrey } });
