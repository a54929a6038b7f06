import { useParams } from '@/navigation/core/useParams';
import { useRecordId } from '@/navigation/core/useRecordId';
import { CustomerComponent } from './CustomerComponent';

export default function CustomerFormScreen() {
  const { props, ...params } = useParams('CUSTOMER');
  const id = useRecordId();
  return <CustomerComponent {...params} {...props} id={id} />;
}
