/*
 * Gives the label set with `outside.answer('updates.runningLabel', …)`, otherwise null.
 */
import { outside } from './standIn';

export const runningUpdateLabel = () => (outside.record('updates', 'runningLabel') ?? null) as string | null;
