/*
 * Fills the screen with a picture, the given title and a fixed sentence, and offers a way back
 * where there is one. It asks the navigation at each draw whether it can go back, so a page that
 * is first in its stack shows no button that would lead nowhere.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { NewFeature } from '@/assets/pictures/NewFeature';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Text } from '@/components/text/Text';
import { Colors, Layout, Typography } from '@/theme';

/** Stands for a page, or a part of one, that is not built yet. */
export function BeingBuilt({ title }: { title: string }) {
  const navigation = useNavigation();
  const insets = useSafeAreaInsets();
  // The insets are added to the margin, not put in its place: a top inset of 47 gives a padding of
  // 71.
  return (
    <View style={[Layout.screen, styles.page, { paddingTop: insets.top + 24, paddingBottom: insets.bottom + 24 }]}>
      <NewFeature width={180} height={180} />
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <Text style={styles.body}>This page is still being built.</Text>
      {navigation.canGoBack() ? <PrimaryButton title="Back" handlePress={() => navigation.goBack()} containerStyle={styles.button} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 24 },
  title: { ...Typography.header1, textAlign: 'center', marginTop: 16 },
  body: { color: Colors.textGrey, textAlign: 'center', marginTop: 4, marginBottom: 24 },
  button: { width: 160 },
});
