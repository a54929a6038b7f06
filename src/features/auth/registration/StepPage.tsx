import type { ReactNode } from 'react';
import { Animated, ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { usePresence } from '@/components/overlays/usePresence';

/** What a step shows below the progress: it comes in softly, and scrolls where the phone is small or the keyboard is out. */
export function StepPage({ children }: { children: ReactNode }) {
  const { progress } = usePresence(true);
  const { bottom } = useSafeAreaInsets();
  return (
    <Animated.View style={[styles.page, { opacity: progress }]}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingBottom: bottom + 16 }]}
      >
        {children}
      </ScrollView>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1, padding: 16 },
});
