/*
 * Gives each shop its table of taxes: empty for a shop without orders, otherwise two samples, so
 * the first tax added there gets id 3.
 */
import type { TaxType } from '@/features/taxes/types';
import { Table } from '../table';
import { perShop } from '../world';

export const taxesOf = perShop(
  (shop) =>
    new Table<TaxType>(
      shop.size.orders === 0
        ? []
        : [
            { id: 1, name: 'VAT', percent: 7.5, description: 'Value added tax', compound_tax: 0, created_at: '2024-03-05 09:00:00' },
            { id: 2, name: 'Consumption tax', percent: 5, description: '', compound_tax: 1, created_at: '2024-03-06 09:00:00' },
          ],
    ),
);
