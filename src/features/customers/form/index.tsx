import { BeingBuilt } from '@/components/display/BeingBuilt';

export default function CustomerFormScreen() {
  return <BeingBuilt title="Customer" />;
}
