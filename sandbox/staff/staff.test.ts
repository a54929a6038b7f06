/** @jest-environment node */
import type { StaffMember } from '@/features/staff/types';
import { phone } from '../phone.fixture';

const none = { view: false, manage: false };
/**
 * Leaves out manage for analytics, which the route allows there alone.
 */
const seesOrders = { products: none, orders: { view: true, manage: false }, messaging: none, analytics: { view: false } };

// Follows one person through the whole life of a membership; each step needs the one before it, so
// their order matters.
test('an invited person accepts, works for the shop with the rights that were given, and is gone once removed', async () => {
  const owner = phone('staff');
  await owner.signIn('busy');
  const staff = async () => (await owner.ask('GET /api/settings/staff')).json.staff as StaffMember[];
  const invitation = { staff: [{ name: 'Sam Ade', email: 'Sam@shop.test', phone: '08031234567', location_ids: [2] }], role: 'Rider', permissions: seesOrders };
  expect((await owner.ask('POST /api/settings/staff', invitation)).json).toEqual({ success: true });
  // The same email again is refused, although the stored one is in lower case by now.
  expect((await owner.ask('POST /api/settings/staff', invitation)).status).toBe(422);
  const sam = (await staff()).find(({ email }) => email === 'sam@shop.test')!;
  expect(sam).toMatchObject({ status: 'pending', role: 'Rider', locations: [{ id: 2 }], permissions: seesOrders });

  expect((await owner.ask('POST /api/settings/staff/resend_email', { email: sam.email })).status).toBe(200);
  // The first mail is the newest, here the one that was sent again.
  const [mail] = (await owner.ask('GET /sandbox/mail')).json as unknown as { link: string }[];
  const token = new URL(mail!.link).searchParams.get('token');
  // A second phone with the same name meets the owner's data, but signs in as somebody else.
  const member = phone('staff');
  const session = await member.ask('POST /api/auth/staff/verify', { email: sam.email, password: 'my own one', password_confirmation: 'my own one', token });
  member.useToken(session.json.access_token as string);
  // A 403 and not a 401: Sam is signed in, but has permissions and so isn't the owner.
  expect((await member.ask(`DELETE /api/settings/staff/${sam.id}`)).status).toBe(403);

  // The email stays the same, since changing it after the invitation was accepted would give 422.
  const changes = { name: 'Samuel Ade', email: sam.email, phone: '08031234567', location_ids: [], role: 'Manager', permissions: seesOrders };
  expect((await owner.ask(`PUT /api/settings/staff/${sam.id}`, changes)).json).toEqual({ success: true });
  expect((await staff()).find(({ id }) => id === sam.id)).toMatchObject({ name: 'Samuel Ade', role: 'Manager', status: 'active', locations: [] });
  expect((await owner.ask(`DELETE /api/settings/staff/${sam.id}`)).json).toEqual({ success: true });
  expect((await staff()).some(({ id }) => id === sam.id)).toBe(false);
  // The refusals that were provoked above, 422 and 403, don't count as faults.
  expect(await owner.faults()).toEqual([]);
});

test('somebody’s activities come page by page, until an empty one', async () => {
  const { ask, signIn } = phone('activities');
  await signIn('busy');
  const { staff } = (await ask('GET /api/settings/staff')).json as { staff: StaffMember[] };
  const { id } = staff.find(({ status }) => status === 'active')!;
  const count = async (query: string) => ((await ask(`GET /api/settings/staff/${id}/activities?${query}`)).json.activities as { data: object[] }).data.length;
  // Page 4 with 50 to a page starts after 150 records, so an empty one means that there are no
  // more than that. The 30 logins fit on one page, which shows that the filter runs before the
  // paging.
  expect([await count('page=1&limit=50'), await count('page=4&limit=50'), await count('type=login&page=1&limit=50')]).toEqual([50, 0, 30]);
});
