import { sampleCustomers } from '../customers/data';
import { choices, daysAgo, madeOnce, money, naira, stamp } from '../data/values';
import { sampleProducts, type Product } from '../products/data';

const paymentStatuses = [...Array<string>(14).fill('PAID'), 'UNPAID', 'UNPAID', 'PARTIALLY_PAID', 'PENDING', 'REFUNDED', 'PARTIALLY_REFUNDED'];
const paidShare: Record<string, number | undefined> = { UNPAID: 0, PENDING: 0, PARTIALLY_PAID: 0.5 };
const shippingStatuses = ['DELIVERED', 'DELIVERED', 'DELIVERED', 'SHIPPED', null];
const origins = ['instagram', 'whatsapp', 'walk-in', 'walk-in', 'website', 'facebook', 'tiktok', 'jumia', 'others'];

function line(product: Product, quantity: number) {
  const variation = product.variations[0];
  const price = Number(product.sales ?? product.price);
  return {
    id: product.id, variant: variation?.id ?? null, name: variation ? `${product.name}: ${variation.variant}` : product.name, quantity,
    price: money(price), total: money(price * quantity), price_formatted: naira(price), description: product.description,
    thumbnail_url: product.thumbnail_url ?? '', url: product.url, unavailable_quantity: 0, taxes: [] as object[],
  };
}

/** The busy shop's trade of a year, the same number of orders each day. Its products and customers are those of its own lists. */
function order(index: number, count: number) {
  const id = index + 1;
  const { between, chance, pick } = choices(`order ${id}`);
  const time = daysAgo(((count - 1 - index) / count) * 365);
  const customer = chance('has customer', 0.92) ? pick('customer', sampleCustomers(2000)) : null;
  const items = Array.from({ length: between('items', 1, 3) }, (_, place) => line(pick(`item ${place}`, sampleProducts(1000)), between(`quantity ${place}`, 1, 3)));
  const subTotal = items.reduce((sum, item) => sum + Number(item.total), 0);
  const shippingPrice = chance('delivered', 0.6) ? pick('shipping price', [1500, 2500, 4000]) : 0;
  const discount = chance('discount', 0.1) ? 10 : 0;
  const total = subTotal - (subTotal * discount) / 100 + shippingPrice;
  const payment_status = pick('payment', paymentStatuses);
  const paid = paidShare[payment_status] === undefined ? total : Math.floor(total * paidShare[payment_status]);
  const contact = customer && { first_name: customer.first_name, last_name: customer.last_name, phone: customer.phone, email: customer.email ?? '' };
  return {
    id, order_number: String(id), location_id: chance('first location', 0.7) ? 1 : between('location', 2, 4), status: payment_status === 'PAID' ? 'COMPLETED' : 'OPEN',
    payment_status, shipping_status: payment_status === 'PAID' ? pick('shipping', shippingStatuses) : null, origin: pick('origin', origins),
    order_date: time.format('YYYY-MM-DD'), formattedOrderDate: time.format('D MMMM, YYYY'), created_at: stamp(time), currency_code: 'NGN',
    customer_id: customer?.id ?? null,
    customer: customer && { ...contact, id: customer.id, name: customer.name, shipping_address: customer.shipping_address },
    customer_details: contact ?? {}, shipping_details: customer?.shipping_address ?? null, items, sub_total: money(subTotal),
    discount_type: 'percentage', discount, discount_val: money((subTotal * discount) / 100), coupon_code: null as string | null,
    has_tax: false, tax: 0, taxes: [] as object[], shipping_option: null as object | null, shipping_price: shippingPrice,
    total: money(total), amount_paid: paid, amount_due: money(total - paid), should_refund: false,
    transactions: paid > 0 ? [{ id, method: pick('method', ['BANK', 'CASH', 'POS']), transaction_date: time.format('YYYY-MM-DD'), amount: money(paid), currency: 'NGN' }] : [],
    refunds: [] as object[], order_history: [] as object[], note: chance('note', 0.1) ? 'Please gift-wrap it and call before you come.' : '', tag: null as string | null,
    proof_of_payment: [] as object[], proof_urls: [] as string[], invoice_pdf: `{origin}/api/orders/${id}/invoice`, shipping_slip: `{origin}/api/orders/${id}/slip`,
    order_page: `{origin}/outside/orders/${id}`, reserved_until: null as string | null,
  };
}

export type Order = ReturnType<typeof order>;
export const sampleOrders = madeOnce(order);
