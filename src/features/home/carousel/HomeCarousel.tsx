/*
 * Shows the merchant a swipeable row of cards chosen from the store's state, the account and two
 * live checks. useCards rebuilds the list on each render in order of urgency, and HomeCarousel
 * remembers the card in front by its key, not by its place. That key is turned into an index for
 * CardLoop and the dots, and CardLoop hands an index back after a swipe, which becomes a key
 * again. If nothing has been chosen after MOMENT_MS, the first card of that moment is held in
 * front.
 */
import { memo, useCallback, useEffect, useRef, useState, type ReactElement } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { StepVisualItem } from '@/components/display/StepVisualItem';
import { OTAUpdateCard } from '@/components/updates/OTAUpdateCard';
import { useCheckForUpdate } from '@/components/updates/useCheckForUpdate';
import { useIsOwner } from '@/features/auth/public';
import { isVerificationOffered, KycUpdateCard } from '@/features/kyc/public';
import { ActivateZavloTerminalCard, useStoreTerminals } from '@/features/payments/public';
import { navigateToRoute } from '@/navigation/core/navigate';
import { env } from '@/platform/env';
import { useAppSelector } from '@/state/rootState';
import { getStoreDetails } from '@/state/settings/selectors';
import { Colors, Typography } from '@/theme';
import { areThemesOnSale, reportOnOffer } from '../logic/offers';
import { Wrapped2024CarouselCard } from '../yearEnd/Wrapped2024CarouselCard';
import { CardLoop } from './CardLoop';
import { DiscountCodeBanner } from './DiscountCodeBanner';
import { FeatureHighlightItem } from './FeatureHighlightItem';

/**
 * FeatureHighlightItem writes the same 120 into its own styles, so the two have to change
 * together.
 */
const HEIGHT = 120;
/** Before that nobody has read the first card. */
const MOMENT_MS = 1000;

const openThemes = () => navigateToRoute('NEW_STORE_THEME');
const openOrders = () => navigateToRoute('ORDERS_TAB');

/**
 * Built once at load, so React gets the same element on each render. The `cc` added to the white
 * is its opacity, 204 of 255 or 80%, which works only while Colors.white is a six-digit hex
 * colour.
 */
const themesOnSale = (
  <DiscountCodeBanner
    key="themes"
    code={env.THEME_SALE_CODE}
    title="Get 20% off new themes!"
    titleStyle={{ ...Typography.bodyBigSemiBold, color: Colors.white }}
    descStyle={{ color: `${Colors.white}cc` }}
    RHSDesc=" to get 20% off on all themes. Valid till Feb 28, 2025."
    action={openThemes}
  />
);

/**
 * The one card without a condition. It keeps the list from ever being empty, which
 * `newest.current[0]!` below relies on.
 */
const highlight = (
  <FeatureHighlightItem
    key="orders"
    title="Track Orders, Drive Growth"
    description="See what sells, know your top customers, and grow your business - all in one place."
    button_text="Start Tracking Orders"
    button_action={openOrders}
  />
);

/** The report on the shop's year, as long as it is on offer. */
const useWrapped = () => ({ wrapped: reportOnOffer(useAppSelector((state) => getStoreDetails(state).wrapped)) });

/** What concerns this merchant now, the most urgent first. */
function useCards(): ReactElement[] {
  const { show, showModal, setShowModal, update, descriptionArray } = useCheckForUpdate();
  // The terminal's own screens find it loaded.
  const terminals = useStoreTerminals().data?.data;
  const isOwner = useIsOwner();
  // Until the answer has come `terminals` is undefined, which is not the same as none: only a
  // real, empty list brings the card.
  const lacksTerminal = isOwner && Array.isArray(terminals) && terminals.length === 0;
  const hasThemes = useAppSelector((state) => Boolean(getStoreDetails(state).meta?.themes_opt_in));
  const { wrapped } = useWrapped();
  const isUnverified = useAppSelector(isVerificationOffered);
  // An unmet condition leaves false in its place and the filter takes it out, so a card has no
  // fixed index: "orders" is first for staff without a report and second for staff with one.
  return [
    show && <OTAUpdateCard key="update" {...{ show, showModal, setShowModal, update, descriptionArray }} containerStyle={styles.card} />,
    lacksTerminal && <ActivateZavloTerminalCard key="terminal" />,
    isOwner && hasThemes && areThemesOnSale() && themesOnSale,
    wrapped && <Wrapped2024CarouselCard key="year" wrapped={wrapped} />,
    highlight,
    isUnverified && <KycUpdateCard key="identity" />,
  ].filter((card) => typeof card === 'object');
}

export const HomeCarousel = memo(() => {
  const { width } = useWindowDimensions();
  const cards = useCards();
  // By its key: a more urgent card that comes late must not take its place under the finger.
  const [front, setFront] = useState<string | null>(null);
  // findIndex gives -1 while nothing is held or once the held card has gone, and Math.max turns
  // that into the first card. With "orders" held, its index goes from 0 to 1 when the terminal
  // card arrives before it.
  const current = Math.max(
    0,
    cards.findIndex(({ key }) => key === front),
  );
  // Lets the callback and the timer, both made only once, read the list of the latest render
  // instead of the one they were created with.
  const newest = useRef(cards);
  useEffect(() => {
    newest.current = cards;
  });
  // An index beyond the list gives null, which means the first card again.
  const bringToFront = useCallback((index: number) => setFront(newest.current[index]?.key ?? null), []);
  // `known ??` leaves alone a card the merchant has already swiped to within that second. The
  // cleanup stops the timer if the carousel goes away first.
  useEffect(() => {
    const timer = setTimeout(() => setFront((known) => known ?? newest.current[0]!.key), MOMENT_MS);
    return () => clearTimeout(timer);
  }, []);
  // Stands after all the hooks, because the number of cards can change between renders and the
  // hooks must still run in the same order.
  if (cards.length === 1) return cards[0];
  return (
    <View style={styles.row}>
      <CardLoop cards={cards} cardWidth={width - 36} height={HEIGHT} current={current} setCurrent={bringToFront} />
      <View aria-hidden style={styles.dots}>
        {cards.map(({ key }, index) => (
          <StepVisualItem key={key} step={index + 1} currentStep={current + 1} />
        ))}
      </View>
    </View>
  );
});

/**
 * The row reaches 4 beyond the page on the left and 16 on the right. The 12 on the right of the
 * dots leaves 4 on both sides, so they are centred on the page.
 */
const styles = StyleSheet.create({
  card: { height: HEIGHT },
  // Up to the edge of the screen. Each card has a gap before it: the one in front stands in line with the page.
  row: { marginLeft: -4, marginRight: -16 },
  dots: { flexDirection: 'row', justifyContent: 'center', marginTop: 7, marginRight: 12 },
});
