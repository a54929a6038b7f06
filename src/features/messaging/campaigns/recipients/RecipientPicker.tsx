/*
 * Puts the words and pictures of the campaign form into the shared `PickerScreen`. Rows, loading
 * and the other picker props pass through untouched; what is settled here is the empty state,
 * which depends on whether a search is under way.
 */
import { EmptyCustomers } from '@/assets/pictures/EmptyCustomers';
import { EmptySearch } from '@/assets/pictures/EmptySearch';
import { EmptyStateView } from '@/components/display/EmptyStateView';
import { PickerScreen } from '@/components/lists/PickerScreen';

/**
 * Taken from `PickerScreen` itself, so a change to its props reaches this wrapper without a second
 * list to maintain.
 */
type PickerProps<Row extends { id: number | string }> = Parameters<typeof PickerScreen<Row>>[0];

/** Chooses whom a campaign goes to: `name` says whether these are customers or groups of them. */
export function RecipientPicker<Row extends { id: number | string }>({ name, search, ...picker }: Omit<PickerProps<Row>, 'empty'>) {
  const isSearching = search !== '';
  const Picture = isSearching ? EmptySearch : EmptyCustomers;
  // With `name` "groups", a search for "zz" gives "No groups match your search terms", and no
  // search gives "You have no groups yet".
  const title = isSearching ? `No ${name} match your search terms` : `You have no ${name} yet`;
  return (
    <PickerScreen
      {...picker}
      name={name}
      search={search}
      searchPlaceholder="Search..."
      hasDividers={false}
      loadingText={{ title: `Loading ${name}...`, body: `Please wait while your ${name} are loaded from your store` }}
      empty={
        <EmptyStateView
          Icon={<Picture width={72} height={72} />}
          title={title}
          subtitle={isSearching ? `${title}, change your search term` : title}
          hasPrimaryButton={false}
        />
      }
    />
  );
}
