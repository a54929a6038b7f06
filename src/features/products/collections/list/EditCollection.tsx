import { useState } from 'react';
import type { SheetFor } from '@/components/overlays/useSheetFor';
import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { trackEvent } from '@/services/analytics';
import { useChange } from '@/services/useChange';
import { refreshCollections } from '../../api/kept';
import { renameCollection } from '../../api/requests';
import { collectionSubject } from '../../logic/subjects';
import type { Collection } from '../../types';
import { CollectionModal } from '../CollectionModal';
import { TitleField } from '../TitleField';

/** Gives a collection another name. */
export function EditCollection({ sheet }: { sheet: SheetFor<Collection> }) {
  const collection = sheet.subject;
  const [typed, setTyped] = useState<{ id: number; tag: string }>();
  // Not what was typed for another one.
  const tag = typed && typed.id === collection?.id ? typed.tag : undefined;
  const { run, isBusy } = useChange({
    subject: collectionSubject(collection),
    send: ({ id, tag: next }: { id: number; tag: string }) => renameCollection(id, next),
    isDone: (answer) => answer?.status === 'success',
    handleDone: (answer, renamed) => {
      void trackEvent(AnalyticsConstants.ZAVLO_COLLECTION_NAME_UPDATE, { tag: renamed.tag });
      refreshCollections(answer?.tags);
    },
    failed: 'The collection could not be renamed',
    reload: refreshCollections,
  });
  const editCollection = async () => {
    const { close } = sheet.begin();
    if (!collection || !tag?.trim() || (await run({ id: collection.id, tag }))) close();
  };
  const forget = () => {
    setTyped(undefined);
    sheet.handleModalClose();
  };
  return (
    <CollectionModal
      ref={sheet.ref}
      title="Edit Collection"
      primaryButtonTitle="Save"
      handlePrimaryButtonPress={editCollection}
      loading={isBusy}
      handleModalClosing={sheet.handleModalClosing}
      handleModalClose={forget}
    >
      <TitleField
        value={tag ?? collection?.tag ?? ''}
        handleChange={(next) => {
          if (collection) setTyped({ id: collection.id, tag: next });
        }}
        // Left empty, the field has the old title again.
        handleLeaving={() => {
          if (!tag) setTyped(undefined);
        }}
        disabled={isBusy}
      />
    </CollectionModal>
  );
}
