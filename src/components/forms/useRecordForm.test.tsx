import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useQuery } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { object, string } from 'yup';
import { AroundNavigator } from '@/components/around.fixture';
import { navigationRef, openRoute } from '@/navigation/core/navigate';
import { alerts, banners } from '@/services/feedback';
import { queryCache } from '@/services/queryCache';
import { afterDoublePress, later, settled } from '@/state/backEnd.fixture';
import { FormInput } from './FormInput';
import { FormScreen } from './FormScreen';
import { useRecordForm, type RecordFormOptions } from './useRecordForm';

interface Tax { title: string; rate: string }
type Options = Partial<RecordFormOptions<Tax, Tax, unknown>>;

const Stack = createNativeStackNavigator();
const schema = object({ title: string().required('Please enter a title') });
const vat: Tax = { title: 'VAT', rate: '7.5' };
const refusal = (errors: object) => ({ status: 422, data: { errors }, headers: new Headers() });

const current = () => navigationRef.getCurrentRoute()?.name;
const said = () => [...alerts.items().map(({ title }) => title), ...banners.items().map(({ message, description }) => `${message}: ${description}`)];
const wait = () => act(settled);
const textIn = (label: string) => (screen.getByLabelText(label).props as { value: string }).value;
const type = (label: string, text: string) => { fireEvent.changeText(screen.getByLabelText(label), text); return wait(); };
async function save(place = 0) {
  await act(afterDoublePress);
  fireEvent.press(screen.getAllByRole('button', { name: 'Save' })[place]!);
  await wait();
}

/** Opens the form of a tax; gives what changes the record under it. */
async function open(options: Options) {
  function TaxForm() {
    const record = useQuery({ queryKey: ['tax'], queryFn: () => vat, initialData: vat, staleTime: Infinity }).data;
    const form = useRecordForm<Tax, Tax>({ record, valuesOf: (tax) => ({ ...vat, ...tax }), schema, send: async () => ({}), failed: 'The tax could not be saved', ...options });
    return (
      <FormScreen title="Edit Tax" form={form}>
        <FormInput name="title" label="Title" />
        <FormInput name="rate" label="Rate" />
      </FormScreen>
    );
  }
  render(
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="TAX_TYPES" component={Blank} />
      <Stack.Screen name="TAX_TYPE" component={TaxForm} />
    </Stack.Navigator>,
    { wrapper: AroundNavigator },
  );
  act(() => openRoute('TAX_TYPE'));
  await wait();
  return (record: Tax) => act(async () => { queryCache.setQueryData(['tax'], record); await settled(); });
}
const Blank = () => null;

beforeEach(() => {
  queryCache.clear();
  for (const queue of [alerts, banners]) for (const item of queue.items()) queue.remove(item as never);
});

test('what the back end refused stays marked until it is changed, and is judged anew at the next try', async () => {
  const send = jest.fn().mockRejectedValue(refusal({ title: 'Taken', rate: 'Too high', region: 'Unknown' }));
  await open({ send });
  await type('Title', 'Sales');
  await save();
  expect(said()).toEqual(['The tax could not be saved: Region: Unknown']);
  await type('Rate', '5');
  expect([screen.queryByText('Taken'), screen.queryByText('Too high')]).toEqual([expect.anything(), null]);
  send.mockResolvedValue({});
  await save(1);
  expect([send.mock.calls.length, current()]).toEqual([2, 'TAX_TYPES']);
});

test('a payment whose answer was lost loads again, says that it may be there, and waits for that with its button', async () => {
  const load = later<void>();
  const send = jest.fn().mockRejectedValue(undefined);
  const change = await open({ send, isOnce: true, reload: () => load.answer });
  await type('Title', 'Sales');
  await save();
  await save(1);
  expect([send.mock.calls.length, said()]).toEqual([1, []]);
  await change({ title: 'VAT', rate: '8' });
  await act(async () => { load.give(); await settled(); });
  expect(said()).toEqual(['Please check first']);
  act(() => alerts.remove(alerts.items()[0]!));
  expect([textIn('Title'), textIn('Rate')]).toEqual(['Sales', '8']);
  await save();
  expect(send).toHaveBeenCalledTimes(2);
});

test('a save of two requests, of which the second failed, goes on with the second', async () => {
  const [saveTitle, saveRate] = [jest.fn().mockResolvedValue({}), jest.fn().mockRejectedValueOnce(refusal({ rate: 'Too high' })).mockResolvedValue({})];
  await open({
    send: async ({ title, rate }, { stored, markStored }) => {
      if (title !== stored.title) await saveTitle(title);
      markStored({ title });
      return saveRate(rate) as Promise<unknown>;
    },
  });
  await type('Title', 'Sales');
  await type('Rate', '90');
  await save();
  await type('Rate', '9');
  await save();
  expect([saveTitle.mock.calls, saveRate.mock.calls, current()]).toEqual([[['Sales']], [['90'], ['9']], 'TAX_TYPES']);
});

test('a field that gets its missing value from the record loses its message', async () => {
  const change = await open({});
  await change({ title: '', rate: '' });
  await save();
  expect(screen.getByText('Please enter a title')).toBeTruthy();
  await change(vat);
  expect([textIn('Title'), screen.queryByText('Please enter a title')]).toEqual(['VAT', null]);
});

test('a form that stays open goes on from what it saved', async () => {
  const send = jest.fn().mockResolvedValue({});
  await open({ send, staysOpen: true });
  await type('Title', 'Sales');
  await save();
  await save();
  expect(send).toHaveBeenCalledTimes(1);
  await type('Title', 'VAT');
  await save();
  expect(send.mock.calls).toMatchObject([[{ ...vat, title: 'Sales' }, { stored: vat }], [vat, { stored: { ...vat, title: 'Sales' } }]]);
  act(() => navigationRef.goBack());
  expect([current(), said()]).toEqual(['TAX_TYPES', []]);
});

test.each([[false, 'TAX_TYPE', ['Discard Changes']], [true, 'TAX_TYPES', []]])('left with changes that may go: %s', async (losesChanges, route, asked) => {
  await open({ losesChanges });
  await type('Title', '');
  act(() => navigationRef.goBack());
  expect([current(), said()]).toEqual([route, asked]);
});
