/*
 * Offers two things in a sheet: the poster as a picture to download, and a web page for the
 * plaque. The parent opens the sheet through the ref, and the header only closes it. Each choice
 * runs its own action and shows a spinner in place of its icon until that has ended. With an empty
 * banner the download does nothing and ends at once.
 */
import type { RefObject } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { usePressOnce } from '@/components/buttons/usePressOnce';
import { Icon, type IconName } from '@/components/icons/Icon';
import { Sheet, type SheetRef } from '@/components/overlays/Sheet';
import { SheetHeader } from '@/components/overlays/SheetHeader';
import { Text } from '@/components/text/Text';
import { env } from '@/platform/env';
import { downloadPicture } from '@/services/downloadPicture';
import { openPage } from '@/services/openPage';
import { Colors, Typography } from '@/theme';
import { useOneAtATime } from '@/utils/hooks';

/** What tells customers at the counter of the terminal. */
export const PosterSheet = ({ ref, banner }: { ref: RefObject<SheetRef | null>; banner: string }) => (
  <Sheet
    ref={ref}
    label="Terminal Poster"
    withHandle={false}
    header={(close) => <SheetHeader titleComponent={<View />} handleClose={close} style={styles.header} />}
  >
    <View style={styles.choices}>
      <Choice icon="download" caption="Download Poster" handlePress={() => (banner ? downloadPicture(banner, 'banner.jpg') : undefined)} />
      <Choice icon="badge" caption="Get Terminal Plaque" handlePress={() => openPage(env.TERMINAL_PLAQUE_URL)} />
    </View>
  </Sheet>
);

/**
 * Takes an action of either kind, one that returns a promise or one that returns nothing.
 */
function Choice({ icon, caption, handlePress }: { icon: IconName; caption: string; handlePress: () => unknown }) {
  // Held per choice, so a download that is still running does not make the plaque look busy.
  const [alone, isBusy] = useOneAtATime();
  // The async wrapper turns any result into a promise, and an error thrown at once into a
  // rejection, so both kinds of action run the same way.
  const press = usePressOnce(() => alone(async () => handlePress()));
  return (
    <Pressable role="button" aria-busy={isBusy} onPress={press} style={({ pressed }) => [styles.choice, pressed && styles.pressed]}>
      <View style={styles.disc}>{isBusy ? <ActivityIndicator color={Colors.primary} /> : <Icon name={icon} size={28} color={Colors.primary} />}</View>
      <Text style={styles.caption}>{caption}</Text>
    </Pressable>
  );
}

/**
 * A radius of 36 is just over half of 71, which makes the disc a full circle.
 */
const styles = StyleSheet.create({
  header: { paddingTop: 20, paddingBottom: 4 },
  choices: { flexDirection: 'row', justifyContent: 'space-evenly', paddingHorizontal: 16, paddingBottom: 40 },
  choice: { width: 140, alignItems: 'center', gap: 10 },
  pressed: { opacity: 0.6 },
  disc: { width: 71, height: 71, borderRadius: 36, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.lighterGreen },
  caption: { ...Typography.bodyMediumMedium, textAlign: 'center' },
});
