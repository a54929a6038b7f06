import { all, spawn } from 'redux-saga/effects';
import { authSaga } from '@/features/auth/state/worker';
import { customersSaga } from '@/features/customers/state/worker';
import { customizationSaga } from '@/features/customisation/state/worker';
import { discountsSaga } from '@/features/discounts/state/worker';
import { domainSaga } from '@/features/domain/state/worker';
import { expensesSaga } from '@/features/expenses/state/worker';
import { integrationsSaga } from '@/features/integrations/state/worker';
import { kycSaga } from '@/features/kyc/state/worker';
import { messagingSaga } from '@/features/messaging/state/worker';
import { notificationSaga } from '@/features/notifications/state/worker';
import { ordersSaga } from '@/features/orders/state/worker';
import { transactionsSaga } from '@/features/payments/state/worker';
import { productsSaga } from '@/features/products/state/worker';
import { referralSaga } from '@/features/referrals/state/worker';
import { shippingSaga } from '@/features/shipping/state/worker';
import { staffaccountSaga } from '@/features/staff/state/worker';
import { storeSetupSaga } from '@/features/storeSetup/state/worker';
import { taxSaga } from '@/features/taxes/state/worker';
import { globalSaga } from './global/worker';
import type { RootState } from './rootState';
import { settingsSaga } from './settings/worker';

/** Every slice's worker, in the order in which they begin. */
const sagas = {
  global: globalSaga,
  customers: customersSaga,
  settings: settingsSaga,
  shipping: shippingSaga,
  tax: taxSaga,
  expenses: expensesSaga,
  discounts: discountsSaga,
  transactions: transactionsSaga,
  products: productsSaga,
  orders: ordersSaga,
  integrations: integrationsSaga,
  customization: customizationSaga,
  messaging: messagingSaga,
  staffaccount: staffaccountSaga,
  domain: domainSaga,
  auth: authSaga,
  storeSetup: storeSetupSaga,
  notification: notificationSaga,
  kyc: kycSaga,
  // A slice without a worker.
  ota: null,
} satisfies Record<keyof RootState, (() => Generator) | null>;

/** Starts every area's worker once; each then listens until the process ends, whatever becomes of the others. */
export function* rootSaga() {
  // The last one belongs to no slice.
  yield all([...Object.values(sagas), referralSaga].filter((saga) => saga !== null).map((saga) => spawn(saga)));
}
