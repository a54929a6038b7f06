import { lazy } from '@/navigation/core/lazy';

export { fetchArticlesFromContentful } from './articles/fetchArticlesFromContentful';
export { openArticle } from './articles/openArticle';
export { readArticle } from './articles/readArticle';
export { areThemesOnSale } from './logic/offers';
export { getWebsiteAddress } from './logic/status';
export { copyWebsiteLink, generateSiteUrl, shareWebsiteLink } from './logic/websiteLink';
export const DiscountCodeBanner = lazy(async () => ({ default: (await import('./carousel/DiscountCodeBanner')).DiscountCodeBanner }));
export const MaintenanceInfoModal = lazy(async () => ({ default: (await import('./sections/MaintenanceInfoModal')).MaintenanceInfoModal }));
export const UpdateSettlementAccountHomeInfo = lazy(async () => ({
  default: (await import('./sections/UpdateSettlementAccountHomeInfo')).UpdateSettlementAccountHomeInfo,
}));
