/*
 * Steps a fake clock past a picture that is rendered, replaced and replaced again, and reads from
 * the mounted images which addresses were asked for.
 */
import { Image } from 'expo-image';
import { act, render, screen } from '@testing-library/react-native';
import { CustomerPicture } from './CustomerPicture';

test('only a row that stands for a moment asks for its picture, also when it takes the place of another', () => {
  jest.useFakeTimers();
  const pictureOf = (id: number) => <CustomerPicture customer={{ id, avatar: `https://pictures.example/${id}.png` }} />;
  const asked = () => screen.UNSAFE_queryAllByType(Image).map(({ props }) => (props as { source: unknown }).source);
  const wait = (time: number) => act(() => jest.advanceTimersByTime(time));
  render(pictureOf(1));
  wait(200);
  // The wait starts over with the new customer: 400 ms have passed in all at the next check, yet
  // customer 2 has stood for just 200 of them.
  screen.rerender(pictureOf(2));
  wait(200);
  expect(asked()).toEqual([]);
  wait(200);
  expect(asked()).toEqual([{ uri: 'https://pictures.example/2.png' }]);
  screen.rerender(pictureOf(3));
  expect(asked()).toEqual([]);
  jest.useRealTimers();
});
