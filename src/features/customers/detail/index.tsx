import { BeingBuilt } from '@/components/display/BeingBuilt';

export default function CustomerDetails() {
  return <BeingBuilt title="Customer" />;
}
