import { act, fireEvent, screen } from '@testing-library/react-native';
import { navigationRef } from '@/navigation/core/navigate';
import { outside } from '@/platform/outside/standIn';
import { alerts, banners } from '@/services/feedback';
import { afterDoublePress, backEnd, later } from '@/state/backEnd.fixture';
import { current, open, press, startAnew, toastTexts, wait } from '../screens.fixture';
import CreateCustomerGroup from './create';
import CustomerGroupDetails from './detail';

const newest = 'orderByField=created_at&orderBy=desc';
const people = (...names: string[]) => names.map((name, index) => ({ id: name.length * 10 + index, name }));
const page = (data: object[]) => ({ customers: { data, current_page: 1, next_page_url: null } });
const refusal = (status: number, body: object = {}) => new Response(JSON.stringify(body), { status });

/** What was sent to a path, in order. */
const sentTo = (path: string) => jest.mocked(fetch).mock.calls
  .filter(([address]) => (address as string).endsWith(path))
  .map(([, init]) => JSON.parse(init!.body as string) as unknown);
const events = () => outside.calls.filter(({ service, call }) => service !== 'appsFlyer' && /^(track|logEvent)$/.test(call)).map(({ service, args }) => [service, ...args]);

beforeEach(() => startAnew());

describe('a new group', () => {
  const create = 'customers/groups/addcustomers';
  const begin = async (...answers: unknown[]) => {
    backEnd({
      [`customers?limit=15&search=&${newest}`]: [page(people('Ada', 'Musa'))], [`customers?limit=15&search=z&${newest}`]: [page(people('Zainab'))],
      [`customers?${newest}`]: [page([])], [create]: answers,
    });
    await open('CREATE_CUSTOMER_GROUP', CreateCustomerGroup);
  };
  const fill = (label: string, text: string) => act(() => { fireEvent.changeText(screen.getByLabelText(label), text); });
  const submit = () => press('Create Customer Group');

  test('needs a name and a member', async () => {
    await begin();
    await press('Ada', 'checkbox');
    await submit();
    expect(screen.getByText('Please enter a name for this customer group')).toBeTruthy();
    await press('Ada', 'checkbox');
    fill('Customer group name', 'Lekki');
    await submit();
    expect(screen.getByText('Please select a customer to add to this group')).toBeTruthy();
    await press('Musa', 'checkbox');
    expect(screen.queryByText('Please select a customer to add to this group')).toBeNull();
    expect(sentTo(create)).toEqual([]);
  });

  test('holds who was ticked, in that order, whatever was searched for meanwhile', async () => {
    const answer = later();
    await begin(answer.answer);
    fill('Customer group name', 'Lekki');
    for (const name of ['Ada', 'Musa', 'Ada']) await press(name, 'checkbox');
    fill('Search Customer', 'z');
    await wait();
    await press('Zainab', 'checkbox');
    expect(screen.getByRole('checkbox', { name: 'Zainab', checked: true })).toBeTruthy();
    fill('Search Customer', '');
    await wait();
    await press('Ada', 'checkbox');
    expect(screen.getByText('Selected: 3')).toBeTruthy();
    await submit();
    await submit();
    answer.give({ status: true });
    await wait();
    expect(sentTo(create)).toEqual([{ name: 'Lekki', customers: [41, 60, 30] }]);
    expect(events()).toEqual([['customerIo', 'zavlo_customer_group_add', undefined], ['uxCam', 'zavlo_customer_group_add', undefined]]);
    expect(current()).toBe('CUSTOMERS');
  });

  test.each<[string, unknown, number, string | undefined]>([
    ['is refused', refusal(422, { message: 'No' }), 1, '{"status":422,"data":{"message":"No"}}'],
    ['fails in a way that was shown already', refusal(500), 0, '{}'],
    ['is neither refused nor made', {}, 0, undefined],
  ])('that %s keeps what was filled in; the statistics learn of the answer only', async (_, answer, alertCount, error) => {
    await begin(answer);
    fill('Customer group name', 'Lekki');
    await press('Ada', 'checkbox');
    await submit();
    expect(alerts.items()).toHaveLength(alertCount);
    expect(events()).toEqual(error ? ['customerIo', 'uxCam'].map((service) => [service, 'zavlo_customer_group_add_error', { error }]) : []);
    expect(screen.getByDisplayValue('Lekki', { includeHiddenElements: true })).toBeTruthy();
    expect(screen.getByText('Selected: 1', { includeHiddenElements: true })).toBeTruthy();
  });

  test('that is made late closes no other screen', async () => {
    const answer = later();
    await begin(answer.answer);
    fill('Customer group name', 'Lekki');
    await press('Ada', 'checkbox');
    await submit();
    act(() => { navigationRef.navigate('CUSTOMER' as never); });
    answer.give({ status: true });
    await wait();
    expect(current()).toBe('CUSTOMER');
    act(() => navigationRef.goBack());
    await wait();
    expect(current()).toBe('CUSTOMERS');
  });
});

describe('a group', () => {
  const path = 'customers/groups/5';
  const members = [{ id: 1, name: 'Ada Obi' }, { id: 2, name: null, first_name: 'Musa', last_name: 'Bello' }, { id: 3 }];
  const show = async (...deletions: unknown[]) => {
    const requests = backEnd({ [`${path}?limit=15`]: [{ group: { id: 5, name: 'Lekki', ...page(members) } }, refusal(404)], [path]: deletions });
    await open('CUSTOMER_GROUP_DETAILS', CustomerGroupDetails, { id: 5 });
    return requests;
  };

  test('is deleted once and leaves without a word about its end', async () => {
    const answer = later();
    const requests = await show(refusal(403, { message: 'Not yours' }), answer.answer);
    expect(screen.getByText('Musa Bello')).toBeTruthy();
    await press('Delete Group');
    await press('Yes, Delete');
    expect(banners.items()).toMatchObject([{ message: 'The customer group could not be deleted', description: 'Not yours' }]);
    await act(afterDoublePress);
    await press('Yes, Delete');
    await press('Yes, Delete');
    answer.give({ success: true });
    await wait();
    expect(requests).toEqual([`${path}?limit=15`, path, path]);
    expect([current(), toastTexts()]).toEqual(['CUSTOMERS', []]);
  });

  test('can’t be deleted by staff without the right to it', async () => {
    startAnew({ messaging: { view: true, manage: false } });
    await show();
    expect(screen.getByText('Lekki')).toBeTruthy();
    expect(screen.queryByText('Delete Group')).toBeNull();
  });

  test('that is gone closes its screen', async () => {
    backEnd({ [`${path}?limit=15`]: [refusal(404)] });
    await open('CUSTOMER_GROUP', CustomerGroupDetails, { id: 5 });
    expect([current(), toastTexts()]).toEqual(['CUSTOMERS', ['Customer group no longer exists']]);
  });
});
