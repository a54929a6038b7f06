/*
 * Shows a theme that the shop has and lets its owner preview it, customise it in the browser or
 * apply it. The full record comes from a query by id, while the hub may hand over its own copy as
 * `item`, which answers early whether the theme was bought. Those flags, the sale and the shop's
 * opt-in together decide on the discount banner, whose tap opens the purchase sheet.
 */
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import type { SheetRef } from '@/components/overlays/Sheet';
import { Text } from '@/components/text/Text';
import { useOwnersPage } from '@/features/auth/public';
import { areThemesOnSale, DiscountCodeBanner } from '@/features/home/public';
import { goBack } from '@/navigation/core/navigate';
import { useLeaveWhen } from '@/navigation/core/useLeaveWhen';
import { useParams } from '@/navigation/core/useParams';
import { useRecordId } from '@/navigation/core/useRecordId';
import { openExternally } from '@/platform/browser';
import { env } from '@/platform/env';
import { useAppSelector } from '@/state/rootState';
import { getStoreDetails } from '@/state/settings/selectors';
import { Colors, Typography } from '@/theme';
import { useMySingleTheme } from '../api/queries';
import { useActivation } from '../api/useActivation';
import { HowZavloBetaTestingWorks } from '../beta/HowZavloBetaTestingWorks';
import { openLivePreview } from '../logic/livePreview';
import { readTheme } from '../logic/readTheme';
import { PurchaseThemeModal } from '../purchase/PurchaseThemeModal';
import { ThemePage } from './ThemePage';

/** A theme that the shop has: it can be put on the website and changed on the web. */
export default function MyThemePreview() {
  useOwnersPage();
  const id = useRecordId();
  useLeaveWhen(id === undefined);
  // Present when a tile of the hub led here, missing when the market's preview replaced itself
  // with this page, which passes the id alone.
  const { item } = useParams('MY_THEME_PREVIEW');
  const query = useMySingleTheme(id);
  // The page is left once the theme has been applied.
  const activation = useActivation(id, () => goBack());
  const purchase = useRef<SheetRef>(null);
  // For the next beta programme: nothing opens the explanation until then.
  const [isExplained, explain] = useState(false);

  // Asked once per mount, so the banner neither appears nor vanishes under the reader when the
  // sale starts or ends.
  const [isSale] = useState(() => areThemesOnSale());
  const hasJoined = useAppSelector((state) => Boolean(getStoreDetails(state).meta?.themes_opt_in));
  // The handed-over record wins even after the query has answered; the query's is used only where
  // there is no `item`.
  const { isBought, isCommon } = readTheme(item ?? query.data);
  // All four must hold. The theme with the slug 'zavlo' is common to every shop, so it gets no
  // banner even during a sale and after opting in.
  const isOffered = isSale && hasJoined && !isBought && !isCommon;
  // Holds back the live preview and customising, which build their addresses from the loaded
  // record. Applying needs only the id and stays available while the record loads or if it fails
  // to.
  const isMissing = !query.data;
  return (
    <>
      <ThemePage
        title="Theme Details"
        rightComponent={<Text style={[styles.link, isMissing && styles.off]}>Live Preview</Text>}
        handleRightPress={() => openLivePreview(query.data)}
        isRightDisabled={isMissing}
        query={query}
        about={
          isOffered ? (
            <DiscountCodeBanner
              title="Get 20% off new themes!"
              titleStyle={{ color: Colors.white }}
              code={env.THEME_SALE_CODE}
              RHSDesc=" to get 20% off on all themes. Valid till Feb 28, 2025."
              containerStyle={styles.banner}
              action={() => purchase.current?.open()}
            />
          ) : undefined
        }
        actions={
          <>
            <PrimaryButton
              title="Customize"
              mode="outlined"
              disabled={isMissing}
              handlePress={() => openExternally(`${env.FRONTEND_URL}/dashboard/store/customisation/${query.data?.id}`)}
              containerStyle={styles.half}
            />
            <PrimaryButton title="Apply" handlePress={() => id !== undefined && activation.run()} loading={activation.isBusy} containerStyle={styles.half} />
          </>
        }
      />
      <PurchaseThemeModal recordModalref={purchase} />
      <HowZavloBetaTestingWorks isModalVisible={isExplained} closeModal={() => explain(false)} />
    </>
  );
}

/**
 * `off` fades the link by hand, because the text is made here and the page only learns that the
 * press is disabled.
 */
const styles = StyleSheet.create({
  link: { ...Typography.bodyBigMedium, color: Colors.primary },
  off: { opacity: 0.4 },
  banner: { marginTop: 16 },
  half: { flex: 1, width: 'auto' },
});
