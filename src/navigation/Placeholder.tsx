import { useRoute } from '@react-navigation/native';
import { BeingBuilt } from '@/components/display/BeingBuilt';
import { capitalizeWord } from '@/utils/text';

const titleOf = (route: string) => capitalizeWord(route.trim().replace(/_TAB$/, '').replaceAll('_', ' ').toLowerCase());

/** Stands for a screen that is not built yet. */
export default function Placeholder() {
  return <BeingBuilt title={titleOf(useRoute().name)} />;
}
