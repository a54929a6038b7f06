/*
 * Dispatches payment actions to a store whose server answers are prepared with backEnd, lets the
 * background work finish with wait, then checks the state or the callback. The small helpers build
 * the request keys and the answers and read the result back, so the keys must agree with what the
 * requests really send. Good answers, refusals, broken answers and replacement by a newer request
 * are all played through.
 */
import { backEnd, inTurn, later, status, store, wait } from '@/testing';
import { fetchAllSetlements, fetchSettlementDetails, fetchTransactionSummary, setSetlements } from './actions';
import { getConvertedSettlements, getFormattedSettlements } from './selectors';

/**
 * page(2) ends in &page=2, while page() ends in a bare &page, which is what a null page number
 * gives.
 */
const page = (number?: number) => `GET settlements?limit=20&location_id=7&orderBy=desc&orderByField=created_at&page${number ? `=${number}` : ''}`;
/**
 * The first number is the page and the rest are ids: answer(2, 2, 3) is page 2 with settlements 2
 * and 3.
 */
const answer = (current_page: number, ...ids: number[]) => ({ settlements: { data: ids.map((id) => ({ id })), current_page, last_page: 3 } });
const kept = () => store.getState().transactions;
const ids = () => getFormattedSettlements(store.getState()).map(({ id }) => id);

test('further settlements join those that are kept, with the numbers of the last page; a notification starts again', async () => {
  backEnd({ [page(1)]: answer(1, 1, 2), [page(2)]: answer(2, 2, 3), [page()]: answer(1, 9) });
  store.dispatch(fetchAllSetlements());
  await wait();
  store.dispatch(fetchAllSetlements('more', 2));
  await wait();
  // Id 2 came with both pages and is stored twice. The selector behind ids drops the repeat, hence
  // 3, 2, 1 in the next check.
  expect(kept().settlements).toEqual({ data: [{ id: 1 }, { id: 2 }, { id: 2 }, { id: 3 }], current_page: 2, last_page: 3 });
  expect(ids()).toEqual([3, 2, 1]);
  // A type other than 'more' replaces the list, so 1, 2 and 3 go.
  store.dispatch(fetchAllSetlements(null, null));
  await wait();
  expect(ids()).toEqual([9]);
});

test.each<[string, unknown[], boolean, string]>([
  ['came', [answer(1, 1)], false, 'success'],
  ['was refused', [status(403)], false, 'error'],
  ['was refused in the body', [{ status: 403 }], false, 'error'],
  ['holds no list', [{}], false, 'error'],
  ['never came', ['<html>'], false, 'error'],
  ['gave way to a newer one', [later(), answer(1, 1)], true, 'error'],
])('whoever waits for settlements hears once that the page %s', async (_, answers, isReplaced, outcome) => {
  const callback = jest.fn();
  backEnd({ [page(1)]: inTurn(...answers) });
  store.dispatch(fetchAllSetlements('load', 1, callback));
  // This one brings no callback, so the single call that is counted must come from the request it
  // replaces.
  if (isReplaced) store.dispatch(fetchAllSetlements());
  await wait();
  expect(callback.mock.calls.map(([said]: [string]) => said)).toEqual([outcome]);
});

test('the details of a day belong to its settlement', async () => {
  const callback = jest.fn();
  backEnd({ 'GET settlements/2024-03-04': { orders: [{ id: 7 }] } });
  store.dispatch(
    setSetlements({
      data: [
        { id: 1, transaction_date: '2024-03-04' },
        { id: 2, transaction_date: '2024-03-05' },
      ],
    }),
  );
  store.dispatch(fetchSettlementDetails('2024-03-04', callback));
  await wait();
  expect(callback).toHaveBeenCalledWith('success', { orders: [{ id: 7 }] });
  expect(getConvertedSettlements(store.getState())).toEqual({
    '2024-03-04': { id: 1, transaction_date: '2024-03-04', settlement_info: { orders: [{ id: 7 }] } },
    '2024-03-05': { id: 2, transaction_date: '2024-03-05' },
  });
});

test('the summary stays when a newer one fails, and nothing goes on loading', async () => {
  // One success, then a refusal in the body, an answer that is not JSON and a refused status. The
  // figure of round 1 must outlive rounds 2 to 4.
  backEnd({ 'GET transactions/summary': inTurn({ pending: '1250.00' }, { status: 403 }, '<html>', status(403)) });
  for (let time = 1; time <= 4; time++) {
    store.dispatch(fetchTransactionSummary());
    // Checked before the wait, because the flag goes on during the dispatch itself.
    expect(kept().uIrefreshing).toBe(true);
    await wait();
    expect(kept()).toMatchObject({ uIrefreshing: false, transactionSummary: { pending: '1250.00' } });
  }
});
