import type { ReactNode } from 'react';
import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { EntryPage } from './EntryPage';

interface AuthScreenLayoutProps {
  children?: ReactNode;
  hasStatusBar?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  headerStyle?: StyleProp<ViewStyle>;
  /** Of the area that scrolls, and of its content. */
  mainContainerStyle?: StyleProp<ViewStyle>;
  mainContainerContentStyle?: StyleProp<ViewStyle>;
}

/** The page of a form that signs somebody in. It stays in place when the keyboard comes. */
export function AuthScreenLayout({ children, mainContainerStyle, mainContainerContentStyle, ...page }: AuthScreenLayoutProps) {
  const navigation = useNavigation();
  return (
    <EntryPage {...page} goBack={navigation.canGoBack() ? () => navigation.goBack() : undefined}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        style={[styles.main, mainContainerStyle]}
        contentContainerStyle={[styles.content, mainContainerContentStyle]}
      >
        {children}
      </ScrollView>
    </EntryPage>
  );
}

const styles = StyleSheet.create({
  main: { flex: 1 },
  content: { padding: 16 },
});
