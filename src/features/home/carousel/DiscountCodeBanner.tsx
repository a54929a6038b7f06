/*
 * Fills a gradient card with an offer: a title, a line with the code set off in the middle, and a
 * call to act, where a press on the card runs `action`. Sizes for narrow phones lie between the
 * card's own styles and the caller's, so that the caller's win.
 */
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { ThemesOnSale } from '@/assets/pictures/ThemesOnSale';
import { GradientCard } from '@/components/display/GradientCard';
import { Text } from '@/components/text/Text';
import { Colors, Fonts } from '@/theme';

interface DiscountCodeBannerProps {
  code: string;
  title: string;
  /** Before the code, and after it. */
  LHSDesc?: string;
  RHSDesc: string;
  /**
   * Blanks at both ends are cut off before it reaches the card.
   */
  footerCTAtext?: string;
  bannerLogo?: ReactNode;
  titleStyle?: StyleProp<TextStyle>;
  descStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  action: () => void;
}

/** Phones that are narrower have a smaller text, unless the caller gives it a size. */
const NARROW = 390;

/** A card with a code that makes something cheaper. */
export function DiscountCodeBanner({
  code,
  title,
  LHSDesc = 'Use code',
  RHSDesc,
  footerCTAtext = 'Tap to claim',
  bannerLogo = <ThemesOnSale />,
  titleStyle,
  descStyle,
  containerStyle,
  action,
}: DiscountCodeBannerProps) {
  // A width of exactly 390 is not narrow; at 389 the title goes from 13 to 12 and the description
  // from 12 to 11.
  const isNarrow = useWindowDimensions().width < NARROW;
  return (
    <GradientCard
      title={title}
      titleStyle={[styles.title, isNarrow && { fontSize: 12 }, titleStyle]}
      description={
        <>
          {`${LHSDesc} `}
          <Text style={styles.code}>{` ${code} `}</Text>
          {RHSDesc}
        </>
      }
      descriptionStyle={[styles.description, isNarrow && { fontSize: 11 }, descStyle]}
      action={footerCTAtext.trim()}
      picture={bannerLogo}
      colors={['#002813', Colors.primary]}
      locations={[0.03, 0.8]}
      handlePress={action}
      containerStyle={containerStyle}
    />
  );
}

/**
 * Has to stay in the form of six digits: the code's background adds two more for the opacity, and
 * "22" is 34 of 255, about 13%.
 */
const mint = '#1CFF84';

/**
 * `code` has a size of its own, so it stays at 12.5 on narrow phones while the words around it
 * shrink.
 */
const styles = StyleSheet.create({
  title: { fontSize: 13 },
  description: { fontSize: 12, color: mint },
  code: { fontFamily: Fonts.CalibreSemiBold, fontSize: 12.5, letterSpacing: 0.5, color: mint, backgroundColor: `${mint}22` },
});
