import {
  asked,
  backEnd,
  dispatch,
  field,
  flip,
  inTurn,
  later,
  noConnection,
  open,
  openBlank,
  outside,
  press,
  pressBackButton,
  pressTwice,
  said,
  screen,
  sent,
  stack,
  status,
  store,
  type,
  wait,
  where,
} from '@/testing';
import { setLocations } from '@/state/global/actions';
import { setStaffs } from '../state/actions';
import type { StaffMember } from '../types';

const staff: StaffMember = {
  id: 41,
  name: 'Sam Ade',
  email: 'sam@x.ng',
  phone: '08031234567',
  role: 'Sales',
  status: 'active',
  locations: [{ id: 7 }],
  order_count: 12,
  permissions: { products: { view: true, manage: true }, orders: { view: false, manage: true }, messaging: { view: true, note: 'x' } as object },
};
/** Each time that the staff were changed, for the statistics. */
const counted = () => outside.calls.flatMap(({ args: [event] }) => /(edit|delete)_staff_(.*)/.exec(String(event))?.[2] ?? []);
const noActivities = { 'GET settings/staff/41/activities': { success: true, activities: { data: [] } } };

test('rights are saved whole, and going back leads to no older record', async () => {
  const answer = later();
  backEnd({ ...noActivities, 'PUT settings/staff/41': answer, 'GET settings/staff': inTurn({ staff: [staff] }, noConnection) });
  dispatch(setStaffs([staff]));
  await open('STAFF_PROFILE', { staff });
  await open('EDIT_STAFF_ACCOUNT', { staff });
  await flip('Manage products', false);
  await flip('View products', false);
  await flip('View orders', false);
  expect(field('Email Address')).toBeDisabled();
  await press('Save');
  expect(screen.getByRole('switch', { name: 'View products' })).toHaveProp('disabled', true);
  answer.give({ success: true });
  await wait();
  const permissions = {
    products: { view: false, manage: false },
    orders: { view: true, manage: true },
    messaging: { view: true, note: 'x' },
    analytics: { view: false, manage: false },
  };
  expect(sent()).toEqual([
    ['PUT settings/staff/41', { role: 'Sales', name: 'Sam Ade', email: 'sam@x.ng', phone: '08031234567', permissions, location_ids: [7] }],
  ]);
  expect([where()[0], counted()]).toEqual(['STAFF_PROFILE_UPDATE_SUCCESS', ['success', 'submitted']]);
  expect(store.getState().staffaccount.storeStaffs[0]).toMatchObject({ permissions, locations: [{ id: 7 }], order_count: 12 });
  // Before the save and after it.
  expect(asked().filter((path) => path === 'settings/staff')).toHaveLength(2);
  await open('STAFF_PROFILE_UPDATE_SUCCESS');
  await pressBackButton();
  expect(stack()).not.toContain('STAFF_PROFILE');
});

test('the reports can be closed to somebody whom the back end lets manage them', async () => {
  const manager = { ...staff, permissions: { analytics: { view: true, manage: true } as object } };
  backEnd({ 'PUT settings/staff/41': { success: true }, 'GET settings/staff': { staff: [manager] } });
  await open('EDIT_STAFF_ACCOUNT', { staff: manager });
  await flip('View analytics', false);
  await press('Save');
  expect(sent()).toMatchObject([['PUT settings/staff/41', { permissions: { analytics: { view: false, manage: false } } }]]);
});

test.each<[string, before: object, right: string, isOn: boolean, newer: object, sent: object]>([
  ['given to manage and closed elsewhere', { view: true, manage: false }, 'Manage products', true, { view: false }, { view: true, manage: true }],
  ['closed and given to manage elsewhere', { view: true, manage: false }, 'View products', false, { view: true, manage: true }, { view: false, manage: false }],
])('an area that was %s goes out as it is shown', async (_, before, right, isOn, newer, products) => {
  const withProducts = (rights: object): StaffMember => ({ ...staff, permissions: { products: rights } });
  backEnd({ 'PUT settings/staff/41': { success: true }, 'GET settings/staff': { staff: [withProducts(newer)] } });
  dispatch(setStaffs([withProducts(before)]));
  await open('EDIT_STAFF_ACCOUNT', { staff });
  await flip(right, isOn);
  dispatch(setStaffs([withProducts(newer)]));
  await wait();
  expect(screen.getByRole('switch', { name: right })).toHaveProp('value', isOn);
  await press('Save');
  expect(sent()).toMatchObject([['PUT settings/staff/41', { permissions: { products } }]]);
});

test('rights taken away by a save that is still under way are not given back by the next one', async () => {
  const answer = later();
  const without = { ...staff, permissions: { ...staff.permissions, products: { view: false, manage: false } } };
  backEnd({
    ...noActivities,
    'PUT settings/staff/41': inTurn(answer, { success: true }),
    'GET settings/staff': inTurn({ staff: [staff] }, { staff: [without] }),
  });
  dispatch(setStaffs([staff]));
  await open('STAFF_PROFILE', { staff });
  await open('EDIT_STAFF_ACCOUNT', { staff });
  await flip('Manage products', false);
  await flip('View products', false);
  await press('Save');
  await press('Back');
  await press('Edit Profile');
  expect(field('Phone Number')).toBeDisabled();
  answer.give({ success: true });
  await wait();
  expect(screen.getByRole('switch', { name: 'View products' })).toHaveProp('value', false);
  await type('Phone Number', '08030000000');
  await press('Save');
  expect(sent()[1]).toMatchObject(['PUT settings/staff/41', { phone: '08030000000', permissions: { products: { view: false, manage: false } } }]);
});

