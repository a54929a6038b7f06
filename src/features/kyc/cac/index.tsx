/*
 * Puts the certificate check under a header with a way back, and hands the end of the check to
 * `useVerificationEnd`, so that the screen itself keeps no state.
 */
import { StyleSheet } from 'react-native';
import { Header } from '@/components/headers/Header';
import { Screen } from '@/components/headers/Screen';
import { reloadStore } from '@/features/settings/public';
import { Colors, Layout } from '@/theme';
import { useVerificationEnd } from '../stepper/useVerificationEnd';
import { CacVerification } from './CacVerification';

/** The last check as a screen of its own, for links. */
export default function CacVerificationScreen() {
  // `finish` is given `reloadStore` as a function, not its result: nothing is reloaded when the
  // screen is drawn.
  const { finish } = useVerificationEnd();
  return (
    <Screen style={Layout.screen}>
      <Header left containerStyle={styles.header} />
      <CacVerification handleDone={() => finish(reloadStore)} />
    </Screen>
  );
}

const styles = StyleSheet.create({ header: { backgroundColor: Colors.white } });
