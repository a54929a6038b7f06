import { problemOf, tellProblem, type Problem } from '@/services/rest';

/** Why nobody was signed in. Here the back end's own words count with every status: there is no record that could be gone. */
export const tellRefusal = (problem: Problem) =>
  tellProblem({ ...problem, kind: problem.kind === 'gone' ? 'refused' : problem.kind }, 'Error occurred', 'An unknown error occurred');

/** Why the app itself goes no further. */
export const tellReason = (reason: string) => tellProblem(problemOf({}), undefined, reason);