test('nothing is sent when it can’t be learnt which rights the member has by now', async () => {
  backEnd({ 'GET settings/staff': noConnection });
  dispatch(setStaffs([staff]));
  await open('EDIT_STAFF_ACCOUNT', { staff });
  await flip('View analytics', true);
  await press('Save');
  expect([sent(), where()[0], said().at(-1)]).toEqual([[], 'EDIT_STAFF_ACCOUNT', expect.stringMatching(/nothing was changed/)]);
});

test('a right that was taken away elsewhere meanwhile is not given back', async () => {
  const listed = { ...staff, id: '41' as unknown as number };
  const newer = { ...listed, permissions: { ...staff.permissions, products: { view: true, manage: false } } };
  backEnd({ 'PUT settings/staff/41': { success: true }, 'GET settings/staff': { staff: [newer] } });
  dispatch(setStaffs([listed]));
  await open('EDIT_STAFF_ACCOUNT', { staff });
  await flip('View analytics', true);
  await press('Save');
  expect(sent()).toMatchObject([['PUT settings/staff/41', { permissions: { products: { view: true, manage: false }, analytics: { view: true } } }]]);
});

test('whoever leaves the form while it is saved finds the new rights there', async () => {
  const answer = later();
  backEnd({ ...noActivities, 'PUT settings/staff/41': answer, 'GET settings/staff': inTurn({ staff: [staff] }, noConnection) });
  dispatch(setStaffs([staff]));
  await open('STAFF_PROFILE', { staff });
  await open('EDIT_STAFF_ACCOUNT', { staff });
  await flip('Manage products', false);
  await press('Save');
  await press('Back');
  await press('Remove');
  expect(screen.getByRole('button', { name: 'Remove Staff' })).toBeDisabled();
  await press('Cancel');
  answer.give({ success: true });
  await wait();
  expect(where()[0]).toBe('STAFF_PROFILE');
  await press('Edit Profile');
  expect(screen.getByRole('switch', { name: 'Manage products' })).toHaveProp('value', false);
});

test('a member who has not accepted yet can get another address, and other places to work at', async () => {
  backEnd({ 'PUT settings/staff/41': { success: true }, 'GET settings/staff': { staff: [staff] } });
  dispatch(
    setLocations([
      { id: 7, name: 'Ikeja' },
      { id: 8, name: 'Lekki' },
    ]),
  );
  await open('EDIT_STAFF_ACCOUNT', { staff: { ...staff, status: 'PENDING' } });
  await type('Email Address', 'sam.ade@x.ng ');
  await press('Assign Location');
  await press(/Ikeja/);
  // Without a location they would see those of all.
  await pressBackButton();
  expect(screen.getByRole('button', { name: 'Done' })).toBeDisabled();
  await press(/Ikeja/);
  await press(/Lekki/);
  await press('Done');
  await press('Save');
  expect(sent()).toMatchObject([['PUT settings/staff/41', { email: 'sam.ade@x.ng', location_ids: [7, 8] }]]);
});

test('who came without a location can leave the choice of one as it was', async () => {
  dispatch(setLocations([{ id: 7, name: 'Ikeja' }]));
  await open('EDIT_STAFF_ACCOUNT', { staff: { ...staff, locations: [] } });
  await press('Assign Location');
  expect(screen.getByRole('button', { name: 'Done' })).toBeDisabled();
  await press('Back');
  expect(screen.queryByRole('button', { name: 'Done' })).toBeNull();
  await press('Assign Location');
  await press(/Ikeja/);
  await press('Done');
  await press('Assign Location');
  expect(screen.queryByRole('button', { name: 'Back' })).toBeNull();
});

test('the profile of somebody who was removed elsewhere closes, not the form over it', async () => {
  backEnd(noActivities);
  dispatch(setStaffs([staff]));
  await open('STAFF_PROFILE', { staff });
  await open('EDIT_STAFF_ACCOUNT', { staff });
  await type('Phone Number', '08030000000');
  dispatch(setStaffs([]));
  await wait();
  expect([where()[0], field('Phone Number').props.value]).toEqual(['EDIT_STAFF_ACCOUNT', '08030000000']);
  await press('Back');
  expect(stack()).toEqual(['HOME_TAB']);
});

