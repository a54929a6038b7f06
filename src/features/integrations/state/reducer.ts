import { sliceReducer } from '@/state/slice';
import type { IntegrationsState } from '../types';

export const initialState: IntegrationsState = {
  integrations_onboarding_state: 0,
  meta: {},
  gmb: { status: null, onboardingStatus: 0 },
  payment_methods: {},
};

export const IntegrationsReducer = sliceReducer()(initialState, {});
