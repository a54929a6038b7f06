import type { Problem } from '@/services/rest';
import { useChange } from '@/services/useChange';
import { isRecord } from '@/utils/answer';
import { refreshProducts } from './kept';
import { updateProductAPI, updateProductStockAPI, type ProductAnswer } from './requests';

interface Handlers<Input, Answer> {
  handleDone?: (answer: Answer, input: Input) => unknown;
  /** What failed, as in "The product could not be published". */
  failed?: string;
  /** In place of the general message. True says that it was for this to tell. */
  handleProblem?: (problem: Problem, input: Input) => boolean | void;
}
interface ProductChange<Input, Answer> extends Handlers<Input, Answer> {
  send: (input: Input) => Promise<Answer>;
  isDone?: (answer: Answer) => boolean;
}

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

export const useProductStockUpdate = (handlers: Handlers<Parameters<typeof updateProductStockAPI>[0], unknown>) =>
  useProductChange({ ...handlers, send: updateProductStockAPI });
/** Saves the whole product, as without one of its variations. */
export const useUpdateProduct = (handlers: Handlers<Parameters<typeof updateProductAPI>[0], ProductAnswer | null>) =>
  useProductChange({ ...handlers, send: updateProductAPI, isDone: isProductSaved });
