import { ListedRecordScreen } from '@/components/headers/ListedRecordScreen';
import { useDeliveryCompanies } from '../api/queries';
import { PickupForm } from './PickupForm';

const texts = {
  loading: 'Fetching delivery company...',
  gone: 'Delivery company no longer exists',
  failed: 'An error occured while fetching delivery company',
};

export default function RequestPickup() {
  const companies = useDeliveryCompanies();
  return (
    <ListedRecordScreen title="Request Pickup" list={companies} texts={texts}>
      {(company) => <PickupForm company={company} />}
    </ListedRecordScreen>
  );
}
