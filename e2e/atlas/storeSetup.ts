import type { Samples } from './samples';

export const samples: Samples = {
  STORE_SETUP_HOME: { shop: 'new' },
  STORE_SETUP_GET_STARTED_V2: { shop: 'new' },
  STORE_SETUP_STEP1V2: { shop: 'new' },
  BASIC_STORE_SET_UP_SUCCESS: { shop: 'new' },
  STEP_TO_ACTIVATE_WEBSITE: { shop: 'launching', params: { firstTimeInApp: true } },
};
