/*
 * Follows the routes through the introduction and the invitation, by the stack of screens and the
 * requests sent.
 */
import { setCustomizationOnboardingStatus } from '@/state/global/actions';
import { backEnd, dispatch, goBack, open, press, screen, sent, stack, wait } from '@/testing';

test('the introduction is left on its last page, and the back end hears of it', async () => {
  backEnd({ 'POST set/appflags': { status: true } });
  await open('CUSTOMIZATION_ONBOARDING');
  await press('Store Theme Colour');
  await press('Skip');
  expect(screen.queryByText('Skip')).toBeNull();
  await press('Start Customizing');
  expect([sent(), stack()]).toEqual([
    [['POST set/appflags', { customization_onboarding_status: 1 }]],
    ['HOME_TAB', 'CUSTOMIZATION_ONBOARDING', 'CUSTOMIZATION'],
  ]);
});

test('the invitation leads newcomers to the introduction, unless it was left before', async () => {
  dispatch(setCustomizationOnboardingStatus(0));
  await open('CUSTOMIZATION_POPUP');
  // One millisecond short of the 500 after which the introduction opens.
  await wait(499);
  expect(stack()).toEqual(['HOME_TAB', 'CUSTOMIZATION_POPUP']);
  await press('Dismiss');
  // Dismissing has to stop the timer, or the introduction would open now over the home tab.
  await wait(500);
  expect(stack()).toEqual(['HOME_TAB']);
  await open('CUSTOMIZATION_POPUP');
  await wait(500);
  // The introduction has replaced the invitation, so going back from it leads home.
  expect(stack()).toEqual(['HOME_TAB', 'CUSTOMIZATION_ONBOARDING']);
  await goBack();
  dispatch(setCustomizationOnboardingStatus(2));
  await open('CUSTOMIZATION_POPUP');
  // With this status no timer runs, and the invitation waits for a press.
  await wait(500);
  await press('Start Customizing');
  expect(stack()).toEqual(['HOME_TAB', 'CUSTOMIZATION_POPUP', 'STORE_THEME']);
});
