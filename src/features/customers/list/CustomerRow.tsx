import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/components/buttons/IconButton';
import { PressableRow } from '@/components/lists/PressableRow';
import { Text } from '@/components/text/Text';
import { navigateToRoute } from '@/navigation/core/navigate';
import { Colors, Typography } from '@/theme';
import { ContactButtons } from '../contacts/ContactButtons';
import { CustomerPicture } from '../contacts/CustomerPicture';
import { InvalidMark } from '../contacts/InvalidMark';
import { invalidContactOf, type InvalidContact } from '../logic/contacts';
import { listedName } from '../logic/names';
import type { CustomerRecord } from '../types';

interface CustomerRowProps {
  customer: CustomerRecord;
  explainInvalid: (kind: InvalidContact) => void;
  /** Missing for those who may not change customers. */
  showOptions?: (customer: CustomerRecord) => void;
}

export const CustomerRow = memo(({ customer, explainInvalid, showOptions }: CustomerRowProps) => {
  const name = listedName(customer);
  const invalid = invalidContactOf(customer);
  return (
    <View style={styles.row}>
      <PressableRow handlePress={() => navigateToRoute('CUSTOMER_DETAILS', { id: customer.id })} style={styles.person}>
        <CustomerPicture customer={customer} />
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
      </PressableRow>
      {invalid ? (
        <View style={styles.mark}>
          <InvalidMark label={`Invalid information of ${name}`} handlePress={() => explainInvalid(invalid)} />
        </View>
      ) : null}
      <ContactButtons customer={customer} name={name} />
      {showOptions ? <IconButton endsRow icon="more" label={`Options for ${name}`} color={Colors.arrowGrey} handlePress={() => showOptions(customer)} /> : null}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  person: { flex: 1, paddingRight: 0 },
  name: { ...Typography.bodyBig, flex: 1 },
  // The mark takes a finger's room between the name and the call button.
  mark: { marginHorizontal: 13 },
});
