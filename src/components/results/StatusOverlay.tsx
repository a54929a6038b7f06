import { useRef, type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { StatusWarning } from '@/assets/pictures/StatusWarning';
import { BottomModal } from '@/components/overlays/BottomModal';
import { FullPage } from '@/components/overlays/FullPage';
import type { SheetRef } from '@/components/overlays/Sheet';
import { Text } from '@/components/text/Text';
import { backToStart } from '@/navigation/core/navigate';
import { Colors, Typography } from '@/theme';
import { ActivityStatus } from './ActivityStatus';

interface StatusOverlayProps extends Omit<ComponentProps<typeof ActivityStatus>, 'hasSecondaryCTA' | 'handleSecondaryCTAPress' | 'secondaryCTATitle'> {
  isVisible: boolean;
  /** Draws a link that gives up the whole flow, once the merchant has confirmed it. */
  cancel?: {
    /** Of the link. */
    linkTitle?: string;
    title: string;
    text: string;
    /** Runs when the merchant goes on instead. */
    retry?: () => void;
    /** Runs before the flow's screens close: a form in it would ask about its changes, too. */
    handleCancel?: () => void;
  };
}

const nothing = () => {};

/**
 * How a step of a flow ended, over its screen. Only its buttons lead on, and none of them hides it: its owner does.
 *
 *   <StatusOverlay isVisible={hasFailed} type="error" activityTitle="Verification Failed" primaryButtonTitle="Try again" handlePrimaryButtonPress={hide}
 *     cancel={{ title: 'Cancel verification?', text: 'You can go on later', retry: hide }} />
 */
export function StatusOverlay({ isVisible, cancel, ...status }: StatusOverlayProps) {
  const sheet = useRef<SheetRef>(null);
  const confirm = () => {
    sheet.current?.close();
    cancel?.handleCancel?.();
    backToStart();
  };
  const goOn = () => {
    sheet.current?.close();
    cancel?.retry?.();
  };
  return (
    <>
      <FullPage isVisible={isVisible} label={status.activityTitle ?? ''} handleDismiss={nothing}>
        <ActivityStatus
          {...status}
          hasSecondaryCTA={Boolean(cancel)}
          secondaryCTATitle={cancel?.linkTitle ?? 'Cancel'}
          handleSecondaryCTAPress={() => sheet.current?.open()}
        />
      </FullPage>
      <BottomModal
        ref={sheet}
        label={cancel?.title}
        hasAutoHeight
        hasHeaderComponent={false}
        closeOnOverlayTap={false}
        hasSecondaryButton
        secondaryButtonTitle="Yes, Cancel"
        handleSecondaryButtonPress={confirm}
        isSecondaryOutlined
        primaryButtonTitle="No, Try Again"
        handlePrimaryButtonPress={goOn}
      >
        <View style={styles.question}>
          <StatusWarning width={70} height={70} />
          <Text role="heading" style={styles.title}>
            {cancel?.title}
          </Text>
          <Text style={styles.text}>{cancel?.text}</Text>
        </View>
      </BottomModal>
    </>
  );
}

const styles = StyleSheet.create({
  question: { alignItems: 'center', gap: 8, paddingTop: 8, paddingBottom: 16 },
  title: { ...Typography.header1, textAlign: 'center' },
  text: { color: Colors.textGrey, textAlign: 'center' },
});
