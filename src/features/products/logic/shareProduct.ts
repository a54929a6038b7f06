import { shareText } from '@/services/sharing';
import type { ProductRecord } from '../types';
import { getItemPrice } from './itemPrice';

/** Offers a product with its price and its page to the phone's other apps. The page shows the stock of the location. */
export const shareProduct = (product: ProductRecord, locationId: number | undefined, currency?: string) =>
  shareText(`${product.title}, ${getItemPrice(product, currency)}. ${product.url ?? ''}?location=${locationId ?? ''}`);
