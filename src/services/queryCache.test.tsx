import { onlineManager, useQuery } from '@tanstack/react-query';
import { asked, backEnd, inTurn, noConnection, run, showHook } from '@/testing';
import { internalAPIResource } from './rest';

test('what could not be loaded for want of a connection loads by itself once it is back, and nothing else does', async () => {
  backEnd({ 'GET orders': inTurn(noConnection, { orders: [] }), 'GET taxes': {} });
  const load = (path: string) => ({ queryKey: [path], queryFn: () => internalAPIResource().get(path) });
  const hook = await showHook(() => [useQuery(load('orders')), useQuery(load('taxes'))].map(({ status }) => status));
  expect(hook.current).toEqual(['error', 'success']);
  await run(() => onlineManager.setOnline(false));
  await run(() => onlineManager.setOnline(true));
  expect(hook.current).toEqual(['success', 'success']);
  expect(asked()).toEqual(['orders', 'taxes', 'orders']);
});
