import type { ReactNode } from 'react';
import { StatusBar } from 'expo-status-bar';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CloseButton } from '@/components/overlays/CloseButton';
import { Text } from '@/components/text/Text';
import { resetToMainTabs } from '@/navigation/core/navigate';
import { useBackButton } from '@/navigation/core/useBackButton';
import { Colors, Layout, Typography } from '@/theme';

interface WebsitePageProps {
  picture: ReactNode;
  /** Behind everything else. */
  background?: ReactNode;
  /** The link and what can be done with it. */
  children: ReactNode;
}

/** Shows a merchant his new website. It is left for the main tabs only. */
export function WebsitePage({ picture, background, children }: WebsitePageProps) {
  const { top, bottom } = useSafeAreaInsets();
  useBackButton(() => resetToMainTabs());
  return (
    <View style={[Layout.screen, { paddingTop: top }]}>
      <StatusBar style="dark" />
      {background}
      <View style={styles.close}><CloseButton size={18} color={Colors.textGrey} handlePress={() => resetToMainTabs()} /></View>
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}>
        {picture}
        <Text role="heading" style={styles.title}>Yaay! Your website is ready!</Text>
        {children}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  close: { alignItems: 'flex-end', padding: 20 },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16, paddingHorizontal: 20 },
  title: { ...Typography.header1, textAlign: 'center', marginTop: 8 },
});
