import type { Subject } from '@/services/recordChanges';
import { readTheme } from './readTheme';

/** Whether the shop has a theme for good, as any of its records tells: that of the market, or that of the shop's own list. */
export const isOwned = (...records: unknown[]) => records.map(readTheme).some(({ isBought, isCommon }) => isBought || isCommon);

/** What the changes of a theme belong to; its `name` may not be known yet. */
export const themeSubject = (id: number, name?: string): Subject => ({ key: `theme ${id}`, name: name || 'Theme' });
