/*
 * Asks for a title in a sheet and sends it as a new collection. A press runs the change; success
 * refreshes the collections, empties the title and closes the sheet, while failure only closes it,
 * so the typed title is still there at the next opening.
 */
import { useState, type RefObject } from 'react';
import { FormInputComponent } from '@/components/forms/FormInput';
import type { SheetRef } from '@/components/overlays/Sheet';
import { CollectionModal, newCollection, refreshCollections } from '@/features/products/public';
import { useChange } from '@/services/useChange';

/** Makes a collection that is missing. Its title stays until that is done, also while the sheet is closed. */
export function NewCollection({ sheet }: { sheet: RefObject<SheetRef | null> }) {
  const [tag, setTag] = useState('');
  const [isMissing, setMissing] = useState(false);
  const close = () => sheet.current?.close();
  const { run, isBusy } = useChange({
    ...newCollection,
    handleDone: (answer) => {
      refreshCollections(answer?.tags);
      setTag('');
      close();
    },
    handleFailed: close,
  });
  const add = () => {
    // A title of spaces alone counts as missing: the error is shown and nothing is sent. A valid
    // title clears an earlier error.
    setMissing(!tag.trim());
    return tag.trim() ? run({ tag }) : undefined;
  };
  const change = (title: string) => {
    setTag(title);
    // The first keystroke takes the error away; it is judged again only at the next press.
    setMissing(false);
  };
  return (
    <CollectionModal ref={sheet} title="Add New Collection" primaryButtonTitle="Add Collection" handlePrimaryButtonPress={add} loading={isBusy}>
      <FormInputComponent
        inputType="textUsername"
        value={tag}
        handleValueChange={change}
        textInputProps={{ label: 'Collection Title', disabled: isBusy }}
        hasCustomError={isMissing}
        customError="collection title is required"
      />
    </CollectionModal>
  );
}
