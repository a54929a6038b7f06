import {
  asked,
  backEnd,
  dispatch,
  events,
  field,
  flip,
  goBack,
  inTurn,
  later,
  noConnection,
  open,
  outside,
  press,
  said,
  screen,
  sent,
  status,
  store,
  type,
  wait,
  where,
} from '@/testing';
import { setLocations } from '@/state/global/actions';
import { addNewStaff, setPermissions } from '../state/actions';
import type { PendingStaffInvite } from '../types';

const person = (name: string): PendingStaffInvite => ({
  full_name: name,
  email: `${name}@x.ng`,
  phone_number: '08031234567',
  locations: [7],
  role_label: 'Sales',
});
const seesOrders = () => screen.getByRole('switch', { name: 'View orders' }).props.value as boolean;
const queue = () => store.getState().staffaccount.staffList.map(({ email, role_label }) => [email, role_label]);

async function fill(name: string) {
  await type('Full Name', name);
  // As a phone's keyboard leaves it.
  await type('Email Address', `${name}@x.ng `);
  await type('Phone Number', '08031234567');
}
/** Fills in the form for Sam and goes on to the review, with whoever is queued. */
async function review() {
  await open('INVITE_STAFF');
  if (said().length > 0) await press('Yes');
  await type('Staff Role Label', 'Rider');
  await fill('sam');
  if (!seesOrders()) await flip('View orders', true);
  await press('Continue');
  await open('CONFIRM_INVITE', where()[1]);
}

test('each person is queued once, under the role that was typed last, and nobody goes on without a right', async () => {
  await open('INVITE_STAFF');
  expect(said()).toEqual([]);
  await press('Assign Location');
  expect(screen.getByText('No location available')).toBeOnTheScreen();
  // "Done" needs a location.
  await press('Back');
  dispatch(
    setLocations([
      { id: 7, name: 'Ikeja' },
      { id: 8, name: 'Lekki' },
    ]),
  );
  await press('Add Another Staff');
  expect(queue()).toEqual([]);
  await type('Staff Role Label', 'Sales');
  await fill('ada');
  await press('Assign Location');
  await press('Ikeja');
  expect(screen.getByRole('button', { name: 'Done' })).toBeDisabled();
  await press(/Lekki/);
  await press(/Ikeja/);
  await press('Done');
  expect(screen.getByText('Lekki, Ikeja, ')).toBeOnTheScreen();
  await press('Add Another Staff');
  expect(field('Staff Role Label')).toHaveProp('value', 'Sales');
  expect(field('Email Address')).toHaveProp('value', '');
  expect(screen.getByRole('button', { name: 'Add Another Staff' })).toBeDisabled();
  await type('Staff Role Label', 'Rider');
  await fill('ada');
  await press('Continue');
  expect(screen.getByText('email has been added')).toBeOnTheScreen();
  await fill('sam');
  await press('Continue');
  expect(said()).toEqual(['No permission Assigned / Please assign at least one permission to proceed']);
  await press('OK');
  expect(queue()).toEqual([['ada@x.ng', 'Sales']]);
  await flip('Manage orders', true);
  expect(seesOrders()).toBe(true);
  await flip('View orders', false);
  expect(seesOrders()).toBe(true);
  await press('Continue');
  expect(where()[0]).toBe('CONFIRM_INVITE');
  expect(store.getState().staffaccount.staffList).toMatchObject([{ locations: [8, 7], role_label: 'Rider' }, { locations: [7] }]);
  expect(events().map(([service, event]) => [service, event])).toEqual([
    ['customerIo', 'zavlo_add_staff'],
    ['customerIo', 'zavlo_add_staff'],
  ]);
});

test.each([
  ['somebody', addNewStaff(person('ada'))],
  ['a right', setPermissions({ featureTitle: 'orders', accessOption: 'view' })],
])('an invitation that was begun with %s is gone on with, or forgotten', async (_, begun) => {
  dispatch(begun);
  await open('INVITE_STAFF');
  expect(said()).toEqual(['Saved Session / You have a saved session, Do you want to continue?']);
  await press('No');
  expect([queue(), store.getState().staffaccount.permissions.orders]).toEqual([[], { manage: false, view: false }]);
});

test('whoever goes back from the review finds the last one in the form, and no longer in the queue', async () => {
  dispatch(addNewStaff(person('ada')));
  await review();
  expect(queue()).toEqual([
    ['ada@x.ng', 'Rider'],
    ['sam@x.ng', 'Rider'],
  ]);
  await goBack();
  expect(queue()).toEqual([['ada@x.ng', 'Rider']]);
  await press('Continue');
  expect(queue()).toHaveLength(2);
});

