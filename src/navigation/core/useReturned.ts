import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import type { RouteParams } from './params';
import { useParams } from './useParams';

type Params<Name extends keyof RouteParams> = NonNullable<RouteParams[Name]>;
/** A record or a list: a text under the same name comes from a link, or says what the screen was opened for. */
type Result<Name extends keyof RouteParams, Key extends keyof Params<Name>> = Extract<Params<Name>[Key], object>;

/**
 * Takes what a picker hands back to this screen, each result once:
 *
 *   useReturned('ORDER', 'orderAction', ({ customer }) => setCustomer(customer));
 *
 * The picker sends it by `returnTo('ORDER', { orderAction: { customer } })`. What `isKnown` doesn't know stays among the parameters.
 */
export function useReturned<Name extends keyof RouteParams, Key extends keyof Params<Name>>(
  route: Name,
  key: Key,
  apply: (result: Result<Name, Key>) => void,
  isKnown: (result: Result<Name, Key>) => boolean = () => true,
) {
  const navigation = useNavigation();
  const value: unknown = useParams(route)[key];
  const take = useEffectEvent((result: Result<Name, Key>) => {
    if (!isKnown(result)) return;
    navigation.setParams({ [key]: undefined } as never);
    apply(result);
  });
  useEffect(() => {
    if (typeof value === 'object' && value !== null) take(value as Result<Name, Key>);
  }, [value]);
}
