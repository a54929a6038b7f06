import { noteStatusChange, tellStatusProblem } from '../api/outcomes';
import { changeProductStatus, isProductSaved, useProductChange } from '../api/useProductChange';
import type { ProductRecord } from '../types';

/** Publishes a product, or takes it back: `run` takes the new status. */
export const useStatusChange = (product: ProductRecord) =>
  useProductChange({
    send: (status: number) => changeProductStatus(product, status),
    isDone: isProductSaved,
    handleDone: (_, after) => noteStatusChange(product, after),
    handleProblem: (problem, status) => {
      // Loaded again, the page finds out by itself that there is no product any more, and closes.
      if (problem.kind !== 'gone') tellStatusProblem(problem, status);
      return true;
    },
  });
