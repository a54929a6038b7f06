import { StatusBar } from 'expo-status-bar';
import { useCallback, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { MultiLocationSelect } from '@/components/account/MultiLocationSelect';
import { PullToRefresh } from '@/components/display/PullToRefresh';
import { WalkthroughTooltip } from '@/components/overlays/WalkthroughTooltip';
import { useIsOwner } from '@/features/auth/public';
import { HomeScreenReferrals } from '@/features/referrals/public';
import { env } from '@/platform/env';
import { useAppSelector } from '@/state/rootState';
import { getStoreDetails } from '@/state/settings/selectors';
import { Layout } from '@/theme';
import { useIsDrawn } from '@/utils/hooks';
import { HomeScreenArticles } from '../articles/HomeScreenArticles';
import { HomeCarousel } from '../carousel/HomeCarousel';
import { HomeScreenHeader } from '../header/HomeScreenHeader';
import { usePusherWebsocket } from '../realtime/usePusherWebsocket';
import { HomeScreenQuickActions } from '../sections/HomeScreenQuickActions';
import { HomeScreenStats } from '../sections/HomeScreenStats';
import { MaintenanceInfoModal } from '../sections/MaintenanceInfoModal';
import { SettlementNotice } from '../sections/SettlementNotice';
import { UpdateStoreDetails } from '../sections/UpdateStoreDetails';
import { WebsiteBar } from '../sections/WebsiteBar';
import { Celebrations } from '../sheets/Celebrations';
import { ReferralNews } from './ReferralNews';
import { ThemeOffer } from './ThemeOffer';
import { useLaunchSteps } from './useLaunchSteps';
import { usePrefetch } from './usePrefetch';
import { useTodaysFigures } from './useTodaysFigures';
import { useWalkthrough } from './useWalkthrough';

const hintFrame = { frame: { left: -8, top: -8, width: 16, height: 16 } };

/** The first page that a signed-in user sees. It also starts what the app loads, and works on while other screens are open. */
export default function HomeScreen() {
  const insets = useSafeAreaInsets();
  const { isRefreshing, refreshHomeScreen } = usePrefetch();
  useTodaysFigures();
  useLaunchSteps();
  const { page, noteTop, quickActionsHint, headerHint, goOn, goBack } = useWalkthrough();
  usePusherWebsocket();
  const progress = useAppSelector((state) => getStoreDetails(state).meta?.onBoard);
  const isOwner = useIsOwner();
  const isLaunching = isOwner && Boolean(progress) && !progress?.completed;
  const [isExplaining, setExplaining] = useState(false);
  const explain = useCallback(() => setExplaining(true), []);
  // The shop and its figures show first, and what lies below them right after: a page drawn as a whole shows later.
  const isWhole = useIsDrawn();
  return (
    <View style={[Layout.screen, { paddingTop: insets.top }]}>
      <StatusBar style="dark" />
      <WebsiteBar handleMaintenanceModePress={explain} />
      <ScrollView
        ref={page}
        testID="home"
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        refreshControl={<PullToRefresh refreshing={isRefreshing} onRefresh={refreshHomeScreen} />}
        contentContainerStyle={styles.page}
      >
        <HomeScreenHeader headerLeftWalkthroughRef={headerHint} handleMaintenanceModePress={explain} />
        <MultiLocationSelect />
        <SettlementNotice />
        {isLaunching ? <UpdateStoreDetails onboardingMetadata={progress} /> : null}
        <HomeScreenStats />
        {isWhole ? (
          <>
            <HomeCarousel />
            {isOwner ? (
              <View onLayout={noteTop}>
                <WalkthroughTooltip
                  ref={quickActionsHint}
                  contentTitle="Quick Actions"
                  contentDesc={`Do tasks quickly or get help through ${env.SUPPORT_EMAIL} or Zavlo Chat from 9 am - 5 pm everyday.`}
                  onNext={goOn}
                  onPrevious={goBack}
                  tooltipProps={{ ...hintFrame, onClose: goOn }}
                >
                  <HomeScreenQuickActions />
                </WalkthroughTooltip>
              </View>
            ) : null}
            <HomeScreenReferrals />
            <HomeScreenArticles isRefreshing={isRefreshing} />
          </>
        ) : null}
      </ScrollView>
      {isWhole ? (
        <>
          <MaintenanceInfoModal isModalVisible={isExplaining} handleModalDismiss={() => setExplaining(false)} />
          <Celebrations />
          <ReferralNews />
          <ThemeOffer />
        </>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 20, paddingHorizontal: 16, paddingBottom: 32 },
});
