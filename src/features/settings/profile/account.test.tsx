import { setAccountInfo } from '@/state/settings/actions';
import {
  asked,
  backEnd,
  choosePhotos,
  dispatch,
  field,
  fireEvent,
  inTurn,
  noConnection,
  open,
  press,
  run,
  said,
  screen,
  sent,
  signIn,
  stack,
  status,
  store,
  type,
  where,
} from '@/testing';

const done = '2024-03-05 14:20:00';
const ada = { id: 1, first_name: 'Ada', last_name: 'Obi', email: 'ada@x.ng', phone: '08031234567', date_of_birth: '1990-05-05 00:00:00' };
const verified = { ...ada, bvn_verified_at: done, nin_verified_at: done };
beforeEach(() => dispatch(setAccountInfo(ada)));

describe('the own profile', () => {
  const save = 'PUT settings/profile';
  const upload = 'POST settings/profile/upload-avatar';

  test('is saved with its photo; a refused photo stops it', async () => {
    backEnd({
      [upload]: inTurn({ success: false, message: 'Too dark' }, {}),
      [save]: inTurn({}, { success: true }),
      'GET settings/profile': inTurn(ada, ada, ada, ada, noConnection),
    });
    await open('PROFILE');
    choosePhotos('file:///me.jpg');
    await press('Add profile photo');
    await type('Email Address', 'ada@obi.ng ');
    for (let tries = 0; tries < 3; tries += 1) await press('Save');
    expect(sent().map(([call]) => call)).toEqual([upload, upload, save, upload, save]);
    expect(sent()[4]![1]).toEqual({
      first_name: 'Ada',
      middle_name: '',
      last_name: 'Obi',
      date_of_birth: ada.date_of_birth,
      email: 'ada@obi.ng',
      phone: ada.phone,
    });
    expect([said(), stack()]).toEqual([['Error occurred / Too dark', 'Profile updated successfully'], ['HOME_TAB']]);
    // The record was loaded before each save, after the answer that said nothing and after the last save. That one never came, but the next form
    // starts from what was saved.
    expect([asked(), store.getState().settings.account.email]).toEqual([Array(5).fill('settings/profile'), 'ada@obi.ng']);
  });

  test('keeps what the authorities have confirmed', async () => {
    const notice = () => screen.queryByText('You can’t edit your name and date of birth after BVN verification.');
    dispatch(setAccountInfo({ ...ada, nin_verified_at: done }));
    await open('PROFILE');
    expect([field('First Name').props.editable, notice()]).toEqual([false, null]);
    dispatch(setAccountInfo(verified));
    expect(notice()).not.toBeNull();
    expect(field('Email Address')).toHaveProp('editable', true);
    await press('Delete');
    expect(where()).toEqual([' DELETE_ACCOUNT']);
  });

  test('with a birthday that can’t be read says so', async () => {
    dispatch(setAccountInfo({ ...ada, date_of_birth: 'unknown' }));
    await open('PROFILE');
    await type('Phone Number', '08031234560');
    await press('Save');
    expect([screen.getByText('Please select your date of birth again') !== null, sent()]).toEqual([true, []]);
  });
});

describe('the password', () => {
  const save = 'PUT settings/password';
  const fill = async (old: string, fresh: string, again = fresh) => {
    await open('CHANGE_PASSWORD');
    await type('Password', old);
    await type('New Password', fresh);
    await type('Confirm Password', again);
  };

  test('is changed after a question; a refusal changes nothing, however it comes', async () => {
    backEnd({ [save]: inTurn({ status: 401 }, { status: 422 }, { success: false }, status(422, { message: 'Too simple' }), {}) });
    await fill('password', 'new password');
    for (let tries = 0; tries < 5; tries += 1) {
      await press('Continue');
      await press('Change password');
      if (screen.queryByText('OK')) await press('OK');
    }
    expect(sent()).toHaveLength(5);
    expect(sent()[0]).toEqual([save, { old_password: 'password', password: 'new password', password_confirmation: 'new password' }]);
    expect(said().slice(0, 3)).toEqual(Array(3).fill('Action Failed / Updating password failed. Please try again'));
    expect(said().slice(3)).toEqual(['Error occurred / Too simple', 'Your password has been changed successfully']);
    expect(stack()).toEqual(['HOME_TAB']);
  });

  test('may have been changed although no answer came', async () => {
    backEnd({ [save]: noConnection });
    await fill('password', 'new password');
    await press('Continue');
    await press('Change password');
    expect(said().at(-1)).toMatch(/^Please check first \/ Password/);
  });

  test.each([
    ['short', 'new password', undefined, 'Please enter a valid password'],
    ['password', 'new password', 'new passwort', 'Passwords must match'],
  ])('with %s, %s, %s can’t be sent', async (old, fresh, again, message) => {
    await fill(old, fresh, again);
    for (const label of ['Password', 'Confirm Password']) await run(() => fireEvent(field(label), 'blur'));
    expect([screen.queryByText(message) !== null, screen.getByRole('button', { name: 'Continue' }).props.accessibilityState]).toMatchObject([
      true,
      { disabled: true },
    ]);
  });
});

describe('the end of the account', () => {
  const end = 'POST settings/delete-account';

  test('is for the owner alone, also by a link', async () => {
    signIn({ orders: { view: true, manage: true } });
    dispatch(setAccountInfo(ada));
    await open('PROFILE');
    expect([screen.queryByText('Delete'), field('First Name')]).toEqual([null, expect.anything()]);
    await open(' DELETE_ACCOUNT');
    expect(where()).toEqual(['PROFILE']);
  });

  test('needs a reason and a yes; the reason stays when it failed', async () => {
    backEnd({ [end]: inTurn(status(500), status(422), {}), 'GET settings/profile': { ...ada, deleted_at: done } });
    await open(' DELETE_ACCOUNT');
    expect(screen.getByRole('button', { name: 'Delete Account' })).toBeDisabled();
    await press('Other');
    expect(screen.getByRole('button', { name: 'Delete Account' })).toBeDisabled();
    await type('Feedback', ' Too dear ');
    await press('Delete Account');
    await press('Cancel');
    expect(sent()).toEqual([]);
    for (let tries = 0; tries < 3; tries += 1) {
      await press('Delete Account');
      await press('Delete Account');
      if (screen.queryByText('OK')) await press('OK');
    }
    expect(sent()).toEqual(Array(3).fill([end, { reason: ' Too dear ' }]));
    expect(said()).toEqual([expect.stringContaining('Oops'), 'Delete Account Failed / An error occurred while deleting your account. Please try again']);
    // The first try may have deleted it.
    expect([asked(), store.getState().settings.account.deleted_at]).toEqual([Array(2).fill('settings/profile'), done]);
  });
});
