/*
 * Lets the merchant pick the customers of a campaign one by one or all at once, and hands the form
 * either 'all' or the ticked recipients. CustomerListModal keeps the search and the choice outside
 * the page, together with what the list can call up: the explanation of an invalid contact, the
 * list of the excluded and the editor of a contact. SelectCustomers loads the customers and draws
 * them below ChooseAll. The form learns of the choice when it is confirmed, not at a tick.
 */
import { useCallback, useRef, useState } from 'react';
import { useIsAnyChosen, useSelection, type Selection } from '@/components/lists/useSelection';
import { FullPage } from '@/components/overlays/FullPage';
import type { SheetRef } from '@/components/overlays/Sheet';
import { useSheetFor } from '@/components/overlays/useSheetFor';
import { InvalidContactNotice, useCustomers } from '@/features/customers/public';
import type { CustomerRecord } from '@/features/customers/types';
import type { Channel, ChosenCustomers, Recipient } from '../../logic/campaignForm';
import { channels } from '../../logic/recipients';
import { ChooseAll } from './ChooseAll';
import { EditCustomerContactDetailsModal } from './EditCustomerContactDetailsModal';
import { ExcludedOfAll, InvalidCustomerListModal } from './InvalidCustomerListModal';
import { RecipientPicker } from './RecipientPicker';
import { RecipientRow } from './RecipientRow';

interface CustomerListModalProps {
  visible: boolean;
  onBackPressed: () => void;
  /** The channel. Another channel needs a new picker: an address is not a number. */
  mode: Channel;
  /** The form holds a choice, which the merchant can take back by choosing nobody. */
  hasChosen: boolean;
  /**
   * Gets 'all' or the ticked recipients. An empty array means that nobody is chosen any more.
   */
  handleSelectedPress: (customers: ChosenCustomers) => void;
}

/**
 * Chooses the customers of a campaign by the contact that its channel needs, over the form that asks for them. What was ticked stays so
 * while the picker is closed.
 */
export default function CustomerListModal({ visible, onBackPressed, mode, hasChosen, handleSelectedPress }: CustomerListModalProps) {
  const [search, setSearch] = useState('');
  // Kept apart from the ticks, because it stands for customers that the list has not loaded as
  // well.
  const [isAll, setAll] = useState(false);
  const selection = useSelection<Recipient>();
  // The notice below is shown by giving it the contact of the channel as its kind, and put away by
  // giving it undefined.
  const [isExplaining, setExplaining] = useState(false);
  const excluded = useRef<SheetRef>(null);
  const editor = useSheetFor<CustomerRecord>();

  // Empties the ticks in both directions, so that single ticks don't stand beside the choice of
  // all. Whoever ticks 3 customers, chooses all and undoes that is left with nobody ticked.
  const toggleAll = () => {
    selection.set([]);
    setAll(!isAll);
  };
  // Hands the choice over and then closes the picker. With all chosen the form gets 'all' and no
  // list; with 2 ticks it gets an array of 2 recipients.
  const confirm = () => {
    handleSelectedPress(isAll ? 'all' : selection.rows());
    onBackPressed();
  };
  return (
    <>
      <FullPage isVisible={visible} handleDismiss={onBackPressed} label="Select Customers">
        <SelectCustomers
          channel={mode}
          search={search}
          setSearch={setSearch}
          isAll={isAll}
          toggleAll={toggleAll}
          selection={selection}
          mayBeNobody={hasChosen}
          explain={() => setExplaining(true)}
          edit={editor.open}
          showExcluded={() => excluded.current?.open()}
          confirm={confirm}
          close={onBackPressed}
        />
      </FullPage>
      <InvalidContactNotice title="Invalid Information" kind={isExplaining ? channels[mode].contact : undefined} handleDismiss={() => setExplaining(false)} />
      <InvalidCustomerListModal ref={excluded}>
        <ExcludedOfAll channel={mode} />
      </InvalidCustomerListModal>
      <EditCustomerContactDetailsModal sheet={editor} mode={mode} />
    </>
  );
}

interface SelectCustomersProps {
  channel: Channel;
  search: string;
  setSearch: (text: string) => void;
  isAll: boolean;
  toggleAll: () => void;
  selection: Selection<Recipient>;
  /**
   * An earlier choice in the form, which lets the merchant confirm with nobody ticked.
   */
  mayBeNobody: boolean;
  explain: () => void;
  edit: (customer: CustomerRecord) => void;
  showExcluded: () => void;
  confirm: () => void;
  close: () => void;
}

function SelectCustomers({
  channel,
  search,
  setSearch,
  isAll,
  toggleAll,
  selection,
  mayBeNobody,
  explain,
  edit,
  showExcluded,
  confirm,
  close,
}: SelectCustomersProps) {
  const customers = useCustomers({ search });
  const isAnyChosen = useIsAnyChosen(selection);
  // isAll has to be among the dependencies: the rows are drawn by it, and would otherwise go on
  // showing the state from before all were chosen.
  const renderCustomer = useCallback(
    (customer: CustomerRecord) => <RecipientRow customer={customer} channel={channel} selection={selection} isAll={isAll} explain={explain} edit={edit} />,
    [channel, selection, isAll, explain, edit],
  );
  // The button is disabled when three things come together: not all are chosen, nobody is ticked,
  // and the form holds no earlier choice. Choosing all is enough to enable it, although that
  // leaves no ticks.
  return (
    <RecipientPicker
      title="Select Customers"
      handleLeftPress={close}
      search={search}
      setSearch={setSearch}
      name="customers"
      list={customers}
      renderRow={renderCustomer}
      header={<ChooseAll channel={channel} isAll={isAll} toggleAll={toggleAll} isSearching={search !== ''} showExcluded={showExcluded} />}
      done={{ title: 'Select Customers', handlePress: confirm, disabled: !isAll && !isAnyChosen && !mayBeNobody }}
    />
  );
}
