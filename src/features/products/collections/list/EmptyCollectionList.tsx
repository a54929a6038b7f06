import { EmptyCollections } from '@/assets/pictures/EmptyCollections';
import { EmptySearch } from '@/assets/pictures/EmptySearch';
import { EmptyStateView } from '@/components/display/EmptyStateView';

const none = ['You have no collections yet', 'Start by adding your first collection'];
const noMatch = ['No collections match your search terms', 'Change your search terms, or click on the + button above to add a new collection'];

/** `add` is missing for those who may not. */
export function EmptyCollectionList({ hasAny, add }: { hasAny: boolean; add?: () => void }) {
  const Picture = hasAny ? EmptySearch : EmptyCollections;
  const [title, subtitle] = hasAny ? noMatch : none;
  return (
    <EmptyStateView
      Icon={<Picture width={60} height={60} />}
      title={title}
      subtitle={subtitle}
      hasPrimaryButton={add !== undefined}
      primaryButtonTitle="Add Collection"
      handlePrimaryButtonPress={add}
    />
  );
}
