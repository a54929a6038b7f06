/*
 * Lets the user tick locations in a sheet and hands them over on "Continue". Ticks are kept here
 * as a working copy, and the caller's selection stays as it was until then. The close button in
 * the header drops the copy.
 */
import { useState, type RefObject } from 'react';
import { LocationList } from '@/components/account/LocationList';
import { BottomActions } from '@/components/buttons/BottomActions';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Sheet, type SheetRef } from '@/components/overlays/Sheet';
import { SheetHeader } from '@/components/overlays/SheetHeader';
import { getLocationsData } from '@/state/global/selectors';
import type { Location } from '@/state/global/types';
import { useAppSelector } from '@/state/rootState';
import { listOf } from '@/utils/answer';

interface MultiLocationModalProps {
  locationModalRef: RefObject<SheetRef | null>;
  /** Those offered; all of the shop's without them. */
  locations?: Location[];
  selected: readonly Location[];
  onLocationSelected: (locations: readonly Location[]) => void;
  /** The sheet is done, whether or not something was chosen. */
  onCloseModal: () => void;
}

/** Chooses any of the locations. Pulled down, the sheet keeps what was ticked for its next opening. */
export function MultiLocationModal({ locationModalRef, locations, selected, onLocationSelected, onCloseModal }: MultiLocationModalProps) {
  const all = useAppSelector(getLocationsData);
  // Undefined until the first tick, so the list follows the caller's selection. An empty array is
  // different: everything was unticked, and that is kept.
  const [ticked, setTicked] = useState<readonly Location[]>();
  const chosen = ticked ?? selected;
  const toggle = (location: Location) => {
    // If leaving the location out shortens the list, it was chosen and is now removed; otherwise
    // it is added at the end. From ids 1 and 2, pressing 2 gives 1, while pressing 3 gives 1, 2,
    // 3.
    const others = chosen.filter(({ id }) => id !== location.id);
    setTicked(others.length < chosen.length ? others : [...chosen, location]);
  };
  const finish = () => {
    // Makes the next opening start from the caller's selection again.
    setTicked(undefined);
    onCloseModal();
  };
  return (
    <Sheet ref={locationModalRef} label="Select Location" header={() => <SheetHeader title="Select Location" handleClose={finish} />}>
      <LocationList locations={locations ?? listOf(all)} selectedIds={chosen.map(({ id }) => id)} handleSelect={toggle} />
      <BottomActions>
        <PrimaryButton
          title="Continue"
          handlePress={() => {
            onLocationSelected(chosen);
            finish();
          }}
        />
      </BottomActions>
    </Sheet>
  );
}
