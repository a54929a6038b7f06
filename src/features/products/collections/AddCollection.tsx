import { useState, type RefObject } from 'react';
import type { SheetRef } from '@/components/overlays/Sheet';
import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { trackEvent } from '@/services/analytics';
import { useChange } from '@/services/useChange';
import { listOf } from '@/utils/answer';
import { refreshCollections } from '../api/kept';
import { newCollection } from '../api/newCollection';
import type { Collection } from '../types';
import { CollectionModal } from './CollectionModal';
import { TitleField } from './TitleField';

interface AddCollectionProps {
  sheet: RefObject<SheetRef | null>;
  title: string;
  buttonTitle: string;
  /** Gets the new collection, unless the back end has made something else of its title. */
  handleAdded?: (collection: Collection) => void;
}

/** Makes a new collection. What was typed stays until that is done, also while the sheet is closed. */
export function AddCollection({ sheet, title, buttonTitle, handleAdded }: AddCollectionProps) {
  const [tag, setTag] = useState('');
  const { run, isBusy } = useChange({
    ...newCollection,
    handleDone: (answer) => {
      void trackEvent(AnalyticsConstants.ZAVLO_COLLECTION_ADD, { tag });
      refreshCollections(answer?.tags);
      const added = listOf(answer?.tags).find((collection) => collection.tag === tag);
      if (added) handleAdded?.(added);
      setTag('');
      sheet.current?.close();
    },
  });
  const addCollection = () => (tag.trim() ? run({ tag }) : sheet.current?.close());
  return (
    <CollectionModal ref={sheet} title={title} primaryButtonTitle={buttonTitle} handlePrimaryButtonPress={addCollection} loading={isBusy}>
      <TitleField value={tag} handleChange={setTag} disabled={isBusy} />
    </CollectionModal>
  );
}
