import { env } from '@/platform/env';
import type { StoreInfo } from '@/state/settings/types';
import type { Collection, ProductRecord, ProductVariationRecord } from '../types';
import { getItemPrice } from './price';

export type LocationId = number | undefined;
/** A shop's page shows the stock of the location that its address names. */
const at = (address: string | undefined, locationId: LocationId) => `${address ?? ''}?location=${locationId ?? ''}`;

/** One product for its buyers: name, price and page. */
export const productLine = (product: ProductRecord, locationId: LocationId, currency?: string) =>
  `${product.title}, ${getItemPrice(product, currency)}. ${at(product.url, locationId)}`;
export const variationLine = (variation: ProductVariationRecord, product: ProductRecord, locationId: LocationId) =>
  `${variation.variant}(${product.title}), ${getItemPrice(variation)}. ${at(product.url, locationId)}`;

/** The collection's page in the shop's website. */
export const getCollectionLink = ({ tag }: Pick<Collection, 'tag'>, store: Pick<StoreInfo, 'url_link'> | undefined, locationId: LocationId) =>
  at(`${store?.url_link || env.WEBSITE_URL}/browse/${encodeURIComponent(tag)}`, locationId);
