/*
 * Checks the pure helpers of the set-up without rendering a screen: the progress towards the
 * launch, the address made from a name, the saved request, the stage read from a link and the text
 * about products. Tables pair each input with its expected result, and their values also fill the
 * test names.
 */
import { basicSetupRequest, getSubdomainFromStoreName } from './basicSetup';
import { firstSaleText, readStage } from './dashboardTexts';
import { getCurrentStepToActivate } from './onboardingSteps';

// Each row gives a title, the progress, the count of finished steps and the next step. Count and
// next step are independent: in the second row three steps are done, yet the first is still open
// because a bank account alone does not finish it.
test.each([
  ['nothing', {}, 0, 1],
  ['a bank account without the payment method', { bank: true, completed_store_info: true, hasShipping: true, created_first_product: true }, 3, 1],
  ['the last step only', { created_first_product: true }, 1, 1],
  ['the first two', { bank: true, payment_method: true, completed_store_info: true }, 2, 3],
  ['all', { bank: true, payment_method: true, completed_store_info: true, hasShipping: true, created_first_product: true }, 4, null],
])('with %s done, %j, %i steps count and %s comes next', (_, progress, number_of_steps_completed, current_step_to_activate) => {
  // `toMatchObject` compares these three fields; the separate flags for each step are not checked
  // here.
  expect(getCurrentStepToActivate(progress)).toMatchObject({
    number_of_steps_completed,
    current_step_to_activate,
    hasCompletedOnboarding: number_of_steps_completed === 4,
  });
});

test('an address is made of the name without its spaces, whatever else is in it', () => {
  expect(getSubdomainFromStoreName(' My  Shop\tTwo ')).toBe('myshoptwo');
  expect(getSubdomainFromStoreName("Ada's")).toBe("ada's");
});

test('the number of shops is sent twice', () => {
  // The goals are deliberately out of alphabetical order below, so sorting them would make this
  // test fail.
  const basic_data = { store_name: 'Ada', subdomain: 'ada', orders_per_week: '0-10', staff_number: '0', number_of_stores: '5+' };
  expect(basicSetupRequest({ reason: ['b', 'a'], onboarding_basic_data: { basic_data } })).toEqual({
    ...basic_data,
    physical_store: '5+',
    reason_for_starting_array: ['b', 'a'],
  });
});

// Both ends count: 4 is the last stage accepted, while 5 and -1 fall back to 0.
test.each([
  [undefined, 0],
  ['2', 2],
  [4, 4],
  [5, 0],
  ['', 0],
  ['x', 0],
  [1.5, 0],
  [-1, 0],
  [null, 0],
])('the stage %j of a link is %i', (value, stage) => {
  expect(readStage(value)).toBe(stage);
});

test.each([
  [0, "You can always add products later, there's time! Start taking full advantage of the app by recording your sales."],
  [1, 'You have added a product. Start taking full advantage of the app by recording your sales.'],
  [3, 'You have added a couple of products. Start taking full advantage of the app by recording your sales.'],
])('with %i products: %s', (count, text) => {
  expect(firstSaleText(count)).toBe(text);
});
