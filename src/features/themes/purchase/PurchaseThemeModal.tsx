/*
 * Sells a theme from a sheet, with or without a coupon. A press first checks whether the shop has
 * the theme by now, and only then sends the purchase. The answer decides the way on: an
 * authorization url leads to the payment page, none to the status screen. The coupon hook holds
 * the code and the reduced price, and the code is sent only while that price holds.
 */
import { useNavigation } from '@react-navigation/native';
import type { RefObject } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { Divider } from '@/components/display/Divider';
import { FormInputComponent } from '@/components/forms/FormInput';
import { Icon } from '@/components/icons/Icon';
import { BottomModal } from '@/components/overlays/BottomModal';
import type { SheetRef } from '@/components/overlays/Sheet';
import { Text } from '@/components/text/Text';
import { navigateToRoute, replaceRoute } from '@/navigation/core/navigate';
import { useRecordId } from '@/navigation/core/useRecordId';
import { isPaidByNow, tellUnpaid } from '@/services/awaitPayment';
import { ShowFlashMessage } from '@/services/feedback';
import { useChange } from '@/services/useChange';
import { Colors, Typography } from '@/theme';
import { useKeyboard } from '@/utils/hooks';
import { formatTotalOrderPrice, type Amount } from '@/utils/money';
import { refreshThemes } from '../api/kept';
import { isThemeBought, useSingleTheme } from '../api/queries';
import { purchaseTheme } from '../api/requests';
import { themeSubject } from '../logic/owned';
import { readTheme } from '../logic/readTheme';
import { useCoupon } from './useCoupon';

/** In place of an answer: the shop has the theme by now. */
const owned: Awaited<ReturnType<typeof purchaseTheme>> = { data: {} };

/** Buys the theme of the screen that holds it. */
export function PurchaseThemeModal({ recordModalref }: { recordModalref: RefObject<SheetRef | null> }) {
  // Needed for isFocused, which tells whether the merchant is still on this screen when the answer
  // comes.
  const navigation = useNavigation();
  const id = useRecordId();
  // The theme may be missing or being fetched again: without it the button is disabled, and during
  // a fetch it is loading.
  const { data: theme, isFetching } = useSingleTheme(id);
  const { name, price } = readTheme(theme);
  const coupon = useCoupon(id);
  // The sheet takes the height of its content only while the keyboard is hidden.
  const [isKeyboardShown] = useKeyboard();
  // The subject ties the purchase to its theme, under the same helper that the payment page uses
  // for its wait. Without an id there is no subject, and the button does nothing.
  const { run: buy, isBusy } = useChange({
    subject: id === undefined ? undefined : themeSubject(id, name),
    deed: 'Purchase',
    // The check comes first because a payment may have been booked since the page was loaded;
    // skipping it could charge the shop twice. A code that was typed but not accepted is left out,
    // so the body is then {}.
    send: async (themeId: number) =>
      (await isPaidByNow(() => isThemeBought(themeId))) ? owned : purchaseTheme(themeId, coupon.isHeld ? { coupon_code: coupon.code } : {}),
    // Data is what makes an answer clear, even when empty: { data: {} } is a purchase with nothing
    // to pay, while {} is not taken as done.
    isDone: (answer) => Boolean(answer?.data),
    handleDone: (answer, themeId) => {
      const url = answer?.data?.authorization_url;
      // Compared by identity, since a free purchase can look just the same: data without a url.
      if (answer === owned) ShowFlashMessage({ message: 'You have this theme already', type: 'success', icon: 'success' });
      // Bought already, when there was nothing to pay.
      else if (!url) refreshThemes();
      // Somebody who has gone elsewhere is not pulled to another screen. If a payment was still to
      // be made, they are told so instead.
      if (!navigation.isFocused()) {
        if (url) tellUnpaid();
      } else if (url) replaceRoute('PAYSTACK_WEBVIEW', { url, themePurchasedId: themeId });
      else navigateToRoute('THEME_PURCHASE_STATUS', { id: themeId });
    },
    reload: refreshThemes,
  });
  // Only an empty code blocks the button; whether a code is any good is for the back end to say.
  const canApply = coupon.code !== '';
  return (
    <BottomModal
      ref={recordModalref}
      title="Purchase Theme"
      hasAutoHeight={!isKeyboardShown}
      primaryButtonTitle="Purchase Theme"
      handlePrimaryButtonPress={() => id !== undefined && buy(id)}
      // Nobody buys at an old price.
      loading={isBusy || coupon.isChecking || isFetching}
      disabled={!theme}
    >
      <Text style={styles.name}>{name}</Text>
      <View style={styles.prices}>
        {coupon.isHeld ? <Text style={styles.reduced}>N{formatTotalOrderPrice(coupon.price as Amount)}</Text> : null}
        {theme ? <Text style={[styles.price, coupon.isHeld && styles.struck]}>N{formatTotalOrderPrice(price)}</Text> : null}
      </View>
      <Divider style={styles.divider} />
      <Text style={styles.title}>Coupon Code</Text>
      <FormInputComponent
        aria-label="Coupon Code"
        placeholder="Enter coupon code"
        autoCapitalize="characters"
        autoCorrect={false}
        value={coupon.code}
        handleValueChange={coupon.change}
        left={
          <View style={styles.sign}>
            {coupon.isChecking ? <ActivityIndicator size={20} color={Colors.primary} /> : <Icon name="ticket" size={20} color={Colors.primary} />}
          </View>
        }
        hasCustomRightComponent
        rightComponent={
          <Pressable
            role="button"
            disabled={!canApply}
            aria-disabled={!canApply}
            onPress={coupon.apply}
            style={({ pressed }) => [styles.apply, (pressed || !canApply) && styles.pale]}
          >
            <Text style={styles.applyText}>Apply</Text>
          </Pressable>
        }
      />
    </BottomModal>
  );
}

/**
 * The full price is struck through only while a coupon's price stands beside it.
 */
const styles = StyleSheet.create({
  name: { ...Typography.bodyBiggerSemiBold, textTransform: 'capitalize' },
  prices: { flexDirection: 'row', alignItems: 'baseline', gap: 10, marginTop: 4 },
  reduced: { ...Typography.bodyBiggerSemiBold, color: Colors.primary },
  price: { ...Typography.bodyBigMedium, color: Colors.textGrey },
  struck: { textDecorationLine: 'line-through' },
  divider: { marginVertical: 16 },
  title: { ...Typography.bodyBigSemiBold, marginBottom: 4 },
  sign: { width: 40, alignItems: 'center', justifyContent: 'center' },
  apply: { minWidth: 44, height: 44, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 8 },
  pale: { opacity: 0.4 },
  applyText: { ...Typography.bodyMediumSemiBold, color: Colors.green },
});
