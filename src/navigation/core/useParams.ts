import { useRoute } from '@react-navigation/native';
import type { RouteParams } from './params';

/**
 * The parameters of the screen's own route. Each may be missing: a link or a push can open any screen with none, and the
 * screen then shows an empty state or goes back.
 */
export function useParams<Name extends keyof RouteParams>(_route: Name): Partial<NonNullable<RouteParams[Name]>> {
  return (useRoute().params ?? {}) as Partial<NonNullable<RouteParams[Name]>>;
}
