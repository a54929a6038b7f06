/*
 * Makes the sample products and collections, and works out the fields that follow from a product's
 * own. `product` takes an item and a colour by its index, draws the rest from `choices`, and
 * passes the result through `completed`. The exported samples wrap these makers in `madeOnce`.
 */
import type { ItemDiscount, ProductOption } from '@/features/products/types';
import type { UploadedImage } from '@/services/images/types';
import { choices, daysAgo, madeOnce, money, naira, stamp } from '../data/values';
import { colours, goods, looks } from './goods';

/** How many lie at each location, by its id. */
export type Stock = Record<number, number>;

interface Prices {
  price: string;
  /**
   * Null when nothing is taken off the price.
   */
  sales: string | null;
  cost: string | null;
}
interface Discounted {
  has_discount: boolean;
  discounts: ItemDiscount[];
}

export interface Variation extends Prices, Discounted {
  id: number;
  variant: string;
  image: string | null;
  /**
   * With variations the stock lies here, and the sample product's own `stock` is empty.
   */
  stock: Stock;
}

/** What is kept of a product. `completed` adds what follows from it, and `shown` (shown.ts) makes the record that the app gets. */
export interface ProductFields extends Prices, Discounted {
  title: string;
  description: string;
  details: string;
  /**
   * 1 is published; `completed` takes any other number for a draft.
   */
  status: number;
  featured: boolean;
  manage_stock: number;
  unit: string;
  use_multilocation: boolean;
  images: UploadedImage[];
  /** Ids. */
  collections: number[];
  options: ProductOption[];
  variations: Variation[];
  /** Of a product without variations. */
  stock: Stock;
}

/**
 * "Indigo Ankara Fabric (6 yards)" becomes "indigo-ankara-fabric-6-yards": the closing bracket
 * leaves a hyphen at the end, which the last step cuts off.
 */
const slug = (name: string) => name.toLowerCase().replace(/\W+/g, '-').replace(/-$/, '');
export const formatted = ({ price, sales }: Prices) => ({
  price_formatted: naira(Number(price)),
  sales_formatted: sales === null ? null : naira(Number(sales)),
});
/**
 * A sale price of null or "0.00" counts as none, and the full price holds.
 */
export const sellingPrice = ({ price, sales }: Prices) => Number(sales) || Number(price);

/**
 * With variations, the lowest and highest price come from them alone, and the product's own price
 * is left out. The first image becomes the picture; its path loses the leading slash, as the
 * address has one already.
 */
export function completed<Fields extends ProductFields>(fields: Fields) {
  const [picture] = fields.images;
  const prices = (fields.variations.length > 0 ? fields.variations : [fields]).map(sellingPrice);
  // These are plain values, not getters: after a change to the title, a price or the status they
  // are right only once `completed` has run again.
  return {
    ...fields,
    ...formatted(fields),
    name: fields.title,
    url: `{origin}/outside/products/${slug(fields.title)}`,
    currency_code: 'NGN',
    published: fields.status === 1,
    draft: fields.status !== 1,
    min_selling_price: Math.min(...prices),
    max_selling_price: Math.max(...prices),
    image: picture?.name ?? null,
    thumbnail_url: picture ? `{origin}/bucket/${picture.thumbnail_path?.replace(/^\//, '')}` : null,
  };
}

const collections = ['New arrivals', 'Owambe ready', 'Under ₦20,000', 'Wedding guests and asoebi for the whole family', 'Menswear', 'Accessories'];
export const sampleCollections = madeOnce((index) => ({
  id: index + 1,
  tag: collections[index]!,
  url: `{origin}/outside/collections/${index + 1}`,
  created_at: stamp(daysAgo(400 - index)),
}));
/**
 * Ids run from 1 to this number, and the products are dealt out over them in turn.
 */
export const collectionCount = collections.length;

/** The active discount of the sample shop, and whether it covers a product: it covers twelve. */
const discount: ItemDiscount = { id: 2, type: 'percentage', value: '10.00', is_active: true };
/**
 * Holds for 80, 163, 246 and so on; the twelfth is 993, so the count of twelve needs 994 to 1076
 * products.
 */