test('one refused person is named, all stay, and the next try invites them; then the form holds nobody', async () => {
  const taken = 'The email has already been taken.';
  const refusal = status(422, { message: 'The given data was invalid.', errors: { 'staff.0.email': [taken] } });
  backEnd({ 'POST settings/staff': inTurn(refusal, status(500), { success: true }), 'GET settings/staff': { staff: [] } });
  dispatch(addNewStaff(person('ada')));
  await review();
  await press('Invite Staff');
  // In the banner, and on the card of who it is about.
  expect(screen.getAllByText(taken)).toHaveLength(2);
  expect([queue().length, asked()]).toEqual([2, []]);
  // They may have been invited after all: the staff would show it, and the list is loaded again.
  await press('Invite Staff');
  expect([queue().length, asked()]).toEqual([2, ['settings/staff', 'settings/staff']]);
  await press('View Permissions');
  expect(screen.getAllByLabelText(/^(View|Manage) [a-z]/).map((mark) => mark.props['aria-label'] as string)).toEqual(['View orders']);
  await press('Invite Staff');
  expect(sent().at(-1)).toEqual([
    'POST settings/staff',
    {
      staff: ['ada', 'sam'].map((name) => ({ name, email: `${name}@x.ng`, phone: '08031234567', location_ids: [7] })),
      role: 'Rider',
      permissions: {
        products: { manage: false, view: false },
        orders: { manage: false, view: true },
        messaging: { manage: false, view: false },
        analytics: { view: false },
      },
    },
  ]);
  expect([where()[0], queue(), asked().length]).toEqual(['INVITE_SUCCESS', [], 4]);
  const counted = outside.calls.flatMap(({ args: [event] }) => /invite_staff_(.*)/.exec(String(event))?.[1] ?? []);
  expect(counted).toEqual(['failure', 'submitted', 'failure', 'submitted', 'success', 'submitted']);
  await goBack();
  expect(field('Email Address')).toHaveProp('value', '');
});

test('whoever goes back while it is sent stays there, learns that it was, and goes on with the next person', async () => {
  const answer = later();
  backEnd({ 'POST settings/staff': answer, 'GET settings/staff': { staff: [] } });
  await review();
  await press('Invite Staff');
  await goBack();
  answer.give({ success: true });
  await wait();
  expect([where()[0], said().at(-1), queue()]).toEqual(['INVITE_STAFF', 'Invite Sent! / Staff invitation', []]);
  expect(field('Full Name')).toHaveProp('value', '');
  await fill('obi');
  await flip('View orders', true);
  await type('Staff Role Label', 'Rider');
  await press('Continue');
  expect([where()[0], queue()]).toEqual(['CONFIRM_INVITE', [['obi@x.ng', 'Rider']]]);
});

test('an invitation under way is neither changed nor sent again, and only those who were invited leave the queue', async () => {
  const answer = later();
  backEnd({ 'POST settings/staff': answer, 'GET settings/staff': { staff: [] } });
  dispatch(addNewStaff(person('ada')));
  await review();
  await press('Invite Staff');
  await goBack();
  for (const name of ['Continue', 'Add Another Staff', 'Remove ada', 'Edit ada']) expect(screen.getByRole('button', { name })).toBeDisabled();
  expect([field('Staff Role Label').props.editable, screen.getByRole('switch', { name: 'View orders' }).props.disabled]).toEqual([false, true]);
  // Opened anew, it asks nothing about them either.
  const asked = said().length;
  await goBack();
  await open('INVITE_STAFF');
  expect([said().length, sent().length]).toEqual([asked, 1]);
  dispatch(addNewStaff(person('obi')));
  answer.give({ success: true });
  await wait();
  expect(queue()).toEqual([['obi@x.ng', 'Sales']]);
  expect(store.getState().staffaccount.permissions.orders).toMatchObject({ view: true });
});

test('people whose invitation was made although its answer was lost are not invited twice', async () => {
  backEnd({ 'POST settings/staff': noConnection, 'GET settings/staff': { staff: [{ id: 9, email: 'Sam@x.ng' }] } });
  await review();
  await press('Invite Staff');
  expect([where()[0], sent().length]).toEqual(['INVITE_SUCCESS', 1]);
});

test('an invitation that was made is known as that also after a correction, for which its page was left', async () => {
  const taken = status(422, { errors: { email: ['The email has already been taken.'] } });
  backEnd({ 'POST settings/staff': inTurn(noConnection, taken), 'GET settings/staff': inTurn(noConnection, { staff: [{ id: 9, email: 'sam@x.ng' }] }) });
  await review();
  await press('Invite Staff');
  await goBack();
  await type('Staff Role Label', 'Driver');
  await press('Continue');
  await press('Invite Staff');
  expect([where()[0], sent().length, said().at(-1)]).toEqual(['INVITE_SUCCESS', 1, expect.stringMatching(/^Done already/)]);
});

test('a queued person is changed in their place, not into another one, and removed after a question', async () => {
  dispatch(...['ada', 'sam', 'obi'].map((name) => addNewStaff(person(name))));
  await open('EDIT_STAFF_INVITE', { staff: person('sam') });
  await type('Email Address', 'ada@x.ng');
  await press('Save');
  expect(screen.getByText('email has been added')).toBeOnTheScreen();
  await type('Email Address', 'no address ');
  await press('Save');
  expect(queue()).toEqual([
    ['ada@x.ng', 'Sales'],
    ['no address', 'Sales'],
    ['obi@x.ng', 'Sales'],
  ]);
  await open('EDIT_STAFF_INVITE', { staff: person('ada') });
  await type('Full Name', 'Ada Obi');
  await press('Save');
  expect(store.getState().staffaccount.staffList[0]).toMatchObject({ full_name: 'Ada Obi', email: 'ada@x.ng' });
  await open('EDIT_STAFF_INVITE', { staff: person('obi') });
  await type('Full Name', 'Obi Ade');
  await press('Remove');
  await press('Remove Staff');
  expect([queue().length, where()[0]]).toEqual([2, 'HOME_TAB']);
});

test('opened by a link, the review has nobody to invite', async () => {
  await open('CONFIRM_INVITE');
  expect(screen.getByRole('button', { name: 'Invite Staff' })).toBeDisabled();
});
