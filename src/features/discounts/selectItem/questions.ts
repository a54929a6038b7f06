import type { Question as AnyQuestion } from '@/components/overlays/QuestionDialog';
import type { PickedItem } from '../logic/items';

/** Asked before an item is taken that a running discount covers already. */
export interface Question extends AnyQuestion {
  exclude: string;
  item: PickedItem;
}

const about = {
  collection: { what: 'One of the products in the selected collection', removed: 'the product' },
  product: { what: 'The selected product', removed: 'it' },
  variation: { what: 'The selected variation', removed: 'it' },
};

export function questionAbout(item: PickedItem): Question {
  const { what, removed } = about[item.kind];
  return {
    title: `${what} is already in an active discount`,
    body: `Adding the ${item.kind} will remove ${removed} from the active discount.`,
    button: 'Yes, add to discount',
    exclude: `Exclude ${item.kind}`,
    item,
  };
}
