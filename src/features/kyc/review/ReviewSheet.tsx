import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomModal } from '@/components/overlays/BottomModal';
import type { SheetRef } from '@/components/overlays/Sheet';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import { useKeyboard } from '@/utils/hooks';

/** What is on record is shown, may be corrected, and is saved after a question. */
export type ReviewPhase = 'prompt' | 'edit' | 'confirm';

interface Way {
  title: string;
  press: () => unknown;
  disabled?: boolean;
}

/** What a phase shows and where it leads. */
export interface PhaseView {
  /** Beside the cross that closes the sheet. */
  title?: string;
  content: ReactNode;
  next: Way;
  back?: Way;
}

interface ReviewSheetProps {
  ref: Ref<SheetRef>;
  label: string;
  view: PhaseView;
  /** The cross that closes it. */
  hasCross?: boolean;
  isSaving: boolean;
  /** However it was closed. */
  handleClosed: () => void;
}

/** The sheet in which an owner makes the shop's records say the same as the authorities'. Only its own buttons lead out of it. */
export function ReviewSheet({ ref, label, view, hasCross = false, isSaving, handleClosed }: ReviewSheetProps) {
  const [isTyping] = useKeyboard();
  const { title, content, next, back } = view;
  return (
    <BottomModal
      ref={ref}
      label={label}
      title={title}
      hasHeaderComponent={hasCross}
      isCloseDisabled={isSaving}
      modalHeaderContainerStyle={!title && styles.crossAlone}
      closeOnOverlayTap={false}
      hasAutoHeight={!isTyping}
      handleModalClose={handleClosed}
      hasSecondaryButton={Boolean(back)}
      isSecondaryOutlined
      secondaryButtonTitle={back?.title}
      handleSecondaryButtonPress={back?.press}
      secondaryBtnDisabled={isSaving}
      primaryButtonTitle={next.title}
      handlePrimaryButtonPress={next.press}
      disabled={next.disabled}
      loading={isSaving}
    >
      {content}
    </BottomModal>
  );
}

/** A picture, what is to be done, and why. */
export const ReviewText = ({ picture, title, children }: { picture: ReactNode; title: string; children: ReactNode }) => (
  <View style={styles.box}>
    {picture}
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
    <Text style={styles.text}>{children}</Text>
  </View>
);

const styles = StyleSheet.create({
  // What follows stands beside it, and not over it.
  crossAlone: { marginBottom: -40 },
  box: { alignItems: 'center', gap: 8, paddingTop: 8 },
  title: { ...Typography.header1, textAlign: 'center' },
  text: { color: Colors.textGrey, textAlign: 'center' },
});
