import type { ReactNode } from 'react';
import { StatusBar } from 'expo-status-bar';
import { ScrollView, StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ConfettiGif } from '@/components/display/ConfettiGif';
import { Text } from '@/components/text/Text';
import { Colors, Layout, Typography } from '@/theme';

interface ResultPageProps {
  picture: ReactNode;
  title: ReactNode;
  /** Between the title and the text. */
  details?: ReactNode;
  body: ReactNode;
  bodyStyle?: StyleProp<TextStyle>;
  hasConfetti?: boolean;
  /** The ways on, one below the other. */
  children: ReactNode;
}

/** A page that tells the merchant how far things have come, and offers what comes next at one place on all of them. */
export function ResultPage({ picture, title, details, body, bodyStyle, hasConfetti = true, children }: ResultPageProps) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={Layout.screen}>
      <StatusBar style="dark" />
      {hasConfetti ? <ConfettiGif style={styles.behind} /> : null}
      <ScrollView contentContainerStyle={[styles.content, { paddingTop: top + 16 }]}>
        {picture}
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        {details}
        <Text style={[styles.body, bodyStyle]}>{body}</Text>
      </ScrollView>
      <View style={[styles.actions, { paddingBottom: bottom + 48 }]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  behind: { zIndex: 0 },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 16, paddingBottom: 16 },
  title: { ...Typography.header, textAlign: 'center', marginTop: 20, marginBottom: 4 },
  body: { color: Colors.textGrey, textAlign: 'center', maxWidth: 330 },
  actions: { alignItems: 'center', gap: 12, paddingHorizontal: 16 },
});
