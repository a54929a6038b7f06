import { fetchCode } from '@/platform/lateCode';
import type { withWorkers as onPhones } from './workers';

// They come beside the first screen's code.
const workers = fetchCode(
  () => import('./rootSaga'),
  () => {},
);

export const withWorkers: typeof onPhones = (run) => void workers.then(({ rootSaga }) => run(rootSaga));
