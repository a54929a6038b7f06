import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useQuery } from '@tanstack/react-query';
import { act } from '@testing-library/react-native';
import { object, string } from 'yup';
import { openRoute } from '@/navigation/core/navigate';
import { queryCache } from '@/services/queryCache';
import { field, goBack, later, press, said, screen, show, type, wait, where } from '@/testing';
import { FormInput } from './FormInput';
import { FormScreen } from './FormScreen';
import { useRecordForm, type RecordFormOptions } from './useRecordForm';

interface Tax {
  title: string;
  rate: string;
}
type Options = Partial<RecordFormOptions<Tax, Tax, unknown>>;

const Stack = createNativeStackNavigator();
const schema = object({ title: string().required('Please enter a title') });
const vat: Tax = { title: 'VAT', rate: '7.5' };
const refusal = (errors: object) => ({ status: 422, data: { errors }, headers: {} });
const textIn = (label: string) => (field(label).props as { value: string }).value;
const place = () => where()[0];

/** Opens the form of a tax above the list of taxes. */
async function open(options: Options) {
  function TaxForm() {
    const record = useQuery({ queryKey: ['tax'], queryFn: () => vat, initialData: vat, staleTime: Infinity }).data;
    const form = useRecordForm<Tax, Tax>({
      record,
      valuesOf: (tax) => ({ ...vat, ...tax }),
      schema,
      send: async () => ({}),
      failed: 'The tax could not be saved',
      ...options,
    });
    return (
      <FormScreen title="Edit Tax" form={form}>
        <FormInput name="title" label="Title" />
        <FormInput name="rate" label="Rate" />
      </FormScreen>
    );
  }
  await show(
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="TAX_TYPES">{() => null}</Stack.Screen>
      <Stack.Screen name="TAX_TYPE" component={TaxForm} />
    </Stack.Navigator>,
  );
  act(() => openRoute('TAX_TYPE'));
  await wait();
}
async function change(record: Tax) {
  act(() => {
    queryCache.setQueryData(['tax'], record);
  });
  await wait();
}

test('what the back end refused stays marked until it is changed, and is judged again at the next try', async () => {
  const send = jest.fn().mockRejectedValue(refusal({ title: 'Taken', rate: 'Too high', region: 'Unknown' }));
  await open({ send });
  await type('Title', 'Sales');
  await press('Save');
  expect(said()).toEqual(['The tax could not be saved / Region: Unknown']);
  await type('Rate', '5');
  expect([screen.queryByText('Taken'), screen.queryByText('Too high')]).toEqual([expect.anything(), null]);
  send.mockResolvedValue({});
  await press('Save', { at: 1 });
  expect([send.mock.calls.length, place()]).toEqual([2, 'TAX_TYPES']);
});

test('a payment whose answer was lost loads again, says that it may be there, and waits for that with its button', async () => {
  const load = later<void>();
  const send = jest.fn().mockRejectedValue(undefined);
  await open({ send, isOnce: true, reload: () => load });
  await type('Title', 'Sales');
  await press('Save');
  await press('Save', { at: 1 });
  expect([send.mock.calls.length, said()]).toEqual([1, []]);
  await change({ title: 'VAT', rate: '8' });
  load.give();
  await wait();
  expect(said()).toEqual([expect.stringContaining('this may have been done already')]);
  await press('OK');
  expect([textIn('Title'), textIn('Rate')]).toEqual(['Sales', '8']);
  await press('Save');
  expect(send).toHaveBeenCalledTimes(2);
});

test('a save of two requests, of which the second failed, goes on with the second', async () => {
  const [saveTitle, saveRate] = [
    jest.fn().mockResolvedValue({}),
    jest
      .fn()
      .mockRejectedValueOnce(refusal({ rate: 'Too high' }))
      .mockResolvedValue({}),
  ];
  await open({
    send: async ({ title, rate }, { stored, markStored }) => {
      if (title !== stored.title) await saveTitle(title);
      markStored({ title });
      return saveRate(rate) as Promise<unknown>;
    },
  });
  await type('Title', 'Sales');
  await type('Rate', '90');
  await press('Save');
  await type('Rate', '9');
  await press('Save');
  expect([saveTitle.mock.calls, saveRate.mock.calls, place()]).toEqual([[['Sales']], [['90'], ['9']], 'TAX_TYPES']);
});

