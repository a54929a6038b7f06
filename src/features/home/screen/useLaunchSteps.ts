import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useStore } from 'react-redux';
import { ONBOARDING_STATUS_INCOMPLETE } from '@/constants/values';
import { replaceRoute, whenReady } from '@/navigation/core/navigate';
import type { RootState } from '@/state/rootState';

/** A merchant who wanted to launch the website first finds the steps to it in place of the home screen, once. */
export function useLaunchSteps() {
  const store = useStore<RootState>();
  const [isDue] = useState(() => {
    const { onboardingStatus, showOnboardingTaskScreenOnsignin } = store.getState().global;
    return onboardingStatus === ONBOARDING_STATUS_INCOMPLETE && showOnboardingTaskScreenOnsignin;
  });
  useFocusEffect(
    useCallback(() => {
      if (isDue) whenReady(() => replaceRoute('STEP_TO_ACTIVATE_WEBSITE', { firstTimeInApp: true }));
    }, [isDue]),
  );
}
