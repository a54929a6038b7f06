/*
 * Turns an order into a PNG and lets the user look at it before it is sent. Drawing loads the page
 * as HTML into a web frame out of view, and the message that page posts is read as the picture.
 * The picture comes back through one callback, which either stores it along with its order or
 * closes the sheet with an alert. As soon as there is a picture, it takes the place of the drawing
 * and the send button works.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { ActivityIndicatorInternal } from '@/components/overlays/ActivityIndicatorInternal';
import { BottomModal } from '@/components/overlays/BottomModal';
import type { SheetFor } from '@/components/overlays/useSheetFor';
import { Note } from '@/components/text/Note';
import { doesOrderHaveReceipt } from '@/features/orders/public';
import type { OrderRecord } from '@/features/orders/types';
import { WebFrame } from '@/platform/WebFrame';
import { showAlert } from '@/services/feedback';
import { useAppSelector } from '@/state/rootState';
import { getStoreDetails } from '@/state/settings/selectors';
import { Colors } from '@/theme';
import { invoicePage } from './invoicePage';
import { readPicture, type PagePicture } from './pageScript';

/** A page that has not drawn itself by then won't. */
const LIMIT_MS = 15_000;

/** Draws the invoice out of sight and hands over its picture, or nothing when there is none. */
function Drawing({ order, handleEnd }: { order: OrderRecord; handleEnd: (picture?: PagePicture) => void }) {
  const { width, height } = useWindowDimensions();
  const store = useAppSelector(getStoreDetails);
  const [html, setHtml] = useState<string>();
  // The effect below runs once, yet its timer and a failed load must reach the handleEnd of the
  // latest render.
  const end = useEffectEvent(handleEnd);
  // Store and order are read when the drawing begins; a later change to them does not start it
  // again. A rejected load ends without a picture.
  const begin = useEffectEvent(() => {
    invoicePage(store, order).then(setHtml, () => end());
  });
  useEffect(() => {
    begin();
    // Starts together with the load, so the limit covers loading and drawing. The cleanup matters
    // after success too: with a picture after 3 seconds, a timer left running would close the
    // sheet 12 seconds later.
    const timer = setTimeout(() => end(), LIMIT_MS);
    return () => clearTimeout(timer);
  }, []);
  if (html === undefined) return null;
  // The frame keeps the full window size but stands aside: at a width of 390 it reaches from -780
  // to -390 relative to its parent.
  return (
    <View aria-hidden style={[styles.aside, { left: -2 * width, width, height }]}>
      <WebFrame source={{ html }} onMessage={(text) => handleEnd(readPicture(text))} />
    </View>
  );
}

interface InvoicePreviewProps {
  sheet: SheetFor<OrderRecord>;
  /** Of the customer. */
  name: string;
  /**
   * Gets the bare base64 of the PNG, without the data prefix that the preview adds.
   */
  send: (picture: string) => unknown;
}

/** Shows the invoice of an order, or its receipt, before it is sent as a picture. */
export function InvoicePreview({ sheet, name, send }: InvoicePreviewProps) {
  const window = useWindowDimensions();
  const order = sheet.subject;
  // Kept with the order object itself and compared by identity. Another object, even with the same
  // id, hides the picture and brings Drawing back.
  const [drawn, setDrawn] = useState<{ order: OrderRecord; picture: PagePicture }>();
  // Never one that was drawn of another order.
  const picture = drawn && drawn.order === order ? drawn.picture : undefined;
  const isReceipt = doesOrderHaveReceipt(order?.payment_status);
  // The picture's height follows from this: in a window 390 wide it is 351, so a picture of 800 by
  // 1200 is shown 526.5 high.
  const width = 0.9 * window.width;

  // Gets undefined after a failed load or when time is up. The sheet is then closed, as its
  // spinner would otherwise turn without end.
  const keep = (next?: PagePicture) => {
    if (order && next) setDrawn({ order, picture: next });
    else {
      sheet.ref.current?.close();
      showAlert({ title: 'An error occurred', desc: 'Please try again' });
    }
  };
  // Drawing is mounted only while there is no picture, and its key gives an order with another id
  // its own page and timer.
  return (
    <BottomModal
      ref={sheet.ref}
      handleModalClosing={sheet.handleModalClosing}
      handleModalClose={sheet.handleModalClose}
      title={`Preview ${isReceipt ? 'Receipt' : 'Invoice'}`}
      hasCustomHeight
      customHeight={0.8}
      primaryButtonTitle={`Send ${isReceipt ? 'Receipt' : 'Invoice'}`}
      handlePrimaryButtonPress={() => picture && send(picture.png)}
      disabled={!picture}
    >
      {picture ? (
        <Image
          source={{ uri: `data:image/png;base64,${picture.png}` }}
          accessibilityLabel={isReceipt ? 'Receipt' : 'Invoice'}
          resizeMode="contain"
          style={[styles.picture, { width, height: (picture.height / picture.width) * width }]}
        />
      ) : (
        <View style={{ height: window.height / 2 }}>
          <ActivityIndicatorInternal isVisible />
          {order ? <Drawing key={order.id} order={order} handleEnd={keep} /> : null}
        </View>
      )}
      <Note style={styles.note}>
        You’re about to send {isReceipt ? 'a receipt' : 'an invoice'} to {name}
      </Note>
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  aside: { position: 'absolute', top: 0 },
  picture: { alignSelf: 'center', marginTop: 4, borderWidth: 1, borderColor: Colors.borderGrey },
  note: { marginTop: 16 },
});
