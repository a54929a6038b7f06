import { useChange, type ChangeOptions } from '@/services/useChange';
import { onSignOut } from '@/state/signOut';
import { isRecord } from '@/utils/answer';
import type { ProductRecord } from '../types';
import { forgetDeletedProducts, newestKept, refreshProducts } from './kept';
import { changeProduct, deleteProductAPI, updateProductAPI, updateProductStockAPI, type ProductAnswer } from './requests';

type ProductChange<Input, Answer> = Omit<ChangeOptions<Input, Answer>, 'reload' | 'isOnce'>;
type Handlers<Input, Answer> = Omit<ProductChange<Input, Answer>, 'send' | 'isDone'>;

/** An answer without the product means that it was not saved. */
export const isProductSaved = (answer: ProductAnswer | null) => isRecord(answer?.product);
export const isProductDeleted = (answer: unknown) => isRecord(answer) && answer.success === true;

/** Sends a change of a product and tells everything that shows it, also after a lost answer: then nobody knows whether it was done. */
export function useProductChange<Input = void, Answer = unknown>({ handleDone, ...change }: ProductChange<Input, Answer>) {
  return useChange<Input, Answer>({
    ...change,
    reload: () => refreshProducts(),
    handleDone: (answer, input) => {
      refreshProducts(isRecord(answer) ? answer.product : undefined);
      return handleDone?.(answer, input);
    },
  });
}

export const useProductStockUpdate = (handlers: Handlers<Parameters<typeof updateProductStockAPI>[0], unknown>) =>
  useProductChange({ ...handlers, send: updateProductStockAPI });
/**
 * Saves of a whole product hold all its variations. Begun before the last one has ended, also on another screen, the next would bring back
 * what that one deletes, without its stock.
 */
let last: Promise<unknown> = Promise.resolve();
// An answer to an earlier session never comes.
onSignOut(() => { last = Promise.resolve(); });
/** What a save has changed is kept a moment after its answer. */
const untilKept = () => new Promise((resolve) => { setTimeout(resolve); });
function afterTheLast<Answer>(save: () => Promise<Answer>): Promise<Answer> {
  const mine = last.then(save);
  last = mine.then(untilKept, untilKept);
  return mine;
}
/** Saves the whole product, as without one of its variations. `run` takes what makes it of the product as it is by then. */
export const useUpdateProduct = (handlers: Handlers<() => Parameters<typeof updateProductAPI>[0], ProductAnswer | null>) =>
  useProductChange({ ...handlers, send: (make) => afterTheLast(async () => updateProductAPI(make())), isDone: isProductSaved });

/** Publishes a product, or takes it back. */
export function changeProductStatus(product: ProductRecord, status: number) {
  const { title, price } = newestKept(product.id) ?? product;
  return changeProduct(product.id, { title, price, status });
}

type Deleted = Awaited<ReturnType<typeof deleteProductAPI>>;
/** `run` takes the product's id. One that somebody else has deleted leaves the lists too. */
export const useDeleteProduct = ({ handleDone, handleProblem, ...handlers }: Handlers<number, Deleted>) => useChange<number, Deleted>({
  ...handlers,
  send: deleteProductAPI,
  isDone: isProductDeleted,
  reload: () => refreshProducts(),
  handleDone: (answer, id) => {
    forgetDeletedProducts(id);
    return handleDone?.(answer, id);
  },
  handleProblem: (problem, id) => {
    if (problem.kind === 'gone') forgetDeletedProducts(id);
    return handleProblem?.(problem, id);
  },
});
