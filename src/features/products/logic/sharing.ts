import { shareText } from '@/services/sharing';
import type { ProductRecord } from '../types';
import { getCollectionLink, productLine, type LocationId } from './links';

/** Offers a product to the phone's other apps. */
export const shareProduct = (product: ProductRecord, locationId: LocationId, currency?: string) => shareText(productLine(product, locationId, currency));
export const shareCollection = (...link: Parameters<typeof getCollectionLink>) => shareText(getCollectionLink(...link));
