/*
 * Lists the cost, discount, unit, location, collections and status of a product as labelled rows.
 * Cost, unit and status have a row in any case; the others appear only when there is something to
 * say.
 */
import { LabelledRow } from '@/components/lists/LabelledRow';
import { getCurrentLocation } from '@/state/global/selectors';
import { useAppSelector } from '@/state/rootState';
import { PRODUCT_STATUS_PUBLISHED } from '../constants';
import { discountedPrice, fullPrice } from '../logic/price';
import type { ReadProduct } from '../logic/readProduct';
import { DiscountLink } from './DiscountLink';

/** What else is known of a product. */
export function InformationRows({ product, currency }: { product: ReadProduct; currency?: string }) {
  // The location row names the one the user works in now, not one read from the product. The
  // product only decides, by use_multilocation, whether that row is there.
  const location = useAppSelector(getCurrentLocation);
  const { discount, unit, use_multilocation, tags, status } = product;
  // A falsy result leaves out the row of the discounted price.
  const discounted = discountedPrice(product, currency);
  return (
    <>
      <LabelledRow label="Cost Price" value={fullPrice('cost', product, currency)} />
      {discount ? <LabelledRow label="Discount" value={<DiscountLink discount={discount} />} /> : null}
      {discounted ? <LabelledRow label="Discounted Price" value={discounted} /> : null}
      <LabelledRow label="Unit" value={unit} />
      {use_multilocation ? <LabelledRow label="Product Location" value={location?.name ?? ''} /> : null}
      {tags.length > 0 ? <LabelledRow label="Collection(s)" value={tags.map(({ tag }) => tag).join(', ')} /> : null}
      <LabelledRow label="Product Status" value={status === PRODUCT_STATUS_PUBLISHED ? 'Published' : 'Unpublished'} />
    </>
  );
}
