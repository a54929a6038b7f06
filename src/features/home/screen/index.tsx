import { StatusBar } from 'expo-status-bar';
import { useCallback, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { MultiLocationSelect } from '@/components/account/MultiLocationSelect';
import { PullToRefresh } from '@/components/display/PullToRefresh';
import { WalkthroughTooltip } from '@/components/overlays/WalkthroughTooltip';
import { OTAUpdateCard } from '@/components/updates/OTAUpdateCard';
import { useCheckForUpdate } from '@/components/updates/useCheckForUpdate';
import { ROUTES } from '@/constants/routes';
import { navigateToRoute } from '@/navigation/core/navigate';
import { env } from '@/platform/env';
import { useAppSelector } from '@/state/rootState';
import { selectStore } from '@/state/settings/selectors';
import { Layout } from '@/theme';
import { HomeScreenHeader } from '../header/HomeScreenHeader';
import { FeatureHighlightItem } from '../sections/FeatureHighlightItem';
import { HomeScreenQuickActions } from '../sections/HomeScreenQuickActions';
import { HomeScreenStats } from '../sections/HomeScreenStats';
import { MaintenanceInfoModal } from '../sections/MaintenanceInfoModal';
import { UpdateStoreDetails } from '../sections/UpdateStoreDetails';
import { WebsiteBar } from '../sections/WebsiteBar';
import { useLaunchSteps } from './useLaunchSteps';
import { usePrefetch } from './usePrefetch';
import { useWalkthrough } from './useWalkthrough';

const hintFrame = { frame: { left: -8, top: -8, width: 16, height: 16 } };
const openOrders = () => navigateToRoute(ROUTES.ORDERS_TAB);

/** The first page that a signed-in user sees. It also starts what the app loads, and works on while other screens are open. */
export default function HomeScreen() {
  const insets = useSafeAreaInsets();
  const { isRefreshing, refreshHomeScreen } = usePrefetch();
  useLaunchSteps();
  const { page, noteTop, quickActionsHint, headerHint, goOn, goBack } = useWalkthrough();
  const { show, showModal, setShowModal, update, descriptionArray } = useCheckForUpdate();
  const progress = useAppSelector((state) => selectStore(state).meta?.onBoard);
  const isLaunching = useAppSelector((state) => !state.auth.permissions) && Boolean(progress) && !progress?.completed;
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
        {isLaunching ? <UpdateStoreDetails onboardingMetadata={progress} /> : null}
        <HomeScreenStats />
        <View style={styles.cards}>
          <OTAUpdateCard show={show} showModal={showModal} setShowModal={setShowModal} update={update} descriptionArray={descriptionArray} containerStyle={styles.card} />
          <FeatureHighlightItem
            title="Track Orders, Drive Growth"
            description="See what sells, know your top customers, and grow your business - all in one place."
            button_text="Start Tracking Orders"
            button_action={openOrders}
          />
        </View>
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
      </ScrollView>
      <MaintenanceInfoModal isModalVisible={isExplaining} handleModalDismiss={() => setExplaining(false)} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 20, paddingHorizontal: 16, paddingBottom: 32 },
  cards: { gap: 12 },
  card: { height: 120 },
});
