import { outside } from '@/platform/outside/standIn';
import { forgetUser, identifyUser, reportStoreProfile } from './identity';

const told = () => outside.calls.map(({ service, call, args }) => [`${service}.${call}`, ...args]);
beforeEach(() => outside.reset());

const ada = {
  id: 12,
  first_name: 'Ada',
  last_name: 'Obi',
  name: 'Ada Obi',
  email: 'ada@shop.example',
  avatar: null,
  current_store: 'ada.shop.example',
  created_at: '2024-03-05',
};

test('every service is told who the user is, in its own words and order', () => {
  outside.answer('updates.runningLabel', 'v12');
  identifyUser(ada);
  const person = { first_name: 'Ada', last_name: 'Obi', name: 'Ada Obi' };
  expect(told().filter(([call]) => call !== 'updates.runningLabel')).toEqual([
    ['customerIo.identify', 'ada@shop.example', { ...person, avatar: null, id: '12', store: 'ada.shop.example', zavlo_app_version: 'v1.9.0' }],
    ['uxCam.setUserIdentity', 'ada@shop.example'],
    ['uxCam.setUserProperty', 'first_name', 'Ada'],
    ['uxCam.setUserProperty', 'last_name', 'Obi'],
    ['uxCam.setUserProperty', 'name', 'Ada Obi'],
    ['uxCam.setUserProperty', 'avatar', null],
    ['uxCam.setUserProperty', 'store', 'ada.shop.example'],
    ['uxCam.setUserProperty', 'zavlo_app_version', 'v1.9.0'],
    ['uxCam.setUserProperty', 'ota_version', 'v12'],
    ['mixpanel.identify', 'ada@shop.example'],
    ['mixpanel.setPeople', { $email: 'ada@shop.example', $first_name: 'Ada', $last_name: 'Obi', $name: 'Ada Obi', $avatar: '', $created: '2024-03-05' }],
    ['sentry.setUser', { ...person, id: '12', store: 'ada.shop.example', zavlo_app_version: 'v1.9.0' }],
    ['appsFlyer.setCustomerUserId', '12'],
  ]);
});

test('at sign-out every service forgets the user, and the phone its pushes', () => {
  for (const forget of forgetUser) forget();
  expect(told()).toEqual([
    ['customerIo.forget'],
    ['uxCam.setUserIdentity', ''],
    ['mixpanel.forget'],
    ['sentry.setUser', null],
    ['appsFlyer.setCustomerUserId', ''],
    ['push.forget'],
    ['supportChat.resetUser'],
  ]);
});

test('a service that fails to learn of the user disturbs nobody', () => {
  outside.fail('mixpanel.identify');
  expect(() => identifyUser(ada)).not.toThrow();
});

test.each([
  [
    { name: 'Ada’s', url: 'https://ada.shop.example' },
    {
      store_name: 'Ada’s',
      website: 'https://ada.shop.example',
      industry: '',
      type_of_business: 'New',
      no_of_weekly_orders: 0,
      instagram_handle: '',
      physical_store: 'Yes',
      has_staff: 'No',
      staff_no: undefined,
      country: undefined,
      state: undefined,
      multilocation: 'No',
      acquisition_channel: '',
    },
  ],
  [
    {
      referral_code: 'ADA5',
      address: { country: 'Nigeria', state: 'Lagos' },
      settings: { social: { instagram: '@ada' } },
      meta: {
        business_sector: 'Fashion',
        new_business: '0',
        orders_per_week: '11-50',
        physical_store: '0',
        have_staff: '1',
        staff_number: '3',
        number_of_stores: '2',
      },
    },
    {
      industry: 'Fashion',
      type_of_business: 'Old',
      no_of_weekly_orders: '11-50',
      instagram_handle: '@ada',
      physical_store: 'No',
      has_staff: 'Yes',
      staff_no: '3',
      country: 'Nigeria',
      state: 'Lagos',
      multilocation: 'Yes',
      acquisition_channel: 'Referral Code',
    },
  ],
  [
    { referral_code: 'ADA5', meta: { referal: 'Instagram', number_of_stores: 'many' } },
    { acquisition_channel: 'Instagram', multilocation: 'No' },
  ],
])('customer messaging learns of the shop %j', (store, attributes) => {
  reportStoreProfile(store);
  expect(told()).toEqual([['customerIo.setProfileAttributes', expect.objectContaining(attributes)]]);
});
