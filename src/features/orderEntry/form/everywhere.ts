import { AnalyticsTool } from '@/services/analytics';

/** Hears of what becomes of an order after its edit. */
export const everywhere = Object.values(AnalyticsTool);
