/*
 * Shows the offer of an update, asks once more when the user wants to put it off, and gives way to
 * the progress page while the download runs. "Update Now" starts `performAction`, and the
 * callbacks given to `useInstall` then switch `isDownloading`, which the caller holds. That flag
 * alone decides which of the two pages is drawn. Putting it off takes two steps: the link opens
 * the question, and its button calls `onDismiss`.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { UpdateLater } from '@/assets/pictures/UpdateLater';
import { UpdateOffer as OfferPicture } from '@/assets/pictures/UpdateOffer';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { CenterModal } from '@/components/overlays/CenterModal';
import { Text } from '@/components/text/Text';
import { TextLink } from '@/components/text/TextLink';
import { showToast } from '@/services/feedback';
import { Colors, Layout, Typography } from '@/theme';
import { UPDATE_FAILED } from './events';
import { OTAUploading } from './OTAUploading';
import { useInstall } from './useInstall';

interface OTAOnboardingProps {
  /** Kept by the caller, as it may outlive this page. */
  isDownloading: boolean;
  setIsDownloading: (isDownloading: boolean) => void;
  /**
   * Called only by the question's "Okay"; the link before it leaves the offer open.
   */
  onDismiss: () => void;
}

/** Offers an update that a check has found. */
export function OTAOnboarding({ isDownloading, setIsDownloading, onDismiss }: OTAOnboardingProps) {
  // Closing the question in another way only clears this, and the offer stands as before.
  const [isAsking, setAsking] = useState(false);
  const { top, bottom } = useSafeAreaInsets();
  // The hook belongs to this component and not to the page with the button, so its progress and
  // callbacks live on when `OTAUploading` takes the place of the offer.
  const { progress, performAction } = useInstall({
    downloading: () => setIsDownloading(true),
    installing: () => setIsDownloading(false),
    failure: () => {
      // Back to the offer: a page that only shows a progress that has stopped would hold the user.
      setIsDownloading(false);
      showToast(UPDATE_FAILED);
    },
  });
  // Must stay below the hooks, as React needs the same ones on every render. No `cancelDownload`
  // is given here: this page goes when the caller's flag turns false.
  if (isDownloading) return <OTAUploading downloadProgress={progress} />;
  return (
    <View style={[Layout.screen, styles.page, { paddingTop: top, paddingBottom: bottom + 16 }]}>
      <View style={styles.content}>
        <OfferPicture />
        <Text role="heading" style={styles.title}>
          New Update Available
        </Text>
        <Text style={styles.body}>We’ve added some new features.</Text>
      </View>
      <PrimaryButton title="Update Now" handlePress={performAction} />
      <TextLink linkText="I'll do this later" handleLinkPress={() => setAsking(true)} containerStyle={styles.later} />
      <CenterModal
        isModalVisible={isAsking}
        handleModalDismiss={() => setAsking(false)}
        ModalIcon={<UpdateLater />}
        modalTitle="Are you sure?"
        modalBody={
          <>
            You can do this later by clicking on {'\n'}
            <Text style={styles.path}>More</Text>
            <Text style={styles.arrow}> &gt; </Text>
            <Text style={styles.path}>Update App</Text>
          </>
        }
        modalBodyStyle={styles.wide}
        modalButtonTitle="Okay"
        handleModalButtonPress={onDismiss}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: 16 },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  title: { ...Typography.header1, textAlign: 'center', marginTop: 24 },
  body: { color: Colors.textGrey, textAlign: 'center', marginTop: 8 },
  later: { alignItems: 'center', marginTop: 12 },
  path: { color: Colors.primary },
  arrow: { color: Colors.grey1 },
  wide: { marginHorizontal: 0 },
});
