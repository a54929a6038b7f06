/*
 * Shows how much of an update has arrived and watches whether the app stays in front. The numbers
 * come from the caller with each render, while the listener for the app's state is added once, on
 * mounting. When the app goes to the background, a timer starts that leaves a notice and then
 * calls the caller's latest `cancelDownload`, if there is one.
 */
import { useEffect, useRef } from 'react';
import { ActivityIndicator, AppState, StyleSheet, View } from 'react-native';
import { UpdateProgress } from '@/assets/pictures/UpdateProgress';
import { ProgressBar } from '@/components/display/ProgressBar';
import { Text } from '@/components/text/Text';
import { useKeepAwake } from '@/platform/keepAwake';
import { push } from '@/platform/outside/push';
import type { DownloadProgress } from '@/platform/outside/updates';
import { Colors, Layout, Typography } from '@/theme';

const NOTICE_MS = 2000;

interface OTAUploadingProps {
  downloadProgress: DownloadProgress;
  /** When the app was left in the middle of it. */
  cancelDownload?: () => void;
}

/** The download of an update. It takes the app in front: leaving it ends with a notice that nothing was installed. */
export function OTAUploading({ downloadProgress: { receivedBytes, totalBytes }, cancelDownload }: OTAUploadingProps) {
  useKeepAwake();
  // The listener below is made only once and would keep the first callback it saw; through the ref
  // it reaches the current one.
  const cancel = useRef(cancelDownload);
  // Has no dependency list on purpose: it must run after every render to keep the ref up to date.
  useEffect(() => {
    cancel.current = cancelDownload;
  });
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => {
      // The state "inactive", which iOS reports for short interruptions, doesn't count as leaving.
      if (state !== 'background') return;
      // Coming back to the app doesn't stop the timer, so a short absence also ends in the notice.
      setTimeout(() => {
        push.notifyLater(
          'Update Installation Failed',
          "The update couldn't be installed because the app was closed or minimized. Please try again and keep the app open to ensure the update completes successfully.",
          1,
        );
        cancel.current?.();
      }, NOTICE_MS);
    });
    return () => subscription.remove();
  }, []);
  // The total may be 0, and dividing by it would show "NaN%". Rounded down, 2 of 3 bytes give 66,
  // and 100 appears only when everything is there.
  const percentage = totalBytes > 0 ? Math.floor((receivedBytes / totalBytes) * 100) : 0;
  return (
    <View style={[Layout.screen, styles.page]}>
      <UpdateProgress />
      <Text role="heading" style={styles.title}>
        Updating Zavlo
      </Text>
      <Text style={styles.body}>Kindly keep the app open while update is going on to ensure update completes</Text>
      <View style={styles.bar}>
        <ProgressBar currentStep={receivedBytes} totalNumberOfSteps={totalBytes} />
      </View>
      <Text style={styles.percentage}>{percentage}%</Text>
      <ActivityIndicator size="large" color={Colors.primary} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 24 },
  title: { ...Typography.header1, textAlign: 'center', marginTop: 24 },
  body: { color: Colors.textGrey, textAlign: 'center', marginTop: 8, marginBottom: 24 },
  bar: { width: '70%' },
  percentage: { ...Typography.bodyBigMedium, marginVertical: 12 },
});
