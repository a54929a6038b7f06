/*
 * Lists the locations in a sheet and sends a switch for the one that is tapped. The parent owns
 * the ref and opens the sheet; it closes here once a switch has succeeded, and stays open after a
 * failure so that the user can try again.
 */
import { useRef, type RefObject } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Sheet, type SheetRef } from '@/components/overlays/Sheet';
import { SheetHeader } from '@/components/overlays/SheetHeader';
import { WebAppNote } from '@/components/text/WebAppNote';
import type { Location } from '@/state/global/types';
import { endOfDeed, isDoublePress, type Deed } from '@/utils/deeds';
import { LocationList } from './LocationList';
import { useSwitchLocation } from './switchLocation';

interface SwitchLocationSheetProps {
  sheet: RefObject<SheetRef | null>;
  locations: Location[];
  current: Location | null;
}

/** The user's locations: a tap on one switches to it. */
export function SwitchLocationSheet({ sheet, locations, current }: SwitchLocationSheetProps) {
  // `variables` is the location of the latest `mutate`, so with several switches under way the
  // spinner stands beside the one tapped last.
  const { mutate, isPending, variables } = useSwitchLocation(() => sheet.current?.close());
  const last = useRef<{ id: number; deed: Deed }>(undefined);
  // Each answer closes the sheet: that of a second tap would close it after it was opened again.
  const switchTo = (location: Location) => {
    // Only a repeat of the last id is dropped: taps on 2, 2 and 3 send 2 and 3. `isPending` is as
    // old as the last render, so `isDoublePress` has to catch a second tap that comes before the
    // next one.
    if (last.current?.id === location.id && (isPending || isDoublePress(last.current.deed))) return;
    last.current = { id: location.id, deed: endOfDeed() };
    mutate(location);
  };
  const { bottom } = useSafeAreaInsets();
  const header = (close: () => void) => <SheetHeader title="Select Location" handleClose={close} />;
  return (
    <Sheet ref={sheet} label="Select Location" header={header} style={{ paddingBottom: 16 + bottom }}>
      <WebAppNote
        path="store/location"
        before="You can set up or add locations directly on the Zavlo web app. "
        text=" to add more locations."
        style={{ marginHorizontal: 16, marginBottom: 16 }}
      />
      <LocationList locations={locations} selectedId={current?.id} busyId={isPending ? variables.id : undefined} handleSelect={switchTo} />
    </Sheet>
  );
}
