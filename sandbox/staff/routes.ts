/*
 * Lists, invites, changes and removes the staff of a shop, sends invitations again and pages
 * through somebody's activities. The routes share one array of people per world and change it in
 * place, so the next request sees the result. A request passes its body or query check first, then
 * checkOwner where the route is the owner's alone, and then the lookup of the member. Each of
 * these throws a refusal, so nothing after it runs on a bad request. The two GET routes skip
 * checkOwner and are open to the staff too.
 */
import { Hono } from 'hono';
import { array, boolean, number, object, string } from 'yup';
import { mailsIn } from '../mail';
import { accountInfo, peopleIn } from '../shops';
import { body, digits, query, refuse, refuseField } from '../strict';
import { pageOf } from '../table';
import { perWorld, type Env, type Person, type World } from '../world';
import { activitiesOf, colleaguesAt } from './records';

/**
 * The Set leaves each shop once, so a shop with several people doesn't get its colleagues twice.
 * The new people are worked out in full before push adds them to the array.
 */
const everybodyIn = perWorld((world) => {
  const people = peopleIn(world);
  people.push(...[...new Set(people.map(({ shop }) => shop))].flatMap(colleaguesAt));
  return people;
});

/** The staff of the shop of whoever asks. Only its owner may change them. */
const staffOf = ({ world, user }: Env['Variables']) => everybodyIn(world).filter(({ shop, permissions }) => shop === user.shop && permissions);
/**
 * The owner is the person without permissions. This throws instead of returning a result, so it
 * must run before a route changes anything.
 */
const checkOwner = ({ user }: Env['Variables']) => {
  if (user.permissions) refuse('Only the owner of the store can do this.', 403);
};
/**
 * Searches the asker's own shop, and staffOf leaves out people without permissions. The id of
 * somebody at another shop, or of the owner, therefore gives 404.
 */
const memberOf = (variables: Env['Variables'], id: string): Person =>
  staffOf(variables).find(({ account }) => account.id === Number(id)) ?? refuse('Not found.', 404);

/**
 * A person is pending for as long as an invitation is set. The count of orders is made up from the
 * id: 1001 gives 3003 once the person is active.
 */
const shown = ({ account: { id, name, email, phone, role }, invitation, locations, permissions }: Person) => ({
  id,
  name,
  email,
  phone,
  role,
  status: invitation ? 'pending' : 'active',
  locations,
  permissions,
  order_count: invitation ? 0 : id * 3,
});

/**
 * The email and the shop's name are encoded because a character such as & would otherwise cut the
 * query short. The text {origin} has no dollar sign, so it is not filled in here.
 */
function invite(world: World, { account: { email }, shop, invitation }: Person) {
  const link = `{origin}/?action=VerifyStaff&email=${encodeURIComponent(email)}&store=${encodeURIComponent(shop.info.name ?? '')}&token=${invitation}`;
  // The newest mail goes to the front, where the staff test looks for it.
  mailsIn(world).unshift({
    to: email,
    subject: `Join ${shop.info.name}`,
    text: 'You are invited to work with us. Follow the link to choose a password.',
    link,
  });
}

const right = object({ view: boolean().required(), manage: boolean().required() }).noUnknown().required();
/**
 * Unlike the other rights, manage may be missing here.
 */
const analytics = object({ view: boolean().required(), manage: boolean() }).noUnknown().required();
const permissions = object({ products: right, orders: right, messaging: right, analytics }).noUnknown().required();
/**
 * An empty location_ids passes and leaves the person without a location.
 */
const contact = {
  name: string().required(),
  email: string().required(),
  phone: string().min(11).required(),
  location_ids: array(number().required()).required(),
};

export const routes = new Hono<Env>()
  .get('/settings/staff', (context) => context.json({ staff: staffOf(context.var).map(shown) }))
  .post('/settings/staff', body({ staff: array(object(contact).noUnknown()).min(1).required(), role: string().required(), permissions }), (context) => {
    const {
      world,
      user: { shop },
    } = context.var;
    const { staff, role, permissions: rights } = context.req.valid('json');
    checkOwner(context.var);
    const people = everybodyIn(world);
    // The whole request is checked before anybody is added, so one taken email keeps all of them
    // out. Stored emails of invited people are in lower case, hence the conversion. If the second
    // person's email is taken, the error belongs to staff.1.email.
    const known = staff.findIndex(({ email }) => people.some(({ account }) => account.email === email.toLowerCase()));
    if (known >= 0) refuseField(`staff.${known}.email`, 'The email has already been taken.');
    for (const { name, email, phone, location_ids } of staff) {
      // Worked out anew in each turn, because the person of the turn before is in the list by now.
      // Ids start above 1000: if the highest is 1004, the next is 1005.
      const id = Math.max(1000, ...people.map(({ account }) => account.id)) + 1;
      // Filtering the shop's own locations silently drops ids that it doesn't have. People invited
      // together share one rights object, so replace it as the PUT route does and don't alter it
      // in place.
      const person: Person = {
        account: accountInfo(id, email.toLowerCase(), name, { phone, role, is_staff: 1 }),
        password: '',
        invitation: `welcome-${id}`,
        shop,
        permissions: rights,
        locations: shop.locations.filter((location) => location_ids.includes(location.id)),
      };
      people.push(person);
      invite(world, person);
    }
    return context.json({ success: true });
  })
  .put('/settings/staff/:id{[0-9]+}', body({ ...contact, role: string().required(), permissions }), (context) => {
    const { name, email, phone, role, permissions: rights, location_ids } = context.req.valid('json');
    checkOwner(context.var);
    const person = memberOf(context.var, context.req.param('id'));
    // The email can be corrected while the invitation is open, but not after it was accepted.
    if (email !== person.account.email && !person.invitation) refuseField('email', 'The email can no longer be changed.');
    // The first word is the first name and the rest the last: "Ada Obi Eze" gives "Ada" and "Obi
    // Eze".
    const [first_name, ...others] = name.split(' ');
    Object.assign(person.account, { name, first_name, last_name: others.join(' '), email, phone, role });
    Object.assign(person, { permissions: rights, locations: person.shop.locations.filter(({ id }) => location_ids.includes(id)) });
    return context.json({ success: true });
  })
  .delete('/settings/staff/:id{[0-9]+}', (context) => {
    checkOwner(context.var);
    const people = everybodyIn(context.var.world);
    // memberOf throws for an unknown id before splice runs. Its result comes from this same array,
    // so indexOf can't give -1, which would remove the last person.
    people.splice(people.indexOf(memberOf(context.var, context.req.param('id'))), 1);
    return context.json({ success: true });
  })
  .post('/settings/staff/resend_email', body({ email: string().required() }), (context) => {
    const { email } = context.req.valid('json');
    checkOwner(context.var);
    // Somebody who has no open invitation is refused like an unknown email. The mail that goes out
    // again carries the same token as before.
    const invited = staffOf(context.var).find(({ account, invitation }) => invitation && account.email === email);
    invite(context.var.world, invited ?? refuse('There is no invitation for this email.'));
    return context.json({ message: 'Invitation sent' });
  })
  .get('/settings/staff/:id{[0-9]+}/activities', query({ type: string().oneOf(['login']), page: digits(), limit: digits() }), (context) => {
    // Taking type out leaves page and limit, which is what pageOf expects.
    const { type, ...asked } = context.req.valid('query');
    const activities = activitiesOf(memberOf(context.var, context.req.param('id'))).filter(({ description }) => !type || description === 'logged in');
    return context.json({ success: true, activities: { data: pageOf(activities, asked).data } });
  });
