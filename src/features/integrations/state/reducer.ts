/*
 * Keeps what the app knows of the connected page, the GMB state, the payment methods and the
 * introduction's status. Handlers return a new object and copy the branches they don't touch, so
 * selectors see a change only where there was one. The sagas dispatch most of what the back end
 * answers as these same actions.
 */
import { sliceReducer, type CreatorsOf } from '@/state/slice';
import { INTEGRATIONS_ONBOARDING_STATUS_INCOMPLETE } from '../constants';
import type { IntegrationsState } from '../types';
import type * as actions from './actions';

/**
 * No page is `{}` here and after a disconnect, but null when the back end reports none. Readers
 * must cope with both.
 */
const initialState: IntegrationsState = {
  integrations_onboarding_state: INTEGRATIONS_ONBOARDING_STATUS_INCOMPLETE,
  meta: {},
  gmb: { status: null, onboardingStatus: 0 },
  payment_methods: {},
};

/** Understood, though no screen sends them. */
interface Unsent {
  /**
   * Its handler spreads `meta`, which also works on null: the result is then just `{ igid }`.
   */
  updateMetaIgid: (igid: string) => { type: 'integrations/UPDATE_META_IGID'; payload: { igid: string } };
  setGMBAccounts: (gmbAccounts: object[]) => { type: 'integrations/SET_GMB_ACCOUNTS'; payload: { gmbAccounts: object[] } };
}

/**
 * Setting the page replaces `meta` whole, while payment methods and the GMB fields are merged into
 * what is there. The saga also listens for the two actions that set and disconnect the page, to
 * give up a load that is under way.
 */
export const IntegrationsReducer = sliceReducer<CreatorsOf<typeof actions> & CreatorsOf<Unsent>>()(initialState, {
  'integrations/SET_META_INTEGRATION': (state, { metaIntegration }) => ({ ...state, meta: metaIntegration }),
  'integrations/DISCONNECT_META_INTEGRATION': (state) => ({ ...state, meta: {} }),
  'integrations/UPDATE_META_IGID': (state, { igid }) => ({ ...state, meta: { ...state.meta, igid } }),
  'integrations/SET_INTEGRATIONS_ONBOARDING_STATE': (state, { integrationsOnboardingStatus }) => ({
    ...state,
    integrations_onboarding_state: integrationsOnboardingStatus,
  }),
  'integrations/SET_PAYMENT_METHODS': (state, { paymentMethods }) => ({ ...state, payment_methods: { ...state.payment_methods, ...paymentMethods } }),
  'integrations/SET_GMB_STATUS': (state, { status }) => ({ ...state, gmb: { ...state.gmb, status } }),
  'integrations/SET_GMB_ONBOARDING_STATUS': (state, { status }) => ({ ...state, gmb: { ...state.gmb, onboardingStatus: status } }),
  'integrations/SET_GMB_ACCOUNTS': (state, { gmbAccounts }) => ({ ...state, gmb: { ...state.gmb, accounts: gmbAccounts } }),
});
