import { render, screen } from '@testing-library/react-native';
import { Text as NativeText } from 'react-native';
import { Overlay } from '@/components/overlays/Overlay';
import { App } from './App';

test('the app opens with its first page, in texts that keep the theme’s sizes', async () => {
  render(<App />);
  expect(await screen.findByText('Create Your Business Website')).toBeTruthy();
  const texts = screen.UNSAFE_getAllByType(NativeText);
  expect(texts.filter(({ props }) => (props as { allowFontScaling?: boolean }).allowFontScaling !== false)).toEqual([]);
});

test('a sheet that fails takes the screens along, not the whole app', async () => {
  // React and the error boundary both tell the console.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const Broken = () => {
    throw new Error('Broken');
  };
  render(
    <>
      <App />
      <Overlay>
        <Broken />
      </Overlay>
    </>,
  );
  expect(await screen.findByText('Something went wrong')).toBeTruthy();
});
