import { choices, daysAgo, madeOnce, money, naira, stamp } from '../data/values';
import { colours, goods } from './goods';

const slug = (name: string) => name.toLowerCase().replace(/\W+/g, '-').replace(/-$/, '');

const collections = ['New arrivals', 'Owambe ready', 'Under ₦20,000', 'Wedding guests and asoebi for the whole family', 'Menswear', 'Accessories'];
export const sampleCollections = madeOnce((index) => ({ id: index + 1, tag: collections[index]!, url: `{origin}/outside/collections/${index + 1}`, created_at: stamp(daysAgo(400 - index)) }));
export const collectionCount = collections.length;

interface Pricing { price: number; sales: number; cost: number }
const prices = ({ price, sales, cost }: Pricing) => ({
  price: money(price), sales: sales ? money(sales) : null, cost: money(cost),
  price_formatted: naira(price), sales_formatted: sales ? naira(sales) : null,
  has_discount: false, discounts: [] as { id: number; type: string; value: string }[],
});

function product(index: number, count: number) {
  const { between, chance, pick } = choices(`product ${index + 1}`);
  const [item, price, sizes = []] = goods[index % goods.length]!;
  const colour = Object.keys(colours)[Math.floor(index / goods.length) % Object.keys(colours).length]!;
  const title = `${colour} ${item}`;
  const pricing = { price, sales: chance('sales', 0.15) ? Math.round(price * 0.009) * 100 : 0, cost: Math.round(price * 0.006) * 100 };
  const picture = chance('picture', 0.9) ? `products/${slug(title)}.jpg` : null;
  const variations = sizes.map((variant, position) => ({ id: (index + 1) * 10 + position, variant, ...prices(pricing), quantity: between(`quantity ${variant}`, 0, 20), reserved_quantity: 0, image: null as string | null }));
  const quantity = variations.length > 0 ? variations.reduce((sum, variation) => sum + variation.quantity, 0) : between('quantity', 0, 60);
  const isPublished = chance('published', 0.92);
  const selling = pricing.sales || price;
  return {
    id: index + 1, name: title, title, description: 'Made in Lagos', details: `<p>${title}, made in <b>Lagos</b>. Wash cold, dry in the shade.</p>`,
    url: `{origin}/outside/products/${index + 1}`, status: isPublished ? 1 : 0, published: isPublished, draft: !isPublished, featured: false, in_stock: quantity > 0,
    currency_code: 'NGN', ...prices(pricing), min_selling_price: selling, max_selling_price: selling,
    manage_stock: chance('stock managed', 0.9) ? 1 : 0, quantity, reserved_quantity: 0, reserved_orders: [] as object[], unit: pick('unit', ['pc', 'pc', 'box']), use_multilocation: false,
    image: picture, thumbnail_url: picture && `{origin}/bucket/${picture}`,
    images: picture ? [{ name: picture, path: picture, thumbnail_path: picture }] : [],
    tags: [{ id: 1 + (index % collectionCount), tag: collections[index % collectionCount]! }],
    options: sizes.length > 0 ? [{ name: 'Size', values: [...sizes] }] : [], variations, variationCount: variations.length,
    created_at: stamp(daysAgo(((count - 1 - index) / count) * 400)),
  };
}

export type Product = ReturnType<typeof product>;
export const sampleProducts = madeOnce(product);
