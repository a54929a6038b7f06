/*
 * Leads through three slides on what can be changed of the website, then opens the customisation
 * screen. `current` is the one state that the pages, the dots and "Skip" share. The last slide has
 * the start button instead of dots and "Skip", and only that button tells the back end that the
 * introduction was seen.
 */
import { useIsFocused } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CustomizeColour } from '@/assets/pictures/CustomizeColour';
import { CustomizeFeatures } from '@/assets/pictures/CustomizeFeatures';
import { CustomizeListing } from '@/assets/pictures/CustomizeListing';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { PageDots } from '@/components/display/PageDots';
import { Pages } from '@/components/display/Pages';
import { DialogTextAction } from '@/components/overlays/DialogTextAction';
import { Text } from '@/components/text/Text';
import { useOwnersPage } from '@/features/auth/public';
import { navigateToRoute } from '@/navigation/core/navigate';
import { dispatch } from '@/state/dispatch';
import { Colors, Layout, Typography } from '@/theme';
import { postCustomizationOnboardingCompletedStatus } from '../state/actions';

/**
 * The order here is the order of the pages. The titles serve as keys and as labels of the dots, so
 * no two may be the same.
 */
const slides = [
  { title: 'Storefront Customization', text: 'You can now customize features of your online store to suit your preference.', Picture: CustomizeFeatures },
  // Its colours stand at the foot of the picture, which is what has to be seen.
  {
    title: 'Store Theme Colour',
    text: 'You can choose store theme colour and give your website a personalised feel.',
    Picture: CustomizeColour,
    showsFoot: true,
  },
  {
    title: 'Products Listing & more',
    text: 'You can choose how you want your products displayed on your website and so much more.',
    Picture: CustomizeListing,
  },
];

/** The height of the phone that the slides were drawn for. */
const DRAWN_HEIGHT = 805;

/** Shows what can be changed of the website, to whoever has never changed it. */
export default function CustomizationOnboarding() {
  useOwnersPage();
  // This screen stays in the stack beneath the customisation screen. Without the check its hidden
  // status bar would go on applying there.
  const isFocused = useIsFocused();
  const { bottom } = useSafeAreaInsets();
  const { height } = useWindowDimensions();
  const [current, setCurrent] = useState(0);
  // Compares the phone with the drawing: 644 high gives 0.8, 966 gives 1.2. The space around the
  // pictures follows this number in both directions.
  const scale = height / DRAWN_HEIGHT;
  // The pictures shrink with a lower phone but never grow beyond their drawn size. At 0.8 they are
  // 264 by 533.6; at 1.2 they stay 330 by 667, while the space above them grows from 48 to 57.6.
  const size = { width: 330 * Math.min(scale, 1), height: 667 * Math.min(scale, 1) };

  // Moves on without waiting for the dispatched action, so a slow back end doesn't keep the
  // merchant here.
  const start = () => {
    dispatch(postCustomizationOnboardingCompletedStatus());
    navigateToRoute('CUSTOMIZATION');
  };
  return (
    <View style={[Layout.screen, { paddingBottom: bottom + 16 }]}>
      {isFocused ? <StatusBar hidden /> : null}
      <Pages
        current={current}
        changePage={setCurrent}
        pages={slides.map(({ title, text, Picture, showsFoot }) => (
          <View key={title} style={styles.slide}>
            <View style={[styles.stage, showsFoot ? { justifyContent: 'flex-end', paddingBottom: 33 * scale } : { paddingTop: 48 * scale }]}>
              <View style={[styles.picture, size]}>
                <Picture {...size} />
              </View>
            </View>
            <Text role="heading" style={styles.title}>
              {title}
            </Text>
            <Text numberOfLines={3} style={styles.text}>
              {text}
            </Text>
          </View>
        ))}
      />
      <View style={styles.controls}>
        {current === slides.length - 1 ? (
          <PrimaryButton title="Start Customizing" handlePress={start} />
        ) : (
          <>
            <PageDots isAtMargin labels={slides.map(({ title }) => title)} current={current} changePage={setCurrent} />
            <DialogTextAction text="Skip" handlePress={() => setCurrent(slides.length - 1)} />
          </>
        )}
      </View>
    </View>
  );
}

/**
 * The stage takes the height that the texts leave and cuts off what doesn't fit. As the picture
 * may not shrink, a slide with `showsFoot` loses the top of its picture and the others lose the
 * foot. The minimum height of `controls` keeps the slides from jumping when the button takes the
 * place of the dots.
 */
const styles = StyleSheet.create({
  slide: { flex: 1 },
  stage: { flex: 1, alignItems: 'center', overflow: 'hidden', borderBottomLeftRadius: 30, borderBottomRightRadius: 30, backgroundColor: Colors.primary },
  // It runs on beyond the edge.
  picture: { flexShrink: 0 },
  title: { ...Typography.header, marginTop: 24, marginHorizontal: 16 },
  // Three lines on each slide: what follows never moves.
  text: {
    ...Typography.bodyBigger,
    minHeight: 3 * Typography.bodyBigger.lineHeight,
    marginTop: 4,
    marginHorizontal: 16,
    textAlign: 'justify',
    color: Colors.textGrey,
  },
  controls: { minHeight: 60, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: 16, marginTop: 8 },
});
