/*
 * Shows each waiting alert as a dialog and takes it out of the queue once it has been closed. A
 * button, the backdrop and the way back all go through one `close`, which locks, starts the fade
 * and then runs the chosen button's action, if there is one. Removal follows only when the fade
 * has ended, so request and dialog live equally long.
 */
import { useRef, useState } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Backdrop } from '@/components/overlays/Backdrop';
import { dialogLook } from '@/components/overlays/DialogCard';
import { DialogMessage } from '@/components/overlays/DialogMessage';
import { Overlay } from '@/components/overlays/Overlay';
import { usePresence } from '@/components/overlays/usePresence';
import { alerts, type AlertRequest } from '@/services/feedback';
import { Colors, StyleConstants } from '@/theme';
import { textOf } from '@/utils/answer';
import { keyOf, useQueue } from './useQueue';

function Alert({ alert }: { alert: AlertRequest }) {
  // The last button becomes the filled one on top: `[Cancel, Delete]` draws Delete first and
  // Cancel outlined below it. The reversal makes a copy; turning the request's own array round
  // would swap the buttons with each redraw.
  const { buttons } = alert;
  const title = textOf(alert.title);
  const desc = textOf(alert.desc);
  const [isOpen, setOpen] = useState(true);
  // A ref and not state: a state change shows only after the next drawing, too late for two taps
  // in quick succession.
  const isAnswered = useRef(false);
  // Removing the request any earlier would unmount the dialog in the middle of its fade.
  const { progress } = usePresence(isOpen, 160, (isThere) => {
    if (!isThere) alerts.remove(alert);
  });

  // The lock is synchronous: a second tap while the dialog fades away answers nothing.
  const close = (answer?: () => void) => {
    if (isAnswered.current) return;
    isAnswered.current = true;
    setOpen(false);
    // Comes last, so the dialog is already closing when the action opens another one or throws.
    answer?.();
  };
  // Closes without an answer: no button's `onPress` runs, not even that of a cancel button.
  const dismiss = () => close();
  // As in the app's other dialogs: what the question is about comes first, the way back below it.
  const [main, ...others] = buttons.toReversed();
  // Follows the same progress as the opacity: halfway through, the card is half faded and at 0.98
  // of its size.
  const scale = progress.interpolate({ inputRange: [0, 1], outputRange: [0.96, 1] });

  // The backdrop comes first and so lies beneath the card. The room around the card lets touches
  // through, otherwise it would cover the backdrop and swallow the taps meant to dismiss.
  return (
    <Overlay staysOnTop isOpen={isOpen} onBack={dismiss}>
      <Backdrop progress={progress} handlePress={dismiss} />
      <View style={styles.room} pointerEvents="box-none">
        <Animated.View
          role="alertdialog"
          aria-modal
          aria-label={title || desc}
          tabIndex={-1}
          style={[styles.card, { opacity: progress, transform: [{ scale }] }]}
        >
          <ScrollView style={styles.texts}>
            <DialogMessage modalTitle={title} modalBody={desc} />
          </ScrollView>
          <View style={styles.buttons}>
            {main ? (
              <PrimaryButton
                title={main.text}
                config={main.role === 'destructive' && StyleConstants.PRIMARY_BUTTON_CONFIG_DANGER}
                handlePress={() => close(main.onPress)}
              />
            ) : null}
            {others.map(({ text, role, onPress }, index) => (
              <PrimaryButton
                key={index}
                mode="outlined"
                title={text}
                buttonStyle={role === 'destructive' && styles.danger}
                titleStyle={role === 'destructive' && styles.dangerText}
                handlePress={() => close(onPress)}
              />
            ))}
          </View>
        </Animated.View>
      </View>
    </Overlay>
  );
}

/** Draws the dialogs that the user must answer; a newer one lies above the older. */
export const AlertHost = () => useQueue(alerts).map((alert) => <Alert key={keyOf(alert)} alert={alert} />);

/**
 * The card never outgrows its room: long texts scroll inside it while the buttons stay in sight,
 * and short texts take no more height than they need.
 */
const styles = StyleSheet.create({
  room: { flex: 1, justifyContent: 'center', paddingHorizontal: 40, paddingVertical: 16 },
  // It takes the focus when it opens; only its buttons show where the keyboard is.
  card: { ...dialogLook, maxHeight: '100%', paddingHorizontal: 22, paddingVertical: 40, outlineStyle: 'solid', outlineWidth: 0 },
  texts: { flexGrow: 0 },
  buttons: { gap: 8, marginTop: 22 },
  danger: { borderColor: Colors.red },
  dangerText: { color: Colors.red },
});
