import { sampleShippingTypes } from '../constants';
import { readDeliveryCompany } from './readDeliveryCompany';
import { readShippingType } from './readShippingType';
import { shippingTypeRequest, shippingTypeValues } from './shippingTypeForm';

test.each([
  ['1500.00', '₦1,500.00'],
  ['0.00', 'FREE'],
  ['', 'FREE'],
  [null, 'FREE'],
  ['soon', 'FREE'],
])('a price of %j reads %s', (price, text) => {
  expect(readShippingType({ id: 1, price, price_formatted: '₦1,500.00' }).priceText).toBe(text);
});

test.each([
  ['', 0],
  ['1,500', '1500'],
  ['1500', '1500'],
  ['ask us', 'ask us'],
])('a typed price of %j is sent as %j', (price, sent) => {
  expect(shippingTypeRequest({ ...shippingTypeValues(), price }).price).toBe(sent);
});

test("a sample becomes a shipping type that the web checkout doesn't offer", () => {
  expect(shippingTypeRequest(shippingTypeValues(sampleShippingTypes[1]))).toMatchObject({ name: 'FLAT RATE', price: '1000.00', visible: 0 });
});

test('odd values of the back end are read as it means them', () => {
  expect(readShippingType({ price: '1500', visible: '0' })).toMatchObject({ priceText: '1500', isVisible: false });
  expect(readDeliveryCompany({ logo: null, logo_url: 'https://x/y.png' })).toMatchObject({ logo: '', picture: 'https://x/y.png' });
});
