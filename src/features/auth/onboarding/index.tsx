/*
 * Shows the welcome slides with their dots, and below them the ways to sign in or to register. One
 * index, held here, drives both the pages and the dots, and either can change it. The slides come
 * from a constant list, so nothing is loaded and there is no empty state.
 */
import { useState } from 'react';
import { useIsFocused } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { PageDots } from '@/components/display/PageDots';
import { Pages } from '@/components/display/Pages';
import { useTopRoom } from '@/components/headers/EntryPage';
import { scaleIfScreenSmall } from '@/components/screenSize';
import { Text } from '@/components/text/Text';
import { navigateToRoute } from '@/navigation/core/navigate';
import { Colors, Layout, Typography } from '@/theme';
import { slides } from './slides';

/** The first thing that anyone sees of the app. */
export default function Onboarding() {
  // An index into `slides`, starting with the first. The pages and the dots must share it, or the
  // marked dot would no longer belong to the slide in view.
  const [current, changeSlide] = useState(0);
  // A stack keeps this screen mounted beneath the one opened from it. The hidden status bar is
  // therefore drawn only while this screen has the focus, so that it doesn't stay hidden on the
  // next.
  const isFocused = useIsFocused();
  const top = useTopRoom();
  const { bottom } = useSafeAreaInsets();

  // Titles serve as the keys of the slides and as the labels of the dots, so two slides may not
  // share one.
  return (
    <View style={[Layout.screen, { paddingTop: top, paddingBottom: bottom }]}>
      {isFocused ? <StatusBar hidden /> : null}
      <Pages
        current={current}
        changePage={changeSlide}
        pages={slides.map(({ title, text, Picture }) => (
          <View key={title} style={styles.slide}>
            <Text role="heading" style={styles.title}>
              {title}
            </Text>
            <Picture width={scaleIfScreenSmall(280)} height={scaleIfScreenSmall(250)} />
            <Text numberOfLines={3} style={styles.text}>
              {text}
            </Text>
          </View>
        ))}
      />
      <PageDots labels={slides.map(({ title }) => title)} current={current} changePage={changeSlide} />
      <View style={styles.buttons}>
        <PrimaryButton title="Sign In" handlePress={() => navigateToRoute('LOGIN')} />
        <PrimaryButton
          title="Create an account"
          handlePress={() => navigateToRoute('REGISTER')}
          containerStyle={{ elevation: 0 }}
          buttonStyle={styles.secondary}
          titleStyle={{ color: Colors.textGrey }}
        />
      </View>
    </View>
  );
}

/**
 * `minHeight` and `numberOfLines` belong together: a text is cut after three lines and takes the
 * room of three even when it is shorter. Change both at once.
 */
const styles = StyleSheet.create({
  slide: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 24, gap: 16 },
  title: { ...Typography.header, textAlign: 'center' },
  text: {
    ...Typography.bodyBigger,
    color: Colors.textGrey,
    textAlign: 'center',
    maxWidth: 300,
    // Room for three lines on each: the pictures then stand at one height.
    minHeight: 3 * Typography.bodyBigger.lineHeight,
  },
  buttons: { padding: 16, gap: 12 },
  secondary: { backgroundColor: Colors.white, borderWidth: 1, borderColor: Colors.grey },
});
