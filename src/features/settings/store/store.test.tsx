/*
 * Drives the store information screen against a scripted back end and checks what is sent, what
 * the merchant is told and which screens are left. The same shop is put into the state before each
 * test. `start` then sets the answers and opens the screen, so anything a test dispatches
 * beforehand is what the form finds at hand. After that, a test acts through the labels on the
 * screen and compares the recorded requests, messages and events.
 */
import { setCountries } from '@/state/global/actions';
import { setAccountInfo, setStoreInfo } from '@/state/settings/actions';
import {
  asked,
  backEnd,
  choosePhotos,
  dispatch,
  events,
  field,
  fireEvent,
  inTurn,
  later,
  noConnection,
  open,
  press,
  pressTwice,
  run,
  said,
  screen,
  sent,
  stack,
  status,
  type,
  wait,
  where,
} from '@/testing';

/**
 * The phone is in its local form and the sector lies inside `meta`. The saves below expect them as
 * +2348031234567 and as `business_category`, so the conversion is tested along with the rest.
 */
const shop = {
  id: 7,
  name: 'Ada Fabrics',
  phone: '08031234567',
  currency: 'NGN',
  online: 1,
  address: { country: 'Nigeria', state: 'Lagos' },
  meta: { business_sector: 'fashion', has_customized: true, onBoard: { completed: true } },
};
/**
 * Sorted, so that a test does not depend on which analytics service is told first.
 */
const names = () =>
  events()
    .map(([service, event]) => `${service as string} ${event as string}`)
    .sort();
const textIn = (label: string) => field(label).props.value as string;
/**
 * Undefined while nothing is chosen, which is how a test sees that a state was dropped.
 */
const chosenIn = (label: string) => field(label).props['aria-valuetext'] as string | undefined;
// Some tests replace the shop, one even with an empty record, so it is put back before each.
beforeEach(() => dispatch(setStoreInfo(shop), setCountries([])));