test('the staff load again after a change that nobody answered, or of somebody who is gone', async () => {
  backEnd({
    ...noActivities,
    'GET settings/staff': { staff: [staff] },
    'PUT settings/staff/41': inTurn(noConnection, status(404), { success: false }),
    'DELETE settings/staff/41': inTurn(noConnection, status(404)),
  });
  const loads = () => asked().filter((path) => path === 'settings/staff').length;
  await open('STAFF_PROFILE', { staff });
  await open('EDIT_STAFF_ACCOUNT', { staff });
  // Each save looks first at how things stand.
  for (const count of [2, 4, 5]) {
    await press('Save');
    expect(loads()).toBe(count);
  }
  await press('Remove');
  await press('Remove Staff');
  expect(loads()).toBe(6);
  await press('Remove Staff');
  expect([stack(), loads()]).toEqual([['HOME_TAB'], 7]);
  expect(counted()).toEqual(['failure', 'submitted', 'failure', 'submitted', 'submitted', 'failure', 'submitted', 'success', 'submitted']);
});

test('somebody is removed once; a refusal is told and leaves the question open', async () => {
  backEnd({
    ...noActivities,
    'DELETE settings/staff/41': inTurn(status(422, { message: 'Sam has open orders' }), { success: true }),
    'GET settings/staff': { staff: [] },
  });
  dispatch(setStaffs([staff]));
  await openBlank('ALL_ACCOUNT');
  await open('STAFF_PROFILE', { staff });
  await press('Remove');
  await press('Remove Staff');
  expect(said()).toEqual(['An error occurred / Sam has open orders']);
  await press('OK');
  await pressTwice('Remove Staff');
  expect(sent()).toHaveLength(2);
  expect([where()[0], store.getState().staffaccount.showStaffRemovalAlert]).toEqual(['ALL_ACCOUNT', true]);
});

test('a member who has not accepted yet is invited again, and activities that could not be loaded are asked for again', async () => {
  const order = { id: 9, description: 'created', subject_type: 'App\\Order', created_at: '2024-03-05 14:20:00' };
  backEnd({
    'GET settings/staff/41/activities': inTurn(noConnection, { success: true, activities: { data: [order] } }),
    'POST settings/staff/resend_email': inTurn(status(422, { message: 'Too many e-mails' }), { message: 'sent' }),
  });
  await open('STAFF_PROFILE', { staff: { ...staff, status: 'Pending' } });
  expect(screen.queryByText('There is no activity for this user')).toBeNull();
  await press('Try again');
  expect(screen.getByText('Added an order on Mar 05 2024')).toBeOnTheScreen();
  expect(screen.queryByText('View All')).toBeNull();
  for (const _ of [1, 2]) {
    await press('Resend Invite');
    await press('Resend Invite');
  }
  expect(sent()).toEqual([1, 2].map(() => ['POST settings/staff/resend_email', { email: 'sam@x.ng' }]));
  expect(said().at(-1)).toBe('An error occurred / Too many e-mails');
  expect(screen.getByText('Email was resent successfuly')).toBeOnTheScreen();
  await wait(1500);
  expect(screen.queryByText('Email was resent successfuly')).toBeNull();
});

test.each([
  ['STAFF_PROFILE', 'page=1&limit=35'],
  ['STAFF_RECENT_ACTIVITY', 'page=1&limit=50'],
  ['STAFF_LOGIN_ACTIVITY', 'type=login&page=1&limit=50'],
] as const)('%s asks for what it shows', async (route, query) => {
  backEnd(noActivities);
  await open(route, { staff });
  expect(asked()).toEqual([`settings/staff/41/activities?${query}`]);
});

test.each(['STAFF_PROFILE', 'STAFF_RECENT_ACTIVITY', 'EDIT_STAFF_ACCOUNT', 'EDIT_STAFF_INVITE'] as const)(
  '%s, opened by a link for nobody, closes',
  async (route) => {
    await open(route, { staff: '41' });
    expect(where()[0]).toBe('HOME_TAB');
  },
);

test.each<[string, Parameters<typeof open>, [role: string, text: string], string]>([
  ['a new invitation', ['INVITE_STAFF'], ['Continue', 'Label is required'], 'Phone number is required'],
  [
    'a queued person',
    ['EDIT_STAFF_INVITE', { staff: { email: 'a@x.ng', full_name: '', phone_number: '08031234567' } }],
    ['Save', 'Name is required'],
    'phone number is required',
  ],
  ['a member', ['EDIT_STAFF_ACCOUNT', { staff: { ...staff, name: '' } }], ['Save', 'Name is required'], 'Phone number is not valid'],
])('the form of %s says in its own words what is missing', async (_, screenToOpen, [button, missing], noPhone) => {
  await open(...screenToOpen);
  await type('Phone Number', '');
  await press(button);
  expect(screen.getByText(missing)).toBeOnTheScreen();
  expect(screen.getByText(noPhone)).toBeOnTheScreen();
  for (const number of ['+2348031234567', '0803123456']) {
    await type('Phone Number', number);
    expect(screen.getByText('Phone number is not valid')).toBeOnTheScreen();
  }
  expect(sent()).toEqual([]);
});

test('a number that was never there is required', async () => {
  await open('EDIT_STAFF_ACCOUNT', { staff: { ...staff, phone: null } });
  await press('Save');
  expect(screen.getByText('Phone number is required')).toBeOnTheScreen();
});
