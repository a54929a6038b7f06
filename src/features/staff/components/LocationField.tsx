/*
 * Shows the chosen locations as text and opens the page on which they are ticked. The ids belong
 * to the parent: they come in as an array, go to the page as a set and return through
 * `handleChange` as a new array. Only whether the page is open is kept here.
 */
import { useMemo, useState } from 'react';
import { ChoiceField } from '@/components/forms/ChoiceField';
import { steady } from '@/components/forms/useSteadyProps';
import { getLocationsData } from '@/state/global/selectors';
import { useAppSelector } from '@/state/rootState';
import { getSelectedLocationValue } from '../logic/locationNames';
import { LocationSelectionModal } from './LocationSelectionModal';

interface LocationFieldProps {
  /** The ids, in the order in which they were chosen. */
  value: readonly number[];
  handleChange: (ids: number[]) => void;
  disabled: boolean;
}

/** Where somebody works, with the page to choose it. */
export const LocationField = steady(({ value, handleChange, disabled }: LocationFieldProps) => {
  const locations = useAppSelector(getLocationsData);
  const [isOpen, setOpen] = useState(false);
  // A set keeps the order of insertion, so the order of choice survives both conversions. The memo
  // hands on the same set until `value` changes, and with it the rows that depend on it.
  const selected = useMemo(() => new Set(value), [value]);
  return (
    <ChoiceField
      label="Assign Location"
      opens="dialog"
      endIcon="chevron-right"
      text={getSelectedLocationValue(locations, value)}
      isOpen={isOpen}
      disabled={disabled}
      handlePress={() => setOpen(true)}
    >
      <LocationSelectionModal
        visible={isOpen}
        setModalVisible={setOpen}
        locations={locations}
        selectedLocations={selected}
        setSelectedLocations={(changed) => handleChange([...changed])}
      />
    </ChoiceField>
  );
});
