/*
 * Sets up the people and shops that a sandbox world starts with, and finds them again. `storeInfo`
 * and `accountInfo` make records with defaults, `peopleOf` joins them to people, and `peopleIn`
 * holds the list for a world. The owner and the staff of the busy shop share one shop object, so
 * what one changes the others see. `finishStep` follows a shop through its set-up until it goes
 * online.
 */
import type { AccountInfo, StoreInfo } from '@/state/settings/types';
import { daysAgo, now, stamp } from './data/values';
import { perWorld, type Person, type Shop, type World } from './world';

/** Of everybody below. */
export const PASSWORD = 'password';

/** The people who can sign in from the start, by the name that tests use; the e-mail address is `<name>@example.com`. */
export const signIns = {
  busy: 'the owner of a busy shop: 5,000 orders, 1,000 products, 2,000 customers, four locations',
  new: 'a merchant who has just registered; the shop is not set up',
  launching: 'the shop is set up, its website is not launched yet',
  chatting: 'the owner of a shop like the busy one that is connected with Instagram: 1,000 conversations',
  'not-referring': 'a small shop that has not joined the referral programme',
  staff: 'staff of the busy shop who may see products and orders, at one location',
  'staff-two-locations': 'staff of the busy shop with more rights, at two locations',
  deactivated: 'an account that its owner has deleted',
};
/**
 * `peopleOf` is typed by these names, so a new entry above doesn't compile until it has a person.
 */
export type SignIn = keyof typeof signIns;

/**
 * Two shops refer to this same object. An address must therefore be replaced, as `changeStore`
 * does, and not written into.
 */
const lagos = { street: '12 Balogun Street', city: 'Lagos Island', state: 'Lagos', zip: '102273', country: 'Nigeria', phone: '08031234567' };
/**
 * Staff get their locations by position in this list, so a new order would move them elsewhere.
 * The ids matter too: one shipping type belongs to location 3.
 */
const locations = [
  { id: 1, name: 'Balogun Market', address: '12 Balogun Street, Lagos Island' },
  { id: 2, name: 'Ikeja City Mall', address: 'Shop 41, Obafemi Awolowo Way, Ikeja' },
  { id: 3, name: 'Abuja', address: '33 Aminu Kano Crescent, Wuse 2' },
  { id: 4, name: 'Online warehouse, packing and returns', address: 'Km 12, Lekki-Epe Expressway' },
];

/**
 * Both the starting state of a new shop and the list of names that `finishStep` checks. A step
 * added here is one more that a shop must finish before it goes live.
 */
const steps = {
  basic_setup: false,
  completed: false,
  bank: false,
  payment_method: false,
  completed_store_info: false,
  hasShipping: false,
  created_first_product: false,
};
/**
 * For shops that are past the set-up. `bank: true` has a further effect: `bankOf` starts such a
 * shop with an account.
 */
const allDone = {
  basic_setup: true,
  completed: true,
  bank: true,
  payment_method: true,
  completed_store_info: true,
  hasShipping: true,
  created_first_product: true,
};

/**
 * `more` replaces whole fields and merges nothing inside them: a shop that passes `meta` with just
 * `onBoard` has none of the other meta defaults below.
 */
export function storeInfo(id: number, name: string, more: Partial<StoreInfo> = {}): Shop['info'] {
  // Everything but letters, digits and underscores is dropped: 'Adunni Fabrics' becomes
  // 'adunnifabrics'. This is worked out once, so renaming the shop later leaves its address as it
  // was.
  const subdomain = name.toLowerCase().replace(/\W+/g, '');
  return {
    id,
    name,
    business_name: '',
    subtitle: '',
    description: '',
    phone: '',
    currency: 'NGN',
    logo: null,
    logo_url: null,
    url: `${subdomain}.shop.example`,
    url_link: `https://${subdomain}.shop.example`,
    address: { street: '', city: '', state: '', zip: '', country: 'Nigeria', phone: '' },
    online: 0,
    cac: null,
    referral_code: '',
    referral_link: '',
    has_activated_referral: true,
    is_using_themes: false,
    template: '',
    message_credits: 0,
    purchased_messaging_credits: 0,
    settings: { social: { instagram: '' }, charge_customer: false, maintenance_message: '', use_themes: true, order_tag: '' },
    meta: {
      business_sector: '',
      new_business: '1',
      orders_per_week: '0-10',
      physical_store: '0',
      have_staff: '0',
      staff_number: '0',
      number_of_stores: '0',
      referal: '',
      instagram_handle: '',
      has_customized: false,
      themes_opt_in: false,
      reason_for_starting: '',
      onBoard: steps,
    },
    ...more,
  };
}

