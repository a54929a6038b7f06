import { lazy } from '@/navigation/core/lazy';

export const QuickAddProductModal = lazy(async () => ({ default: (await import('./quickAdd/QuickAddProductModal')).QuickAddProductModal }));
