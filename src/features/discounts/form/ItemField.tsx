import { useState } from 'react';
import { View } from 'react-native';
import { ChoiceField } from '@/components/forms/ChoiceField';
import { useWrongFieldMessage } from '@/components/forms/firstWrongField';
import { ProductSelectionModal } from '../picker/ProductSelectionModal';
import type { ChosenItems } from '../types';

interface ItemFieldProps {
  chosen: ChosenItems;
  /** Says what is chosen. */
  text: string;
  choose: (chosen: ChosenItems) => void;
  /** The form was to be sent without any. */
  isMissing: boolean;
  /** Says so under the field, which is marked in any case. */
  missingText?: string;
  clearMissing: () => void;
  disabled: boolean;
}

/** What the offer is for, chosen in a picker over the form. */
export function ItemField({ chosen, text, choose, isMissing, missingText, clearMissing, disabled }: ItemFieldProps) {
  const [isOpen, setOpen] = useState(false);
  const mark = useWrongFieldMessage(isMissing);
  const open = () => {
    clearMissing();
    setOpen(true);
  };
  return (
    <View ref={mark}>
      <ChoiceField
        opens="dialog"
        label="Select Product/Collection"
        text={text}
        isOpen={isOpen}
        handlePress={open}
        disabled={disabled}
        isMarked={isMissing}
        touched={isMissing}
        error={missingText}
      >
        <ProductSelectionModal visible={isOpen} close={() => setOpen(false)} chosen={chosen} handleConfirmSelection={choose} />
      </ChoiceField>
    </View>
  );
}
