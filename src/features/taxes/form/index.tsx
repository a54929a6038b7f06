import { ListedRecordScreen } from '@/components/headers/ListedRecordScreen';
import { useParams } from '@/navigation/core/useParams';
import { useTaxTypes } from '../api/queries';
import { SCREEN_EDIT_TAX_TYPE } from '../constants';
import { TaxTypeForm } from './TaxTypeForm';

const texts = { loading: 'Fetching tax type...', gone: 'Tax type no longer exists', failed: 'An error occured while fetching tax type' };

function EditTaxType() {
  const taxTypes = useTaxTypes();
  return (
    <ListedRecordScreen title="Edit Tax" list={taxTypes} texts={texts}>
      {(taxType) => <TaxTypeForm taxType={taxType} />}
    </ListedRecordScreen>
  );
}

export default function TaxTypeScreen() {
  const { action } = useParams('TAX_TYPE');
  return action === SCREEN_EDIT_TAX_TYPE ? <EditTaxType /> : <TaxTypeForm />;
}
