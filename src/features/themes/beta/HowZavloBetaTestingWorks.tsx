/*
 * Shows the chapters on beta testing in a bottom panel and, if asked to, two buttons below them.
 * Scrolling decides what the second button does: it scrolls down until the end was reached once,
 * and from then on it sends the opt-in. Visibility belongs to the parent, which hears of a
 * dismissal through closeModal and of a successful opt-in through optInSuccess.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { BottomActions } from '@/components/buttons/BottomActions';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { BottomPanel } from '@/components/overlays/BottomPanel';
import { SheetHeader } from '@/components/overlays/SheetHeader';
import { isCloseToBottom, screenHeight } from '@/components/screenSize';
import { useChange } from '@/services/useChange';
import { optIntoBetaProgram } from '../api/requests';
import { FrequentlyAskedQuestions, HowItWorks, HowtoGiveFeedback, WhatItIs, WhatToExpect, WhyJointheBetaProgram } from './chapters';

interface HowZavloBetaTestingWorksProps {
  isModalVisible: boolean;
  closeModal: () => void;
  /** With it the shop can join. */
  showBottomButton?: boolean;
  optInSuccess?: () => void;
}

const TITLE = 'How Zavlo Beta Testing Works';

/** What it means to try new themes. Whoever has read to the end can join. */
export function HowZavloBetaTestingWorks({ isModalVisible, closeModal, showBottomButton = false, optInSuccess }: HowZavloBetaTestingWorksProps) {
  const scroller = useRef<ScrollView>(null);
  // Goes from false to true and never back, so whoever scrolls up again keeps the Opt-in button.
  // Only scroll events set it: the Scroll Down button moves the text and leaves the rest to them.
  const [hasReadAll, setReadAll] = useState(false);
  // A finished opt-in doesn't close the panel from here. A parent that wants it gone does so in
  // optInSuccess.
  const { run: join, isBusy } = useChange({ send: () => optIntoBetaProgram({ status: true }), handleDone: () => optInSuccess?.() });
  return (
    <BottomPanel
      isVisible={isModalVisible}
      label={TITLE}
      height={0.85 * screenHeight}
      header={(close) => <SheetHeader title={TITLE} handleClose={close} />}
      handleDismiss={closeModal}
    >
      <ScrollView
        ref={scroller}
        scrollEventThrottle={40}
        onScroll={({ nativeEvent }) => {
          // Further events near the end set the same value again, which changes nothing.
          if (isCloseToBottom(nativeEvent)) setReadAll(true);
        }}
        style={styles.text}
        contentContainerStyle={styles.chapters}
      >
        <WhatItIs />
        <WhyJointheBetaProgram />
        <WhatToExpect />
        <HowItWorks />
        <HowtoGiveFeedback />
        <FrequentlyAskedQuestions />
      </ScrollView>
      {showBottomButton ? (
        <BottomActions mainContainerStyle={styles.buttons}>
          <PrimaryButton title="Cancel" mode="outlined" handlePress={closeModal} containerStyle={styles.half} />
          {hasReadAll ? (
            <PrimaryButton title="Opt-in" handlePress={() => join()} loading={isBusy} containerStyle={styles.half} />
          ) : (
            <PrimaryButton title="Scroll Down" handlePress={() => scroller.current?.scrollToEnd({ animated: true })} containerStyle={styles.half} />
          )}
        </BottomActions>
      ) : null}
    </BottomPanel>
  );
}

const styles = StyleSheet.create({
  text: { flex: 1 },
  chapters: { paddingHorizontal: 16, paddingBottom: 24 },
  buttons: { gap: 12 },
  half: { flex: 1, width: 'auto' },
});
