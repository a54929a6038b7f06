/*
 * Draws a full page that asks for the newer version, with the text in a scrolling part and both
 * actions fixed below it. "Update Now" opens the store's listing outside the app and leaves this
 * page standing, so it can be pressed again. The other action only calls `handleLater`; the caller
 * decides what takes the page's place.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StoreUpdate } from '@/assets/pictures/StoreUpdate';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Text } from '@/components/text/Text';
import { TextLink } from '@/components/text/TextLink';
import { openExternally } from '@/platform/browser';
import { appStore } from '@/platform/outside/appStore';
import { Colors, Layout, Typography } from '@/theme';

/** Takes the place of an app that is too old. */
export function StoreUpdatePage({ handleLater }: { handleLater: () => void }) {
  // The page pads itself by the insets. With a bottom inset of 34 the actions end 50 above the
  // edge; with none they still keep 16.
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={[Layout.screen, { paddingTop: top, paddingBottom: bottom + 16 }]}>
      <ScrollView contentContainerStyle={styles.content}>
        <StoreUpdate />
        <Text role="heading" style={styles.title}>
          New Update Available! 🚀
        </Text>
        <Text style={styles.body}>
          This current version of Zavlo is no longer supported. Kindly update to the newest version to continue enjoying Zavlo as you should.
        </Text>
      </ScrollView>
      <View style={styles.actions}>
        <PrimaryButton title="Update Now" handlePress={() => openExternally(appStore.listing())} />
        <TextLink linkText="I'll do this later" handleLinkPress={handleLater} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  title: { ...Typography.header1, textAlign: 'center', marginTop: 24 },
  body: { color: Colors.textGrey, textAlign: 'center', marginTop: 8 },
  actions: { alignItems: 'center', gap: 12, paddingHorizontal: 16 },
});