const flag = { status: 'viewed', app_version: '1.9.0', viewed_at: '2024-03-05T14:20:00.000Z' };
/**
 * A hint whose key is missing here has no flag, even for the accounts that get `hasSeenHints`.
 */
const hints = [
  'first_time_location_modal_key',
  'referral_live_popup',
  'payment_methods_walkthrough',
  'invoice_note_walkthrough',
  'product_list_reserved_inventory_walkthrough',
  'product_detail_reserved_inventory_walkthrough',
  'product_variations_walkthrough',
  'product_variations_whats_new_card',
  'campaign_messaging_page',
  'customer_messaging_page',
  'order_filter__paid_tab',
  'order_filter__unpaid_tab',
  'order_filter__pending_tab',
  'order_filter__all_tab',
];
/** Whoever has used the app for long has seen its hints; they would cover what a test is after. */
const hasSeenHints = { mobile_updates: Object.fromEntries(hints.map((hint) => [hint, flag])) };

export function accountInfo(id: number, email: string, name: string, more: Partial<AccountInfo> = {}): Person['account'] {
  // Only the first two words count: a third would stay in `name` but be in neither part, and a
  // single word leaves `last_name` undefined.
  const [first_name, last_name] = name.split(' ');
  return {
    id,
    name,
    first_name,
    middle_name: '',
    last_name,
    email,
    phone: `0803123456${id % 10}`,
    avatar: null,
    date_of_birth: null,
    bvn_verified_at: null,
    nin_verified_at: null,
    desired_kyc_tier: null,
    role: 'Owner',
    is_staff: 0,
    app_flags: {},
    created_at: now(),
    deleted_at: null,
    ...more,
  };
}

/**
 * Each call makes new accounts and shops, so changes to them don't reach a list built by another
 * call. The constants above are shared between calls and must stay as they are.
 */
