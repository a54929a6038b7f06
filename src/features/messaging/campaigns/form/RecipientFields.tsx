import { useState } from 'react';
import { ChoiceField } from '@/components/forms/ChoiceField';
import { steady } from '@/components/forms/useSteadyProps';
import { lazy } from '@/navigation/core/lazy';
import { getSelectCustomerText, type Channel, type ChosenCustomers } from '../../logic/campaignForm';

// Their code loads when they are first opened; from then on they keep what was ticked.
const CustomerListModal = lazy(() => import('../recipients/CustomerListModal'));
const CustomerGroupListModal = lazy(() => import('../recipients/CustomerGroupListModal'));

interface CustomersFieldProps {
  channel: Channel;
  customers: ChosenCustomers;
  /** The campaign was to be sent to nobody. */
  isMissing: boolean;
  disabled: boolean;
  choose: (customers: ChosenCustomers) => void;
}

export const CustomersField = steady(({ channel, customers, isMissing, disabled, choose }: CustomersFieldProps) => {
  const [isOpen, setOpen] = useState<boolean>();
  return (
    <ChoiceField
      opens="dialog"
      label="Select Customer"
      text={getSelectCustomerText(customers)}
      isOpen={isOpen}
      handlePress={() => setOpen(true)}
      disabled={disabled}
      touched={isMissing}
      error="Please select a customer"
    >
      {isOpen === undefined ? null : (
        <CustomerListModal
          key={channel}
          visible={isOpen}
          onBackPressed={() => setOpen(false)}
          mode={channel}
          hasChosen={customers === 'all' || customers.length > 0}
          handleSelectedPress={choose}
        />
      )}
    </ChoiceField>
  );
});

interface GroupsFieldProps {
  channel: Channel;
  count: number;
  disabled: boolean;
  choose: (groups: number[]) => void;
}

export const GroupsField = steady(({ channel, count, disabled, choose }: GroupsFieldProps) => {
  const [isOpen, setOpen] = useState<boolean>();
  return (
    <ChoiceField
      opens="dialog"
      label="Select Customer Group"
      text={count > 0 ? `${count} group(s) selected` : ''}
      isOpen={isOpen}
      handlePress={() => setOpen(true)}
      disabled={disabled}
    >
      {isOpen === undefined ? null : (
        <CustomerGroupListModal visible={isOpen} onBackPressed={() => setOpen(false)} mode={channel} hasChosen={count > 0} handleSelectedPress={choose} />
      )}
    </ChoiceField>
  );
});
