/*
 * Draws the page for a failed check and offers one way on, back to the start of the connection.
 * Whether the merchant is on the first steps travels through it in the route's params, so that a
 * second attempt ends where the first would have.
 */
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Icon } from '@/components/icons/Icon';
import { ResultPage } from '@/components/results/ResultPage';
import { Text } from '@/components/text/Text';
import { replaceRoute } from '@/navigation/core/navigate';
import { Colors, Typography } from '@/theme';
import { useFirstSignIn } from './useFirstSignIn';

/** The browser was closed half-way, something was not allowed, or the back end could not tell. */
export default function MetaError() {
  // Undefined outside the first steps, otherwise { isFirstSignIn: true }, which Try Again hands to
  // META_ONBOARDING_STEP1.
  const { start } = useFirstSignIn();
  return (
    <ResultPage
      picture={
        <View style={styles.disc}>
          <Icon name="meta" size={80} color={Colors.orange} />
        </View>
      }
      title="Ooops!"
      body={
        <>
          Couldn’t connect to <Text style={Typography.bodyBigSemiBold}>Meta.</Text>
        </>
      }
      hasConfetti={false}
    >
      <PrimaryButton title="Try Again" handlePress={() => replaceRoute('META_ONBOARDING_STEP1', start)} />
    </ResultPage>
  );
}

const styles = StyleSheet.create({
  disc: { width: 160, height: 160, alignItems: 'center', justifyContent: 'center', borderRadius: 80, backgroundColor: Colors.lightOrange },
});
