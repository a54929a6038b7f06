/*
 * Announces the yearly report on a full page and opens its link after a short show of loading.
 * Pressing the button swaps the announcement for `Wrapped2024Loading` and starts a timer; when
 * that fires, the report is opened, the page hides and the store's details are fetched again. The
 * owner holds the visibility, while the timer and the loading flag live here.
 */
import { StatusBar } from 'expo-status-bar';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { NightGlow } from '@/assets/pictures/NightGlow';
import { YearInReview } from '@/assets/pictures/YearInReview';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { CloseButton } from '@/components/overlays/CloseButton';
import { FullPage } from '@/components/overlays/FullPage';
import { Text } from '@/components/text/Text';
import { canOpen, openExternally, openInApp } from '@/platform/browser';
import { dispatch } from '@/state/dispatch';
import { fetchStoreInfo } from '@/state/settings/actions';
import { Colors, Typography } from '@/theme';
import type { WrappedEntry } from '../logic/offers';
import { Wrapped2024Loading } from './Wrapped2024Loading';

interface Wrapped2024ModalProps {
  modalVisible: boolean;
  setModalVisible: (isVisible: boolean) => void;
  wrapped: WrappedEntry;
}

/**
 * How long the loading page is shown before the link is opened.
 */
const SUSPENSE_MS = 1500;
const TITLE = 'Your 2024 Business Report is Ready';

/** With the phone's own app for such addresses, where there is one. */
async function openReport(link: string) {
  // The in-app browser is the fallback for two cases: no app can take the link, in which case the
  // outside opening is not even tried, or that opening did not succeed.
  if (!(await canOpen(link)) || !(await openExternally(link))) await openInApp(link);
}

/** Announces the report on the shop's year and opens it. */
export function Wrapped2024Modal({ modalVisible, setModalVisible, wrapped: { link } }: Wrapped2024ModalProps) {
  const insets = useSafeAreaInsets();
  // A ref, because `close` and the unmount need the latest timer and changing it should not cause
  // a render.
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [isLoading, setLoading] = useState(false);
  // Without this the report would still open after the card and its modal have been removed.
  useEffect(() => () => clearTimeout(timer.current), []);

  const close = () => {
    // Leaving during the loading also calls off the report. When the timer itself calls `close`,
    // it has already fired and there is nothing left to clear.
    clearTimeout(timer.current);
    // The component stays mounted while hidden, so without this the next opening would begin on
    // the loading page.
    setLoading(false);
    setModalVisible(false);
  };
  const openWebsite = () => {
    // This also takes the button off the page, so a second press cannot start a second timer.
    setLoading(true);
    timer.current = setTimeout(() => {
      void openReport(link);
      close();
      // The back end has noted that the report was viewed, which takes its card away.
      dispatch(fetchStoreInfo());
    }, SUSPENSE_MS);
  };
  return (
    <FullPage isVisible={modalVisible} handleDismiss={close} label={TITLE} style={styles.page}>
      <StatusBar style="light" />
      <View style={StyleSheet.absoluteFill}>
        <NightGlow />
      </View>
      {isLoading ? (
        <Wrapped2024Loading />
      ) : (
        <View style={[styles.content, { paddingTop: insets.top + 16, paddingBottom: insets.bottom + 24 }]}>
          <CloseButton color={Colors.white} handlePress={close} style={styles.close} />
          <View style={styles.middle}>
            <YearInReview width={220} height={220} />
            <Text role="heading" style={styles.title}>
              {TITLE}
            </Text>
            <Text style={styles.text}>Find out how well your business did and figure out your Zavlo persona for the year!</Text>
          </View>
          <PrimaryButton title="Click Here To View" handlePress={openWebsite} color={Colors.white} titleStyle={styles.buttonTitle} />
        </View>
      )}
    </FullPage>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: Colors.black },
  content: { flex: 1, paddingHorizontal: 24 },
  close: { alignSelf: 'flex-end' },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  title: { ...Typography.headerLarge, color: Colors.white, textAlign: 'center', marginTop: 24 },
  text: { ...Typography.bodyBig, color: Colors.white, textAlign: 'center' },
  buttonTitle: { color: Colors.black },
});
