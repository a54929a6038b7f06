import { useRoute } from '@react-navigation/native';
import { navigateToRoute } from '@/navigation/core/navigate';

/** Whether the connection is made on a merchant's first steps, and where its screens are left to. A link can only say so in a text. */
export function useFirstSignIn() {
  const { isFirstSignIn } = (useRoute().params ?? {}) as { isFirstSignIn?: unknown };
  const isFirst = isFirstSignIn === true || isFirstSignIn === 'true';
  return { isFirst, start: isFirst ? { isFirstSignIn: true } : undefined, dismiss: () => navigateToRoute(isFirst ? 'MAIN_TABS' : 'INTEGRATIONS') };
}
