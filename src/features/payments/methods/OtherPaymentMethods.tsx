import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/components/buttons/IconButton';
import { Divider } from '@/components/display/Divider';
import { Icon } from '@/components/icons/Icon';
import { PressableRow } from '@/components/lists/PressableRow';
import type { SheetRef } from '@/components/overlays/Sheet';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import { CreateUpdatePaymentMethodModal } from './CreateUpdatePaymentMethodModal';

/** Stands here until methods of the merchant's own can be kept. */
const samples = Array.from({ length: 6 }, (_, index) => ({ id: index, name: 'Moniepoint POS Yaba' }));

/** A preview of the merchant's own payment methods. Nothing of it is kept. */
export function OtherPaymentMethods() {
  const sheet = useRef<SheetRef>(null);
  const [currentMethod, setCurrentMethod] = useState<string>();
  const open = (method?: string) => {
    setCurrentMethod(method);
    sheet.current?.open();
  };
  return (
    <>
      <View style={styles.heading}>
        <Text role="heading" style={styles.title}>
          Other Payments Methods
        </Text>
        <IconButton icon="plus-circle" label="Add Payment Method" size={24} handlePress={() => open()} />
      </View>
      <Text style={styles.text}>
        These are the payment methods you created. You can choose these payment methods when you’re creating an offline order or for physical POS checkouts.
      </Text>
      <Divider />
      {samples.map(({ id, name }) => (
        <View key={id}>
          <PressableRow handlePress={() => open(name)} style={styles.row}>
            <Text numberOfLines={1} style={styles.name}>
              {name}
            </Text>
            <Icon name="more" size={20} color={Colors.arrowGrey} />
          </PressableRow>
          <Divider />
        </View>
      ))}
      <CreateUpdatePaymentMethodModal ref={sheet} actionType={currentMethod ? 'edit' : 'create'} currentMethod={currentMethod} />
    </>
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginRight: -12 },
  title: { ...Typography.header2, flexShrink: 1 },
  text: { ...Typography.bodyMedium, color: Colors.textGrey, marginBottom: 16 },
  row: { paddingHorizontal: 0 },
  name: { flex: 1 },
});
