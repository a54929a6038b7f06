/*
 * Shows a theme on offer with its price, a live preview and the way to buy it. The theme's own
 * record and the shop's list are both asked whether the shop has it already; if either says so,
 * the page gives way to that of an owned theme. Buying happens in a sheet that is opened through a
 * ref, either by the button or, with a sale code, by the notice.
 */
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import type { SheetRef } from '@/components/overlays/Sheet';
import { Text } from '@/components/text/Text';
import { useOwnersPage } from '@/features/auth/public';
import { replaceRoute } from '@/navigation/core/navigate';
import { useLeaveWhen } from '@/navigation/core/useLeaveWhen';
import { useRecordId } from '@/navigation/core/useRecordId';
import { env } from '@/platform/env';
import { Colors, Typography } from '@/theme';
import { formatTotalOrderPrice } from '@/utils/money';
import { useMyThemes, useSingleTheme } from '../api/queries';
import { TemporaryAccessNoticeModal } from '../beta/TemporaryAccessNoticeModal';
import { openLivePreview } from '../logic/livePreview';
import { isOwned } from '../logic/owned';
import { readTheme } from '../logic/readTheme';
import { checkCoupon } from '../purchase/checkCoupon';
import { PurchaseThemeModal } from '../purchase/PurchaseThemeModal';
import { ThemePage } from './ThemePage';

/** A theme that the shop can buy. One that it has by now opens as its own: a link may lead here, and nothing is paid for twice. */
export default function MoreThemePreview() {
  useOwnersPage();
  const id = useRecordId();
  // Without a usable id there is nothing to show. The later checks for undefined rest on this and
  // mostly satisfy the types until the page is gone.
  useLeaveWhen(id === undefined);
  const query = useSingleTheme(id);
  const { data: own } = useMyThemes(false);
  // Undefined while the shop's list is loading and also when the theme isn't in it; `isOwned` is
  // asked again on each render, so a late list still takes effect.
  const ownRecord = own?.find((theme) => theme.id === id);
  // Replaces this page instead of adding one, so that going back from the owned theme doesn't lead
  // here and straight forward again.
  useLeaveWhen(isOwned(query.data, ownRecord), () => {
    if (id !== undefined) replaceRoute('MY_THEME_PREVIEW', { id });
  });
  const purchase = useRef<SheetRef>(null);
  // For the next beta programme: nothing opens the notice until then.
  const [isNoticed, notice] = useState(false);
  // The check of the coupon isn't awaited: the sheet opens at once, while the answer is still on
  // its way.
  const buyWithCode = () => {
    if (id !== undefined) void checkCoupon(id, env.THEME_SALE_CODE);
    purchase.current?.open();
  };
  return (
    <>
      <ThemePage
        title="Theme Preview"
        query={query}
        about={<Text style={styles.price}>N{formatTotalOrderPrice(readTheme(query.data).price)}</Text>}
        actions={
          <>
            <PrimaryButton
              title="Live Preview"
              mode="outlined"
              disabled={!query.data}
              handlePress={() => openLivePreview(query.data)}
              containerStyle={styles.half}
            />
            <PrimaryButton title="Purchase Theme" disabled={!query.data} handlePress={() => purchase.current?.open()} containerStyle={styles.half} />
          </>
        }
      />
      <PurchaseThemeModal recordModalref={purchase} />
      {id === undefined ? null : (
        <TemporaryAccessNoticeModal isModalVisible={isNoticed} closeModal={() => notice(false)} themeId={id} purcahseThemneWithCoupon={buyWithCode} />
      )}
    </>
  );
}

/**
 * Equal flex gives both buttons the same share, however long their titles are.
 */
const styles = StyleSheet.create({
  price: { ...Typography.bodyBigMedium, color: Colors.textGrey, marginTop: 2 },
  half: { flex: 1, width: 'auto' },
});
