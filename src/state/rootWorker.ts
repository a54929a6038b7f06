import { all, spawn } from 'redux-saga/effects';
import { authWorker } from '@/features/auth/state/worker';
import { customersWorker } from '@/features/customers/state/worker';
import { customizationWorker } from '@/features/customisation/state/worker';
import { discountsWorker } from '@/features/discounts/state/worker';
import { domainWorker } from '@/features/domain/state/worker';
import { expensesWorker } from '@/features/expenses/state/worker';
import { integrationsWorker } from '@/features/integrations/state/worker';
import { kycWorker } from '@/features/kyc/state/worker';
import { messagingWorker } from '@/features/messaging/state/worker';
import { notificationWorker } from '@/features/notifications/state/worker';
import { ordersWorker } from '@/features/orders/state/worker';
import { transactionsWorker } from '@/features/payments/state/worker';
import { productsWorker } from '@/features/products/state/worker';
import { referralWorker } from '@/features/referrals/state/worker';
import { shippingWorker } from '@/features/shipping/state/worker';
import { staffaccountWorker } from '@/features/staff/state/worker';
import { storeSetupWorker } from '@/features/storeSetup/state/worker';
import { taxWorker } from '@/features/taxes/state/worker';
import { globalWorker } from './global/worker';
import { settingsWorker } from './settings/worker';

const workers = [
  globalWorker,
  customersWorker,
  settingsWorker,
  shippingWorker,
  taxWorker,
  expensesWorker,
  discountsWorker,
  transactionsWorker,
  productsWorker,
  ordersWorker,
  integrationsWorker,
  customizationWorker,
  messagingWorker,
  staffaccountWorker,
  domainWorker,
  authWorker,
  storeSetupWorker,
  notificationWorker,
  kycWorker,
  referralWorker,
];

/** Starts every area's worker once; each then listens until the process ends, whatever becomes of the others. */
export function* rootWorker() {
  yield all(workers.map((worker) => spawn(worker)));
}
