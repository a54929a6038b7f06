import { render, screen } from '@testing-library/react-native';
import App from './App';

test('the app opens with what the back end knows', async () => {
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => Response.json([{ name: 'Nigeria' }]));
  render(<App />);
  expect(await screen.findByText('Nigeria')).toBeTruthy();
});
