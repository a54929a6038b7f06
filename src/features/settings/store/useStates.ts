import { useCallback, useEffect, useState } from 'react';
import { dispatch } from '@/state/dispatch';
import { getStates } from '@/state/global/actions';
import { getStatesForSelect } from '@/state/global/selectors';
import { useAppSelector } from '@/state/rootState';

/** The states of a country to choose from; none before they have come, also while those of another one are at hand. */
export function useStates(country: string) {
  const options = useAppSelector(getStatesForSelect);
  const [answered, setAnswered] = useState<{ country: string; hasCome: boolean }>();
  const load = useCallback(() => {
    dispatch(getStates(country, (status) => setAnswered({ country, hasCome: status === 'success' })));
  }, [country]);
  useEffect(() => {
    if (country) load();
  }, [country, load]);
  const ofCountry = answered?.country === country ? answered : undefined;
  return {
    states: ofCountry?.hasCome ? options : undefined,
    isLoading: country !== '' && !ofCountry,
    hasFailed: ofCountry?.hasCome === false,
    retry: () => {
      setAnswered(undefined);
      load();
    },
  };
}
