import { LinearGradient } from 'expo-linear-gradient';
import { StatusBar } from 'expo-status-bar';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Logo } from '@/assets/pictures/Logo';
import { TerminalWelcome } from '@/assets/pictures/TerminalWelcome';
import { IconButton } from '@/components/buttons/IconButton';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Text } from '@/components/text/Text';
import { TextLink } from '@/components/text/TextLink';
import { goBack, navigateToRoute, resetToMainTabs } from '@/navigation/core/navigate';
import { env } from '@/platform/env';
import { openPage } from '@/services/openPage';
import { Colors, Typography } from '@/theme';
import { trackTerminal } from '../track';

const ways = [
  { name: 'Bank Transfer', color: Colors.amber },
  { name: 'USSD', color: Colors.primaryLightest },
  { name: 'Card', color: Colors.orange },
];

/** The way into a payment terminal. */
export default function WelcomeToZavloTerminal() {
  const { top, bottom } = useSafeAreaInsets();
  const { width, height } = useWindowDimensions();
  useEffect(() => trackTerminal('ZAVLO_WELCOME_TO_TERMINAL'), []);
  return (
    <LinearGradient colors={[Colors.primary, Colors.splash]} style={styles.page}>
      <StatusBar style="light" />
      <ScrollView contentContainerStyle={[styles.content, { paddingTop: top + 8, paddingBottom: bottom + 20 }]} showsVerticalScrollIndicator={false}>
        <View style={styles.close}>
          <IconButton icon="close" label="Close" color={Colors.white} handlePress={() => goBack(resetToMainTabs)} />
        </View>
        <Logo light width={111} height={36} />
        <Text role="heading" style={styles.title}>
          New Offline Payment Method
        </Text>
        <Text style={styles.text}>Use Zavlo Terminal to receive payments offline.</Text>
        <TerminalWelcome width={width} height={height * 0.35} />
        <Text style={styles.text}>Accept payments via</Text>
        <View style={styles.ways}>
          {ways.map(({ name, color }) => (
            <View key={name} style={styles.way}>
              <View style={[styles.mark, { backgroundColor: color }]} />
              <Text style={styles.wayName}>{name}</Text>
            </View>
          ))}
        </View>
        <View style={styles.actions}>
          <PrimaryButton title="Continue" color={Colors.white} titleStyle={styles.continue} handlePress={() => navigateToRoute('WHAT_IS_ZAVLO_TERMINAL')} />
          <TextLink linkText="Learn more about Zavlo Terminal" linkStyle={styles.link} handleLinkPress={() => openPage(env.TERMINAL_PAGE_URL)} />
        </View>
      </ScrollView>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1, alignItems: 'center' },
  close: { alignSelf: 'flex-end', paddingRight: 4 },
  title: { ...Typography.header1, color: Colors.white, textAlign: 'center', marginTop: 16, marginHorizontal: 16 },
  text: { color: Colors.white, textAlign: 'center', marginHorizontal: 16 },
  ways: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8, marginTop: 8, marginHorizontal: 16 },
  way: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
    paddingVertical: 5,
    borderRadius: 16,
    backgroundColor: 'rgba(255, 255, 255, 0.16)',
  },
  mark: { width: 8, height: 8, borderRadius: 4 },
  wayName: { ...Typography.bodyMediumMedium, color: Colors.white },
  actions: { alignSelf: 'stretch', alignItems: 'center', gap: 20, marginTop: 'auto', paddingTop: 24, paddingHorizontal: 16 },
  continue: { color: Colors.primary },
  link: { ...Typography.bodyBigMedium, color: Colors.white, textDecorationLine: 'underline' },
});
