import { fireEvent, render, screen } from '@testing-library/react-native';
import { OptionList } from './OptionList';
import { OverlayHost } from './Overlay';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('marks the chosen option by its exact value, gives the pressed one and leaves closing to its owner', () => {
  const handleSelect = jest.fn();
  const options = [
    { label: 'None', value: 0 },
    { label: 'Text zero', value: '0' },
    { label: 'One', value: 1 },
  ];
  const draw = (isVisible: boolean) => (
    <OverlayHost>
      <OptionList<string | number> isVisible={isVisible} options={options} value={0} handleSelect={handleSelect} handleDismiss={() => {}} />
    </OverlayHost>
  );
  render(draw(true));
  expect(screen.getAllByRole('radio', { checked: true })).toHaveLength(1);
  expect(screen.getByRole('radio', { name: 'None' })).toBeChecked();
  fireEvent.press(screen.getByRole('radio', { name: 'One' }));
  expect(handleSelect.mock.calls).toEqual([[1]]);
  expect(screen.getByText('One')).toBeTruthy();
  screen.rerender(draw(false));
  expect(screen.queryByText('One')).toBeNull();
});