test('a field that gets its missing value from the record loses its message', async () => {
  await open({});
  await change({ title: '', rate: '' });
  await press('Save');
  expect(screen.getByText('Please enter a title')).toBeTruthy();
  await change(vat);
  expect([textIn('Title'), screen.queryByText('Please enter a title')]).toEqual(['VAT', null]);
});

test('a form that lacks something beside its fields sends nothing yet', async () => {
  const [send, isReady] = [jest.fn().mockResolvedValue({}), jest.fn().mockReturnValueOnce(false).mockReturnValue(true)];
  await open({ send, isReady });
  await type('Title', 'Sales');
  await press('Save');
  expect([send.mock.calls.length, place(), textIn('Title')]).toEqual([0, 'TAX_TYPE', 'Sales']);
  await press('Save');
  expect([send.mock.calls.length, place()]).toEqual([1, 'TAX_TYPES']);
});

test('a form that stays open goes on from what it saved', async () => {
  const send = jest.fn().mockResolvedValue({});
  await open({ send, staysOpen: true });
  await type('Title', 'Sales');
  await press('Save');
  await press('Save');
  expect(send).toHaveBeenCalledTimes(1);
  await type('Title', 'VAT');
  await press('Save');
  expect(send.mock.calls).toMatchObject([
    [{ ...vat, title: 'Sales' }, { stored: vat }],
    [vat, { stored: { ...vat, title: 'Sales' } }],
  ]);
  await goBack();
  expect([place(), said()]).toEqual(['TAX_TYPES', []]);
});

const openList = async () => {
  act(() => openRoute('TAX_TYPES'));
  await wait();
};
test.each([
  [false, goBack, 'TAX_TYPE', 1],
  [true, goBack, 'TAX_TYPES', 0],
  ['back', goBack, 'TAX_TYPES', 0],
  [true, openList, 'TAX_TYPES', 0],
  ['back', openList, 'TAX_TYPE', 1],
] as const)('left with changes that may go: %s, by %p', async (losesChanges, leave, route, questions) => {
  await open({ losesChanges });
  await type('Title', '');
  await leave();
  expect([place(), said().length]).toEqual([route, questions]);
});

test('a save of the whole record takes what others have changed since the form was opened, in its turn', async () => {
  const [send, handleDone, newest] = [jest.fn().mockResolvedValue({}), jest.fn(), later<Tax>()];
  await open({ send, handleDone, loadNewest: () => newest });
  await type('Title', 'Sales');
  await press('Save');
  newest.give({ title: 'VAT', rate: '8' });
  await wait();
  expect([send.mock.calls, place()]).toMatchObject([[[{ title: 'Sales', rate: '8' }, { stored: { rate: '8' } }]], 'TAX_TYPES']);
  expect(handleDone).toHaveBeenCalledWith({}, { title: 'Sales', rate: '8' });
});

test('when the newest record can’t be read nothing is sent, and the form keeps what was typed', async () => {
  const send = jest.fn();
  await open({ send, isOnce: true, loadNewest: () => Promise.reject(undefined) });
  await type('Title', 'Sales');
  await press('Save');
  expect([send.mock.calls.length, textIn('Title'), said()]).toEqual([0, 'Sales', [expect.stringContaining('nothing was changed')]]);
});

test.each([
  ['done', {}, 'VAT / Saved'],
  ['refused', refusal({ title: 'Taken' }), 'The tax could not be saved / VAT\nTitle: Taken'],
])('who leaves a form while it is saved reads the truth, and later that it was %s', async (_, end, text) => {
  const answer = later<object>();
  await open({ send: async () => ('status' in (await answer) ? Promise.reject(end) : end), subject: { key: 'tax 1', name: 'VAT' } });
  await type('Title', 'Sales');
  await press('Save');
  await goBack();
  expect(said()).toEqual([expect.stringContaining('on their way')]);
  await press('Leave');
  expect(place()).toBe('TAX_TYPES');
  answer.give(end);
  await wait();
  expect(said().slice(1)).toEqual([text]);
});

test.each([true, false])('the question about a save, with changes: %s, goes by itself when the save has ended', async (isChanged) => {
  const answer = later<object>();
  await open({ send: () => answer, savesUnchanged: true });
  if (isChanged) await type('Title', 'Sales');
  await press('Save');
  await goBack();
  expect(screen.getByText('Leave')).toBeTruthy();
  answer.give({});
  await wait();
  expect([place(), screen.queryByText('Leave')]).toEqual(['TAX_TYPES', null]);
});
