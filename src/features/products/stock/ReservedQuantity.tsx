/*
 * Shows a line with the reserved quantity and a link to the orders behind it, wrapped in a tooltip
 * that introduces the feature. The parent owns the hint: it passes in the ref through which the
 * tooltip is opened and the function that closes it.
 */
import { StyleSheet, View } from 'react-native';
import { InlineIconButton } from '@/components/buttons/InlineIconButton';
import { Icon } from '@/components/icons/Icon';
import { WalkthroughTooltip } from '@/components/overlays/WalkthroughTooltip';
import { WhatsNewBand } from '@/components/overlays/WhatsNewBand';
import { ChevronLink } from '@/components/text/ChevronLink';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import type { useReservedStockHint } from './useReservedStockHint';

/**
 * Shown only for a quantity above nothing; that choice is the parent's.
 */
interface ReservedQuantityProps {
  /**
   * Cut to a whole number for display, so 2.7 is shown as 2.
   */
  quantity: number;
  /**
   * Without it the info icon is drawn as a plain picture that cannot be pressed.
   */
  explain?: () => void;
  /** Shows the orders that hold it. */
  view: () => void;
  /** Tells once what this is. */
  news: Pick<ReturnType<typeof useReservedStockHint>, 'hint' | 'close'>;
}

/** How much of a product unpaid orders hold. */
export const ReservedQuantity = ({ quantity, explain, view, news }: ReservedQuantityProps) => (
  <WalkthroughTooltip
    ref={news.hint}
    renderHeader={() => <WhatsNewBand />}
    contentTitle="Reserved Inventory"
    contentDesc="You can view the quantities being held because some of your customers have ordered it."
    nextBtnText="Okay"
    onNext={news.close}
    hidePrevious
    tooltipProps={bubble}
  >
    <View style={styles.row}>
      {explain ? (
        <InlineIconButton icon="info" label="About reserved quantity" size={14} handlePress={explain} />
      ) : (
        <Icon name="info" size={14} color={Colors.primary} />
      )}
      <Text style={styles.text}>Reserved quantity: {Math.trunc(quantity)}</Text>
      <ChevronLink text="View" handlePress={view} />
    </View>
  </WalkthroughTooltip>
);

/**
 * Kept outside the component, so the tooltip gets the same object at each render.
 */
const bubble = { contentStyle: { minHeight: 150, borderRadius: 8 } };
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, paddingHorizontal: 12 },
  text: { ...Typography.bodyMedium, color: Colors.textGrey },
});
