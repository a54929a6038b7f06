import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Linking, ScrollView } from 'react-native';
import { setCustomerFilters } from '@/features/messaging/public';
import { navigationRef } from '@/navigation/core/navigate';
import { banners } from '@/services/feedback';
import { afterDoublePress, backEnd, later } from '@/state/backEnd.fixture';
import { store } from '@/state/store';
import { current, open, press, startAnew, wait } from '../screens.fixture';
import type { CustomerGroup, CustomerRecord } from '../types';
import CustomerList from './CustomerList';

const order = 'orderByField=created_at&orderBy=desc';
const everybody = `customers?limit=15&search=&${order}`;
const ada: CustomerRecord = { id: 7, name: 'Ada Obi', phone: '0803 123 4567', phone_valid: true };

const pageOf = <Row,>(data: Row[], next_page_url: string | null = null) => ({ data, current_page: 1, next_page_url });
const openList = () => open('MESSAGING', CustomerList);

beforeEach(() => startAnew());

test('a customer with a phone can be called, one without cannot', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  backEnd({ [everybody]: [{ customers: pageOf([ada, { id: 8, name: 'Musa' }]) }] });
  await openList();
  await press('Call Ada Obi');
  expect(openURL.mock.calls).toEqual([['tel:+2348031234567']]);
  expect(screen.getByRole('button', { name: 'WhatsApp Musa' })).toBeDisabled();
});

test('the filter asks for reachable phones, and choosing nothing in it asks for everybody', async () => {
  const reachable = `customers?limit=15&search=&sms_valid=true&${order}`;
  const requests = backEnd({ [everybody]: [{ customers: pageOf([ada]) }], [reachable]: [{ customers: pageOf([]) }] });
  store.dispatch(setCustomerFilters({ validation: 'correct_phone' }));
  await openList();
  expect(screen.getByText('You have no customers yet')).toBeTruthy();
  await act(async () => { store.dispatch(setCustomerFilters({ validation: '' })); });
  await wait();
  expect(requests).toEqual([reachable, everybody]);
  expect(screen.getByRole('button', { name: 'Filter, 1 active' })).toBeTruthy();
});

test('the groups of every shop count towards a full page, and are not searched', async () => {
  const groups = Array.from({ length: 15 }, (_, index): CustomerGroup => ({ id: index + 1, name: `Group ${index + 1}` }));
  const path = 'v2/customers/groups?limit=15&search=';
  const requests = backEnd({
    [everybody]: [{ customers: pageOf([]) }],
    [`${path}&${order}`]: [{ groups: pageOf(groups.slice(3), 'next'), default: groups.slice(0, 3) }],
    [`${path}VIP&${order}`]: [{ groups: pageOf([]), default: groups.slice(0, 3) }],
  });
  await openList();
  await press('Customer Group', 'tab');
  fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), { nativeEvent: { contentOffset: { x: 0, y: 600 }, contentSize: { width: 400, height: 1500 }, layoutMeasurement: { width: 400, height: 900 } } });
  await wait();
  expect(requests.at(-1)).toBe(`v2/customers/groups?page=2&limit=15&search=&${order}`);
  fireEvent.changeText(screen.getByRole('searchbox'), 'VIP');
  await wait();
  expect(screen.getByText('No customer group match your search terms')).toBeTruthy();
});

describe('the options of a customer', () => {
  async function openOptions(answers: Record<string, unknown[]> = {}) {
    const requests = backEnd({ [everybody]: [{ customers: pageOf([ada, { id: 8, name: 'Musa' }]) }], ...answers });
    await openList();
    await press('Options for Ada Obi');
    return requests;
  }

  test('the form opens even when its customer could not be fetched', async () => {
    await openOptions();
    await press('Edit Customer');
    expect(navigationRef.getCurrentRoute()).toMatchObject({ name: 'CUSTOMER', params: { id: 7 } });
  });

  test('the form does not open once the merchant has closed the sheet', async () => {
    const record = later<object>();
    await openOptions({ 'customers/7': [record.answer] });
    await press('Edit Customer');
    expect(screen.getByRole('button', { name: 'Edit Customer' })).toBeDisabled();
    await press('Close');
    await waitFor(() => expect(screen.queryByText('Edit Customer', { includeHiddenElements: true })).toBeNull());
    record.give({ customer: ada });
    await wait();
    expect(current()).toBe('MESSAGING');
  });

  test('the form does not open while the closed sheet is still on its way out', async () => {
    const record = later<object>();
    await openOptions({ 'customers/7': [record.answer] });
    await press('Edit Customer');
    fireEvent.press(screen.getByRole('button', { name: 'Cancel' }));
    record.give({ customer: ada });
    await wait();
    expect(current()).toBe('MESSAGING');
    await waitFor(() => expect(screen.queryByText('Edit Customer', { includeHiddenElements: true })).toBeNull());
  });

  test('wait for no answer about the last one, and stay open when it comes', async () => {
    const record = later<object>();
    const requests = await openOptions({ 'customers/7': [record.answer], 'customers/8': [later().answer] });
    await press('Edit Customer');
    await press('Close');
    // At once, while the sheet is still on its way out.
    await press('Options for Musa');
    expect(screen.getByRole('button', { name: 'Edit Customer' })).toBeEnabled();
    // Any sooner it would count as the press before, made twice.
    await act(afterDoublePress);
    await press('Edit Customer');
    expect(requests.at(-1)).toBe('customers/8');
    record.give({ customer: ada });
    await wait();
    expect(screen.getByRole('heading', { name: 'Musa' })).toBeTruthy();
    expect(screen.getByRole('button', { name: 'Edit Customer' })).toBeDisabled();
    expect(current()).toBe('MESSAGING');
  });

  test('nothing is deleted before the merchant agrees, and a failure leaves the sheet as it was', async () => {
    const requests = await openOptions();
    await press('Delete Customer');
    expect(requests).toEqual([everybody]);
    await press('Delete');
    // Without an answer nobody knows whether the customer is still there.
    expect(requests).toEqual([everybody, 'customers/7', everybody]);
    expect(banners.items()).toMatchObject([{ message: 'The customer could not be deleted' }]);
    await waitFor(() => expect(screen.getByRole('button', { name: 'Delete Customer' })).toBeEnabled());
  });
});
