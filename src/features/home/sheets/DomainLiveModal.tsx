/*
 * Shows a bottom sheet saying that the shop's website is live at its new domain, with a button to
 * visit it. The parent opens it through `ref`, and the sheet closes itself through the same `ref`.
 * Both buttons end in `close`, and the parent clears its own flag in `handleModalClose`.
 */
import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebsiteLaunched } from '@/assets/pictures/WebsiteLaunched';
import { BottomModal } from '@/components/overlays/BottomModal';
import type { SheetRef } from '@/components/overlays/Sheet';
import { Text } from '@/components/text/Text';
import { openExternally } from '@/platform/browser';
import { Colors, Typography } from '@/theme';
import { CelebrationFooter } from './CelebrationFooter';

interface DomainLiveModalProps {
  ref: RefObject<SheetRef | null>;
  liveDomain: string;
  /** Once it is gone, whatever closed it. */
  handleModalClose: () => void;
}

const TITLE = 'Congratulations!';

/** The shop's website is now at a domain of its own. */
export function DomainLiveModal({ ref, liveDomain, handleModalClose }: DomainLiveModalProps) {
  const close = () => ref.current?.close();
  const address = `https://${liveDomain}`;
  const visit = () => {
    // Not waited for, so the sheet goes away at once, whatever comes of opening the browser.
    void openExternally(address);
    close();
  };
  return (
    <BottomModal
      ref={ref}
      label={TITLE}
      hasAutoHeight
      hasHeaderComponent={false}
      hasPrimaryButton={false}
      hasCustomFooter
      customFooterComponent={<CelebrationFooter title="Visit Website" handlePress={visit} handleDismiss={close} />}
      handleModalClose={handleModalClose}
    >
      <View style={styles.content}>
        <WebsiteLaunched />
        <Text role="heading" style={styles.title}>
          {TITLE}
        </Text>
        <Text style={styles.text}>
          Your website <Text style={styles.address}>{address}</Text> is now live and your customers can now start shopping on your website.
        </Text>
      </View>
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 8, paddingTop: 24 },
  title: { ...Typography.header1, marginTop: 16 },
  text: { ...Typography.bodyBig, color: Colors.textGrey, textAlign: 'center' },
  address: { ...Typography.bodyBigMedium, color: Colors.primary },
});
