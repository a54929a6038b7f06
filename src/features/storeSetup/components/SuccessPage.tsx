/*
 * Lays out a full-screen page with picture, title, text and buttons in one centred column, and
 * confetti behind it unless that is turned off. It keeps no state and does not navigate; the
 * caller passes the ways on as children.
 */
import type { ReactNode } from 'react';
import { StatusBar } from 'expo-status-bar';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ConfettiGif } from '@/components/display/ConfettiGif';
import { Text } from '@/components/text/Text';
import { Colors, Layout, Typography } from '@/theme';

interface SuccessPageProps {
  picture: ReactNode;
  title: string;
  /**
   * Placed inside a Text, so it should be a string or nested Text.
   */
  body: ReactNode;
  hasConfetti?: boolean;
  /** The ways on, one below the other. */
  children: ReactNode;
}

/** A page that congratulates the merchant and offers what comes next. */
export function SuccessPage({ picture, title, body, hasConfetti = true, children }: SuccessPageProps) {
  // Needs a SafeAreaProvider further up. The insets come on top of 24 points: a top inset of 47
  // gives a padding of 71.
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={Layout.screen}>
      <StatusBar style="dark" />
      {hasConfetti ? <ConfettiGif style={styles.behind} /> : null}
      <ScrollView contentContainerStyle={[styles.content, { paddingTop: top + 24, paddingBottom: bottom + 24 }]}>
        {picture}
        <Text role="heading" style={styles.title}>{title}</Text>
        <Text style={styles.body}>{body}</Text>
        <View style={styles.actions}>{children}</View>
      </ScrollView>
    </View>
  );
}

/**
 * flexGrow lets short content fill the height and be centred, while longer content scrolls.
 */
const styles = StyleSheet.create({
  behind: { zIndex: 0 },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 20 },
  title: { ...Typography.header, textAlign: 'center', marginTop: 24 },
  body: { color: Colors.textGrey, textAlign: 'center', maxWidth: 330, marginTop: 8 },
  actions: { width: '100%', alignItems: 'center', gap: 12, marginTop: 32 },
});
