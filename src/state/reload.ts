import { dispatch } from './dispatch';
import type { StoreAction } from './slice';

/** The last run that each type of action has begun. */
const last = new Map<string, Promise<void>>();

/** For a worker that keeps only its latest run. Call what it gives when the run has ended, however it did. */
export function beginRun(type: string): () => void {
  let end = () => {};
  last.set(
    type,
    new Promise((resolve) => {
      end = resolve;
    }),
  );
  return end;
}

/** Has a worker load something again, and waits until that has ended or failed. Where a newer load takes its place, it waits for that one. */
export async function reload(action: StoreAction): Promise<void> {
  dispatch(action);
  let awaited: Promise<void> | undefined;
  while (awaited !== last.get(action.type)) {
    awaited = last.get(action.type);
    await awaited;
  }
}
