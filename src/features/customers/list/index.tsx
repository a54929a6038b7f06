import { useSafeAreaInsets } from 'react-native-safe-area-context';
import CustomerList from './CustomerList';

export default function CustomerListScreen() {
  const { top } = useSafeAreaInsets();
  return <CustomerList useTabHeader={false} containerStyle={{ paddingTop: top }} />;
}
