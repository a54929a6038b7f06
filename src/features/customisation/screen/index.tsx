/*
 * Loads the website and hands it to the form. Until it is there, the page shows its title with a
 * spinner, or with a way to try again once loading has failed. The route's parameter decides where
 * going back leads, and is passed on to the form, which also acts on it after a save.
 */
import { StatusBar } from 'expo-status-bar';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { FailedLoad } from '@/components/display/FailedLoad';
import { Header } from '@/components/headers/Header';
import { Screen } from '@/components/headers/Screen';
import { useOwnersPage } from '@/features/auth/public';
import { goBack, resetToMainTabs } from '@/navigation/core/navigate';
import { useBackButton } from '@/navigation/core/useBackButton';
import { useParams } from '@/navigation/core/useParams';
import { Colors, Layout } from '@/theme';
import { PageTitle } from './PageTitle';
import { useWebsite } from './useWebsite';
import { WebsiteForm } from './WebsiteForm';

/** What the shop's website looks like and says. */
export default function Customization() {
  // A route opened without the parameter counts as an ordinary edit.
  const launches = Boolean(useParams('CUSTOMIZATION').launch_website_task);
  // Neither is set while loading. Trying again takes `retry` away, so the spinner returns.
  const { loaded, retry } = useWebsite();
  // To launch the website this screen has taken the place of the tabs.
  const leave = () => (launches ? resetToMainTabs() : goBack(resetToMainTabs));
  // The device's back button does the same as the arrow in the header.
  useBackButton(leave);
  useOwnersPage();
  return (
    <Screen style={styles.page}>
      <StatusBar style="dark" hidden={false} />
      <Header left handleLeftPress={leave} containerStyle={styles.page} />
      {loaded ? (
        <WebsiteForm {...loaded} launches={launches} />
      ) : (
        <View style={[Layout.screen, Layout.section]}>
          <PageTitle />
          {retry ? (
            <FailedLoad title="Your website could not be loaded" retry={retry} />
          ) : (
            <ActivityIndicator size="large" color={Colors.primary} style={{ flex: 1 }} />
          )}
        </View>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({ page: { backgroundColor: Colors.white } });
