/*
 * Tells the merchant that the Google profile has been verified and offers two ways on. The cross
 * goes back, with the reset to the main tabs handed to `goBack` as its argument; the button opens
 * a Google search for the shop in the app's browser. The name to search for comes from the app
 * state, and nothing is written here.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Tada } from '@/assets/pictures/Tada';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Screen } from '@/components/headers/Screen';
import { CloseButton } from '@/components/overlays/CloseButton';
import { Text } from '@/components/text/Text';
import { goBack, resetToMainTabs } from '@/navigation/core/navigate';
import { openInApp } from '@/platform/browser';
import { env } from '@/platform/env';
import { useAppSelector } from '@/state/rootState';
import { getStoreDetails } from '@/state/settings/selectors';
import { Colors, Typography } from '@/theme';
import { ZavloXGoogle } from './ZavloXGoogle';

export default function GMBVerificationSuccess() {
  // The default steps in only for undefined. Without it a missing name would be searched for as
  // the word "undefined", since `encodeURIComponent` turns its argument into text.
  const { name = '' } = useAppSelector(getStoreDetails);
  // The picture is square and follows the window: a width of 390 gives a side of about 238.
  const size = useWindowDimensions().width / 1.638;
  return (
    <Screen style={styles.plain}>
      <View style={styles.top}>
        <CloseButton color={Colors.arrowGrey} handlePress={() => goBack(resetToMainTabs)} />
      </View>
      <View style={styles.page}>
        <Tada width={size} height={size} />
        <Text role="heading" style={styles.title}>
          Verification Successful!
        </Text>
        <ZavloXGoogle logoSize={24} spaceBtw={20} />
        <Text style={styles.text}>Your Google My Business profile has been verified and is now visible on Google search.</Text>
        <PrimaryButton title="View Profile" handlePress={() => openInApp(`${env.GOOGLE_SEARCH_URL}search?q=${encodeURIComponent(name)}`)} />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  plain: { backgroundColor: Colors.white },
  top: { flexDirection: 'row', paddingHorizontal: 16, paddingTop: 16 },
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 16 },
  title: { ...Typography.header, textAlign: 'center' },
  text: { color: Colors.textGrey, textAlign: 'center' },
});
