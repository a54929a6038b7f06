import { fetchBankInfo, setAccountInfo, setBankInfo, setStoreInfo } from '@/state/settings/actions';
import { initialState } from '@/state/settings/reducer';
import {
  asked,
  backEnd,
  dispatch,
  field,
  goBack,
  inTurn,
  later,
  noConnection,
  open,
  press,
  pressTwice,
  said,
  screen,
  sent,
  stack,
  status,
  store,
  type,
  used,
  wait,
  where,
} from '@/testing';

const done = '2024-03-05 14:20:00';
const ada = { id: 1, first_name: 'Ada', last_name: 'Obi', email: 'ada@x.ng', phone: '08031234567', date_of_birth: '1990-05-05 00:00:00' };
const verified = { ...ada, bvn_verified_at: done, nin_verified_at: done };
const textIn = (label: string) => field(label).props.value as string;
const chosenIn = (label: string) => field(label).props['aria-valuetext'] as string | undefined;
beforeEach(() => dispatch(setAccountInfo(ada), setStoreInfo({ id: 7 }), setBankInfo(initialState.bank)));

describe('the bank account', () => {
  const save = 'POST settings/bank';
  const check = 'POST kyc/verifyAccountNumber';
  const banks = [
    { name: 'KUDA', code: '000', slug: 'KDA' },
    { name: 'JAIZ', code: '000', slug: 'JAZ' },
    { name: 'MPESA', slug: 'MPS' },
  ];
  const heldBy = (account_name: string) => ({ data: { account_name } });
  const kuda = { account_name: 'ADA OBI', account_number: '0123456789', bank_name: 'KUDA', code: '000', slug: 'KDA' };
  const isOff = () => screen.getByRole('button', { name: 'Add Bank Account' }).props.accessibilityState as { disabled: boolean };
  const start = async (answers: object = {}, params?: object) => {
    backEnd({ 'GET banks': banks, 'GET settings/bank': { account: null }, 'GET settings/store': noConnection, ...answers });
    await open('BANK_INFORMATION', params);
  };
  const choose = async (bank: string, number: string) => {
    await press('Select Bank');
    await press(bank);
    await type('Account Number', number);
  };

  test('is saved under the name that the bank gives, and shown as added once it is', async () => {
    await start({
      [check]: heldBy('ADA OBI'),
      [save]: inTurn({ success: false, message: 'No transfers' }, {}, { bank: { account_number: '0123456789', slug: '' } }),
      'GET settings/bank': inTurn(...Array(5).fill({ account: null }), noConnection),
    });
    await press('Add Bank Account');
    const isBankMissing = () => screen.queryByText('Please select a bank') !== null;
    expect(isBankMissing()).toBe(true);
    // Without a code nothing can be paid to it.
    await choose('MPESA', '0123456789');
    expect([isBankMissing(), isOff().disabled, sent()]).toEqual([true, true, []]);
    await choose('JAIZ', '012 345 6789');
    expect(screen.getByText('ADA OBI')).toBeTruthy();
    for (const failure of [/No transfers/, /An error occured while updating your bank info/]) {
      await press('Add Bank Account');
      expect([screen.getByText(failure) !== null, isOff().disabled]).toEqual([true, true]);
      await press(/Contact Support/);
      await type('Account Number', '');
      await type('Account Number', '0123456789');
    }
    expect(used()).toHaveLength(2);
    await pressTwice('Add Bank Account');
    expect(sent().filter(([call]) => call === save)[2]).toEqual([
      save,
      { account_name: 'ADA OBI', account_number: '0123456789', bank_name: 'JAIZ', code: '000' },
    ]);
    expect(store.getState().settings.bank).toMatchObject({ slug: 'JAZ', account_number: '0123456789', account_name: 'ADA OBI', bank_name: 'JAIZ' });
    // The answer that said nothing may have been a yes.
    expect(asked()).toEqual(['banks', ...Array(6).fill('settings/bank'), 'settings/store']);
    await press('Okay');
    expect(stack()).toEqual(['HOME_TAB']);
  });

  test('is the one that was saved last, also when the form of the one before was left meanwhile', async () => {
    const first = later();
    dispatch(setAccountInfo(verified), setBankInfo({ ...kuda, account_number: '0123456700' }));
    const older = later();
    await start({
      [check]: heldBy('ADA OBI'),
      [save]: inTurn(first, { bank: { account_number: '0123456780' } }),
      'GET settings/bank': inTurn(older, noConnection),
    });
    dispatch(fetchBankInfo());
    await choose('KUDA', '0123456789');
    await press('Add Bank Account');
    await goBack();
    await press('Leave');
    await open('BANK_INFORMATION');
    expect(field('Account Number')).toBeDisabled();
    const saved = () =>
      sent()
        .filter(([call]) => call === save)
        .map(([, account]) => (account as typeof kuda).account_number);
    expect(saved()).toEqual(['0123456789']);
    first.give({ bank: kuda });
    await wait(100);
    await choose('KUDA', '0123456780');
    await press('Add Bank Account');
    older.give({ account: kuda });
    await wait();
    expect([saved(), store.getState().settings.bank.account_number]).toEqual([['0123456789', '0123456780'], '0123456780']);
  });

  test('is found after a lost answer, and one that was entered elsewhere is not replaced by the former one', async () => {
    await start({ [check]: heldBy('ADA OBI'), [save]: noConnection, 'GET settings/bank': inTurn({ account: null }, { account: null }, { account: kuda }) });
    await choose('KUDA', '0123456789');
    await press('Add Bank Account');
    expect(screen.getByText('Account Added')).toBeTruthy();
    await press('Okay');

    const newer = { ...kuda, account_number: '0123456780' };
    const answer = later();
    dispatch(setAccountInfo(verified));
    backEnd({ 'GET settings/bank': answer });
    await open('BANK_INFORMATION');
    expect(textIn('Account Number')).toBe('0123456789');
    answer.give({ account: newer });
    await wait();
    expect(textIn('Account Number')).toBe('0123456780');
    await press('Add Bank Account');
    expect([stack(), sent().filter(([call]) => call === save).length]).toEqual([['HOME_TAB'], 1]);
  });

  test('gives way to another one that is entered after a lost answer, also if nobody knows whether it was saved', async () => {
    const other = { ...kuda, account_number: '0123456780' };
    await start({ [check]: heldBy('ADA OBI'), [save]: inTurn(noConnection, { bank: other }), 'GET settings/bank': inTurn({ account: null }, noConnection) });
    await choose('KUDA', kuda.account_number);
    await press('Add Bank Account');
    expect(screen.queryByText('Account Added')).toBeNull();
    await type('Account Number', other.account_number);
    await press('Add Bank Account');
    expect(sent().at(-1)).toEqual([save, expect.objectContaining({ account_number: other.account_number })]);
    expect([screen.getByText('Account Added'), store.getState().settings.bank]).toEqual([expect.anything(), expect.objectContaining(other)]);
  });

  test('never takes the name of another number: only the last one asked for counts', async () => {
    const [first, second] = [later(), later()];
    await start({ [check]: inTurn(first, second) });
    await choose('KUDA', '0123456789');
    await type('Account Number', '0123456780');
    first.give(heldBy('MUSA BELLO'));
    await wait();
    expect([screen.queryByText('MUSA BELLO'), isOff().disabled]).toEqual([null, true]);
    second.give(heldBy('ADA OBI'));
    await wait();
    expect([screen.getByText('ADA OBI') !== null, isOff().disabled]).toEqual([true, false]);
    await press('Select Bank');
    await press('JAIZ');
    expect([screen.queryByText('ADA OBI'), textIn('Account Number')]).toEqual([null, '']);
  });

  test.each<[string, unknown, string]>([
    ['unknown to the bank', status(422, { message: 'No such account' }), 'No such account'],
    ['that it gives no name for', { data: {} }, 'An error occured while verifying your account, please try again.'],
    ['that can’t be asked for', noConnection, 'An error occured while verifying your account, please try again.'],
  ])('a number %s can’t be saved', async (_, answer, message) => {
    await start({ [check]: answer });
    await choose('KUDA', '0123456789');
    expect([screen.getByText(message) !== null, isOff().disabled, sent().length]).toEqual([true, true, 1]);
    await type('Account Number', '012345678');
    expect([screen.queryByText(message), sent().length]).toEqual([null, 1]);
  });

  test.each([
    ['complete', kuda],
    // It could not be loaded at the start.
    ['not known yet', {}],
  ])('that is %s can only be changed by a verified owner, who comes back to the form', async (_, known) => {
    dispatch(setBankInfo(known));
    await start({ 'GET settings/bank': { account: kuda } });
    expect(screen.queryByText('Upgrade to tier 2')).toBeNull();
    await press('Add Bank Account');
    expect([where(), said(), sent(), store.getState().global.redirectKycTo]).toEqual([['KYC_PROMPT'], ['You Need to do KYC First'], [], 'BANK_INFORMATION']);
  });

  test('stays as it is typed when another one is stored meanwhile', async () => {
    await start({ [check]: heldBy('ADA OBI') });
    await choose('JAIZ', '0123456789');
    dispatch(setBankInfo({ ...kuda, account_name: 'MUSA', account_number: '9999999999' }));
    await wait();
    expect([chosenIn('Select Bank'), textIn('Account Number'), screen.getByText('ADA OBI') !== null]).toEqual(['JAIZ', '0123456789', true]);
  });

  test('leads on to the payment methods on the way to the launch', async () => {
    await start({ [check]: heldBy('ADA'), [save]: { bank: kuda } }, { onboarding_completion_task: true });
    await choose('KUDA', '0123456789');
    await press('Add Bank Account');
    expect([where(), stack()]).toEqual([
      ['ENABLE_PAYMENT_METHOD', { onboarding_completion_task: true }],
      ['HOME_TAB', 'ENABLE_PAYMENT_METHOD'],
    ]);
  });

  test('can’t be changed without the list of banks', async () => {
    await start({ 'GET banks': status(500) });
    await wait(1000);
    expect([stack(), asked()]).toEqual([['HOME_TAB'], ['banks', 'settings/bank', 'banks']]);
    expect(said()).toEqual(['An error occurred while fetching your bank info. Please try again']);
  });

  test('is shown with what keeps the money from it, and the last known word stays', async () => {
    dispatch(setBankInfo(kuda), setAccountInfo(verified));
    backEnd({ 'GET settings/bank-account/match-kyc': inTurn({ message: 'Held by Musa' }, noConnection, { data: { match_status: 1 } }), 'GET banks': banks });
    await open('BANK_INFORMATION_SUMARRY');
    expect(screen.getByText('0123456789')).toBeTruthy();
    await press(/^Update your bank details/);
    expect(where()).toEqual(['BANK_INFORMATION']);
    await goBack();
    expect(screen.getByText('Held by Musa')).toBeTruthy();
    await press(/^Update your bank details/);
    await goBack();
    const shown = () => ['Verify your account', 'Update your bank details', 'Upgrade to tier 2'].map((text) => screen.queryByText(text) !== null);
    expect(shown()).toEqual([false, false, true]);
    dispatch(setAccountInfo(ada));
    expect(shown()).toEqual([true, false, false]);
    await press('Verify My Account');
    expect(where()).toEqual(['KYC_PROMPT']);
  });

  test('in another name leads back to the form that is open already', async () => {
    await start();
    await open('BANK_ACCOUNT_ATTENTION', { message: { odd: true } });
    await press('Update Bank Details');
    expect(stack()).toEqual(['HOME_TAB', 'BANK_INFORMATION']);
  });
});

test.each(['BANK_INFORMATION_SUMARRY', 'WHAT_IS_ZAVLO_TERMINAL'] as const)(
  '%s takes no verified owner for another while the account is loading',
  async (route) => {
    const answer = later();
    backEnd({ 'GET settings/profile': answer, 'GET settings/bank-account/match-kyc': {} });
    dispatch(setAccountInfo({}));
    await open(route);
    const controls = () => screen.queryAllByRole('button', { name: /Account$|^Continue$/ }).length;
    expect(controls()).toBe(0);
    answer.give(verified);
    await wait();
    expect([controls(), screen.queryByText('Verify My Account')]).toEqual([1, null]);
  },
);
