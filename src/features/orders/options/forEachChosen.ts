import type { Selection } from '@/components/lists/useSelection';
import { inTurn } from '@/services/recordChanges';
import { problemOf } from '@/services/rest';
import { refreshOrders } from '../api/kept';
import { orderSubject } from '../logic/names';
import type { OrderRecord } from '../types';

interface Answer {
  success?: boolean;
  error?: string;
}
interface Outcome {
  id: number;
  answer?: Answer | null;
  failure?: unknown;
  hasFailed: boolean;
}

const isSettled = ({ answer, failure, hasFailed }: Outcome) => (hasFailed ? problemOf(failure).kind === 'gone' : answer?.success === true);

/**
 * Sends a change of each chosen order at once, and waits for all. It rejects when one of them failed: what was done by then has left the
 * selection, for the next try must not ship or return it a second time.
 */
export async function forEachChosen(selection: Selection<OrderRecord>, send: (id: number) => Promise<Answer | null>): Promise<Outcome[]> {
  const outcomes = await Promise.all(
    selection.rows().map((order) => {
      const { id } = order;
      // Meanwhile its own page is locked.
      return inTurn(orderSubject(order).key, () => send(id)).then(
        (answer): Outcome => ({ id, answer, hasFailed: false }),
        (failure: unknown): Outcome => ({ id, failure, hasFailed: true }),
      );
    }),
  );
  const failures = outcomes.filter(({ hasFailed }) => hasFailed);
  if (failures.length === 0) return outcomes;

  const settled = new Set(outcomes.filter(isSettled).map(({ id }) => id));
  selection.set(selection.rows().filter(({ id }) => !settled.has(id)));
  void refreshOrders();
  // A lost answer weighs most: the merchant must look before the next try.
  throw (failures.find(({ failure }) => problemOf(failure).isUnsure) ?? failures[0]!).failure;
}
