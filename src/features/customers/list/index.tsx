import { BeingBuilt } from '@/components/display/BeingBuilt';

export default function CustomerListScreen() {
  return <BeingBuilt title="Customers" />;
}
