import { BeingBuilt } from '@/components/display/BeingBuilt';

export default function CreateCustomerGroup() {
  return <BeingBuilt title="Create Customer Group" />;
}
