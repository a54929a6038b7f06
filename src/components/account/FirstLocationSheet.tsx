/*
 * Shows a sheet in which a staff member picks one location and confirms it. The hook is given
 * isDue and a way to open the sheet; the list reports a tap, which is kept here as the pick, and
 * the button passes that pick to the caller. Nothing reaches the caller before the button is
 * pressed, so a pick can still be changed.
 */
import { useState, type RefObject } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ChooseLocation } from '@/assets/pictures/ChooseLocation';
import { BottomActions } from '@/components/buttons/BottomActions';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Sheet, type SheetRef } from '@/components/overlays/Sheet';
import { Text } from '@/components/text/Text';
import type { Location } from '@/state/global/types';
import { Colors, Typography } from '@/theme';
import { LocationList } from './LocationList';
import { useFirstLocationChoice } from './useFirstLocationChoice';

interface FirstLocationSheetProps {
  /**
   * Owned by the caller, which can therefore reach the sheet as well.
   */
  sheet: RefObject<SheetRef | null>;
  locations: Location[];
  /** Whether it is to open by itself. */
  isDue: boolean;
  handleContinue: (location: Location) => void;
}

/**
 * Both the sheet's label and its visible heading.
 */
const TITLE = 'Choose a location to continue';
const EXPLANATION =
  'You have been assigned to multiple store locations. ' +
  'Switch between store locations to see details pertaining to the selected store. Select a store to continue.';

/** Asks a staff member with several locations, once, which one to begin with. */
export function FirstLocationSheet({ sheet, locations, isDue, handleContinue }: FirstLocationSheetProps) {
  // The ref is read when the callback runs, not during render, because it is empty until the sheet
  // is mounted.
  useFirstLocationChoice(isDue, () => sheet.current?.open());
  // Undefined until the first tap, which keeps the button disabled; its handler checks again, so
  // handleContinue gets a real location.
  const [picked, setPicked] = useState<Location>();
  // Follows the window when it turns or resizes; a height of 780 gives a sheet of 600.
  const { height } = useWindowDimensions();
  const header = () => (
    <View style={styles.header}>
      <ChooseLocation width={140} height={105} />
      <Text role="heading" style={styles.title}>
        {TITLE}
      </Text>
      <Text style={styles.text}>{EXPLANATION}</Text>
    </View>
  );
  return (
    <Sheet ref={sheet} label={TITLE} height={height / 1.3} header={header}>
      <View style={styles.list}>
        <LocationList locations={locations} selectedId={picked?.id} handleSelect={setPicked} />
      </View>
      <BottomActions>
        <PrimaryButton title="Continue" disabled={!picked} handlePress={() => picked && handleContinue(picked)} />
      </BottomActions>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: 8, paddingTop: 32, paddingBottom: 16, paddingHorizontal: 16 },
  title: { ...Typography.bodyLargeSemiBold, textAlign: 'center' },
  text: { ...Typography.bodyMedium, color: Colors.textGrey, textAlign: 'center' },
  list: { flex: 1 },
});
