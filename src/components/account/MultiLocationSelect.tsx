/*
 * Shows the current location on a button and decides what a tap on it does: open the sheet for
 * switching, or explain to staff with one location why they can't. The lists, the current location
 * and the account come from the store, so a switch made in a sheet comes back here as a new
 * `current`. Staff with several assigned locations also get a first choice, which ends in `begin`.
 * The refs let this component open and close the sheets and the hint.
 */
import { memo, useRef } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import type { SheetRef } from '@/components/overlays/Sheet';
import { WalkthroughTooltip, type WalkthroughTooltipRef } from '@/components/overlays/WalkthroughTooltip';
import { Text } from '@/components/text/Text';
import { banners } from '@/services/feedback';
import { dispatch } from '@/state/dispatch';
import { setCurrentLocation, setHasViewedLocationModal } from '@/state/global/actions';
import { getAssignedLocations, getCurrentLocation, getGlobalData, getLocationsData } from '@/state/global/selectors';
import type { Location } from '@/state/global/types';
import { useAppSelector } from '@/state/rootState';
import { getAccountDetails } from '@/state/settings/selectors';
import { Colors, Typography } from '@/theme';
import { useIsDrawn } from '@/utils/hooks';
import { FirstLocationSheet } from './FirstLocationSheet';
import { SwitchLocationSheet } from './SwitchLocationSheet';
import { useAppFlags } from './useAppFlags';

const FLAG = 'first_time_location_modal_key';
/**
 * One shared array, so that a missing list keeps the same identity from one render to the next.
 */
const none: Location[] = [];

const explainSingleLocation = () =>
  banners.add({
    type: 'info',
    message: 'Location Change Not Available',
    description: 'Your account is currently assigned to only one location. You cannot switch locations.',
    duration: 6000,
    backgroundColor: Colors.primary,
  });

/** Shows the business location that the app works in, and switches to another one. */
export const MultiLocationSelect = memo(() => {
  const all = useAppSelector(getLocationsData) ?? none;
  const assigned = useAppSelector(getAssignedLocations) ?? none;
  const current = useAppSelector(getCurrentLocation);
  const hasViewedLocationModal = useAppSelector((state) => getGlobalData(state).hasViewedLocationModal);
  // The back end writes it as a number, a text or a boolean.
  const isStaff = useAppSelector((state) => Boolean(Number(getAccountDetails(state).is_staff)));
  const { flags, processViewedFlag } = useAppFlags();
  const switchSheet = useRef<SheetRef>(null);
  const firstSheet = useRef<SheetRef>(null);
  const hint = useRef<WalkthroughTooltipRef>(null);
  const isWhole = useIsDrawn();
  // Has to stay below the hooks: React needs the same hooks to run on every render, also on those
  // that draw nothing.
  if (all.length === 0 && assigned.length === 0) return null;

  // Either sign of an earlier choice is enough to call it off: the one in the global state holds
  // at once, the account's flag arrives later. Flags that haven't loaded count as not viewed.
  const isChoiceDue = isStaff && assigned.length > 1 && !hasViewedLocationModal && flags?.[FLAG]?.status !== 'viewed';
  const isFixed = isStaff && assigned.length === 1;
  // Ends the first choice. The location goes straight into the store, not through
  // `useSwitchLocation`. `hasViewedLocationModal` is set here because `processViewedFlag` waits a
  // second before it sends the mark, and until then `isChoiceDue` would stay true.
  const begin = (location: Location) => {
    dispatch(setCurrentLocation(location));
    firstSheet.current?.close();
    dispatch(setHasViewedLocationModal(true));
    hint.current?.open();
    processViewedFlag(FLAG);
  };
  // The sheets are left out until `isWhole` is true. Their refs are null until then, so a tap on
  // the button does nothing instead of throwing. Staff choose among `assigned`, others among
  // `all`.
  return (
    <>
      <WalkthroughTooltip
        ref={hint}
        contentTitle="Change Store Location"
        contentDesc="Click this button to change your store location"
        hidePrevious
        nextBtnText="Okay"
        onNext={() => hint.current?.close()}
        tooltipProps={{ tooltipStyle: { marginTop: 10 } }}
      >
        <Pressable
          role="button"
          aria-label={`Store location: ${current?.name ?? 'none'}`}
          onPress={isFixed ? explainSingleLocation : () => switchSheet.current?.open()}
          style={({ pressed }) => [styles.button, isFixed && styles.fixed, pressed && styles.pressed]}
        >
          <Icon name="location" size={20} color={Colors.primary} />
          <Text numberOfLines={1} style={styles.name}>
            {current?.name}
          </Text>
          <Icon name="chevron-down" size={20} color={Colors.arrowGrey} />
        </Pressable>
      </WalkthroughTooltip>
      {isWhole ? (
        <>
          <SwitchLocationSheet sheet={switchSheet} locations={isStaff ? assigned : all} current={current} />
          <FirstLocationSheet sheet={firstSheet} locations={assigned} isDue={isChoiceDue} handleContinue={begin} />
        </>
      ) : null}
    </>
  );
});

const styles = StyleSheet.create({
  button: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 8,
    backgroundColor: Colors.lighterGreen,
  },
  fixed: { opacity: 0.7 },
  pressed: { opacity: 0.6 },
  name: { ...Typography.bodyMediumMedium, flex: 1 },
});
