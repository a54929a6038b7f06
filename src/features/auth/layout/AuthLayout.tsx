import type { ReactNode } from 'react';
import { useNavigation } from '@react-navigation/native';
import { KeyboardAvoidingView, ScrollView, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { EntryPage } from '@/components/headers/EntryPage';
import { Layout } from '@/theme';

interface AuthScreenLayoutProps {
  children?: ReactNode;
  hasStatusBar?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  headerStyle?: StyleProp<ViewStyle>;
  /** Of the area that scrolls, and of its content. */
  mainContainerStyle?: StyleProp<ViewStyle>;
  mainContainerContentStyle?: StyleProp<ViewStyle>;
}

/** The page of a form that signs somebody in. What the keyboard would cover can be scrolled to above it. */
export function AuthScreenLayout({ children, mainContainerStyle, mainContainerContentStyle, ...page }: AuthScreenLayoutProps) {
  const navigation = useNavigation();
  return (
    <EntryPage {...page} goBack={navigation.canGoBack() ? () => navigation.goBack() : undefined}>
      <KeyboardAvoidingView behavior="padding" style={Layout.screen}>
        <ScrollView
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          style={[styles.main, mainContainerStyle]}
          contentContainerStyle={[styles.content, mainContainerContentStyle]}
        >
          {children}
        </ScrollView>
      </KeyboardAvoidingView>
    </EntryPage>
  );
}

const styles = StyleSheet.create({
  main: { flex: 1 },
  content: { padding: 16 },
});
