/*
 * Puts all time, a period without days, ahead of the periods the reports offer.
 */
import { currentPeriodLabels as reportPeriodLabels, type Period } from '@/features/reports/public';

export const allTime: Period = { label: 'All time' };
export const currentPeriodLabels = [allTime.label, ...reportPeriodLabels];
