import type { ComponentProps } from 'react';
import { MoneyInput } from '@/components/forms/FormInput';
import { useAppSelector } from '@/state/rootState';
import { selectStore } from '@/state/settings/selectors';
import { getCurrencySymbolByCurrencyCode } from '@/utils/lookups';

/** The field for an amount in the shop's currency. */
export function PriceInput(props: ComponentProps<typeof MoneyInput>) {
  const currency = useAppSelector(selectStore).currency || 'NGN';
  return <MoneyInput leftTextAffix={getCurrencySymbolByCurrencyCode(currency)} {...props} />;
}
