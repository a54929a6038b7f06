/*
 * Draws the page that stands in for the app after a failure, with two ways on. The first button
 * only calls `handleStart`, so both its title and what a start means belong to the caller. The
 * second runs `lookForUpdate`, which can open `UpdateOffer` over the page; dismissing the offer
 * leaves the page as it was.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { SomethingWrong } from '@/assets/pictures/SomethingWrong';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import { lookForUpdate } from '@/components/updates/lookForUpdate';
import { UpdateOffer } from '@/components/updates/UpdateOffer';

/** Shown when the app itself has failed: a fresh start may help, or a newer version. */
export function ErrorFallback({ startTitle, handleStart }: { startTitle: string; handleStart: () => void }) {
  // Turned on only by the callback that `lookForUpdate` gets, so a tap alone opens no offer.
  const [isOffering, setOffering] = useState(false);
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <SomethingWrong />
      <Text role="heading" style={styles.title}>
        Something went wrong
      </Text>
      <Text style={styles.body}>
        We ran into an error on our end. You can restart your Zavlo app or contact Support. You can also check for an update to fix this issue.
      </Text>
      <PrimaryButton title={startTitle} handlePress={handleStart} containerStyle={styles.start} />
      <PrimaryButton mode="outlined" title="Check for update" handlePress={() => lookForUpdate(() => setOffering(true))} />
      <UpdateOffer isVisible={isOffering} handleDismiss={() => setOffering(false)} />
    </ScrollView>
  );
}

/**
 * `flexGrow` lets the content fill a tall window and centre there, yet still grow past it and
 * scroll when large text needs more room.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  title: { ...Typography.header1, textAlign: 'center', marginTop: 24 },
  start: { marginBottom: 12 },
  body: { color: Colors.textGrey, textAlign: 'center', marginTop: 8, marginBottom: 24 },
});
