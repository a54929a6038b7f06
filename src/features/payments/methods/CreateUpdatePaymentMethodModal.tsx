import type { RefObject } from 'react';
import { Formik } from 'formik';
import { StyleSheet, View } from 'react-native';
import { object, string } from 'yup';
import { FormInput } from '@/components/forms/FormInput';
import { BottomModal } from '@/components/overlays/BottomModal';
import { CloseButton } from '@/components/overlays/CloseButton';
import type { SheetRef } from '@/components/overlays/Sheet';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';

interface CreateUpdatePaymentMethodModalProps {
  ref: RefObject<SheetRef | null>;
  actionType: 'create' | 'edit';
  currentMethod?: string;
}

const schema = object({ method: string().required('Please enter method name') });
const nothing = () => {};

/** Names a payment method of the merchant's own. "Save" only closes the sheet. */
export const CreateUpdatePaymentMethodModal = ({ ref, actionType, currentMethod = '' }: CreateUpdatePaymentMethodModalProps) => {
  const isNew = actionType === 'create';
  const title = isNew ? 'Add Payment Method' : 'Edit Payment Method';
  const close = () => ref.current?.close();
  return (
    <BottomModal
      ref={ref}
      label={title}
      hasAutoHeight
      hasHeaderComponent={false}
      closeOnOverlayTap={false}
      primaryButtonTitle="Save"
      handlePrimaryButtonPress={close}
    >
      <View style={styles.heading}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <CloseButton size={20} color={Colors.arrowGrey} handlePress={close} />
      </View>
      {isNew ? <Text style={styles.text}>You can choose these payment methods when you’re creating an offline order.</Text> : null}
      <Formik initialValues={{ method: currentMethod }} validationSchema={schema} onSubmit={nothing}>
        <FormInput name="method" label="Payment Method Name" containerStyle={styles.field} />
      </Formik>
    </BottomModal>
  );
};

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  title: { ...Typography.header1, flexShrink: 1 },
  text: { ...Typography.bodyMedium, color: Colors.textGrey, width: '75%', marginTop: 4 },
  field: { marginTop: 16, marginBottom: 8 },
});
