/*
 * Draws one carousel card as a single pressable row, with the texts on the left taking the free
 * width and a picture on the right. A press anywhere on the card goes through usePressOnce to the
 * caller's action. The text styles are worked out once, when the module loads, while the choice of
 * the smaller title is made again on each render.
 */
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SalesInsight } from '@/assets/pictures/SalesInsight';
import { usePressOnce } from '@/components/buttons/usePressOnce';
import { scaleIfScreenSmall } from '@/components/screenSize';
import { Text } from '@/components/text/Text';
import { Colors, Fonts } from '@/theme';

interface FeatureHighlightItemProps {
  title: string;
  description: string;
  button_text: string;
  /**
   * May be left out: the card is still drawn as a button, and usePressOnce is handed undefined.
   */
  button_action?: () => void;
}

/** A card that points to something the app can do. */
export function FeatureHighlightItem({ title, description, button_text, button_action }: FeatureHighlightItemProps) {
  // A window 390 wide keeps the large title and one of 389 gets the small one.
  const isNarrow = useWindowDimensions().width < 390;
  const press = usePressOnce(button_action);
  return (
    <Pressable role="button" onPress={press} style={({ pressed }) => [styles.card, pressed && styles.pressed]}>
      <View style={styles.texts}>
        <Text numberOfLines={1} style={[styles.title, isNarrow && styles.smallTitle]}>
          {title}
        </Text>
        <Text numberOfLines={3} style={styles.description}>
          {description}
        </Text>
        <Text style={styles.action}>{button_text}</Text>
      </View>
      <SalesInsight width={scaleIfScreenSmall(80)} height={scaleIfScreenSmall(80)} />
    </Pressable>
  );
}

const text = (fontFamily: string, fontSize: number, lineHeight: number) => ({
  fontFamily,
  fontSize: scaleIfScreenSmall(fontSize),
  lineHeight: scaleIfScreenSmall(lineHeight),
});

/**
 * `smallTitle` replaces the font size alone, so the title's line height, and with it the layout of
 * the card, stays the same on a narrow window.
 */
const styles = StyleSheet.create({
  card: {
    height: 120,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingLeft: 14,
    paddingRight: 4,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: Colors.smokedGrey2,
    backgroundColor: Colors.accentWhite,
  },
  pressed: { opacity: 0.8 },
  texts: { flex: 1 },
  title: text(Fonts.CalibreSemiBold, 19, 22.1),
  smallTitle: { fontSize: scaleIfScreenSmall(17) },
  description: { ...text(Fonts.Calibre, 13, 16), color: Colors.textGrey, marginTop: 4 },
  action: { ...text(Fonts.CalibreSemiBold, 11, 17), color: Colors.primary, textTransform: 'uppercase', marginTop: 8 },
});
