import { useParams } from '@/navigation/core/useParams';
import { CustomerComponent } from './CustomerComponent';

export default function CustomerFormScreen() {
  const { props, ...params } = useParams('CUSTOMER');
  return <CustomerComponent {...params} {...props} />;
}
