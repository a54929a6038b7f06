import { useLeaveWhen } from '@/navigation/core/useLeaveWhen';
import { useAppSelector } from '@/state/rootState';
import { isOwner } from './state/selectors';

export const useIsOwner = () => useAppSelector(isOwner);

/** For a page that only the owner may use: staff, who can only come by a link, are led back. */
export const useOwnersPage = () => useLeaveWhen(!useIsOwner());
