import { useCallback, useEffect, useState } from 'react';
import { dispatch } from '@/state/dispatch';
import { getStates } from '@/state/global/actions';
import { getStatesForSelect } from '@/state/global/selectors';
import { useAppSelector } from '@/state/rootState';

/** The states of a country to choose from; none before they have come, also while those of another one are at hand. */
export function useStates(country: string) {
  const options = useAppSelector(getStatesForSelect);
  const [loaded, setLoaded] = useState<string>();
  const load = useCallback((name: string) => dispatch(getStates(name, (status) => { if (status === 'success') setLoaded(name); })), []);
  useEffect(() => { if (country) load(country); }, [country, load]);
  return { states: loaded === country ? options : undefined, load };
}
