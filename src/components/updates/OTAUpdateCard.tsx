/*
 * Shows a card for an update and, over the app, a page that first lists the news and then the
 * progress of the download. The caller decides whether the card and the page are shown; this
 * component keeps only the state of the install. A press on the card opens the page, its button
 * starts `performAction`, and the callbacks of `useInstall` move the page between `WhatsNewPage`
 * and `OTAUploading`.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { UpdateCard } from '@/assets/pictures/UpdateCard';
import { Icon } from '@/components/icons/Icon';
import { FullPage } from '@/components/overlays/FullPage';
import { Text } from '@/components/text/Text';
import type { UpdatePackage } from '@/platform/outside/updates';
import { ShowFlashMessage } from '@/services/feedback';
import { Colors, Typography } from '@/theme';
import { UPDATE_FAILED } from './events';
import { OTAUploading } from './OTAUploading';
import type { UpdateNote } from './useCheckForUpdate';
import { useInstall } from './useInstall';
import { WhatsNewPage } from './WhatsNewPage';

interface OTAUpdateCardProps {
  show: boolean;
  showModal: boolean;
  setShowModal: (isShown: boolean) => void;
  /**
   * Only `isMandatory` is read here; what the page lists comes from `descriptionArray`.
   */
  update: UpdatePackage | null;
  descriptionArray: UpdateNote[];
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * How long the progress page stays after a failure, in milliseconds.
 */
const RETURN_MS = 2000;

/** The home screen's card for an update, and the page that it opens. */
export function OTAUpdateCard({ show, showModal, setShowModal, update, descriptionArray, containerStyle }: OTAUpdateCardProps) {
  const [isDownloading, setDownloading] = useState(false);
  // Covers the time between the press and the first status, when the news are still shown and the
  // button must not start a second install.
  const [isBusy, setBusy] = useState(false);
  const { progress, performAction } = useInstall({
    downloading: () => setDownloading(true),
    // Both flags fall, so an open page shows the news again with a button that can be pressed.
    installing: () => {
      setDownloading(false);
      setBusy(false);
    },
    failure: () => {
      ShowFlashMessage({ message: UPDATE_FAILED, type: 'danger', icon: 'danger' });
      setBusy(false);
      // The button is freed at once but comes into view only with this change: a failure at 5 s
      // brings the news back at 7 s.
      setTimeout(() => setDownloading(false), RETURN_MS);
    },
  });
  // Stands after the hooks, whose number must not change between renders. It takes the page away
  // too, even while `showModal` is true.
  if (!show) return null;
  const close = () => setShowModal(false);
  return (
    <>
      <Pressable
        role="button"
        onPress={() => {
          // Without notes the page would have nothing to list, so the press does nothing.
          if (descriptionArray.length > 0) setShowModal(true);
        }}
        style={[styles.card, containerStyle]}
      >
        <View style={styles.texts}>
          <Text style={styles.title}>New App Update is Available</Text>
          <Text style={styles.body}>We&apos;ve made improvements to Zavlo</Text>
          <View style={styles.link}>
            <Text numberOfLines={1} style={styles.linkText}>
              Update Now
            </Text>
            <Icon name="arrow-right" size={14} color={Colors.white} />
          </View>
        </View>
        <UpdateCard />
      </Pressable>
      <FullPage isVisible={showModal} handleDismiss={close} label="New app update available">
        {isDownloading ? (
          <OTAUploading
            downloadProgress={progress}
            cancelDownload={() => {
              // Closing alone would leave the flag set, and the page would open on the progress
              // the next time.
              setDownloading(false);
              close();
            }}
          />
        ) : (
          <WhatsNewPage
            notes={descriptionArray}
            handleClose={update?.isMandatory ? undefined : close}
            isBusy={isBusy}
            handleInstall={() => {
              // Set before the install starts, so the button is blocked without waiting for a
              // status.
              setBusy(true);
              performAction();
            }}
          />
        )}
      </FullPage>
    </>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 8,
    backgroundColor: Colors.primary,
    paddingLeft: 16,
    paddingVertical: 12,
    overflow: 'hidden',
  },
  texts: { flex: 1 },
  title: { ...Typography.bodyBigSemiBold, color: Colors.white },
  body: { ...Typography.bodyMedium, color: Colors.white },
  link: { flexDirection: 'row', alignItems: 'center', gap: 4, marginTop: 8 },
  linkText: { ...Typography.bodyMediumSemiBold, color: Colors.white },
});
