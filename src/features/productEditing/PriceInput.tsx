import type { ComponentProps } from 'react';
import { MoneyInput } from '@/components/forms/FormInput';
import { useAppSelector } from '@/state/rootState';
import { selectStore } from '@/state/settings/selectors';
import { getCurrencySymbolByCurrencyCode } from '@/utils/lookups';

export const useCurrencySymbol = () => getCurrencySymbolByCurrencyCode(useAppSelector(selectStore).currency || 'NGN');

/** The field for an amount in the shop's currency. */
export const PriceInput = (props: ComponentProps<typeof MoneyInput>) => <MoneyInput leftTextAffix={useCurrencySymbol()} {...props} />;
