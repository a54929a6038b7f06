import { useChange, type ChangeOptions } from '@/services/useChange';
import { saveInTurn } from '@/state/saveInTurn';
import { hasSucceeded, isRecord } from '@/utils/answer';
import type { ProductRecord } from '../types';
import { forgetDeletedProducts, newestKept, refreshOfferCounts, refreshProducts, whenRefreshed } from './kept';
import { changeProduct, deleteProductAPI, updateProductAPI, type ProductAnswer } from './requests';

type ProductChange<Input, Answer> = Omit<ChangeOptions<Input, Answer>, 'reload' | 'isOnce'>;
type Handlers<Input, Answer> = Omit<ProductChange<Input, Answer>, 'send' | 'isDone'>;

/** An answer without the product means that it was not saved. */
export const isProductSaved = (answer: ProductAnswer | null) => isRecord(answer?.product);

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

interface WholeProduct {
  id: number;
  /** Makes it of the product as it is when its turn has come. */
  make: () => Parameters<typeof updateProductAPI>[0];
}
/** Saves the whole product, as without one of its variations. */
export const useUpdateProduct = (handlers: Handlers<WholeProduct, ProductAnswer | null>) =>
  useProductChange({
    ...handlers,
    send: ({ id, make }) => {
      const refreshed = whenRefreshed();
      return saveInTurn(id, async () => {
        await refreshed;
        return updateProductAPI(make());
      });
    },
    isDone: isProductSaved,
    handleDone: (answer, input) => {
      refreshOfferCounts();
      return handlers.handleDone?.(answer, input);
    },
  });

/** Publishes a product, or takes it back. */
export const changeProductStatus = (product: ProductRecord, status: number) =>
  saveInTurn(product.id, () => {
    const { title, price } = newestKept(product.id) ?? product;
    return changeProduct(product.id, { title, price, status });
  });

type Deleted = Awaited<ReturnType<typeof deleteProductAPI>>;
/** `run` takes the product's id. */
export const useDeleteProduct = ({ handleDone, ...handlers }: Handlers<number, Deleted>) =>
  useChange<number, Deleted>({
    ...handlers,
    send: deleteProductAPI,
    isDone: hasSucceeded,
    isDeletion: true,
    reload: () => refreshProducts(),
    handleDone: (answer, id) => {
      forgetDeletedProducts(id);
      return handleDone?.(answer, id);
    },
  });
