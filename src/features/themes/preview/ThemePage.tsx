/*
 * Lays out a theme's page from a query that the caller runs: header, picture, name, features and a
 * bar of actions. The query decides which of three bodies is shown: the theme once there is data,
 * a spinner while the first data is fetched, or a failure with a retry. The actions stand outside
 * that choice, so the caller has to disable those that need a theme.
 */
import type { UseQueryResult } from '@tanstack/react-query';
import type { ReactNode } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { BottomActions } from '@/components/buttons/BottomActions';
import { FailedLoad } from '@/components/display/FailedLoad';
import { Header, type HeaderProps } from '@/components/headers/Header';
import { Screen } from '@/components/headers/Screen';
import { Text } from '@/components/text/Text';
import { Colors, Layout, Typography } from '@/theme';
import { readTheme } from '../logic/readTheme';
import type { StorefrontTheme } from '../types';
import { PreviewThemeImage } from './PreviewThemeImage';
import { ThemeDetailsRow } from './ThemeDetailsRow';

/**
 * The picked header props are gathered by the rest parameter of the component and handed to the
 * header unchanged.
 */
interface ThemePageProps extends Pick<HeaderProps, 'title' | 'rightComponent' | 'handleRightPress' | 'isRightDisabled'> {
  query: UseQueryResult<StorefrontTheme>;
  /** Below the name. */
  about?: ReactNode;
  /** What can be done with the theme, also while it is not there. */
  actions: ReactNode;
}

/** One theme: what it looks like and what it can do. */
export function ThemePage({ query, about, actions, ...header }: ThemePageProps) {
  // Data counts before fetching: a theme that is already there stays on screen while it is fetched
  // again, and also if that fetch fails.
  const { data: theme, isFetching, refetch } = query;
  // Runs before the check for a theme, so it must cope with undefined. Without features the whole
  // grey block is left out, heading included.
  const { name, picture, features } = readTheme(theme);
  return (
    <Screen>
      <Header {...header} left right />
      <View style={Layout.screen}>
        {theme ? (
          <ScrollView contentContainerStyle={styles.content}>
            <PreviewThemeImage preview_image={picture} />
            <View>
              <Text role="heading" style={styles.name}>
                {name}
              </Text>
              {about}
            </View>
            {features ? (
              <View style={styles.features}>
                <Text style={Typography.bodyBigSemiBold}>Features</Text>
                {features.map((feature, index) => (
                  <ThemeDetailsRow key={index} text={feature} />
                ))}
              </View>
            ) : null}
          </ScrollView>
        ) : null}
        {!theme && isFetching ? <ActivityIndicator size="large" color={Colors.primary} style={{ flex: 1 }} /> : null}
        {!theme && !isFetching ? <FailedLoad title="This theme could not be loaded" retry={() => refetch()} /> : null}
      </View>
      <BottomActions mainContainerStyle={styles.actions}>{actions}</BottomActions>
    </Screen>
  );
}

/**
 * In content, paddingBottom wins over padding: 32 below, 16 on the other sides.
 */
const styles = StyleSheet.create({
  content: { padding: 16, gap: 16, paddingBottom: 32 },
  name: { ...Typography.header1, textTransform: 'capitalize' },
  features: { gap: 10, padding: 16, borderRadius: 6, backgroundColor: Colors.whitishGrey },
  actions: { gap: 12 },
});
