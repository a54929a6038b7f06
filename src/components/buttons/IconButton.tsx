import { StyleSheet } from 'react-native';
import { ActionButton } from '@/components/headers/ActionButton';
import { Icon, type IconName } from '@/components/icons/Icon';
import { Colors } from '@/theme';

interface IconButtonProps {
  icon: IconName;
  /** What a screen reader calls it. */
  label: string;
  handlePress: () => unknown;
  disabled?: boolean;
  color?: string;
  size?: number;
  /** At the end of a row as wide as the screen: the icon ends where the line below it does. */
  endsRow?: boolean;
}

/** An icon to tap, in a row of a list. It takes all the room that a finger needs, so that several can stand side by side. */
export const IconButton = ({ icon, color = Colors.primary, size = 20, endsRow = false, ...button }: IconButtonProps) => (
  <ActionButton {...button} style={[styles.area, endsRow && styles.last]}>
    <Icon name={icon} size={size} color={color} />
  </ActionButton>
);

const styles = StyleSheet.create({ last: { marginRight: 4 }, area: { width: 44, height: 44, justifyContent: 'center', padding: 0, margin: 0 } });
