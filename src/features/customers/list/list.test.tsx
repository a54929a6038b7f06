import { setCustomerFilters } from '@/features/messaging/public';
import {
  asked,
  backEnd,
  dispatch,
  fireEvent,
  later,
  noConnection,
  outside,
  press,
  said,
  screen,
  scrollToEnd,
  sent,
  show,
  status,
  used,
  wait,
  where,
} from '@/testing';
import type { CustomerGroup, CustomerRecord } from '../types';
import CustomerList from './CustomerList';

const order = 'orderByField=created_at&orderBy=desc';
const everybody = `GET customers?limit=15&search=&${order}`;
const ada: CustomerRecord = { id: 7, name: 'Ada Obi', phone: '0803 123 4567', phone_valid: true };

const pageOf = <Row,>(data: Row[], next_page_url: string | null = null) => ({ data, current_page: 1, next_page_url });
const openList = () => show(<CustomerList />);

test('a customer with a phone can be called, one without cannot', async () => {
  backEnd({ [everybody]: { customers: pageOf([ada, { id: 8, name: 'Musa' }]) } });
  await openList();
  await press('Call Ada Obi');
  expect(used()).toEqual([['open', 'tel:+2348031234567']]);
  expect(screen.getByRole('button', { name: 'WhatsApp Musa' })).toBeDisabled();
});

test('the filter asks for reachable phones, and choosing nothing in it asks for everybody', async () => {
  const reachable = `GET customers?limit=15&search=&sms_valid=true&${order}`;
  backEnd({ [everybody]: { customers: pageOf([ada]) }, [reachable]: { customers: pageOf([]) } });
  dispatch(setCustomerFilters({ validation: 'correct_phone' }));
  await openList();
  expect(screen.getByText('You have no customers yet')).toBeTruthy();
  dispatch(setCustomerFilters({ validation: '' }));
  await wait();
  expect(asked().map((path) => `GET ${path}`)).toEqual([reachable, everybody]);
  expect(screen.getByRole('button', { name: 'Filter, 1 active' })).toBeTruthy();
});

test('the groups of every shop count towards a full page, and are not searched', async () => {
  const groups = Array.from({ length: 15 }, (_, index): CustomerGroup => ({ id: index + 1, name: `Group ${index + 1}` }));
  const path = 'GET v2/customers/groups?limit=15&search=';
  backEnd({
    [everybody]: { customers: pageOf([]) },
    [`${path}&${order}`]: { groups: pageOf(groups.slice(3), 'next'), default: groups.slice(0, 3) },
    [`GET v2/customers/groups?page=2&limit=15&search=&${order}`]: noConnection,
    [`${path}VIP&${order}`]: { groups: pageOf([]), default: groups.slice(0, 3) },
  });
  await openList();
  await press('Customer Group');
  await scrollToEnd();
  expect(asked().at(-1)).toBe(`v2/customers/groups?page=2&limit=15&search=&${order}`);
  fireEvent.changeText(screen.getByRole('searchbox'), 'VIP');
  await wait();
  expect(screen.getByText('No customer group match your search terms')).toBeTruthy();
});

describe('the options of a customer', () => {
  async function openOptions(answers: Record<string, unknown> = { 'GET customers/7': noConnection }) {
    backEnd({ [everybody]: { customers: pageOf([ada, { id: 8, name: 'Musa' }]) }, 'GET stats/home': {}, ...answers });
    await openList();
    await press('Options for Ada Obi');
  }

  test('the form opens even when its customer could not be fetched', async () => {
    await openOptions();
    await press('Edit Customer');
    expect(where()).toMatchObject(['CUSTOMER', { id: 7 }]);
  });

  test('the form does not open once the merchant has closed the sheet', async () => {
    const record = later<object>();
    await openOptions({ 'GET customers/7': record });
    await press('Edit Customer');
    expect(screen.getByRole('button', { name: 'Edit Customer' })).toBeDisabled();
    await press('Close');
    expect(screen.queryByText('Edit Customer', { includeHiddenElements: true })).toBeNull();
    record.give({ customer: ada });
    await wait();
    expect(where()).toEqual(['HOME_TAB']);
  });

  test('the form does not open while the closed sheet is still on its way out', async () => {
    const record = later<object>();
    await openOptions({ 'GET customers/7': record });
    await press('Edit Customer');
    fireEvent.press(screen.getByRole('button', { name: 'Cancel' }));
    record.give({ customer: ada });
    await wait();
    expect(where()).toEqual(['HOME_TAB']);
    await wait(500);
    expect(screen.queryByText('Edit Customer', { includeHiddenElements: true })).toBeNull();
  });

  test('wait for no answer about the last one, and stay open when it comes', async () => {
    const record = later<object>();
    await openOptions({ 'GET customers/7': record, 'GET customers/8': later() });
    await press('Edit Customer');
    // The next one is opened while the sheet is still on its way out.
    fireEvent.press(screen.getByRole('button', { name: 'Close' }));
    await wait();
    await press('Options for Musa');
    expect(screen.getByRole('button', { name: 'Edit Customer' })).toBeEnabled();
    await press('Edit Customer');
    expect(asked().at(-1)).toBe('customers/8');
    record.give({ customer: ada });
    await wait();
    expect(screen.getByRole('heading', { name: 'Musa' })).toBeTruthy();
    expect(screen.getByRole('button', { name: 'Edit Customer' })).toBeDisabled();
    expect(where()).toEqual(['HOME_TAB']);
  });

  test('nothing is deleted before the merchant agrees, and a failure leaves the sheet as it was', async () => {
    await openOptions({ 'DELETE customers/7': noConnection, 'GET customers/7': noConnection });
    await press('Delete Customer');
    expect([asked().length, sent()]).toEqual([1, []]);
    await press('Delete');
    // Without an answer nobody knows whether the customer is still there.
    expect([asked().length, sent()]).toEqual([4, [['DELETE customers/7']]]);
    expect(said().slice(1)).toEqual(['The customer could not be deleted / Please check your network connection and try again']);
    expect(screen.getByRole('button', { name: 'Delete Customer' })).toBeEnabled();
  });

  test.each<[string, unknown, string, boolean]>([
    ['here', { success: true }, "Deleted successfully! / We have deleted all of Ada Obi's information and order history.", true],
    ['by somebody else', status(404), 'Customer no longer exists', false],
  ])('one that was deleted %s leaves the list', async (_, answer, text, isCounted) => {
    await openOptions({ 'DELETE customers/7': answer });
    backEnd({ [everybody]: later(), 'DELETE customers/7': answer, 'GET stats/home': {} });
    await press('Delete Customer');
    await press('Delete');
    expect([said().slice(1), outside.calls.some(({ args }) => args[0] === 'zavlo_customer_delete')]).toEqual([[text], isCounted]);
    expect([screen.queryByText('Ada Obi'), screen.getByText('Musa')]).toEqual([null, expect.anything()]);
  });
});
