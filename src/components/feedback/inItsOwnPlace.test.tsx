/*
 * Opens a tab whose code fails to load or breaks, and checks that the failure fills that tab alone
 * while its neighbour stays mounted, and that a retry brings the screen.
 */
import { useState } from 'react';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { lazy } from '@/navigation/core/lazy';
import { navigateToRoute } from '@/navigation/core/navigate';
import { CodeMissing } from '@/platform/CodeMissing';
import { outside, press, run, screen, showNavigator } from '@/testing';
import { Text } from '../text/Text';
import { inItsOwnPlace } from './inItsOwnPlace';

const Tabs = createBottomTabNavigator();
const Typed = () => <Text>{useState('Typed text')[0]}</Text>;

// The last column counts the reports to `captureException`: code that did not come is not
// reported, any other error is, once.
test.each<[string, Error, string, number]>([
  ['whose code did not come', new CodeMissing(), 'This page could not be loaded', 0],
  ['that cannot be drawn', new Error('broken'), 'Something went wrong', 1],
])('a screen %s says so alone, and may try again', async (_, failure, title, reports) => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  // Fails once and then succeeds, so "Try again" can only work if `lazy` fetches anew.
  const fetch = jest
    .fn()
    .mockRejectedValueOnce(failure)
    .mockResolvedValue({ default: () => <Text>Orders of today</Text> });
  const Orders = lazy(fetch);
  await showNavigator(
    <Tabs.Navigator screenLayout={inItsOwnPlace}>
      <Tabs.Screen name="HOME_TAB" component={Typed} />
      <Tabs.Screen name="HOME" component={Orders} />
    </Tabs.Navigator>,
  );
  await run(() => navigateToRoute('HOME'));
  expect(screen.getByText(title)).toBeTruthy();
  // The first tab is out of sight by now, so the query has to include hidden elements.
  expect(screen.getByText('Typed text', { includeHiddenElements: true })).toBeTruthy();
  expect(outside.calls.filter(({ call }) => call === 'captureException')).toHaveLength(reports);
  await press('Try again');
  expect(screen.getByText('Orders of today')).toBeTruthy();
});
