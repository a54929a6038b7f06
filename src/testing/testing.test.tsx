import {
  asked,
  backEnd,
  events,
  field,
  goBack,
  inTurn,
  later,
  noConnection,
  open,
  press,
  pressTwice,
  said,
  screen,
  sent,
  signIn,
  stack,
  status,
  type,
  wait,
  where,
} from '.';

const customers = (...names: string[]) => ({
  customers: { data: names.map((name, index) => ({ id: index + 1, name })), current_page: 1, next_page_url: null },
});
const create = 'POST customers/groups/addcustomers';
const lekki = [create, { name: 'Lekki', customers: [1] }];

async function fillGroup() {
  await open('CREATE_CUSTOMER_GROUP');
  await type('Customer group name', 'Lekki');
  await press('Ada');
}

test('a refused group keeps its name, and the next try makes it', async () => {
  backEnd({
    'GET customers': customers('Ada', 'Musa'),
    'GET customers/1': { customer: { id: 1, name: 'Ada' } },
    [create]: inTurn(status(422, { message: 'Try again' }), { status: true }),
  });
  await fillGroup();
  await press('Create Customer Group');
  expect(said()).toHaveLength(1);
  await press('OK');
  expect(field('Customer group name')).toHaveProp('value', 'Lekki');
  await press('Create Customer Group');
  expect(sent()).toEqual([lekki, lekki]);
  expect(where()).toEqual(['HOME_TAB']);
});

test('an answer comes when the test gives it, and a second press sends nothing', async () => {
  const answer = later();
  backEnd({ 'GET customers': customers('Ada'), 'GET v2/customers/groups': noConnection, [create]: answer });
  await fillGroup();
  await pressTwice('Create Customer Group');
  expect([sent(), stack()]).toEqual([[lekki], ['HOME_TAB', 'CREATE_CUSTOMER_GROUP']]);
  answer.give(noConnection);
  await wait();
  expect(stack()).toEqual(['HOME_TAB', 'CREATE_CUSTOMER_GROUP']);
  expect(said()).toHaveLength(1);
});

test('nothing is left of the test before: neither answers nor words, records nor screens', async () => {
  expect([asked(), sent(), said(), events()]).toEqual([[], [], [], []]);
  backEnd({ 'GET customers/1': { customer: { id: 1, name: 'Musa' } }, 'GET orders': { orders: { data: [] } } });
  signIn({ messaging: { view: true } });
  await open('CUSTOMER_DETAILS', { id: 1 });
  expect(screen.getByText('Musa has no orders yet')).toBeTruthy();
  expect(screen.queryByText('Edit')).toBeNull();
  expect(asked()).toContain('customers/1');
  await goBack();
  expect(where()).toEqual(['HOME_TAB']);
});
