import { useCallback, useState } from 'react';
import { StyleSheet } from 'react-native';
import { EmptySearch } from '@/assets/pictures/EmptySearch';
import { EmptyStateView } from '@/components/display/EmptyStateView';
import { Icon } from '@/components/icons/Icon';
import { PickerScreen } from '@/components/lists/PickerScreen';
import { PressableRow } from '@/components/lists/PressableRow';
import { FullPage } from '@/components/overlays/FullPage';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import { holdsText } from '@/utils/text';
import { phoneCountries, type PhoneCountry } from './callingCodes';
import { CountryMark } from './CountryMark';

interface CountryPickerProps {
  isVisible: boolean;
  /** The two letters of the present choice. */
  value: string;
  onChangeCountry: (countryCode: string) => void;
  close: () => void;
}

const nothing = () => {};
const noMatch = <EmptyStateView Icon={<EmptySearch width={60} height={60} />} title="No country matches your search" hasPrimaryButton={false} />;

/** Which country a phone number is of. */
export const CountryPicker = ({ isVisible, close, ...choice }: CountryPickerProps) => (
  <FullPage isVisible={isVisible} label="Select Country" handleDismiss={close}>
    <Countries {...choice} close={close} />
  </FullPage>
);

function Countries({ value, onChangeCountry, close }: Omit<CountryPickerProps, 'isVisible'>) {
  const [search, setSearch] = useState('');
  const renderCountry = useCallback(
    (country: PhoneCountry) => (
      <PressableRow handlePress={() => onChangeCountry(country.id)}>
        <CountryMark countryCode={country.id} />
        <Text numberOfLines={1} style={styles.name}>
          {country.name}
        </Text>
        <Text style={styles.code}>+{country.callingCode}</Text>
        {country.id === value ? <Icon name="check" size={20} color={Colors.primary} /> : null}
      </PressableRow>
    ),
    [onChangeCountry, value],
  );
  const rows = phoneCountries.filter(({ id, name, callingCode }) => holdsText(search.trim(), name, id, `+${callingCode}`));
  return (
    <PickerScreen
      title="Select Country"
      handleLeftPress={close}
      search={search}
      setSearch={setSearch}
      name="countries"
      list={{ rows, isRefreshing: false, refresh: nothing }}
      renderRow={renderCountry}
      empty={noMatch}
    />
  );
}

const styles = StyleSheet.create({
  name: { flex: 1 },
  code: { ...Typography.bodyBig, color: Colors.textGrey },
});
