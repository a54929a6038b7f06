import { navigateToRoute } from '@/navigation/core/navigate';
import { problemOf, tellProblem } from '@/services/rest';
import { dispatch } from '@/state/dispatch';
import { fetchDomainInfo } from '../state/actions';

/** Shows a domain of which only the id is known, if the merchant still waits for it when it comes: `end` is that of `useAwaited`. */
export const openDomain = (id: number, end: () => boolean) =>
  dispatch(
    fetchDomainInfo(id, (...[outcome, answer]) => {
      if (!end()) return;
      if (outcome === 'success') navigateToRoute('DOMAIN_DETAIL', { domain: answer });
      else tellProblem(problemOf(answer), 'Something went wrong');
    }),
  );
