import { render, screen } from '@testing-library/react-native';
import { Text as NativeText } from 'react-native';
import { App } from './App';

test('the app opens with its first page, in texts that keep the theme’s sizes', async () => {
  render(<App />);
  expect(await screen.findByText('Create Your Business Website')).toBeTruthy();
  const texts = screen.UNSAFE_getAllByType(NativeText);
  expect(texts.filter(({ props }) => (props as { allowFontScaling?: boolean }).allowFontScaling !== false)).toEqual([]);
});
