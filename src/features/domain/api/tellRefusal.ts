import { tellProblem, type Problem } from '@/services/rest';

/** How this area tells what went wrong, as its changes' `handleProblem`. */
export function tellRefusal(problem: Problem): true {
  tellProblem(problem, 'Error occurred', 'An unknown error occurred');
  return true;
}
