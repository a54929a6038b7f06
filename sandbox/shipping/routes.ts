import { Hono } from 'hono';
import { mixed, number, string } from 'yup';
import { money, naira } from '../data/values';
import { finishStep } from '../shops';
import { body, digits, query, text } from '../strict';
import { Table } from '../table';
import { perShop, type Env } from '../world';

const shippingType = (id: number, name: string, price: number, description = '') =>
  ({ id, name, description, price: money(price), price_formatted: naira(price), visible: 1, created_at: `2024-03-0${id} 09:00:00` });
const shippingOf = perShop((shop) => new Table(shop.size.orders === 0 ? [] : [
  shippingType(1, 'Pick up at the shop', 0), shippingType(2, 'Lagos Mainland', 2500, 'Two working days'), shippingType(3, 'Outside Lagos, by road', 4000, 'Three to five working days'),
]));

const companies = [
  { id: 1, name: 'Swift Riders', description: 'Same day within Lagos', logo: null, logo_url: '', phone: '0803 123 4567', address_formatted: '1 Test Road, Yaba', pickup_locations: 'Ikeja, Yaba, Lekki', service_area: 'Lagos' },
  { id: 2, name: 'Naija Parcels', description: 'Nationwide', logo: null, logo_url: '', phone: '0805 765 4321', address_formatted: '8 Airport Road, Ikeja', pickup_locations: 'All state capitals', service_area: 'Nigeria' },
];

export const routes = new Hono<Env>()
  .get('/shippings', query({ location_id: digits() }), (context) => context.json({ shippingTypes: shippingOf(context.var.shop).list() }))
  .post('/shippings', body({ name: string().required(), price: mixed<string | number>().required(), description: text(), visible: number().oneOf([0, 1]).required() }), (context) => {
    const { shop } = context.var;
    const { price, ...sent } = context.req.valid('json');
    const added = shippingOf(shop).add({ ...sent, price: money(Number(price)), price_formatted: naira(Number(price)) });
    finishStep(shop, 'hasShipping');
    return context.json({ success: true, shippingType: { ...added, store: shop.info } });
  })
  .get('/logistics/companies', (context) => context.json({ logistics: companies }));
