/*
 * Restores stored snapshots of different versions and checks what the migrations make of them. One
 * state with a value for every step to change serves all versions; the table of changes tells
 * which steps a version still has ahead of it. The restore runs on memory storage, without
 * secrets.
 */
import { memoryStorage } from '@/platform/storage.memory';
import { migrations } from './migrations';
import { restoreSnapshot } from './snapshot';

/**
 * Holds neighbours too, such as the store's name and the bank, which the steps must leave as they
 * are.
 */
const old = {
  global: { onboardingStatus: 0, customizationOnboardingStatus: 0, redirectKycTo: 'MORE' },
  orders: { filters: { status: 'PAID' }, ui: 'busy', pagination: { currentPage: 9 }, filterTabCurrentTab: 'all' },
  products: { filters: { status: 'x' }, tags: { 1: {} }, ui: 'busy' },
  settings: { store: { online: 0, name: 'Ada' }, bank: { code: '044' } },
  integrations: { payment_methods: { paystack: true }, meta: {} },
  messaging: { pagination: { currentPage: 9 } },
};

/** What each version's step leaves, from the first to the last. */
const changes: [version: number, slice: keyof typeof old, fields: object][] = [
  [1, 'orders', { filters: {} }],
  [1, 'products', { filters: {} }],
  [3, 'products', { tags: null }],
  [4, 'global', { onboardingStatus: 1 }],
  [6, 'orders', { ui: 'orders/UI_STATE_FETCHING_ORDERS_DONE' }],
  [7, 'products', { ui: 'orders/UI_STATE_FETCHING_PRODUCTS_DONE' }],
  [8, 'orders', { pagination: { currentPage: 1 } }],
  [10, 'global', { customizationOnboardingStatus: 1 }],
  [10, 'messaging', { pagination: { currentPage: 1 } }],
  [10, 'settings', { store: { online: 1, name: 'Ada' } }],
  [11, 'integrations', { payment_methods: {} }],
];

const slices = Object.keys(old);
const initial = Object.fromEntries(slices.map((name) => [name, {}]));

function migrated(version: number | undefined, state: object) {
  const storage = memoryStorage();
  // JSON leaves out a key whose value is undefined, so such a snapshot has no version at all.
  storage.set('root', JSON.stringify({ version, state }));
  return restoreSnapshot(initial, {
    storage,
    secrets: memoryStorage(),
    secretPaths: [],
    slices,
    newest: {},
    migrations,
    // Throws, so that a failed restore fails the test with its own error.
    report: (error) => {
      throw error;
    },
  });
}

test.each([0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14])('a snapshot of version %s is brought up to date', (version) => {
  const expected: Record<string, object> = { ...old };
  // Only later steps count: from version 7 these are 8, 10 and 11, so `pagination` is reset while
  // the products' `ui` stays 'busy'. From 11 on nothing changes. Spreading makes copies, which
  // keeps `old` intact for the next version and lets several steps add to one slice.
  for (const [step, slice, fields] of changes) if (step > version) expected[slice] = { ...expected[slice], ...fields };
  expect(migrated(version, old)).toEqual(expected);
});

// Only what the steps themselves set is there, as if they had run on empty slices: the store has
// its `online` but no name, and the bank is gone.
test('of one without a version nothing is left', () => {
  expect(migrated(undefined, old)).toEqual({
    global: { onboardingStatus: 1, customizationOnboardingStatus: 1 },
    orders: { filters: {}, ui: 'orders/UI_STATE_FETCHING_ORDERS_DONE', pagination: { currentPage: 1 } },
    products: { filters: {}, tags: null, ui: 'orders/UI_STATE_FETCHING_PRODUCTS_DONE' },
    settings: { store: { online: 1 } },
    integrations: { payment_methods: {} },
    messaging: { pagination: { currentPage: 1 } },
  });
});
