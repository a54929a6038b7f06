import { render, screen } from '@testing-library/react-native';
import { Text as NativeText } from 'react-native';
import App from './App';

test('the app opens with what the back end knows, in texts that keep the theme’s sizes', async () => {
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => Response.json([{ name: 'Nigeria' }]));
  render(<App />);
  expect(await screen.findByText('Nigeria')).toBeTruthy();
  const texts = screen.UNSAFE_getAllByType(NativeText);
  expect(texts.filter(({ props }) => (props as { allowFontScaling?: boolean }).allowFontScaling !== false)).toEqual([]);
});
