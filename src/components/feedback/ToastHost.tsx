import { isValidElement, useEffect, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useNativeDriver } from '@/components/overlays/usePresence';
import { Text } from '@/components/text/Text';
import { toasts, type FeedbackViewProps, type ToastRequest } from '@/services/feedback';
import { Colors, Typography } from '@/theme';
import { textOf } from '@/utils/answer';
import { keyOf, useQueue } from './useQueue';
import { ZavloFeedback } from './ZavloFeedback';

const FADE_MS = 200;

const feedbackOf = (content: ToastRequest['content']): FeedbackViewProps | undefined =>
  (typeof content === 'object' && content && 'feedback' in content ? content.feedback : undefined);

/** What a toast says; views say nothing that could be compared. */
function plainTextOf({ content }: ToastRequest): string | undefined {
  if (typeof content === 'string') return content;
  const feedback = feedbackOf(content);
  return feedback && `${feedback.title}\n${feedback.body}`;
}

/** Also takes away those that wait to say the same: ten requests that fail together are one message. */
function finish(toast: ToastRequest) {
  const text = plainTextOf(toast);
  for (const other of toasts.items()) {
    if (other === toast || (text !== undefined && plainTextOf(other) === text)) toasts.remove(other);
  }
}

function Toast({ toast }: { toast: ToastRequest }) {
  const { content, duration, backgroundColor = Colors.splash, containerStyle, textStyle } = toast;
  const { height } = useWindowDimensions();
  const [opacity] = useState(() => new Animated.Value(1));
  const feedback = feedbackOf(content);
  const text = textOf(content);
  const view = feedback ? <ZavloFeedback {...feedback} /> : isValidElement(content) && content;

  useEffect(() => {
    // It is there at once and only its way out takes time: it lives too short to fade in.
    const fade = Animated.timing(opacity, { toValue: 0, duration: FADE_MS, useNativeDriver });
    const timer = setTimeout(() => fade.start(({ finished }) => { if (finished) finish(toast); }), duration);
    return () => {
      clearTimeout(timer);
      fade.stop();
    };
  }, [toast, duration, opacity]);

  if (!text && !view) return null;
  return (
    <Animated.View
      role="status"
      accessible={!view}
      // A mere text never keeps a touch from what lies below it.
      pointerEvents={view ? 'auto' : 'none'}
      style={[styles.toast, { opacity, maxHeight: height * 0.9 }, containerStyle]}
    >
      <View style={[styles.ground, { backgroundColor }]} />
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
  host: { ...StyleSheet.absoluteFill as object, alignItems: 'center', justifyContent: 'center', padding: 24 },
  toast: { maxWidth: 400, borderRadius: 8, padding: 16, boxShadow: `0 4px 16px ${Colors.grey}` },
  ground: { ...StyleSheet.absoluteFill as object, borderRadius: 8, opacity: 0.9 },
  text: { ...Typography.bodyBig, color: Colors.white, textAlign: 'center' },
});
