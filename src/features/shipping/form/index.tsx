/*
 * Opens the form of a shipping type in one of three ways, chosen by the route's `action`: on a
 * record of the shop, on a sample or empty. The first two go through the shared screen that finds
 * the record in a list.
 */
import { ListedRecordScreen } from '@/components/headers/ListedRecordScreen';
import { useParams } from '@/navigation/core/useParams';
import { useShippingTypes } from '../api/queries';
import { sampleShippingTypes, SCREEN_EDIT_SAMPLE_SHIPPING_TYPE, SCREEN_EDIT_SHIPPING_TYPE } from '../constants';
import { ShippingTypeForm } from './ShippingTypeForm';

const texts = { loading: 'Fetching shipping type...', gone: 'Shipping type no longer exists', failed: 'An error occured while fetching shipping type' };
/**
 * Made once, so the list stays the same between renders. It is copied because the samples are
 * read-only.
 */
const samples = { rows: [...sampleShippingTypes] };

function EditShippingType() {
  const shippingTypes = useShippingTypes();
  return (
    <ListedRecordScreen title="Edit Shipping Type" list={shippingTypes} texts={texts}>
      {(record) => <ShippingTypeForm record={record} />}
    </ListedRecordScreen>
  );
}

export default function ShippingType() {
  // The order covers every case: an action that is neither of the two edits, or none at all, opens
  // the empty form.
  const { action } = useParams('SHIPPING_TYPE');
  if (action === SCREEN_EDIT_SHIPPING_TYPE) return <EditShippingType />;
  if (action !== SCREEN_EDIT_SAMPLE_SHIPPING_TYPE) return <ShippingTypeForm />;
  return (
    <ListedRecordScreen title="Add Shipping Type" list={samples} texts={texts}>
      {(sample) => <ShippingTypeForm record={sample} />}
    </ListedRecordScreen>
  );
}
