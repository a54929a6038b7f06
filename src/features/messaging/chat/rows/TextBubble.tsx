/*
 * Splits a message text into parts and draws them in one bubble with the time. The shop's address,
 * products and orders from the app state tell analyzeMessage which links are the shop's own. Plain
 * links open in the app's browser; store links do too, and also get a card for the product or
 * order found. The same parts go to the context menu for copying.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { getFormattedOrders, readOrder } from '@/features/orders/public';
import { getAllProducts } from '@/features/products/public';
import { openInApp } from '@/platform/browser';
import { useAppSelector } from '@/state/rootState';
import { getStoreDetails } from '@/state/settings/selectors';
import { isRecord } from '@/utils/answer';
import { analyzeMessage, lastPieceOf, type MessagePart } from '../../logic/analyzeMessage';
import { looks, sides, type Side } from './looks';
import { MessageChatContextMenu } from './MessageChatContextMenu';
import { renderOrderView, renderProductView } from './StoreCards';
import { Time } from './Time';

/** People often leave out the beginning of an address. */
const openLinkInApp = (link: string) => {
  void openInApp(/^www\./i.test(link) ? `https://${link}` : link);
};

/** A text in its bubble. Links to products and orders that the app knows show them. */
export function TextBubble({ text, time, orientation }: { text?: string | null; time?: string; orientation: Side }) {
  const { url } = useAppSelector(getStoreDetails);
  const products = useAppSelector(getAllProducts);
  const orders = useAppSelector(getFormattedOrders);
  // The analysis runs again when the text or any of the store data changes, so a card can appear
  // once its product or order has loaded.
  const parts = useMemo(
    () =>
      analyzeMessage(text, {
        url,
        // The id comes from a message, so an inherited name such as "constructor" must not pass
        // for a product.
        hasProduct: (id) => Object.hasOwn(products, id) && isRecord(products[id]),
        hasOrderPage: (address) => orders.some((order) => readOrder(order).order_page === address),
      }),
    [text, url, products, orders],
  );
  const colors = sides[orientation];

  const renderStoreLinkView = ({ exact_type, link }: Extract<MessagePart, { type: 'store_link' }>) => {
    // The last piece of a product link is its key: a path ending in products/7 looks up
    // products['7']. For other store links this is false and the orders are searched.
    const product = exact_type === 'product_store_link' && products[lastPieceOf(link)];
    const order = orders.find(({ order_page }) => order_page === link);
    return product ? renderProductView(product) : order ? renderOrderView(order) : null;
  };
  const renderPart = (part: MessagePart, index: number) => {
    // The index will do as a key because the parts hold no state of their own.
    if (part.type === 'text')
      return (
        <Text key={index} style={[styles.text, { color: colors.text }]}>
          {part.text.trim()}
        </Text>
      );
    const link = (
      <Text key={index} role="link" onPress={() => openLinkInApp(part.link)} style={[styles.link, { color: colors.link }]}>
        {part.link}
      </Text>
    );
    if (part.type === 'link') return link;
    return (
      <View key={index}>
        {link}
        {renderStoreLinkView(part)}
      </View>
    );
  };
  // A single text or plain link has the time beside it. Several parts, a card or an empty message
  // put it below.
  return (
    <MessageChatContextMenu
      item={parts}
      style={[looks.bubble, looks[orientation], parts.length === 1 && parts[0]!.type !== 'store_link' ? styles.line : styles.column]}
    >
      {parts.map(renderPart)}
      <Time of={time} color={colors.quiet} />
    </MessageChatContextMenu>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'flex-end', gap: 8 },
  column: { gap: 4 },
  // A browser would let a word that is wider than the bubble run out of it.
  text: { flexShrink: 1, minWidth: 0 },
  link: { flexShrink: 1, minWidth: 0, textDecorationLine: 'underline' },
});
