import { StatusBar } from 'expo-status-bar';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AccountCreated } from '@/assets/pictures/AccountCreated';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { ConfettiGif } from '@/components/display/ConfettiGif';
import { scaleIfScreenSmall } from '@/components/screenSize';
import { Text } from '@/components/text/Text';
import { Colors, Layout, Typography } from '@/theme';

const PICTURE = scaleIfScreenSmall(238);

/** Shown once the account exists. */
export function AccountCreationSuccess({ onContinue }: { onContinue?: () => void }) {
  const { top, bottom } = useSafeAreaInsets();
  const handleContinuePress = () => onContinue?.();
  return (
    <View style={Layout.screen}>
      <StatusBar style="dark" />
      <ConfettiGif />
      <ScrollView contentContainerStyle={[styles.content, { paddingTop: top + 16 }]}>
        <AccountCreated width={PICTURE} height={PICTURE} />
        <Text role="heading" style={styles.title}>Woohooo!</Text>
        <Text style={styles.text}>{"You've successfully created your Zavlo account"}</Text>
      </ScrollView>
      <View style={[styles.action, { paddingBottom: bottom + 48 }]}><PrimaryButton title="Continue" handlePress={handleContinuePress} /></View>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  title: { ...Typography.headerLarge, fontSize: 33, marginTop: 8, textAlign: 'center' },
  text: { color: Colors.textGrey, textAlign: 'center', width: '75%', marginBottom: 16 },
  action: { paddingHorizontal: 16 },
});
