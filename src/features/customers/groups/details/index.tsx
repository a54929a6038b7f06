import { BeingBuilt } from '@/components/display/BeingBuilt';

export default function CustomerGroupDetails() {
  return <BeingBuilt title="Customer Group Details" />;
}
