import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';
import { Header } from '@/components/headers/Header';
import { Screen } from '@/components/headers/Screen';
import { backToStart } from '@/navigation/core/navigate';
import { useWhenLeft } from '@/navigation/core/useWhenLeft';
import { useWhenShown } from '@/navigation/core/useWhenShown';
import { WebFrame } from '@/platform/WebFrame';
import { alerts, showAlert, ShowFlashMessage } from '@/services/feedback';
import { mayReportPayment, originOf } from './paymentOrigin';

interface HostedPaymentPageProps {
  /** Of the gateway's checkout page. Without one the screen closes again; with anything but a page's address it says why. */
  url: unknown;
  /** The page reported the payment: called once. Like a failure, it waits until the screen is seen: what follows must not open over another one. */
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
    if (page) return;
    if (url !== undefined)
      ShowFlashMessage({ message: 'The payment page could not be opened', description: 'Nothing was paid. Please try again', type: 'danger', icon: 'danger' });
    if (navigation.canGoBack()) navigation.goBack();
  }, [page, url, navigation]);
  useWhenLeft(page ? handleLeft : undefined);

  const [report, setReport] = useState<{ isPaid: boolean }>();
  const isPaid = useRef(false);
  const failure = useRef<unknown>(undefined);
  const follow = useEffectEvent(() => {
    if (report!.isPaid) {
      handleSuccess();
      return;
    }
    // A page may say it twice; it is told once.
    if (alerts.items().some((alert) => alert === failure.current)) return;
    showAlert({ title: 'An unknown error occurred', desc: 'Please contact support', okPress: backToStart });
    failure.current = alerts.items().at(-1);
    handleFailure?.();
  });
  const seenReport = useWhenShown(report);
  useEffect(() => {
    if (seenReport) follow();
  }, [seenReport]);
  if (!page) return <Screen />;

  const receive = (text: string, origin: string) => {
    if (isPaid.current || !mayReportPayment(origin, page)) return;
    isPaid.current = text === 'success';
    setReport({ isPaid: isPaid.current });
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