describe('the store information', () => {
  const save = 'POST settings/store';
  const upload = 'POST settings/store/upload-logo';
  const lists = {
    'GET country/all': [{ name: 'Nigeria' }, { name: 'Ghana' }],
    'GET country/states/Nigeria': ['Lagos', 'Ogun'],
    'GET country/states/Ghana': ['Accra'],
  };
  // `answers` is spread last, so an answer for the same call replaces the usual one and a test
  // names only what differs.
  const start = async (answers: object = {}, params?: object) => {
    backEnd({ ...lists, 'GET settings/store': { store: shop }, ...answers });
    await open('STORE_INFORMATION', params);
  };

  test('is saved whole, with the new logo first; the next form starts from it though the record can’t be loaded', async () => {
    // The first load of the record succeeds and the next one finds no connection. The reopened
    // form can therefore show the new name only if the save itself kept it.
    await start({ [save]: { success: true }, [upload]: { success: true }, 'GET settings/store': inTurn({ store: shop }, noConnection) });
    choosePhotos('file:///logo.png');
    await press('Add logo');
    await type('Company Name', 'Ada & Sons');
    // The second press must not save again: the list below has to match in length, one upload and
    // one save.
    await pressTwice('Save');
    expect(sent()).toMatchObject([
      [upload, { type: 'create' }],
      [save, { name: 'Ada & Sons', phone: '+2348031234567', state: 'Lagos', business_category: 'fashion' }],
    ]);
    expect([stack(), said(), asked().at(-1)]).toEqual([['HOME_TAB'], ['Store information updated successfully'], 'settings/store']);
    await open('STORE_INFORMATION');
    expect(textIn('Company Name')).toBe('Ada & Sons');
  });

  // Each row holds the rest of the title, the answers, the last request expected and the words
  // shown. An answer of `{}` has no `success` and so counts as refused. Where the upload fails, it
  // is also the last request, because the information is not sent after it.
  test.each<[string, object, string, string[]]>([
    ['whose logo is refused', { [upload]: {} }, upload, ['Updating store information failed. Please try again']],
    ['that is refused without a word', { [upload]: { success: true }, [save]: {} }, save, ['Updating store information failed. Please try again']],
    ['that is refused with a reason', { [upload]: { success: true }, [save]: status(422, { message: 'The name is taken' }) }, save, ['The name is taken']],
    ['that fails at the server', { [upload]: { success: true }, [save]: status(500) }, save, ['Oops... / An unexpected error occured. We are resolving it.']],
    ['that is lost', { [upload]: noConnection }, upload, ["You don't seem"]],
  ])('a save %s stays on the screen', async (_, answers, last, words) => {
    await start(answers);
    choosePhotos('file:///logo.png');
    await press('Add logo');
    await press('Save');
    expect([sent().at(-1)![0], where()]).toEqual([last, ['STORE_INFORMATION']]);
    expect(said()).toHaveLength(1);
    // Loaded before each save. Only a refusal leaves no doubt about what is stored.
    expect(asked().filter((path) => path === 'settings/store')).toHaveLength(words[0] === 'The name is taken' ? 1 : 2);
    // For a lost connection the wording is not compared, only that there was exactly one message.
    if (words[0] !== "You don't seem") expect(said()).toEqual(words);
  });

  test('takes nothing back that was changed elsewhere meanwhile', async () => {
    // The state still holds 08031234567 while the back end already has 08030000000. Only the name
    // is typed, so the request must carry the typed name and the newer phone.
    await start({ [save]: { success: true }, 'GET settings/store': { store: { ...shop, phone: '08030000000' } } });
    await type('Company Name', 'Ada & Sons');
    await press('Save');
    expect(sent()).toMatchObject([[save, { name: 'Ada & Sons', phone: '+2348030000000' }]]);
  });

  test('a refused field says why at its place', async () => {
    await start({ [save]: status(422, { errors: { name: ['The name is taken'] } }) });
    await type('Company Name', 'Ada & Sons');
    await press('Save');
    // The reason stands at the field, so no message may appear besides it.
    expect([screen.getByText('The name is taken') !== null, said()]).toEqual([true, []]);
  });

  test('a new country brings its own states, also when they come late', async () => {
    // Two answers under the test's control: the first request for Ghana's states is lost, the
    // second, after "Try again", arrives late.
    const [lost, late] = [later(), later()];
    await start({ 'GET country/states/Ghana': inTurn(lost, late) });
    await press('Select country');
    // Choosing the country that is already chosen must not clear its state.
    await press('Nigeria');
    expect(chosenIn('Select state')).toBe('Lagos');
    await press('Select country');
    await press('Ghana');
    // Finds the state field only while it is busy, so undefined means that the waiting is over,
    // whether the states came or not.
    const waiting = () => screen.queryByRole('combobox', { name: 'Select state', busy: true })?.props.accessibilityState as object | undefined;
    expect([chosenIn('Select state'), waiting()]).toMatchObject([undefined, { disabled: true }]);
    lost.give(noConnection);
    await wait();
    expect(waiting()).toBeUndefined();
    // Ghana has no state chosen yet, and the form can't be saved without one.
    expect(screen.getByRole('button', { name: 'Save' })).toBeDisabled();
    await press('Try again');
    expect([waiting(), screen.queryByText('Try again')]).toMatchObject([{ disabled: true }, null]);
    late.give(['Accra']);
    await wait();
    await press('Select state');
    // Ogun belongs to Nigeria, whose states were loaded first and must not be offered for Ghana.
    expect(screen.queryByText('Ogun')).toBeNull();
    await press('Accra');
    expect(chosenIn('Select state')).toBe('Accra');
  });

  test('a country that was chosen keeps its state when the record is reloaded', async () => {
    await start();
    await press('Select state');
    await press('Ogun');
    // Only the state was touched, yet the country must stay with it. Merged field by field, the
    // form would end up with Ogun in Ghana. The untouched name does follow the reloaded record.
    dispatch(setStoreInfo({ ...shop, name: 'Ada’s', address: { country: 'Ghana', state: 'Accra' } }));
    await wait();
    expect([textIn('Company Name'), chosenIn('Select country'), chosenIn('Select state')]).toEqual(['Ada’s', 'Nigeria', 'Ogun']);
  });

  test.each([
    ['0803123456', false],
    ['08031234567', true],
    ['+2348031234567', true],
    ['2348031234567', false],
    ['8031234567', true],
  ])('the phone number %s is whole: %s', async (phone, isWhole) => {
    await start({ [save]: { success: true } });
    await type('Contact Phone', phone);
    // The number is judged once the field is left, so the blur has to come before looking for the
    // message. 0803123456 is one digit short after its leading zero, while 8031234567 passes
    // without that zero.
    await run(() => fireEvent(field('Contact Phone'), 'blur'));
    expect(screen.queryByText('Please enter a valid phone number') === null).toBe(isWhole);
  });

  test('unchanged it closes without a request, and counts for the launch', async () => {
    // The parameter marks the way to the launch, which renames the button to "Complete Setup" and
    // has the step counted although nothing is saved.
    await start({}, { onboarding_completion_task: true });
    await press('Complete Setup');
    expect([stack(), sent(), names()]).toEqual([['HOME_TAB'], [], ['customerIo Store_information_added', 'mixpanel Store_information_added']]);
  });

  test('unchanged it is saved all the same where its logo has half an address', async () => {
    // `logo` holds a bare path here. Such a record is sent even without a change, where otherwise
    // the form would close without a request.
    dispatch(setStoreInfo({ ...shop, logo: '/logo.png', logo_url: 'https://shop.example/logo.png' }));
    await start({ [save]: { success: true } });
    await press('Save');
    expect([stack(), sent().map(([call]) => call)]).toEqual([['HOME_TAB'], [save]]);
  });

  test('keeps the business name that its certificate was checked for', async () => {
    // The certificate number and both verifications are set together; the business name is then
    // locked, while the company name stays open to change.
    dispatch(setStoreInfo({ ...shop, cac: 'RC1' }), setAccountInfo({ id: 1, bvn_verified_at: 'done', nin_verified_at: 'done' }));
    await start();
    expect([field('Business Name').props.editable, field('Company Name').props.editable]).toEqual([false, true]);
  });

  test.each([
    ['lost', noConnection],
    ['refused', { status: 422 }],
  ])('never opens empty, when its record is %s', async (_, answer) => {
    // With a record at hand the form could open in spite of the failed load, so the state is
    // emptied first.
    dispatch(setStoreInfo({}));
    await start({ 'GET settings/store': answer });
    expect([stack(), said()]).toEqual([['HOME_TAB'], ['An error occured while fetching your store information']]);
  });
});
