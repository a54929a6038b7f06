/*
 * Turns a list of period labels into the items of a menu and hands the chosen one on as a whole
 * `Period`.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { ActionMenu } from '@/components/overlays/ActionMenu';
import { Colors } from '@/theme';
import { periodOf, type Period } from '../logic/periods';

interface PeriodMenuProps {
  labels: readonly string[];
  /** Of the period that is shown. */
  label: string;
  select: (period: Period) => void;
  disabled?: boolean;
  hasLeftIcon?: boolean;
  labelStyle?: StyleProp<TextStyle>;
}

/** Chooses the period that a page tells of. */
export const PeriodMenu = ({ labels, label, select, ...look }: PeriodMenuProps) => {
  // The days are worked out when an item is chosen, not when the menu is drawn, so they still fit
  // after midnight.
  const items = labels.map((title) => ({ title, action: () => select(periodOf(title)) }));
  return <ActionMenu {...look} label={label} items={items} labelIconStyle={{ color: Colors.primary }} />;
};
