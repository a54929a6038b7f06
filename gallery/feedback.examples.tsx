/*
 * Puts banners, toasts, feedback messages and alerts over a small page of orders. Four makers turn
 * plain options into an example: they build a show function once and return a render function that
 * hands it to Below. Below calls it after mounting and again when its button is pressed. The
 * returned tree holds just the page, as the message itself travels through the feedback service.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { banners, showAlert, showToast, toasts, type AlertOptions, type BannerRequest, type FeedbackViewProps } from '@/services/feedback';
import { FEEDBACK_REQUEST_TIMEOUT_BODY, FEEDBACK_REQUEST_TIMEOUT_TITLE, FEEDBACK_SESSION_EXPIRED } from '@/services/feedbackTexts';
import { NETWORK_ERROR_MESSAGE_NOT_REACHABLE } from '@/services/network';
import { Colors, Typography } from '@/theme';
import type { Examples } from './examples';

/** Long enough to be looked at. */
const duration = 3_600_000;

/** Some app below what is shown. */
function Below({ show }: { show: () => void }) {
  // Runs after the first render and again if show changes. The makers below create show outside
  // the function that renders, so its identity holds and a re-render adds no second message.
  // Created inside that function, it would be new on every render and the effect would run again.
  useEffect(show, [show]);
  return (
    <View style={{ flex: 1, padding: 16, gap: 16 }}>
      <Text style={Typography.header}>Orders</Text>
      {['Ada Obi', 'Bello Musa', 'Chika Eze', 'Dupe Ade'].map((name) => (
        <View key={name} style={{ padding: 16, borderRadius: 8, backgroundColor: Colors.greyLighter }}>
          <Text>{name}</Text>
        </View>
      ))}
      <PrimaryButton title="New order" handlePress={show} />
    </View>
  );
}

/**
 * The request is spread after duration, so a duration in it would win; the Omit keeps typed
 * callers from passing one.
 */
const banner = (request: Omit<BannerRequest, 'duration'>) => {
  const show = () => banners.add({ duration, ...request });
  return () => <Below show={show} />;
};
const toast = (content: string) => {
  const show = () => {
    showToast(content, { duration });
  };
  return () => <Below show={show} />;
};
/**
 * Calls toasts.add directly, because the content here is an object with the props under feedback
 * and not a plain string as in toast.
 */
const feedback = (props: FeedbackViewProps) => {
  const show = () => toasts.add({ content: { feedback: props }, duration });
  return () => <Below show={show} />;
};
/**
 * No duration is passed here, unlike in the other three makers.
 */
const alert = (options: AlertOptions) => {
  const show = () => showAlert(options);
  return () => <Below show={show} />;
};

/**
 * The makers run when the module loads, but nothing is shown until an example is mounted. 'no
 * text' casts an object to string to try a message that the type forbids. 'long texts' repeats a
 * sentence of 67 characters 30 times, 2,010 in all, to outgrow the screen.
 */
export const examples: Examples = {
  BannerHost: {
    success: banner({ message: 'Order details updated successfully', type: 'success', icon: 'success' }),
    'danger, long': banner({
      message: 'Validation Error',
      description: '\nThe email has already been taken.,The email must be a valid address.\nThe phone number is required.',
      type: 'danger',
      icon: 'danger',
    }),
    warning: banner({ message: 'Network error', description: 'Please check network connection', type: 'warning' }),
    default: banner({ message: 'Oops...', description: 'An unexpected error occured. We are resolving it.', type: 'default', icon: 'info' }),
    'own colours': banner({ message: 'Product saved', description: 'It shows in your store now.', backgroundColor: Colors.white, color: Colors.primary }),
    'no text': banner({ message: { name: ['required'] } as unknown as string, description: 'Only this line can be shown', type: 'danger' }),
  },
  ToastHost: {
    short: toast('Store link copied successfully'),
    long: toast(FEEDBACK_SESSION_EXPIRED),
  },
  ZavloFeedback: {
    network: feedback({ body: NETWORK_ERROR_MESSAGE_NOT_REACHABLE, hasInfoScreen: true }),
    'time-out': feedback({ title: FEEDBACK_REQUEST_TIMEOUT_TITLE, body: FEEDBACK_REQUEST_TIMEOUT_BODY }),
    'own icon': feedback({ customIcon: <Icon name="wifi-off" size={32} color={Colors.white} />, body: 'You are offline' }),
  },
  AlertHost: {
    'only a title': alert({ title: 'Payment recorded' }),
    default: alert({ title: 'Leave this page?', desc: 'Your changes have not been saved.', showCancel: true }),
    okDestructive: alert({
      title: 'Confirm Action',
      desc: 'Are you sure you want to delete this product?',
      okText: 'Delete',
      showCancel: true,
      buttonMode: 'okDestructive',
    }),
    okImportant: alert({
      title: 'Phone number needed',
      desc: 'This customer has no phone number. Add one to send a message.',
      okText: 'Add Phone Number',
      cancelText: 'Dismiss',
      showCancel: true,
      buttonMode: 'okImportant',
    }),
    cancelDestructive: alert({ title: 'Keep this draft?', okText: 'Keep', cancelText: 'Discard', showCancel: true, buttonMode: 'cancelDestructive' }),
    'long texts': alert({
      title: 'Access to Instagram direct messages required',
      desc: 'Your message could not be sent because you have turned off access. '.repeat(30),
      okText: 'Open the settings of Instagram',
      cancelText: 'Not now',
      showCancel: true,
    }),
  },
};
