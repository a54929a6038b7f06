import { rootSaga } from './rootSaga';

/** Gives the areas' workers to whoever runs them. */
export const withWorkers = (run: (workers: typeof rootSaga) => void) => run(rootSaga);
