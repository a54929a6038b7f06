import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';
import { Header } from '@/components/headers/Header';
import { Screen } from '@/components/headers/Screen';
import { backToStart } from '@/navigation/core/navigate';
import { useWhenLeft } from '@/navigation/core/useWhenLeft';
import { WebFrame } from '@/platform/WebFrame';
import { alerts, showAlert } from '@/services/feedback';
import { mayReportPayment, originOf } from './paymentOrigin';

interface HostedPaymentPageProps {
  /** Of the gateway's checkout page. With anything but a page's address the screen closes again. */
  url: unknown;
  /** The page reported the payment: called once. */
  handleSuccess: () => void;
  /** The page reported anything else, which the user is told of already. */
  handleFailure?: () => void;
  /**
   * The page is out of sight, whatever it has reported. A payment may have been made all the same: whatever shows what was paid for is to be
   * loaded again, or it is paid for twice.
   */
  handleLeft?: () => void;
}

/** The payment gateway's own page inside the app. It may lead anywhere, and posts "success" when the payment went through. */
export function HostedPaymentPage({ url, handleSuccess, handleFailure, handleLeft }: HostedPaymentPageProps) {
  const navigation = useNavigation();
  const page = originOf(url) && String(url);
  useEffect(() => {
    if (!page && navigation.canGoBack()) navigation.goBack();
  }, [page, navigation]);
  useWhenLeft(page ? handleLeft : undefined);

  const isPaid = useRef(false);
  const failure = useRef<unknown>(undefined);
  if (!page) return <Screen />;

  const receive = (text: string, origin: string) => {
    if (isPaid.current || !mayReportPayment(origin, page)) return;
    if (text === 'success') {
      isPaid.current = true;
      handleSuccess();
      return;
    }
    // A page may say it twice; it is told once.
    if (alerts.items().some((alert) => alert === failure.current)) return;
    showAlert({ title: 'An unknown error occurred', desc: 'Please contact support', okPress: backToStart });
    failure.current = alerts.items().at(-1);
    handleFailure?.();
  };
  return (
    <Screen>
      <Header left={navigation.canGoBack()} handleLeftPress={navigation.goBack} right />
      <KeyboardAvoidingView behavior="padding" style={styles.page}>
        <WebFrame source={{ uri: page }} onMessage={receive} style={styles.page} title="Payment" />
      </KeyboardAvoidingView>
    </Screen>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
