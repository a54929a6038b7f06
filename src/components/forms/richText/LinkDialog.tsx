import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { DialogCard } from '@/components/overlays/DialogCard';
import { Text } from '@/components/text/Text';
import { Typography } from '@/theme';
import { FormInputComponent } from '../FormInput';
import { linkAddress } from './linkAddress';

interface LinkDialogProps {
  isVisible: boolean;
  handleInsert: (address: string) => void;
  handleDismiss: () => void;
}

/** Asks where a link of the text leads. */
export const LinkDialog = ({ isVisible, ...answers }: LinkDialogProps) => (
  <DialogCard isVisible={isVisible} label="Insert link" margin={24} hasCloseButton={false} handleDismiss={answers.handleDismiss} style={styles.card}>
    <Text style={Typography.header2}>Insert link</Text>
    <Address {...answers} />
  </DialogCard>
);

function Address({ handleInsert, handleDismiss }: Omit<LinkDialogProps, 'isVisible'>) {
  const [typed, setTyped] = useState('');
  const [wasTried, setTried] = useState(false);
  const insert = () => {
    const address = linkAddress(typed);
    if (address) handleInsert(address);
    else setTried(true);
  };
  return (
    <>
      <FormInputComponent
        inputType="textUsername"
        textInputProps={{ label: 'Web address', keyboardType: 'url', autoFocus: true }}
        value={typed}
        handleValueChange={setTyped}
        onSubmitEditing={insert}
        error="Enter a valid web address"
        touched={wasTried && !linkAddress(typed)}
      />
      <View style={styles.buttons}>
        <PrimaryButton title="Cancel" mode="outlined" containerStyle={styles.button} handlePress={handleDismiss} />
        <PrimaryButton title="Insert" containerStyle={styles.button} handlePress={insert} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  card: { padding: 20, gap: 16 },
  buttons: { flexDirection: 'row', justifyContent: 'space-between' },
  button: { width: '48%' },
});
