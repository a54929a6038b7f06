import { render, screen } from '@testing-library/react-native';
import App from './App';

test('the app opens with its first page', async () => {
  render(<App />);
  expect(await screen.findByText('This page is still being built.')).toBeTruthy();
});
