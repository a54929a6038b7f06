/*
 * Shows result and status components in states ranging from no props at all to long texts with
 * several buttons. Most are returned as they are, while ActivityStatusScreen and HostedPaymentPage
 * go through onScreen, which puts them into a navigator with a single screen. Handlers come from
 * calling log with the prop's name, so a press is reported instead of carried out. The two
 * HostedPaymentPage examples work as a pair: the first is given the address of the second, which
 * answers with messages to its parent window.
 */
import type { ReactElement } from 'react';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { View } from 'react-native';
import { ChooseLocation } from '@/assets/pictures/ChooseLocation';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { ActivityStatus } from '@/components/results/ActivityStatus';
import ActivityStatusScreen from '@/components/results/ActivityStatusScreen';
import { HostedPaymentPage } from '@/components/results/HostedPaymentPage';
import { ResultPage } from '@/components/results/ResultPage';
import { StatusOverlay } from '@/components/results/StatusOverlay';
import { Text } from '@/components/text/Text';
import { Typography } from '@/theme';
import type { Examples } from './examples';

/**
 * Made once for the module. Created inside onScreen, it would be a new component type at each
 * call, and React would throw away the mounted screen and its state instead of updating it.
 */
const Stack = createNativeStackNavigator();
/**
 * Encoding turns `results/HostedPaymentPage` into `results%2FHostedPaymentPage`, so the slashes
 * stay part of one value in the hash. The query makes this address differ from the gallery's own
 * by more than its hash; browsers refuse to load a frame whose address equals that of a page
 * around it apart from the hash. It reads window, so it works only in a browser.
 */
const addressOf = (example: string) => `${window.location.origin}/?checkout#${encodeURIComponent(example)}`;
/** For what asks whether its screen is shown. */
const onScreen = (shown: ReactElement) => (
  <NavigationContainer>
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="EXAMPLE">{() => shown}</Stack.Screen>
    </Stack.Navigator>
  </NavigationContainer>
);

/**
 * The label `the gateway’s side` is also written in the url of the example before it, and the two
 * must match to the letter, curved apostrophe included. Its buttons post 'success' or 'failed' to
 * window.parent; opened by itself, that is its own window, so nobody else hears them. Note that
 * ActivityStatus takes its customIcon as a component, whereas ResultPage takes its picture as a
 * finished element.
 */
export const examples: Examples = {
  ActivityStatus: {
    'by itself': () => <ActivityStatus />,
    // log is called while drawing and returns the handler, so it needs the name at once and
    // reports only on a press. hasSecondaryCTA stands without a value, which passes true.
    error: (log) => (
      <ActivityStatus
        type="error"
        activityTitle="Purchase Unsuccessful!"
        activityInformation="We weren’t able to process your payment. Please try again"
        primaryButtonTitle="Try Again"
        handlePrimaryButtonPress={log('handlePrimaryButtonPress')}
        hasSecondaryCTA
        secondaryCTATitle="Contact Support"
        handleSecondaryCTAPress={log('handleSecondaryCTAPress')}
      />
    ),
    'warning with everything': (log) => (
      <ActivityStatus
        type="warn"
        activityTitle="We could not match your documents"
        renderInfo={() => <Text style={[Typography.bodySmall, { textAlign: 'center' }]}>Reference 8841-20</Text>}
        activityInformation="The name on your certificate differs from the name of your store. Check both and send them again, or go on with the lower limit."
        primaryLoading
        hasSecondaryButton
        secondaryButtonTitle="I’ll Do This Later"
        handleSecondaryButtonPress={log('handleSecondaryButtonPress')}
        hasSecondaryCTA
        makeCTAButton
        handleSecondaryCTAPress={log('handleSecondaryCTAPress')}
      />
    ),
    'own picture': () => <ActivityStatus type="location" customIcon={ChooseLocation} activityTitle="Store moved" />,
  },
  ResultPage: {
    'with everything': (log) => (
      <ResultPage
        picture={<ChooseLocation />}
        title="Your first coupon is ready"
        details={<Text style={Typography.header1}>WELCOME10</Text>}
        body="Share it with your customers: they type it in when they order on your website"
      >
        <PrimaryButton title="Share" handlePress={log('share')} />
        <PrimaryButton title="View Coupon" mode="outlined" handlePress={log('view')} />
      </ResultPage>
    ),
    'nothing to celebrate': (log) => (
      <ResultPage picture={<ChooseLocation />} title="Ooops!" body="Couldn’t connect to Meta." hasConfetti={false}>
        <PrimaryButton title="Try Again" handlePress={log('handlePress')} />
      </ResultPage>
    ),
  },
  StatusOverlay: {
    'a step that failed': (log) => (
      <StatusOverlay
        isVisible
        type="error"
        activityTitle="Verification Failed"
        activityInformation="We couldn’t verify your NIN"
        primaryButtonTitle="Try again"
        handlePrimaryButtonPress={log('handlePrimaryButtonPress')}
        hasSecondaryButton
        secondaryButtonTitle="Need Help? Contact Support"
        handleSecondaryButtonPress={log('handleSecondaryButtonPress')}
        cancel={{ title: 'Cancel verification?', text: 'Don’t worry, you will continue your verification from where you stopped.', retry: log('retry') }}
      />
    ),
  },
  ActivityStatusScreen: {
    'domain bought': (log) =>
      onScreen(
        <ActivityStatusScreen
          route={{
            params: {
              activityTitle: 'Woohooo!',
              activityInformation: 'You’ve successfully renew your domain',
              hasPrimaryButton: true,
              primaryButtonTitle: 'Continue',
              handlePrimaryButtonPress: log('handlePrimaryButtonPress'),
              hasSecondaryCTA: true,
              secondaryCTATitle: 'Not now',
              handleSecondaryCTAPress: log('handleSecondaryCTAPress'),
            },
          }}
        />,
      ),
    'without parameters': () => onScreen(<ActivityStatusScreen route={{}} />),
  },
  HostedPaymentPage: {
    'checkout page': (log) =>
      onScreen(
        <HostedPaymentPage
          url={addressOf('results/HostedPaymentPage/the gateway’s side')}
          handleSuccess={log('handleSuccess')}
          handleFailure={log('handleFailure')}
        />,
      ),
    'the gateway’s side': () => (
      <View style={{ padding: 24, gap: 16 }}>
        <Text style={Typography.header1}>Checkout</Text>
        <PrimaryButton title="Pay NGN 25,000" handlePress={() => window.parent.postMessage('success', '*')} />
        <PrimaryButton title="Fail" mode="outlined" handlePress={() => window.parent.postMessage('failed', '*')} />
      </View>
    ),
  },
};
