import type { ComponentProps } from 'react';
import { MoneyInput } from '@/components/forms/FormInput';
import { useAppSelector } from '@/state/rootState';
import { getCurrencySymbol } from '@/state/settings/selectors';

/** The field for an amount in the shop's currency. */
export const PriceInput = (props: ComponentProps<typeof MoneyInput>) => <MoneyInput leftTextAffix={useAppSelector(getCurrencySymbol)} {...props} />;
