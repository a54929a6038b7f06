import { EmptySearch } from '@/assets/pictures/EmptySearch';
import { EmptyStaff } from '@/assets/pictures/EmptyStaff';
import { EmptyStateView } from '@/components/display/EmptyStateView';

/** Nobody works here yet, or nobody matches. */
export const EmptyList = ({ hasStaff, add }: { hasStaff: boolean; add: () => void }) => {
  const Picture = hasStaff ? EmptySearch : EmptyStaff;
  return (
    <EmptyStateView
      Icon={<Picture width={60} height={60} />}
      title={hasStaff ? 'No staff match your search terms' : 'You have no staff yet.'}
      subtitle={hasStaff ? 'Change your search terms, or click on the + button above to add a new staff' : 'Assign your staff to respective roles'}
      primaryButtonTitle="Invite Staff"
      handlePrimaryButtonPress={add}
    />
  );
};
