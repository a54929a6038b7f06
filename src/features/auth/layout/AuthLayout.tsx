import type { ReactNode } from 'react';
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Header } from '@/components/headers/Header';
import { Colors, Layout } from '@/theme';

/** Where no status bar is known of, the page keeps this room for one. */
const STATUS_BAR_HEIGHT = 40;

interface AuthScreenLayoutProps {
  children?: ReactNode;
  hasStatusBar?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  headerStyle?: StyleProp<ViewStyle>;
  /** Of the area that scrolls, and of its content. */
  mainContainerStyle?: StyleProp<ViewStyle>;
  mainContainerContentStyle?: StyleProp<ViewStyle>;
}

/** The page of whoever is not signed in yet. It stays in place when the keyboard comes. */
export function AuthScreenLayout({
  children, hasStatusBar = true, containerStyle, headerStyle, mainContainerStyle, mainContainerContentStyle,
}: AuthScreenLayoutProps) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { top } = useSafeAreaInsets();
  return (
    <View style={[Layout.screen, { paddingTop: top || STATUS_BAR_HEIGHT }, containerStyle]}>
      {hasStatusBar && isFocused ? <StatusBar style="dark" hidden={false} /> : null}
      <Header left={navigation.canGoBack()} handleLeftPress={() => navigation.goBack()} containerStyle={[styles.header, headerStyle]} />
      <ScrollView
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        style={[styles.main, mainContainerStyle]}
        contentContainerStyle={[styles.content, mainContainerContentStyle]}
      >
        {children}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { backgroundColor: Colors.white, paddingVertical: 8 },
  main: { flex: 1 },
  content: { padding: 16, paddingTop: 8 },
});
