/*
 * Keeps the shipping types of each shop and a fixed list of delivery companies. `shippingOf` gives
 * the table that the routes read and change; the seeded rows are made by `type`. Seeded and sent
 * prices both go through `priceFields`, so that the plain and the formatted price cannot drift
 * apart.
 */
import type { DeliveryCompany, ShippingTypeRecord } from '@/features/shipping/types';
import { money, naira } from '../data/values';
import { refuseField } from '../strict';
import { Table } from '../table';
import { perShop } from '../world';

/** Without a location it is offered at all of them. */
interface ShippingType extends ShippingTypeRecord {
  created_at: string;
  location_id: number | null;
}

/** The price as a text, as people type it; nothing of it may follow the digits. */
export function priceFields(price: string | number) {
  // The whole text must be a number: '2500' passes, while '2,500' and '2500 naira' become NaN and
  // are refused.
  const amount = Number(price);
  if (Number.isNaN(amount)) refuseField('price', 'The price must be a number.');
  return { price: money(amount), price_formatted: naira(amount) };
}

/**
 * The id is also the day of the month in `created_at`, so this form of date holds for ids 1 to 9
 * only.
 */
const type = (id: number, name: string, price: number, description = '', location_id: number | null = null): ShippingType => ({
  id,
  name,
  description,
  ...priceFields(price),
  visible: 1,
  location_id,
  created_at: `2024-03-0${id} 09:00:00`,
});

/**
 * A shop without orders starts with no types, in line with its unfinished `hasShipping` step. Only
 * the Abuja type is tied to a location, number 3 of the big shops; a small shop with orders has
 * the row too, but no location that matches it.
 */
export const shippingOf = perShop(
  (shop) =>
    new Table<ShippingType>(
      shop.size.orders === 0
        ? []
        : [
            type(1, 'Pick up at the shop', 0),
            type(2, 'Lagos Mainland', 2500, 'Two working days'),
            type(3, 'Outside Lagos, by road', 4000, 'Three to five working days'),
            type(4, 'Within Abuja', 2000, 'Next working day', 3),
          ],
    ),
);

/**
 * Optional details come in different shapes: the logo address is a path, an empty text or null,
 * and the last company has nothing but its name.
 */
export const companies: DeliveryCompany[] = [
  {
    id: 1,
    name: 'Swift Riders',
    description: 'Same day within Lagos',
    logo: null,
    logo_url: '',
    phone: '0803 123 4567',
    address_formatted: '1 Test Road, Yaba',
    pickup_locations: 'Ikeja, Yaba, Lekki',
    service_area: 'Lagos',
  },
  {
    id: 2,
    name: 'Naija Parcels',
    description: 'Nationwide',
    logo: 'logos/naija-parcels.png',
    logo_url: '{origin}/bucket/logos/naija-parcels.png',
    phone: '0805 765 4321',
    address_formatted: '8 Airport Road, Ikeja',
    pickup_locations: 'All state capitals',
    service_area: 'Nigeria',
  },
  {
    id: 3,
    name: 'Danfo Dispatch',
    description: null,
    logo: null,
    logo_url: null,
    phone: null,
    address_formatted: null,
    pickup_locations: null,
    service_area: null,
  },
];