const isDiscounted = (index: number) => index % 83 === 80;

function sampleStock(record: string): Stock {
  const { between, chance } = choices(record);
  // Settles all locations at once: 0 means none anywhere, 2 gives one or two at each, and 40 gives
  // 1 to 40. `Math.min` keeps the lower bound from passing the upper when sold out.
  const most = chance('sold out', 0.12) ? 0 : chance('nearly sold out', 0.15) ? 2 : 40;
  return Object.fromEntries([1, 2, 3, 4].map((location) => [location, between(`stock at ${location}`, Math.min(most, 1), most)]));
}

/**
 * `count` serves only the date: the last product is made today, and the first almost 400 days ago.
 */
function product(index: number, count: number) {
  const id = index + 1;
  const { between, chance, pick } = choices(`product ${id}`);
  // Index 0 is an Indigo Ankara Maxi Dress. With 40 goods and 25 colours, index 40 is the same
  // dress in colour (1 + 280) % 25 = 6, Coral.
  const [item, basePrice, sizes = []] = goods[index % goods.length]!;
  // Each item comes in every colour, and neighbours differ.
  const colour = Object.keys(colours)[(Math.floor(index / goods.length) + index * 7) % Object.keys(colours).length]!;
  const title = `${colour} ${item}`;
  const discounted = isDiscounted(index);
  // The 10 matches the value of `discount`. Other products may have a sale of 5 to 25 percent, in
  // steps of five.
  const reduction = discounted ? 10 : chance('sale', 0.15) ? between('reduction', 1, 5) * 5 : 0;
  // A price of 28,500 with 10 percent off gives sales of 25,650 and a cost of 17,100.
  const pricesOf = (price: number): Prices => ({
    price: money(price),
    sales: reduction ? money((price * (100 - reduction)) / 100) : null,
    cost: money(price * 0.6),
  });
  const discounts: Discounted = { has_discount: discounted, discounts: discounted ? [discount] : [] };
  const picture = (look = 'front') => `products/${slug(title)}-${look}.jpg`;
  // Takes the looks from the start, so a product with any picture has its front first.
  const pictures = chance('picture', 0.9) ? looks.slice(0, between('pictures', 1, looks.length)).map(picture) : [];
  const largerCostsMore = chance('larger costs more', 0.3);
  // Variation ids are the product's id times ten plus the place: product 12 has 120 to 123. More
  // than ten sizes would run into the next product's ids. Where larger costs more, each size adds
  // 500, so a dress at 28,500 reaches 30,000 in XL.
  return completed<ProductFields & { id: number; created_at: string }>({
    id,
    title,
    ...pricesOf(basePrice),
    ...discounts,
    created_at: stamp(daysAgo(((count - 1 - index) / count) * 400)),
    description: chance('description', 0.85) ? 'Made in Lagos' : '',
    details: chance('details', 0.7) ? `<p>${title}, made in <b>Lagos</b>.</p><ul><li>Wash cold</li><li>Dry in the shade</li></ul>` : '',
    status: chance('published', 0.92) ? 1 : 0,
    featured: false,
    manage_stock: chance('stock managed', 0.9) ? 1 : 0,
    unit: item.includes('yards') ? 'pack' : pick('unit', ['pc', 'pc', 'box']),
    use_multilocation: true,
    images: pictures.map((path) => ({ name: path, path: `/${path}`, thumbnail_path: `/${path}` })),
    collections: [1 + (index % collectionCount)],
    options: sizes.length > 0 ? [{ name: 'Size', values: [...sizes] }] : [],
    variations: sizes.map((variant, place) => ({
      id: id * 10 + place,
      variant,
      ...pricesOf(largerCostsMore ? basePrice + place * 500 : basePrice),
      ...discounts,
      image: null,
      stock: sampleStock(`variation ${id} ${variant}`),
    })),
    stock: sizes.length > 0 ? {} : sampleStock(`product ${id}`),
  });
}

export type Product = ReturnType<typeof product>;
export const sampleProducts = madeOnce(product);
