import { Icon } from './Icon';
import type { IconName } from './paths';

/** How the component kit's controls get their icons: drawn here, so that no icon font (1.3 MB) is loaded. */
export const PaperIcon = ({ name, color, size }: { name: string; color?: string; size: number }) => (
  <Icon name={name as IconName} color={color} size={size} />
);
