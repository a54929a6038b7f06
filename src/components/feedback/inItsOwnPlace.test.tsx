import { useState } from 'react';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { lazy } from '@/navigation/core/lazy';
import { navigateToRoute } from '@/navigation/core/navigate';
import { CodeMissing } from '@/platform/CodeMissing';
import { outside } from '@/platform/outside/standIn';
import { AroundNavigator } from '../around.fixture';
import { Text } from '../text/Text';
import { inItsOwnPlace } from './inItsOwnPlace';

const Tabs = createBottomTabNavigator();
const Typed = () => <Text>{useState('Typed text')[0]}</Text>;
const settle = () => act(async () => {});

test.each<[string, Error, string, number]>([
  ['whose code did not come', new CodeMissing(), 'This page could not be loaded', 0],
  ['that cannot be drawn', new Error('broken'), 'Something went wrong', 1],
])('a screen %s says so alone, and may try again', async (_, failure, title, reports) => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  outside.reset();
  const fetch = jest.fn().mockRejectedValueOnce(failure).mockResolvedValue({ default: () => <Text>Orders of today</Text> });
  const Orders = lazy(fetch);
  render(
    <Tabs.Navigator screenLayout={inItsOwnPlace}>
      <Tabs.Screen name="HOME_TAB" component={Typed} />
      <Tabs.Screen name="HOME" component={Orders} />
    </Tabs.Navigator>,
    { wrapper: AroundNavigator },
  );
  act(() => navigateToRoute('HOME'));
  await settle();
  expect(screen.getByText(title)).toBeTruthy();
  expect(screen.getByText('Typed text', { includeHiddenElements: true })).toBeTruthy();
  expect(outside.calls.filter(({ call }) => call === 'captureException')).toHaveLength(reports);
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  await settle();
  expect(screen.getByText('Orders of today')).toBeTruthy();
});
