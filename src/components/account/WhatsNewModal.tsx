/*
 * Opens a sheet with a list of news and marks it as seen at the same moment. The effect starts the
 * delay in `processViewedFlag` when the screen shows; when it runs out, the callback given to
 * `useAppFlags` opens the sheet, and the mark is sent right after. For an account that has the
 * flag already, or has no name, no delay starts and the sheet stays closed.
 */
import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { WhatsNew } from '@/assets/pictures/WhatsNew';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { CloseButton } from '@/components/overlays/CloseButton';
import { Sheet, type SheetRef } from '@/components/overlays/Sheet';
import { useIsOnScreen } from '@/components/overlays/useIsOnScreen';
import { scaleVertical } from '@/components/screenSize';
import { Text } from '@/components/text/Text';
import { openInApp } from '@/platform/browser';
import { Colors, Typography } from '@/theme';
import { useAppFlags } from './useAppFlags';

interface WhatsNewModalProps {
  /** The flag under which the account has seen it. */
  key_name: string;
  title: string;
  /**
   * The titles serve as React keys, so no two may be the same.
   */
  data: { title: string; description: string }[];
  /**
   * Without it there is no button, and an empty foot takes its place.
   */
  learnMoreLink?: string;
}

/** Tells once per account what is new on a screen: it opens by itself a second after the screen shows. */
export function WhatsNewModal({ key_name, title, data, learnMoreLink }: WhatsNewModalProps) {
  const sheet = useRef<SheetRef>(null);
  // A ref, as it has to be read in the effect without causing a redraw. It stays true while the
  // component is mounted, so coming back to the screen doesn't open the sheet again.
  const hasOpened = useRef(false);
  const isOnScreen = useIsOnScreen();
  const { processViewedFlag } = useAppFlags(() => {
    hasOpened.current = true;
    sheet.current?.open();
  });
  // What `processViewedFlag` returns becomes the cleanup of the effect: leaving the screen after
  // 900 ms clears the timer, and coming back starts a full second anew.
  useEffect(() => {
    if (!isOnScreen || hasOpened.current) return undefined;
    // A merchant who leaves within that second hasn't seen it: it isn't marked, and opens on the next visit.
    return processViewedFlag(key_name);
    // Once per visit, however often the screen is redrawn.
    // oxlint-disable-next-line react/exhaustive-deps
  }, [isOnScreen]);

  // The sheet is closed before the link opens, so that it isn't still there when the user comes
  // back.
  const learnMore = (link: string) => {
    sheet.current?.close();
    processViewedFlag(key_name);
    return openInApp(link);
  };
  const header = (close: () => void) => (
    <View style={styles.header}>
      <View style={styles.close}>
        <CloseButton handlePress={close} />
      </View>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
    </View>
  );
  // The list doesn't grow, so a short one leaves the sheet low. The foot is 40 high, like the
  // margin below the button, which gives both forms the same space at the end.
  return (
    <Sheet ref={sheet} label={title} withHandle={false} header={header} style={styles.sheet}>
      <ScrollView style={styles.list}>
        <View style={styles.picture}>
          <WhatsNew width="100%" height={scaleVertical(160)} />
        </View>
        {data.map((item, index) => (
          <View key={item.title} style={index > 0 && styles.next}>
            <Text style={Typography.bodyBigSemiBold}>{item.title}</Text>
            <Text style={styles.description}>{item.description}</Text>
          </View>
        ))}
      </ScrollView>
      {learnMoreLink ? (
        <PrimaryButton title="Learn More" handlePress={() => learnMore(learnMoreLink)} containerStyle={styles.button} />
      ) : (
        <View style={styles.foot} />
      )}
    </Sheet>
  );
}

const styles = StyleSheet.create({
  sheet: { padding: 16 },
  header: { gap: 8, marginBottom: 16 },
  close: { alignItems: 'flex-end' },
  title: { ...Typography.bodyLargeSemiBold, lineHeight: 25 },
  list: { flexGrow: 0 },
  picture: { borderRadius: 16, borderWidth: 1, borderColor: Colors.greyLightDark, overflow: 'hidden', marginBottom: 32 },
  next: { borderTopWidth: 1, borderTopColor: Colors.greyLightDark, marginTop: 16, paddingTop: 16 },
  description: { color: Colors.textGrey },
  button: { marginTop: 16, marginBottom: 40 },
  foot: { height: 40 },
});
