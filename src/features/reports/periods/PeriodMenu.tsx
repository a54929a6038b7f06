import { ActionMenu } from '@/components/overlays/ActionMenu';
import { Colors } from '@/theme';
import { funcCurrentPeriodSelect, type Period } from '../logic/periods';

interface PeriodMenuProps {
  labels: readonly string[];
  /** Of the period that is shown. */
  label: string;
  select: (period: Period) => void;
  disabled?: boolean;
  hasLeftIcon?: boolean;
}

/** Chooses the period that a page tells of. */
export const PeriodMenu = ({ labels, label, select, disabled, hasLeftIcon }: PeriodMenuProps) => {
  const items = labels.map((title) => ({
    title,
    action: () => {
      const [from, to] = funcCurrentPeriodSelect(title);
      select({ from, to, label: title });
    },
  }));
  return <ActionMenu label={label} items={items} disabled={disabled} hasLeftIcon={hasLeftIcon} labelIconStyle={{ color: Colors.primary }} />;
};
