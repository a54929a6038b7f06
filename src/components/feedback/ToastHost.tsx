import { isValidElement, useEffect, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useNativeDriver } from '@/components/overlays/usePresence';
import { Text } from '@/components/text/Text';
import { feedbackOf, toasts, type ToastRequest } from '@/services/feedback';
import { Colors, Typography } from '@/theme';
import { textOf } from '@/utils/answer';
import { keyOf, useQueue } from './useQueue';
import { ZavloFeedback } from './ZavloFeedback';

const FADE_MS = 200;

/** What a toast says; views say nothing that could be compared. */
function plainTextOf({ content }: ToastRequest): string | undefined {
  if (typeof content === 'string') return content;
  const feedback = feedbackOf(content);
  return feedback && [feedback.title, feedback.body].filter(Boolean).join('\n');
}

const LONGEST_MS = 5000;
const MS_PER_CHARACTER = 50;

/** How long it stays: until it could be read, and a link reached. */
function timeOf(toast: ToastRequest) {
  if (isValidElement(toast.content) || feedbackOf(toast.content)?.hasInfoScreen) return LONGEST_MS;
  return Math.min(toast.duration + MS_PER_CHARACTER * (plainTextOf(toast) ?? '').length, LONGEST_MS);
}

/** Also takes away those that wait to say the same: ten requests that fail together are one message. */
function finish(toast: ToastRequest) {
  const text = plainTextOf(toast);
  for (const other of toasts.items()) {
    if (other === toast || (text !== undefined && plainTextOf(other) === text)) toasts.remove(other);
  }
}

function Toast({ toast }: { toast: ToastRequest }) {
  const { content, backgroundColor = Colors.splash, containerStyle, textStyle } = toast;
  const { height } = useWindowDimensions();
  const [opacity] = useState(() => new Animated.Value(1));
  const feedback = feedbackOf(content);
  const text = textOf(content);
  const view = feedback ? <ZavloFeedback {...feedback} /> : isValidElement(content) && content;

  useEffect(() => {
    // It is there at once and only its way out takes time: it lives too short to fade in.
    const fade = Animated.timing(opacity, { toValue: 0, duration: FADE_MS, useNativeDriver });
    const timer = setTimeout(
      () =>
        fade.start(({ finished }) => {
          if (finished) finish(toast);
        }),
      timeOf(toast),
    );
    return () => {
      clearTimeout(timer);
      fade.stop();
    };
  }, [toast, opacity]);

  if (!text && !view) return null;
  return (
    <Animated.View
      role="status"
      accessible={!view}
      // Only a link takes touches: what lies below the texts stays in reach.
      pointerEvents={view ? 'box-none' : 'none'}
      style={[styles.toast, { opacity, maxHeight: height * 0.9 }, containerStyle]}
    >
      <View pointerEvents="none" style={[styles.ground, { backgroundColor }]} />
      {view || <Text style={[styles.text, textStyle]}>{text}</Text>}
    </Animated.View>
  );
}

/** Draws the toasts above everything else, one after the other. */
export function ToastHost() {
  const [toast] = useQueue(toasts);
  return (
    <View style={styles.host} pointerEvents="box-none" aria-live="polite">
      {toast ? <Toast key={keyOf(toast)} toast={toast} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  host: { ...(StyleSheet.absoluteFill as object), alignItems: 'center', justifyContent: 'center', padding: 24 },
  toast: { maxWidth: 400, borderRadius: 8, padding: 16, boxShadow: `0 4px 16px ${Colors.grey}` },
  ground: { ...(StyleSheet.absoluteFill as object), borderRadius: 8, opacity: 0.9 },
  text: { ...Typography.bodyBig, color: Colors.white, textAlign: 'center' },
});
