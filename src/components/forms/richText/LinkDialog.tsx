/*
 * Shows a dialog with one text field and passes on the address only once `linkAddress` accepts it.
 * Text that it refuses keeps the dialog open and brings up the error.
 */
import { useState } from 'react';
import { DialogCard } from '@/components/overlays/DialogCard';
import { DialogForm } from '@/components/overlays/DialogForm';
import { FormInputComponent } from '../FormInput';
import { linkAddress } from './linkAddress';

interface LinkDialogProps {
  isVisible: boolean;
  handleInsert: (address: string) => void;
  handleDismiss: () => void;
}

/** Asks where a link of the text leads. */
export const LinkDialog = ({ isVisible, ...answers }: LinkDialogProps) => (
  <DialogCard isVisible={isVisible} label="Insert link" margin={24} hasCloseButton={false} handleDismiss={answers.handleDismiss}>
    <Address {...answers} />
  </DialogCard>
);

function Address({ handleInsert, handleDismiss }: Omit<LinkDialogProps, 'isVisible'>) {
  const [typed, setTyped] = useState('');
  // Holds the error back until a first failed attempt. After that the error follows the text: it
  // shows for "two words" and goes as soon as the text becomes a valid address.
  const [wasTried, setTried] = useState(false);
  const insert = () => {
    const address = linkAddress(typed);
    if (address) handleInsert(address);
    else setTried(true);
  };
  return (
    <DialogForm title="Insert link" confirmTitle="Insert" handleConfirm={insert} handleCancel={handleDismiss}>
      <FormInputComponent
        inputType="textUsername"
        textInputProps={{ label: 'Web address', keyboardType: 'url', autoFocus: true }}
        value={typed}
        handleValueChange={setTyped}
        onSubmitEditing={insert}
        error="Enter a valid web address"
        touched={wasTried && !linkAddress(typed)}
      />
    </DialogForm>
  );
}