function peopleOf() {
  // Other records go by these sizes: with 0 orders a shop also starts without shipping types and
  // without further colleagues.
  const empty = { orders: 0, products: 0, customers: 0 };
  // A shop that names no places gets one, with ten times its own id: shop 9 has location 90, well
  // clear of 1 to 4.
  const shopOf = (info: Shop['info'], size: Shop['size'] = empty, places = [{ id: info.id * 10, name: 'Main shop', address: '1 Test Road' }]): Shop => ({
    info,
    size,
    locations: places,
  });
  const verified = {
    bvn_verified_at: '2024-03-05 14:20:00',
    nin_verified_at: '2024-03-05 14:25:00',
    desired_kyc_tier: 2,
    created_at: stamp(daysAgo(800)),
    app_flags: hasSeenHints,
  };

  // One object for the owner, both staff sign-ins and the invited colleague. The sizes below must
  // agree with what `signIns` promises.
  const busy = shopOf(
    storeInfo(7, 'Adunni Fabrics', {
      business_name: 'Adunni Fabrics & Fashion Ltd',
      subtitle: 'Ankara, adire and aso oke',
      description: 'Fabrics and ready-to-wear from Balogun Market.',
      phone: '08031234567',
      address: lagos,
      online: 1,
      cac: { rc_number: 'RC123456' },
      referral_code: 'ADUNNI7',
      referral_link: '{origin}/outside/join/ADUNNI7',
      message_credits: 240,
      purchased_messaging_credits: 1000,
      terminal: { id: 1 },
      settings: { social: { instagram: 'adunnifabrics' }, charge_customer: false, maintenance_message: '', use_themes: true, order_tag: '' },
      meta: {
        business_sector: 'fashion',
        new_business: '0',
        orders_per_week: '51-100',
        physical_store: '1',
        have_staff: '1',
        staff_number: '6+',
        number_of_stores: '4',
        onBoard: allDone,
      },
    }),
    { orders: 5000, products: 1000, customers: 2000 },
    locations,
  );
  const staff = { role: 'Sales', is_staff: 1, created_at: stamp(daysAgo(90)), app_flags: hasSeenHints };
  const none = { view: false, manage: false };

  // The password is left out, as it is added to all of them at the end. An empty `locations` means
  // that the person has those of the shop. Only staff have `permissions` here.
  const people: Record<SignIn, Omit<Person, 'password'>> = {
    busy: { account: accountInfo(1, 'busy@example.com', 'Adunni Balogun', verified), shop: busy, locations },
    new: { account: accountInfo(2, 'new@example.com', 'Chidi Okafor'), shop: shopOf(storeInfo(8, '')), locations: [] },
    launching: {
      account: accountInfo(3, 'launching@example.com', 'Halima Bello'),
      shop: shopOf(storeInfo(9, 'Halima Bakes', { meta: { onBoard: { ...steps, basic_setup: true } } })),
      locations: [],
    },
    chatting: {
      account: accountInfo(21, 'chatting@example.com', 'Kemi Adeleke', verified),
      locations,
      shop: shopOf(
        storeInfo(21, 'Kemi Styles', {
          phone: '08031234567',
          address: lagos,
          online: 1,
          message_credits: 240,
          purchased_messaging_credits: 1000,
          meta: { onBoard: allDone },
          settings: { social: { instagram: 'kemistyles' }, charge_customer: false, maintenance_message: '', use_themes: true, order_tag: '' },
        }),
        { orders: 5000, products: 1000, customers: 2000, conversations: 1000 },
        locations,
      ),
    },
    'not-referring': {
      account: accountInfo(12, 'not-referring@example.com', 'Bisi Adeyemi', { app_flags: hasSeenHints }),
      locations: [],
      shop: shopOf(storeInfo(12, 'Bisi Beads', { online: 1, has_activated_referral: false, meta: { onBoard: allDone } }), {
        orders: 12,
        products: 8,
        customers: 10,
      }),
    },
    staff: {
      account: accountInfo(4, 'staff@example.com', 'Tunde Ojo', staff),
      shop: busy,
      locations: locations.slice(1, 2),
      permissions: { products: { view: true, manage: false }, orders: { view: true, manage: false }, messaging: none, analytics: { view: false } },
    },
    'staff-two-locations': {
      account: accountInfo(5, 'staff-two-locations@example.com', 'Ngozi Eze', { ...staff, app_flags: {} }),
      shop: busy,
      locations: locations.slice(0, 2),
      permissions: { products: { view: true, manage: true }, orders: { view: true, manage: true }, messaging: none, analytics: { view: true } },
    },
    deactivated: {
      account: accountInfo(6, 'deactivated@example.com', 'Emeka Umeh', { deleted_at: stamp(daysAgo(5)), created_at: stamp(daysAgo(300)) }),
      shop: shopOf(storeInfo(10, 'Umeh Phones', { online: 1, meta: { onBoard: allDone } })),
      locations: [],
    },
  };
  // Takes the shop, location and rights of `staff`, but has an account of its own. It is kept out
  // of `people` because everybody in there is given the common password, while this person has an
  // invitation instead.
  const invited: Person = {
    ...people.staff,
    account: accountInfo(11, 'invited@example.com', 'Amina Garba', { ...staff, created_at: now(), app_flags: {} }),
    password: '',
    invitation: 'welcome',
  };
  // The locations are filled in because `sessionOf` takes the first as the one signed in to: the
  // owner of shop 9 has an empty list above and ends up with location 90.
  return [
    invited,
    ...Object.values(people).map((person): Person => ({
      ...person,
      password: PASSWORD,
      locations: person.locations.length > 0 ? person.locations : person.shop.locations,
    })),
  ];
}

/** Notes a step towards the shop's website; with the last one it goes live. */
export function finishStep(shop: Shop, step: keyof typeof steps) {
  // Copied first, since new shops share the `steps` object: writing into it would finish the step
  // for each of them and spoil the starting state.
  const onBoard = { ...shop.info.meta?.onBoard, [step]: true };
  // `completed` is the result of the other six and is skipped; if it had to be true beforehand, no
  // shop could ever complete. The launching shop starts with `basic_setup` done and needs the
  // other five, in any order.
  const isComplete = Object.keys(steps).every((name) => name === 'completed' || onBoard[name as keyof typeof steps]);
  // `completed` comes after the spread, so the computed value wins, even over a caller that passes
  // 'completed' as its step.
  shop.info.meta = { ...shop.info.meta, onBoard: { ...onBoard, completed: isComplete } };
  if (isComplete) shop.info.online = 1;
}

/** Everybody with an account: those above and whoever registers or is invited. */
export const peopleIn = perWorld(peopleOf);
/**
 * Spaces around the given address and its capitals don't matter. The stored one is compared as it
 * is, so it has to be in lower case to be found. Undefined if nobody has it.
 */
export const personWith = (world: World, email: string) => peopleIn(world).find((person) => person.account.email === email.trim().toLowerCase());
