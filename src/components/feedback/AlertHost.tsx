import { useRef, useState } from 'react';
import { Animated, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { Backdrop } from '@/components/overlays/Backdrop';
import { Overlay } from '@/components/overlays/Overlay';
import { usePresence } from '@/components/overlays/usePresence';
import { Text } from '@/components/text/Text';
import { alerts, type AlertRequest, type ButtonRole } from '@/services/feedback';
import { Colors, Typography } from '@/theme';
import { textOf } from '@/utils/answer';
import { keyOf, useQueue } from './useQueue';

/** The "cancel" button is the one that a dialog stresses, whatever it says. */
const looks: Record<ButtonRole, { backgroundColor: string; borderColor: string; color: string }> = {
  default: { backgroundColor: Colors.white, borderColor: Colors.grey9, color: Colors.greenDarker },
  cancel: { backgroundColor: Colors.lighterGreen, borderColor: Colors.lighterGreen, color: Colors.greenDarker },
  destructive: { backgroundColor: Colors.white, borderColor: Colors.grey9, color: Colors.red },
};

/** In characters. Two of them fit side by side in halves of the dialog. */
const SHORT_LABEL = 12;

function Alert({ alert }: { alert: AlertRequest }) {
  const { buttons } = alert;
  const title = textOf(alert.title);
  const desc = textOf(alert.desc);
  const [isOpen, setOpen] = useState(true);
  const isAnswered = useRef(false);
  const { progress } = usePresence(isOpen, 160, (isThere) => {
    if (!isThere) alerts.remove(alert);
  });

  // The lock is synchronous: a second tap while the dialog fades away answers nothing.
  const close = (answer?: () => void) => {
    if (isAnswered.current) return;
    isAnswered.current = true;
    setOpen(false);
    answer?.();
  };
  const dismiss = () => close();
  const hasShortLabels = buttons.every(({ text }) => text.length <= SHORT_LABEL);
  const scale = progress.interpolate({ inputRange: [0, 1], outputRange: [0.96, 1] });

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
            {title ? (
              <Text role="heading" style={styles.title}>
                {title}
              </Text>
            ) : null}
            {desc ? <Text style={[styles.desc, title !== '' && styles.below]}>{desc}</Text> : null}
          </ScrollView>
          <View style={styles.buttons}>
            {buttons.map(({ text, role, onPress }, index) => {
              const { color, ...body } = looks[role];
              return (
                <Pressable
                  key={index}
                  role="button"
                  onPress={() => close(onPress)}
                  style={({ pressed }) => [styles.button, hasShortLabels && styles.equal, body, pressed && styles.pressed]}
                >
                  <Text style={[styles.buttonText, { color }]}>{text}</Text>
                </Pressable>
              );
            })}
          </View>
        </Animated.View>
      </View>
    </Overlay>
  );
}

/** Draws the dialogs that the user must answer; a newer one lies above the older. */
export const AlertHost = () => useQueue(alerts).map((alert) => <Alert key={keyOf(alert)} alert={alert} />);

const styles = StyleSheet.create({
  room: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  card: {
    width: '100%',
    maxWidth: 340,
    maxHeight: '100%',
    padding: 20,
    borderRadius: 16,
    backgroundColor: Colors.white,
    boxShadow: '0 12px 32px rgba(13, 24, 33, 0.2)',
    // It takes the focus when it opens; only its buttons show where the keyboard is.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  title: { ...Typography.header2, textAlign: 'center' },
  texts: { flexGrow: 0 },
  desc: { ...Typography.bodyBig, color: Colors.textGrey, textAlign: 'center' },
  below: { marginTop: 8 },
  /** Side by side while both labels fit, else one above the other. */
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, marginTop: 20 },
  button: {
    flexGrow: 1,
    minWidth: '40%',
    minHeight: 48,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
  },
  equal: { flexBasis: 0 },
  pressed: { opacity: 0.7 },
  buttonText: { ...Typography.bodyBigSemiBold, textAlign: 'center' },
});
