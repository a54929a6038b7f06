/*
 * Shows the names of the chosen locations in one field, which opens a sheet to change them. The
 * choice itself is kept by the caller: the sheet hands back a complete list and this passes it on.
 * Whether the account is staff decides what the sheet offers and whether the field can be opened.
 */
import { useRef } from 'react';
import { ChoiceField } from '@/components/forms/ChoiceField';
import { steady } from '@/components/forms/useSteadyProps';
import type { SheetRef } from '@/components/overlays/Sheet';
import { getAssignedLocations } from '@/state/global/selectors';
import type { Location } from '@/state/global/types';
import { useAppSelector } from '@/state/rootState';
import { getAccountDetails } from '@/state/settings/selectors';
import { listOf } from '@/utils/answer';
import { MultiLocationModal } from './MultiLocationModal';
import { Section } from './Section';

interface LocationFieldProps {
  selected: readonly Location[];
  disabled: boolean;
  select: (locations: readonly Location[]) => void;
}

/** Where the product is sold. Staff choose among the locations that they work at. */
export const LocationField = steady(({ selected, disabled, select }: LocationFieldProps) => {
  const sheet = useRef<SheetRef>(null);
  // The back end writes it as a number, a text or a boolean.
  const isStaff = useAppSelector((state) => Boolean(Number(getAccountDetails(state).is_staff)));
  // With exactly one, staff have nothing to choose and the field is disabled. With none it still
  // opens, on an empty list, since only undefined makes the sheet offer all of the shop's
  // locations.
  const assigned = listOf(useAppSelector(getAssignedLocations));
  const close = () => sheet.current?.close();
  return (
    <Section title="Product Location">
      <ChoiceField
        label="Select store location"
        opens="dialog"
        text={selected.map(({ name }) => name).join(', ')}
        disabled={disabled || (isStaff && assigned.length === 1)}
        handlePress={() => sheet.current?.open()}
      >
        <MultiLocationModal
          locationModalRef={sheet}
          locations={isStaff ? assigned : undefined}
          selected={selected}
          onLocationSelected={(locations) => {
            // Replaces the earlier choice as a whole, and may be empty.
            select(locations);
            close();
          }}
          onCloseModal={close}
        />
      </ChoiceField>
    </Section>
  );
});
