import { useCallback, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { BottomActions } from '@/components/buttons/BottomActions';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Header } from '@/components/headers/Header';
import { Screen } from '@/components/headers/Screen';
import { PagedList } from '@/components/lists/PagedList';
import { FullPage } from '@/components/overlays/FullPage';
import { Text } from '@/components/text/Text';
import type { Location } from '@/state/global/types';
import { Colors, Layout, Typography } from '@/theme';
import { LocationItem, type LocationSelection } from './LocationItem';

interface LocationSelectionModalProps extends LocationSelection {
  visible: boolean;
  setModalVisible?: (isVisible: boolean) => void;
  locations?: Location[];
}

const none: Location[] = [];

/** Chooses where somebody works, at one location at least. Each tick counts at once: closing the page is all that "Done" does. */
export function LocationSelectionModal({ visible, setModalVisible, locations = none, selectedLocations, setSelectedLocations }: LocationSelectionModalProps) {
  const { height } = useWindowDimensions();
  // Who works nowhere would see the orders and the stock of all locations.
  const isChosen = locations.some(({ id }) => selectedLocations.has(id));
  // Whoever came without one, and there may be none to choose, can go as they came.
  const [hadNone, setHadNone] = useState(!isChosen);
  if (!visible && hadNone === isChosen) setHadNone(!isChosen);
  const close = () => {
    if (isChosen || hadNone) setModalVisible?.(false);
  };
  const renderLocation = useCallback(
    (location: Location) => <LocationItem location={location} selectedLocations={selectedLocations} setSelectedLocations={setSelectedLocations} />,
    [selectedLocations, setSelectedLocations],
  );
  return (
    <FullPage isVisible={visible} handleDismiss={close} label="Assign Location">
      <Screen>
        {/* Without a location "Done" can't be pressed. */}
        <Header title="Assign Location" left={hadNone} right handleLeftPress={close} />
        <View style={Layout.screen}>
          <PagedList
            name="locations"
            list={{ rows: locations }}
            renderRow={renderLocation}
            empty={
              <View style={[styles.empty, { height: height / 2 }]}>
                <Text style={styles.text}>No location available</Text>
              </View>
            }
          />
        </View>
        <BottomActions>
          <PrimaryButton title="Done" handlePress={close} disabled={!isChosen} />
        </BottomActions>
      </Screen>
    </FullPage>
  );
}

const styles = StyleSheet.create({
  empty: { alignItems: 'center', justifyContent: 'center' },
  text: { ...Typography.bodyBig, color: Colors.textGrey },
});
