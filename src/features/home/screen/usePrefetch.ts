import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { ONBOARDING_STATUS_COMPLETE, STORE_SETUP_STATUS_COMPLETE } from '@/constants/values';
import { getNotifications } from '@/features/notifications/public';
import { dispatch } from '@/state/dispatch';
import { getLocations, initState, setStats } from '@/state/global/actions';
import { refreshFigures } from '@/state/global/refreshFigures';
import { getCurrentLocation, getGlobalData } from '@/state/global/selectors';
import { useAppSelector } from '@/state/rootState';

/** The requests tell nothing of their end: the spinner shows that the pull was understood. */
const SPINNER_MS = 1000;

/** Has every area fetch what it keeps, once it is known for which location. No other screen does. */
export function usePrefetch() {
  const onboardingStatus = useAppSelector((state) => getGlobalData(state).onboardingStatus);
  const storeSetupStatus = useAppSelector((state) => getGlobalData(state).storeSetupStatus);
  const locationId = useAppSelector((state) => getCurrentLocation(state)?.id);
  const lastLocationId = useRef(locationId);
  const [isRefreshing, setRefreshing] = useState(false);

  useEffect(() => dispatch(getLocations()), []);

  useEffect(() => {
    // Another location's figures must not stand under the name of this one, not even when its own can't be had.
    if (lastLocationId.current !== undefined && lastLocationId.current !== locationId) dispatch(setStats({}));
    lastLocationId.current = locationId;
    if (storeSetupStatus !== STORE_SETUP_STATUS_COMPLETE) return;
    if (locationId !== undefined) dispatch(initState());
    if (onboardingStatus === ONBOARDING_STATUS_COMPLETE) dispatch(getNotifications());
  }, [onboardingStatus, storeSetupStatus, locationId]);

  useFocusEffect(
    useCallback(() => {
      dispatch(getNotifications());
    }, []),
  );

  const refreshHomeScreen = () => {
    setRefreshing(true);
    if (locationId !== undefined) dispatch(initState());
    dispatch(getLocations());
    refreshFigures();
    dispatch(getNotifications());
    setTimeout(() => setRefreshing(false), SPINNER_MS);
  };
  return { isRefreshing, refreshHomeScreen };
}
