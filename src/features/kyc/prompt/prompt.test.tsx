/*
 * Drives the two review screens as an owner would, by pressing and typing at labels, and then
 * checks the route reached, the requests sent and the messages shown. The account is put in the
 * store before each test, so a test that needs another one dispatches it before opening the
 * screen. Answers of the back end are set per test where something is saved or loaded.
 */
import { setAccountInfo } from '@/state/settings/actions';
import { backEnd, dispatch, inTurn, later, open, press, said, screen, sent, stack, status, type, wait, where } from '@/testing';

const ada = { id: 1, name: 'Ada Obi', first_name: 'Ada', last_name: 'Obi', date_of_birth: '1990-05-05 00:00:00' };
const save = 'PUT settings/profile';
beforeEach(() => dispatch(setAccountInfo(ada)));

describe('the review of a name and a birthday', () => {
  // The page and the first phase of the sheet both have a Continue button. The press here opens
  // the sheet, and the next one in a test moves on to the fields.
  const review = async (params?: object) => {
    await open('KYC_PROMPT', params);
    await press('Continue');
  };

  // The last case passes the flag as the text 'false', which must count as no although the string
  // is truthy.
  test.each<[string, object | undefined, unknown[]]>([
    ['the choice of a tier', undefined, ['KYC_INFORMATION']],
    ['the chosen tier', { skipTierSelectionScreen: true, verificationTier: 'tierOne' }, ['KYC_VERFICATION_SCREEN', { verificationTier: 'tierOne' }]],
    // As a link writes it.
    ['the choice, for a link that says no', { skipTierSelectionScreen: 'false' }, ['KYC_INFORMATION']],
  ])('can be skipped, on to %s', async (_, params, next) => {
    await review(params);
    expect(screen.getByText('05/05/1990')).toBeTruthy();
    await press('Skip');
    // Home must still be at the bottom of the stack, and skipping must have sent nothing.
    expect([where(), stack()[0], sent()]).toEqual([next, 'HOME_TAB', []]);
  });

  test('begins again once closed, and can then be skipped with what was typed', async () => {
    await review();
    await press('Continue');
    await type('First Name', 'Adaeze');
    await press('Save');
    expect(screen.getByText('Obi Adaeze')).toBeTruthy();
    await press('Close');
    await press('Continue');
    await press('Skip');
    expect([where(), sent()]).toEqual([['KYC_INFORMATION'], []]);
  });

  // An unchanged form goes on without a request and also without a success message.
  test('that finds nothing to change sends nothing', async () => {
    await review();
    await press('Continue');
    await press('Save');
    await press('Continue');
    expect([where(), sent(), said()]).toEqual([['KYC_INFORMATION'], [], []]);
  });

  test('needs a birthday; a picked day goes out as it stands on the phone', async () => {
    dispatch(setAccountInfo({ ...ada, date_of_birth: null }));
    // The four answers are used up one per try. The empty second one says neither yes nor no and
    // is passed over in silence, which is why four requests lead to three messages.
    backEnd({ [save]: inTurn({ status: 422 }, {}, status(403, { message: 'Not now' }), { success: true }), 'GET settings/profile': ada });
    await review();
    expect(screen.getByText('N/A')).toBeTruthy();
    await press('Continue');
    await press('Save');
    expect(screen.getByText('Date of birth is required')).toBeTruthy();
    await press('Date of Birth');
    await press('Confirm');
    await press('Save');
    // A failed save leaves the sheet in its confirm phase, so the same button tries again.
    for (let tries = 0; tries < 4; tries += 1) await press('Continue');
    expect(sent()).toHaveLength(4);
    // Matched by pattern because the test confirms the picker without choosing a particular day;
    // what counts is a plain date with no time behind it.
    expect(sent()[3]![1]).toMatchObject({ first_name: 'Ada', date_of_birth: expect.stringMatching(/^\d{4}-\d\d-\d\d$/) as string });
    expect(said()).toEqual(['Action Failed / Updating profile failed. Please try again', 'Action Failed / Not now', 'Profile updated successfully']);
    expect(where()).toEqual(['KYC_INFORMATION']);
  });

  test('waits for the account: an empty one would be saved over it', async () => {
    dispatch(setAccountInfo({}));
    // The answer is held back until give is called, so the moment before loading can be checked
    // too.
    const answer = later();
    backEnd({ 'GET settings/profile': answer });
    await open('KYC_PROMPT');
    expect(screen.queryByText('Continue')).toBeNull();
    answer.give(ada);
    await wait();
    expect(screen.getByText('Continue')).toBeTruthy();
  });

  test('stands alone for links', async () => {
    backEnd({ [save]: { success: true }, 'GET settings/profile': ada });
    dispatch(setAccountInfo({ ...ada, date_of_birth: null }));
    await open('PREVIEW_UPDATE_PROFILE');
    await type('Last Name', 'Eze');
    await press('Update Details');
    expect([screen.getByText('Date of birth is required') !== null, sent()]).toEqual([true, []]);
    // The birthday reaches the store while the form is open. The form has to take it in, or
    // askDate would stop the second press as it did the first.
    dispatch(setAccountInfo(ada));
    await press('Update Details');
    expect(screen.getByText('Profile Updated Successfully')).toBeTruthy();
    await press('Continue');
    expect(where()).toEqual(['KYC_INFORMATION']);
  });
});
