import { useSelector } from 'react-redux';

/**
 * The whole app state. Each slice adds itself here from its own folder, so that areas never edit a shared file:
 *
 *   declare module '@/state/rootState' { interface RootState { customers: CustomersState } }
 */
export interface RootState {}

export const useAppSelector = useSelector.withTypes<RootState>();
