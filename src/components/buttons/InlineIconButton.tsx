import { Pressable } from 'react-native';
import { Icon, type IconName } from '@/components/icons/Icon';
import { Colors } from '@/theme';
import { touchArea } from './touchArea';

interface InlineIconButtonProps {
  icon: IconName;
  /** What a screen reader calls it. */
  label: string;
  size: number;
  color?: string;
  handlePress: () => void;
}

/** A small icon beside a text, to tap. It takes a finger's room without moving what stands around it. */
export const InlineIconButton = ({ icon, label, size, color = Colors.primary, handlePress }: InlineIconButtonProps) => (
  <Pressable role="button" aria-label={label} onPress={handlePress} style={({ pressed }) => [touchArea(size), pressed && { opacity: 0.6 }]}>
    <Icon name={icon} size={size} color={color} />
  </Pressable>
);
