/*
 * Renders a bottom sheet of fixed text about voice notes and Reels, which have to be viewed on
 * Instagram itself. It keeps no state and does not open itself: `ref` comes as an ordinary prop
 * and goes on to `BottomModal`, for the parent to control the sheet.
 */
import type { Ref } from 'react';
import { StyleSheet } from 'react-native';
import { BottomModal } from '@/components/overlays/BottomModal';
import type { SheetRef } from '@/components/overlays/Sheet';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';

/** Why a message can't be shown here, and where it can be seen. */
export const MediaHelp = ({ ref }: { ref: Ref<SheetRef> }) => (
  <BottomModal ref={ref} title="Why is my media not supported?" hasAutoHeight hasFooter={false} modalMainContainerStyle={styles.content}>
    <Text style={styles.text}>Voice notes and Reels cannot be viewed on your Zavlo app.</Text>
    <Text style={styles.text}>Please head over to Instagram to view this message or request for a different message to be sent.</Text>
  </BottomModal>
);

const styles = StyleSheet.create({
  content: { gap: 12, paddingBottom: 40 },
  text: { ...Typography.bodyBig, color: Colors.textGrey },
});
