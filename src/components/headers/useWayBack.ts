import { useContext } from 'react';
import { NavigationContext } from '@react-navigation/native';
import { goBack } from '@/navigation/core/navigate';

/** What a header's back control does: what its screen says, else it goes back. Nothing where there is no screen to go back to. */
export function useWayBack(handlePress?: () => unknown): (() => unknown) | undefined {
  const navigation = useContext(NavigationContext);
  const canGoBack = navigation?.canGoBack() ?? true;
  return handlePress ?? (canGoBack ? () => goBack() : undefined);
}
