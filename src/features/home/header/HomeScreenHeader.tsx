/*
 * Lays out the top band of the home screen: the user and website on the left, then analytics for
 * those who may see figures, then the bell with its unread count. The left part is wrapped in the
 * last hint of the walkthrough, which the parent controls through the ref it passes in. Leaving
 * the hint closes it here and puts an action into the state, and that action decides whether the
 * walk is over or goes back a step.
 */
import { memo, type RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { touchArea } from '@/components/buttons/touchArea';
import { ActionButton } from '@/components/headers/ActionButton';
import { Icon } from '@/components/icons/Icon';
import { WalkthroughTooltip, type WalkthroughTooltipRef } from '@/components/overlays/WalkthroughTooltip';
import { Text } from '@/components/text/Text';
import { getUnreadCount } from '@/features/notifications/public';
import { navigateToRoute } from '@/navigation/core/navigate';
import { dispatch } from '@/state/dispatch';
import { setQuickActionWalkthrough, userHasSeenWalkthroughs } from '@/state/global/actions';
import { useAppSelector } from '@/state/rootState';
import { Colors, Fonts } from '@/theme';
import { canSeeFigures, isWebsiteOnline } from '../logic/status';
import { HeaderLeft } from './HeaderLeft';

interface HomeScreenHeaderProps {
  /**
   * Owned by the parent. The band only attaches it to the tooltip and closes the hint through it.
   */
  headerLeftWalkthroughRef: RefObject<WalkthroughTooltipRef | null>;
  handleMaintenanceModePress: () => void;
}

/**
 * A square of 16 by 16 around the origin: it runs from -8 to -8 + 16 = 8 both ways. Kept outside
 * the component so that the tooltip gets the same object on each render.
 */
const hintSettings = { frame: { left: -8, width: 16, top: -8, height: 16 }, spacing: 24 };

/** The band at the top of the home screen. The last hint of the first walk through the app points at its website. */
export const HomeScreenHeader = memo(({ headerLeftWalkthroughRef, handleMaintenanceModePress }: HomeScreenHeaderProps) => {
  const hasReports = useAppSelector(canSeeFigures);
  const isOnline = useAppSelector(isWebsiteOnline);
  const unread = useAppSelector(getUnreadCount);
  // Takes an action that is already made and returns the handler that closes the hint and then
  // dispatches it. "Done" records the walk as seen, while "Previous" asks for the quick actions
  // hint again, so this one has to be closed before that one appears. The `?.` covers a ref that
  // holds no tooltip.
  const leave = (next: ReturnType<typeof userHasSeenWalkthroughs | typeof setQuickActionWalkthrough>) => () => {
    headerLeftWalkthroughRef.current?.close();
    dispatch(next);
  };
  // The unread count is both in the bell's label and in the badge, so a screen reader tells it
  // too. At 0 both leave it out.
  return (
    <View style={[styles.band, isOnline && styles.free]}>
      <View style={styles.left}>
        <WalkthroughTooltip
          ref={headerLeftWalkthroughRef}
          contentTitle="Your website is almost ready!"
          contentDesc="You have a website now! Add Products, customize your website & you're ready to launch."
          nextBtnText="Done"
          onNext={leave(userHasSeenWalkthroughs(true))}
          onPrevious={leave(setQuickActionWalkthrough(true))}
          tooltipProps={hintSettings}
        >
          <HeaderLeft handleMaintenanceModePress={handleMaintenanceModePress} />
        </WalkthroughTooltip>
      </View>
      {hasReports ? (
        <ActionButton label="Analytics" handlePress={() => navigateToRoute('ANALYTICS')} style={touchArea(20)}>
          <Icon name="chart" size={20} color={Colors.primary} />
        </ActionButton>
      ) : null}
      <ActionButton
        label={unread > 0 ? `Notifications, ${unread} unread` : 'Notifications'}
        handlePress={() => navigateToRoute('NOTIFICATIONS')}
        style={touchArea(20)}
      >
        <Icon name="bell" size={20} color={Colors.primary} />
        {unread > 0 ? (
          <View style={styles.badge}>
            <Text style={styles.count}>{unread}</Text>
          </View>
        ) : null}
      </ActionButton>
    </View>
  );
});

/**
 * The margin of -16 and the padding of 16 cancel out: the background reaches past the page's sides
 * while the content stays in line with it. `free` comes later in the style list, so its top
 * padding of 20 replaces the 12. A badge at its smallest, 14 by 14 with a radius of 7, is a
 * circle.
 */
const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 24,
    marginHorizontal: -16,
    paddingHorizontal: 16,
    paddingTop: 12,
    paddingBottom: 20,
    borderBottomLeftRadius: 20,
    borderBottomRightRadius: 20,
    backgroundColor: Colors.grey8,
  },
  free: { paddingTop: 20 },
  left: { flex: 1 },
  // It grows to the left, over the bell, and not out of the screen.
  badge: {
    position: 'absolute',
    top: 6,
    right: 6,
    minWidth: 14,
    height: 14,
    borderRadius: 7,
    paddingHorizontal: 3,
    alignItems: 'center',
    backgroundColor: Colors.red,
  },
  count: { fontFamily: Fonts.CalibreSemiBold, fontSize: 10, lineHeight: 14, color: Colors.white },
});
