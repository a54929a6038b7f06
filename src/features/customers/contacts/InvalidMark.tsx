import { InlineIconButton } from '@/components/buttons/InlineIconButton';
import { Colors } from '@/theme';

/** Stands beside a contact that the back end could not reach; a tap says what is wrong with it. */
export const InvalidMark = ({ label, handlePress }: { label: string; handlePress: () => void }) => (
  <InlineIconButton icon="alert-circle" label={label} size={18} color={Colors.redDark} handlePress={handlePress} />
);
