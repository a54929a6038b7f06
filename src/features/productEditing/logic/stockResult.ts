import { sumOfStock } from '@/features/products/public';
import { recordsOf, textOf } from '@/utils/answer';
import { amountOf } from '@/utils/money';

/** What was added to the stock or taken from it, whatever a link may have put in its place. Nothing where that is not said. */
export function readStockResult({ action, new_quantity, variations }: { action?: unknown; new_quantity?: unknown; variations?: unknown }) {
  const changes = recordsOf(variations).map((variation) => ({ variant: textOf(variation.variant), quantity: amountOf(variation.new_quantity) }));
  const isKnown = changes.length > 0 || textOf(new_quantity) !== '';
  return isKnown
    ? {
        isAdded: action === 'add',
        changes,
        total: changes.length > 0 ? sumOfStock(changes) : amountOf(new_quantity),
      }
    : undefined;
}
