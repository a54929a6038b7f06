import dayjs from 'dayjs';
import { domainsOf } from '../domain/records';
import { verificationIn } from '../kyc/records';
import { addOrder, shownOrder } from '../orders/records';
import { newestThreads, takeBack, write } from '../messaging/records';
import { productsOf } from '../products/records';
import { emit } from '../realtime';
import type { Shop, World } from '../world';

type Event = [channel: string, event: string, data: object];

const stockChange = (shop: Shop): Event[] =>
  [`private-App.Store.${shop.info.id}`, `App.Store.${shop.info.id}`].map((channel) => [channel, 'App\\Events\\Product\\ProductStockChangeEvent', {}]);

/** What happens to a shop without its merchant, and what the back end then tells the app. */
const happenings = {
  /** A customer buys on the website: it counts as the first one. */
  'first order': (_: World, shop: Shop) => {
    const { id, title, price } = productsOf(shop).list()[0]!;
    const order = addOrder(
      shop,
      shop.locations[0]!.id,
      {
        origin: 'website',
        order_date: dayjs().format('YYYY-MM-DD'),
        note: null,
        discount_type: 'fixed',
        discount: 0,
        taxes: [],
        shipping_option: null,
        shipping_price: 0,
        items: [{ id, variant: null, name: title, quantity: 1, price: String(price), total: String(price) }],
      },
      { method: 'CARD', amount: Number(price) },
    );
    const channels = [`private-App.Store.${shop.info.id}`, `App.Store.Order.${shop.info.id}`];
    return [...channels.map((channel): Event => [channel, 'App\\Events\\Order\\FirstOrderEvent', { order: shownOrder(shop, order) }]), ...stockChange(shop)];
  },
  /** A customer writes on Instagram; or takes that back. */
  message: (_: World, shop: Shop) => [write(shop, newestThreads(shop)[1]!, { isOwn: false, message: 'Good day, are you open on Sunday?' }).event],
  'message taken back': (_: World, shop: Shop) => [takeBack(shop, newestThreads(shop)[0]!)],
  /** The newest domain has been registered. */
  domain: (_: World, shop: Shop): Event[] => {
    const domains = domainsOf(shop).list();
    const { id } = domains.find(({ is_live }) => !is_live) ?? domains[0]!;
    const { domain_name } = domainsOf(shop).change(id, { is_live: true });
    return [[`private-App.Store.${shop.info.id}`, 'App\\Events\\DomainIntegration\\RegistrationCompleted', { meta: { data: { domain_name } } }]];
  },
  /** Identities can't be verified any more; the next time they can again. */
  verification: (world: World): Event[] => {
    const status = verificationIn(world);
    Object.assign(status, { kyc_uptime: !status.kyc_uptime, kyc_display_service_restored_banner: !status.kyc_uptime });
    return [['private-App.Kyc.Uptime-Update', 'App\\Events\\KycUptimeUpdateEvent', {}]];
  },
};
export type Happening = keyof typeof happenings;
export const happeningNames = Object.keys(happenings) as Happening[];

export async function happen(what: Happening, world: World, shop: Shop) {
  for (const [channel, event, data] of happenings[what](world, shop)) await emit(world, channel, event, data);
}
