/*
 * Offers the migration modal for lazy loading, its named export passed on as default.
 */
import { lazy } from '@/navigation/core/lazy';

export const ThemeMigrationModal = lazy(async () => ({ default: (await import('./migration/ThemeMigrationModal')).ThemeMigrationModal }));
