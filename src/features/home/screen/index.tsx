import { NavigationContext } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { useCallback, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { MultiLocationSelect } from '@/components/account/MultiLocationSelect';
import { PullToRefresh } from '@/components/display/PullToRefresh';
import { WalkthroughTooltip } from '@/components/overlays/WalkthroughTooltip';
import { ROUTES } from '@/constants/routes';
import { ThemeMigrationModal } from '@/features/themes/public';
import { navigateToRoute } from '@/navigation/core/navigate';
import { env } from '@/platform/env';
import { useAppSelector } from '@/state/rootState';
import { selectStore } from '@/state/settings/selectors';
import { Layout } from '@/theme';
import { HomeScreenArticles } from '../articles/HomeScreenArticles';
import { HomeCarousel } from '../carousel/HomeCarousel';
import { HomeScreenHeader } from '../header/HomeScreenHeader';
import { isOwner } from '../logic/status';
import { usePusherWebsocket } from '../realtime/usePusherWebsocket';
import { HomeScreenQuickActions } from '../sections/HomeScreenQuickActions';
import { HomeScreenStats } from '../sections/HomeScreenStats';
import { MaintenanceInfoModal } from '../sections/MaintenanceInfoModal';
import { UpdateSettlementAccountHomeInfo } from '../sections/UpdateSettlementAccountHomeInfo';
import { UpdateStoreDetails } from '../sections/UpdateStoreDetails';
import { WebsiteBar } from '../sections/WebsiteBar';
import { DomainLiveModal } from '../sheets/DomainLiveModal';
import { FirstOnlineOrderModal } from '../sheets/FirstOnlineOrderModal';
import { useCelebrations } from './useCelebrations';
import { useLaunchSteps } from './useLaunchSteps';
import { usePrefetch } from './usePrefetch';
import { useSettlementMismatch } from './useSettlementMismatch';
import { useThemeOffer } from './useThemeOffer';
import { useWalkthrough } from './useWalkthrough';

const hintFrame = { frame: { left: -8, top: -8, width: 16, height: 16 } };

/** The first page that a signed-in user sees. It also starts what the app loads, and works on while other screens are open. */
export default function HomeScreen() {
  const insets = useSafeAreaInsets();
  const { isRefreshing, refreshHomeScreen } = usePrefetch();
  useLaunchSteps();
  const { page, noteTop, quickActionsHint, headerHint, goOn, goBack } = useWalkthrough();
  usePusherWebsocket();
  const { firstOrderSheet, domainSheet, liveDomain, forgetDomain } = useCelebrations();
  const [isThemeOffered, closeThemeOffer] = useThemeOffer();
  const mismatch = useSettlementMismatch();
  const progress = useAppSelector((state) => selectStore(state).meta?.onBoard);
  const isLaunching = useAppSelector(isOwner) && Boolean(progress) && !progress?.completed;
  const [isExplaining, setExplaining] = useState(false);
  const explain = useCallback(() => setExplaining(true), []);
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
        {mismatch ? (
          <UpdateSettlementAccountHomeInfo
            title="Update your bank details"
            subtitle="The name on your bank account doesn’t match your KYC details."
            onPress={() => navigateToRoute(ROUTES.BANK_ACCOUNT_ATTENTION, { message: mismatch.message })}
          />
        ) : null}
        {isLaunching ? <UpdateStoreDetails onboardingMetadata={progress} /> : null}
        <HomeScreenStats />
        <HomeCarousel />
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
        <HomeScreenArticles isRefreshing={isRefreshing} />
      </ScrollView>
      <MaintenanceInfoModal isModalVisible={isExplaining} handleModalDismiss={() => setExplaining(false)} />
      <DomainLiveModal ref={domainSheet} liveDomain={liveDomain} handleModalClose={forgetDomain} />
      {/* Over whatever screen is open, as if it stood on none. */}
      <NavigationContext value={undefined}><FirstOnlineOrderModal ref={firstOrderSheet} /></NavigationContext>
      {isThemeOffered ? <ThemeMigrationModal modalVisible closeModal={closeThemeOffer} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 20, paddingHorizontal: 16, paddingBottom: 32 },
});
