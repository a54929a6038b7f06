/*
 * Lets the merchant tick customer groups and hands their ids to the form, after a check of how
 * many members the channel can't reach. If there are none, the ids go to the form at once;
 * otherwise a sheet lists those members, and Proceed hands the ids over. The outer component holds
 * the search, the ticks and the check, while SelectGroups loads and draws the groups.
 */
import { useCallback, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomActions } from '@/components/buttons/BottomActions';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { SelectableRow } from '@/components/lists/TickRow';
import { useIsAnyChosen, useSelection, type Selection } from '@/components/lists/useSelection';
import { FullPage } from '@/components/overlays/FullPage';
import type { SheetRef } from '@/components/overlays/Sheet';
import { Text } from '@/components/text/Text';
import { CUSTOMER_PAGINATION_LIMIT } from '@/features/customers/constants';
import { useInifinteCustomerGroups, useInvalidCustomerContactMutation } from '@/features/customers/public';
import type { CustomerGroup } from '@/features/customers/types';
import { tellProblem } from '@/services/rest';
import { useChange } from '@/services/useChange';
import { Colors, Typography } from '@/theme';
import { amountOf } from '@/utils/money';
import type { Channel } from '../../logic/campaignForm';
import { channels } from '../../logic/recipients';
import { ExcludedOfGroups, InvalidCustomerListModal } from './InvalidCustomerListModal';
import { RecipientPicker } from './RecipientPicker';

interface CustomerGroupListModalProps {
  visible: boolean;
  onBackPressed: () => void;
  mode: Channel;
  /** The form holds a choice, which the merchant can take back by choosing no group. */
  hasChosen: boolean;
  /**
   * Gets the ids of the ticked groups. An empty array takes an earlier choice back.
   */
  handleSelectedPress: (groups: number[]) => void;
}

/**
 * Chooses the customer groups of a campaign, over the form that asks for them. Before they are taken the merchant learns which of their
 * members it won't reach. What was ticked stays so while the picker is closed.
 */
export default function CustomerGroupListModal({ visible, onBackPressed, mode, hasChosen, handleSelectedPress }: CustomerGroupListModalProps) {
  const [search, setSearch] = useState('');
  const selection = useSelection<CustomerGroup>();
  const excluded = useRef<SheetRef>(null);
  // Reads the ticks at the moment of the call, so the check and the handing over both work with
  // the selection as it stands then.
  const idsOfChosen = () => selection.rows().map(({ id }) => id);

  // Three ways end here: no group ticked, no member out of reach, and Proceed in the sheet. In the
  // last one the sheet is open, so it is closed before the picker goes.
  const handleProcessBtnPressed = () => {
    excluded.current?.close();
    handleSelectedPress(idsOfChosen());
    onBackPressed();
  };
  // A merchant who goes back while the groups are checked chooses none: the answer must not put them into the campaign.
  const isAwaited = useRef(false);
  // Serves the back button and the dismissal of the page alike. It clears the search, so the
  // picker starts with the whole list next time, but leaves the ticks alone.
  const leave = () => {
    isAwaited.current = false;
    setSearch('');
    onBackPressed();
  };
  const { mutateAsync } = useInvalidCustomerContactMutation();
  const failed = 'The customer groups could not be checked';
  const check = useChange({
    // The groups travel as a JSON text: the ids 3 and 5 are sent as "[3,5]".
    send: () => mutateAsync({ limit: CUSTOMER_PAGINATION_LIMIT, customerGroups: JSON.stringify(idsOfChosen()) }),
    handleDone: (answer) => {
      if (!isAwaited.current) return;
      // The count is the one for this channel. With 2 members out of reach the sheet opens and the
      // choice waits for Proceed; with 0 it is taken at once.
      if (amountOf(answer[channels[mode].invalidCount]) > 0) excluded.current?.open();
      else handleProcessBtnPressed();
    },
    failed,
    // Gives true after telling the problem itself, and false where it has told nothing.
    handleProblem: (problem) => {
      // The client says nothing of a server's fault when something is only read.
      if (problem.kind !== 'told' || !problem.isUnsure) return false;
      tellProblem({ ...problem, kind: 'broken' }, failed);
      return true;
    },
  });
  // Without groups there is nobody to check, so an empty choice goes straight to the form.
  // Otherwise isAwaited has to be set before the check runs, or handleDone would drop the answer.
  const handleSelectCustomersBtnPress = () => {
    if (selection.rows().length === 0) return handleProcessBtnPressed();
    isAwaited.current = true;
    return check.run();
  };
  return (
    <>
      <FullPage isVisible={visible} handleDismiss={leave} label="Select Customers Groups">
        <SelectGroups
          search={search}
          setSearch={setSearch}
          selection={selection}
          mayBeNone={hasChosen}
          isChecking={check.isBusy}
          confirm={handleSelectCustomersBtnPress}
          close={leave}
        />
      </FullPage>
      <InvalidCustomerListModal ref={excluded}>
        <ExcludedOfGroups channel={mode} groups={idsOfChosen()} />
        <BottomActions>
          <PrimaryButton title="Proceed" handlePress={handleProcessBtnPressed} />
        </BottomActions>
      </InvalidCustomerListModal>
    </>
  );
}

interface SelectGroupsProps {
  search: string;
  setSearch: (text: string) => void;
  selection: Selection<CustomerGroup>;
  /**
   * Lets the button be pressed with nothing ticked. Without an earlier choice in the form, the
   * button stays disabled until a group is ticked.
   */
  mayBeNone: boolean;
  isChecking: boolean;
  confirm: () => unknown;
  close: () => void;
}

function SelectGroups({ search, setSearch, selection, mayBeNone, isChecking, confirm, close }: SelectGroupsProps) {
  // The search is handed to the query; the groups that come back are not filtered again here.
  const groups = useInifinteCustomerGroups({ search });
  const isAnyChosen = useIsAnyChosen(selection);
  // Depends on the selection object alone. SelectableRow is given that object along with its
  // group, so the ticks needn't be passed to this function.
  const renderGroup = useCallback(
    (group: CustomerGroup) => {
      const count = amountOf(group.customers_count);
      return (
        <SelectableRow selection={selection} row={group}>
          <View style={styles.texts}>
            <Text numberOfLines={1} style={Typography.bodyBig}>
              {group.name}
            </Text>
            <Text style={styles.count}>
              {count} {count === 1 ? 'customer' : 'customers'}
            </Text>
          </View>
        </SelectableRow>
      );
    },
    [selection],
  );
  return (
    <RecipientPicker
      title="Select Customers Groups"
      handleLeftPress={close}
      search={search}
      setSearch={setSearch}
      name="customer groups"
      list={groups}
      renderRow={renderGroup}
      done={{ title: 'Select Customer Group(s)', handlePress: confirm, loading: isChecking, disabled: !isAnyChosen && !mayBeNone }}
    />
  );
}

const styles = StyleSheet.create({
  texts: { flex: 1 },
  count: { ...Typography.bodyMedium, color: Colors.textGrey },
});
