import type { ReactNode } from 'react';
import { useIsFocused } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Header } from '@/components/headers/Header';
import { Colors, Layout } from '@/theme';

/** Where no status bar is known of, a page keeps this room for one. */
const STATUS_BAR_HEIGHT = 40;

/** The room that a page leaves free at its top. */
export const useTopRoom = () => useSafeAreaInsets().top || STATUS_BAR_HEIGHT;

interface EntryPageProps {
  /** Without it there is no way back. */
  goBack?: () => unknown;
  /** Stands above the way back. */
  progress?: ReactNode;
  hasStatusBar?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  headerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The page of whoever is not in the app proper yet. Titles and ways back stand at one height on all of them. */
export function EntryPage({ goBack, progress, hasStatusBar = true, containerStyle, headerStyle, children }: EntryPageProps) {
  const isFocused = useIsFocused();
  const top = useTopRoom();
  return (
    <View style={[Layout.screen, { paddingTop: top }, containerStyle]}>
      {hasStatusBar && isFocused ? <StatusBar style="dark" hidden={false} /> : null}
      {progress ? <View style={styles.progress}>{progress}</View> : null}
      <Header left={Boolean(goBack)} handleLeftPress={goBack} containerStyle={[styles.header, headerStyle]} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  // In the header's own margin: it moves nothing down.
  progress: { height: 0, paddingHorizontal: 16, zIndex: 1 },
  header: { backgroundColor: Colors.white, paddingBottom: 0 },
});
